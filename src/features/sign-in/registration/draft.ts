import type { Dia } from '@/core/format';
import type { Position } from '@/core/location';
import { createDraft } from '@/forms/draft';
import type { RegistroValidado, SingularEncontrada } from './services';

/** Where the person heard of the app; 0 stands for a place that is not in the list. */
export interface LocalConhecimento {
  idLocalConhecimento: number;
  outroLocalConhecimento?: string;
}

/** Whom no cooperative of the app knows tells all of it. */
export interface DadosVisitante {
  cpf?: string;
  nome?: string;
  nascimento?: Dia;
  sexo?: string;
  singular?: SingularEncontrada;
  cartao?: string;
  validade?: Dia;
  rede?: string;
  plano?: string;
  nomeMae?: string;
  localizacao?: Position;
  /** Of a card that was read, until the cooperative itself is known. */
  codigoSingular?: string;
}

/** What was told of another card doesn't count for this one. */
export const OF_ANOTHER_CARD = {
  validade: undefined,
  rede: undefined,
  plano: undefined,
  nomeMae: undefined,
} satisfies DadosVisitante;

/** Whose account it will be. */
export type Conta = DadosVisitante &
  Omit<RegistroValidado, 'locaisConhecimento'> &
  Partial<LocalConhecimento> & { visitante?: boolean };

/** What a person enters on the way to an account. */
export interface Cadastro {
  /** The CPF or the card that all this belongs to. */
  quem?: string;
  /** What the person tells of themselves and their card, on whichever step. */
  dados?: DadosVisitante;
  /** The card that was being confirmed when they told it. */
  confirmado?: string;
  /** Of the last step. */
  acesso?: { celular?: string; email?: string; confirmEmail?: string; senha?: string };
  local?: LocalConhecimento;
  conta?: Conta;
}

const [CadastroDraft, useDraft] = createDraft<Cadastro>();

export { CadastroDraft };

export function useCadastro() {
  const draft = useDraft();
  return {
    ...draft,
    /** Another person's registration begins anew. */
    beginFor(quem: string) {
      if (draft.data.quem !== quem) draft.begin({ quem });
    },
  };
}
