/*
 * Holds the gallery's table of contents as plain data: titled groups, each with its pages in the
 * order they are shown. StartPage turns a group into a box and a page into a row, and adds a last
 * group for pages that this list lacks. The names in a page's kit are checked against the keys of
 * UiKit when compiling, so renaming a member there breaks the build here. The import is for types
 * only, so reading this list doesn't load the kit.
 */
import type { UiKit } from '@/app/UiKit';

/**
 * StartPage keys its rows by file and passes it to onOpen, so it has to be unique and must match
 * the name in `sections/` exactly; being a plain string, a typing error in it isn't caught by the
 * compiler. A page without kit gets no subtitle, while 'headers' reads "Content · Header".
 */
export interface GalleryPage {
  /** Name of its file in `sections/`, and its address: `/kit/<file>`. */
  file: string;
  /**
   * Only shown, so it can change freely. A group's title is different: it is also the React key of
   * its box, so two groups can't share one, nor can a group here be called 'Outras', which
   * StartPage uses itself.
   */
  title: string;
  /** Members of the kit that it shows. */
  kit?: (keyof typeof UiKit)[];
}

/** The gallery's pages in their order. A page that isn't listed yet stands at the end. */
export const contents: { title: string; pages: GalleryPage[] }[] = [
  {
    title: 'Fundamentos',
    pages: [
      { file: 'colors', title: 'Cores' },
      { file: 'looks', title: 'Estilos de texto e espaços' },
      { file: 'text', title: 'Textos', kit: ['Text'] },
      { file: 'icons', title: 'Ícones', kit: ['Icon'] },
      { file: 'pictures', title: 'Figuras' },
    ],
  },
  {
    title: 'Ações e escolhas',
    pages: [
      {
        file: 'buttons',
        title: 'Botões e links',
        kit: ['Button', 'CircleButton', 'Link', 'Loading'],
      },
      {
        file: 'switches',
        title: 'Chaves e abas',
        kit: ['Switch', 'MenuItemSwitch', 'TabSwitch', 'TabSwitchV2'],
      },
      {
        file: 'search',
        title: 'Busca e filtros',
        kit: ['ButtonGroup', 'FilterButtons', 'TextInputSearch'],
      },
      {
        file: 'values',
        title: 'Réguas, notas e períodos',
        kit: ['Slider', 'RatingSlider', 'AnimatedText', 'Picker', 'Periodo'],
      },
    ],
  },
  {
    title: 'Estrutura da tela',
    pages: [
      { file: 'headers', title: 'Cabeçalhos', kit: ['Content', 'Header'] },
      {
        file: 'modals',
        title: 'Folhas e diálogos',
        kit: [
          'Modal',
          'ModalBottom',
          'ModalTermo',
          'Confirm',
          'BiometricLegacyModal',
          'VideoViewerModal',
        ],
      },
      { file: 'site', title: 'Página de outro site', kit: ['SitePage'] },
      { file: 'home-popups', title: 'Avisos do início' },
      {
        file: 'states',
        title: 'Estados e avisos',
        kit: ['EmptyState', 'ErrorState', 'SuccessState'],
      },
    ],
  },
  {
    title: 'Conteúdo',
    pages: [
      {
        file: 'rows',
        title: 'Caixas e linhas',
        kit: [
          'SectionTitle',
          'Box',
          'BoxItem',
          'CardItem',
          'ListItem',
          'InfoItem',
          'InfoDestaque',
          'Collapse',
          'CollapsibleCard',
          'Shadow',
        ],
      },
      {
        file: 'notes',
        title: 'Etiquetas e mensagens',
        kit: ['CapsuleTag', 'HelperMessage', 'NumeroANSView', 'HTML'],
      },
      { file: 'carousel', title: 'Carrossel', kit: ['NewCarousel'] },
      { file: 'charts', title: 'Gráficos' },
      { file: 'lists', title: 'Listas e seus estados', kit: ['List'] },
      { file: 'home-widgets', title: 'Blocos do início' },
      { file: 'long-list', title: 'Lista longa', kit: ['ListContent'] },
    ],
  },
  {
    title: 'Pessoas e cartões',
    pages: [
      {
        file: 'people',
        title: 'Pessoas e marcas',
        kit: ['Avatar', 'Badge', 'UserCardSelect', 'Logo', 'LogoContratante'],
      },
      { file: 'member-cards', title: 'Cartão do beneficiário', kit: ['CardHome', 'CardToken'] },
    ],
  },
  {
    title: 'Formulários',
    pages: [
      { file: 'forms', title: 'Campos', kit: ['Form', 'TextInput', 'Checkbox'] },
      { file: 'care-form', title: 'Formulário de cuidado' },
      { file: 'attachments', title: 'Anexos' },
    ],
  },
  {
    title: 'Câmera, voz e serviços',
    pages: [
      {
        file: 'capture',
        title: 'Documento, rosto e voz',
        kit: ['CameraPermission', 'CameraDocumento', 'FaceScan', 'ComandoVoz'],
      },
      { file: 'map', title: 'Mapa' },
      {
        file: 'services',
        title: 'Avaliação, notificações e consulta',
        kit: ['AvaliarModal', 'PushNotificationRedirect', 'TeleAtendimentoJitsi'],
      },
    ],
  },
];
