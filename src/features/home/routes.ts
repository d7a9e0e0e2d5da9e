import type { Cartao, ServicoExterno } from '@/core/member';
import type { MenuGroup } from './menu/menu';

declare module '@/core/navigation/routes' {
  interface Routes {
    /**
     * `abrirToken`: a card whose token the identity check has just got. The other two are times: of
     * a questionnaire's end, from where the member goes on to the questionnaires or their profile.
     */
    Home:
      | { abrirToken?: Cartao; enterQuestionario?: number; enterPerfilSaude?: number }
      | undefined;
    HomeTelefones: undefined;
    Tour: undefined;
    /** The services grid: all groups, or the one given; `buscar` begins with the search. */
    HomeSubmenu:
      | { item?: Pick<MenuGroup, 'label' | 'name' | 'externos'>; value?: string; buscar?: boolean }
      | undefined;
    /** A page of the cooperative's own choice. `params` is how a page name hands the id over. */
    ServicoExterno: {
      id?: number | string;
      servico?: ServicoExterno;
      params?: { id?: number | string };
    };
  }
}
