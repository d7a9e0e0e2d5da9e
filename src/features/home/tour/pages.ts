import type { ImageSourcePropType } from 'react-native';
import type { Maybe } from '@/core/maybe';
import { colors } from '@/ui/colorsV2';
import { pictures } from './pictures';

export interface TourPage {
  /** The tip by which a cooperative asks for it. Several pages may share one. */
  name: string;
  /** What stands between two asterisks is in the `accent` colour. */
  title: string;
  accent: string;
  /** What stands between two asterisks is bold. */
  subtitle?: string;
  /** The title is in the larger of the two sizes. */
  large?: boolean;
  image: ImageSourcePropType;
  bgColor: string;
  /** Of the picture. */
  width?: `${number}%`;
}

const onOrange = { bgColor: colors.orange, accent: colors.lime };
const onLime = { bgColor: colors.lime, accent: colors.greenDark };
const onGreen = { bgColor: colors.greenDark, accent: colors.lime };

export const TOUR_HOME: TourPage[] = [
  {
    name: 'home',
    title: 'O aplicativo está\nde *cara nova!*',
    large: true,
    image: pictures.novoApp,
    width: '100%',
    ...onOrange,
  },
  {
    name: 'home',
    title: 'Quando precisar usar\no seu *plano de saúde,*',
    subtitle: 'os serviços estão de fácil acesso na *home*',
    image: pictures.home,
    width: '62%',
    ...onLime,
  },
  {
    name: 'menu',
    title: 'Novo modo de\n*buscar pelos serviços,*',
    subtitle: 'você pode procurar o que precisa \nutilizando a barra de pesquisa',
    image: pictures.menu,
    ...onGreen,
  },
  {
    name: 'perfil',
    title: 'Nova área do *Perfil.*',
    subtitle:
      'Nesta área você pode alterar as \npermissões de acesso, configurações \ne encontrar telefones de contato!',
    image: pictures.perfil,
    ...onOrange,
  },
];

const CARD_DATA = 'Os seus dados do cartão Corvia com\nfácil acesso para consultas';

export const TOUR_FUNCIONALIDADES: TourPage[] = [
  {
    name: 'cartao_virtual',
    title: '*Cartão virtual* com \nfácil acesso',
    subtitle: CARD_DATA,
    image: pictures.cartaoVirtual,
    width: '62%',
    ...onGreen,
  },
  {
    name: 'cartao_virtual_token',
    title: 'Todos os dados do seu *cartão virtual*',
    subtitle: CARD_DATA,
    image: pictures.cartaoVirtualToken,
    ...onLime,
  },
  {
    name: 'guia_medico',
    title: 'No *Guia médico* você \nencontra',
    subtitle: 'Informações de localização e contato\ndo seu guia médico',
    image: pictures.guiaMedico,
    ...onLime,
  },
  {
    name: 'guia_medico_compartilhar',
    title: 'Compartilhe dados do \n*Guia médico*',
    subtitle: 'Você pode compartilhar os dados com\nseus contatos',
    image: pictures.guiaMedicoCompartilhar,
    ...onGreen,
  },
  {
    name: 'guia_medico_resultado_busca',
    title: 'Na busca pelo *Guia \nmédico,*',
    subtitle: 'você pode visualizar no mapa o endereço\nou entrar em contato com o local',
    image: pictures.guiaMedicoResultadoBusca,
    ...onOrange,
  },
  {
    name: 'autorizacoes',
    title: '*Autorizações* de guia',
    subtitle: 'Consulte o status e o histórico das\nsuas autorizações',
    image: pictures.liberacaoGuias,
    ...onGreen,
  },
  {
    name: 'extrato_utilizacao',
    title: '*Extrato de utilização* do \nplano de saúde',
    subtitle: 'Veja todo o histórico dos procedimentos\nrealizados',
    image: pictures.extratoUtilizacao,
    ...onOrange,
  },
  {
    name: 'extrato_utilizacao',
    title: 'Detalhe do *Extrato \nde utilização*',
    subtitle: 'Consulte os detalhes de cada procedimento\nrealizado pelo plano de saúde',
    image: pictures.extratoUtilizacaoDetalhe,
    ...onLime,
  },
  {
    name: 'noticias',
    title: 'Fique por dentro \ndas *Notícias*',
    subtitle: 'Aqui você encontra as principais\nnotícias disponibilizadas pela Corvia!',
    image: pictures.noticias,
    ...onOrange,
  },
  {
    name: 'telefones_contato',
    title: '*Contate* a sua \nCorvia',
    subtitle: 'Uma nova estrutura para facilitar o seu\ncontato com a sua Corvia!',
    image: pictures.telefonesContato,
    ...onGreen,
  },
];

const ALL = [...TOUR_HOME, ...TOUR_FUNCIONALIDADES];

/** The pages that the cooperative's tips name, in their order; without tips, those of the home. */
export const pagesFor = (dicas: Maybe<string[]>) =>
  dicas ? dicas.flatMap((dica) => ALL.filter(({ name }) => name === dica)) : TOUR_HOME;
