/**
 * The whole component kit under one roof, with what forms and features offer to every screen.
 * Nothing loads before its name is read. Components import each other at their own files, so this
 * file closes no circle. The gallery shows all that is named here.
 */
export const UiKit = kitOf({
  AnimatedText: (): typeof import('@/ui/kit/AnimatedText') => require('@/ui/kit/AnimatedText'),
  Avatar: (): typeof import('@/ui/kit/Avatar') => require('@/ui/kit/Avatar'),
  AvaliarModal: (): typeof import('@/features/review') => require('@/features/review'),
  Badge: (): typeof import('@/ui/kit/Badge') => require('@/ui/kit/Badge'),
  BiometricLegacyModal: (): typeof import('@/ui/kit/BiometricLegacyModal') =>
    require('@/ui/kit/BiometricLegacyModal'),
  Box: (): typeof import('@/ui/kit/Box') => require('@/ui/kit/Box'),
  BoxItem: (): typeof import('@/ui/kit/BoxItem') => require('@/ui/kit/BoxItem'),
  Button: (): typeof import('@/ui/kit/Button') => require('@/ui/kit/Button'),
  ButtonGroup: (): typeof import('@/ui/kit/ButtonGroup') => require('@/ui/kit/ButtonGroup'),
  CameraDocumento: (): typeof import('@/ui/kit/CameraDocumento') =>
    require('@/ui/kit/CameraDocumento'),
  CameraPermission: (): typeof import('@/ui/kit/CameraPermission') =>
    require('@/ui/kit/CameraPermission'),
  CapsuleTag: (): typeof import('@/ui/kit/CapsuleTag') => require('@/ui/kit/CapsuleTag'),
  CardHome: (): typeof import('@/features/card/home/CardHome') =>
    require('@/features/card/home/CardHome'),
  CardItem: (): typeof import('@/ui/kit/CardItem') => require('@/ui/kit/CardItem'),
  CardToken: (): typeof import('@/features/card/token/CardToken') =>
    require('@/features/card/token/CardToken'),
  Checkbox: (): typeof import('@/forms/Checkbox') => require('@/forms/Checkbox'),
  CircleButton: (): typeof import('@/ui/kit/CircleButton') => require('@/ui/kit/CircleButton'),
  Collapse: (): typeof import('@/ui/kit/Collapse') => require('@/ui/kit/Collapse'),
  CollapsibleCard: (): typeof import('@/ui/kit/CollapsibleCard') =>
    require('@/ui/kit/CollapsibleCard'),
  ComandoVoz: (): typeof import('@/ui/kit/ComandoVoz') => require('@/ui/kit/ComandoVoz'),
  Confirm: (): typeof import('@/ui/kit/Confirm') => require('@/ui/kit/Confirm'),
  Content: (): typeof import('@/ui/kit/Content') => require('@/ui/kit/Content'),
  EmptyState: (): typeof import('@/ui/kit/EmptyState') => require('@/ui/kit/EmptyState'),
  ErrorState: (): typeof import('@/ui/kit/ErrorState') => require('@/ui/kit/ErrorState'),
  FaceScan: (): typeof import('@/features/identity/capture/FaceScan') =>
    require('@/features/identity/capture/FaceScan'),
  FilterButtons: (): typeof import('@/ui/kit/FilterButtons') => require('@/ui/kit/FilterButtons'),
  Form: (): typeof import('@/forms/Form') => require('@/forms/Form'),
  Header: (): typeof import('@/ui/kit/Header') => require('@/ui/kit/Header'),
  HelperMessage: (): typeof import('@/ui/kit/HelperMessage') => require('@/ui/kit/HelperMessage'),
  HTML: (): typeof import('@/ui/kit/HTML') => require('@/ui/kit/HTML'),
  Icon: (): typeof import('@/ui/icons/Icon') => require('@/ui/icons/Icon'),
  InfoDestaque: (): typeof import('@/ui/kit/InfoDestaque') => require('@/ui/kit/InfoDestaque'),
  InfoItem: (): typeof import('@/ui/kit/InfoItem') => require('@/ui/kit/InfoItem'),
  Link: (): typeof import('@/ui/kit/Link') => require('@/ui/kit/Link'),
  List: (): typeof import('@/ui/kit/List') => require('@/ui/kit/List'),
  ListContent: (): typeof import('@/ui/kit/ListContent') => require('@/ui/kit/ListContent'),
  ListItem: (): typeof import('@/ui/kit/ListItem') => require('@/ui/kit/ListItem'),
  Loading: (): typeof import('@/ui/kit/Loading') => require('@/ui/kit/Loading'),
  Logo: (): typeof import('@/ui/kit/Logo') => require('@/ui/kit/Logo'),
  LogoContratante: (): typeof import('@/ui/kit/LogoContratante') =>
    require('@/ui/kit/LogoContratante'),
  MenuItemSwitch: (): typeof import('@/ui/kit/MenuItemSwitch') =>
    require('@/ui/kit/MenuItemSwitch'),
  Modal: (): typeof import('@/ui/kit/Modal') => require('@/ui/kit/Modal'),
  ModalBottom: (): typeof import('@/ui/kit/ModalBottom') => require('@/ui/kit/ModalBottom'),
  ModalTermo: (): typeof import('@/ui/kit/ModalTermo') => require('@/ui/kit/ModalTermo'),
  NewCarousel: (): typeof import('@/ui/kit/NewCarousel') => require('@/ui/kit/NewCarousel'),
  NumeroANSView: (): typeof import('@/ui/kit/NumeroANSView') => require('@/ui/kit/NumeroANSView'),
  Periodo: (): typeof import('@/ui/kit/Periodo') => require('@/ui/kit/Periodo'),
  Picker: (): typeof import('@/forms/Picker') => require('@/forms/Picker'),
  PushNotificationRedirect: (): typeof import('@/features/notifications') =>
    require('@/features/notifications'),
  RatingSlider: (): typeof import('@/ui/kit/RatingSlider') => require('@/ui/kit/RatingSlider'),
  SectionTitle: (): typeof import('@/ui/kit/SectionTitle') => require('@/ui/kit/SectionTitle'),
  Shadow: (): typeof import('@/ui/kit/Shadow') => require('@/ui/kit/Shadow'),
  SitePage: (): typeof import('@/ui/kit/SitePage') => require('@/ui/kit/SitePage'),
  Slider: (): typeof import('@/ui/kit/Slider') => require('@/ui/kit/Slider'),
  SuccessState: (): typeof import('@/ui/kit/SuccessState') => require('@/ui/kit/SuccessState'),
  Switch: (): typeof import('@/ui/kit/Switch') => require('@/ui/kit/Switch'),
  TabSwitch: (): typeof import('@/ui/kit/TabSwitch') => require('@/ui/kit/TabSwitch'),
  TabSwitchV2: (): typeof import('@/ui/kit/TabSwitchV2') => require('@/ui/kit/TabSwitchV2'),
  TeleAtendimentoJitsi: (): typeof import('@/features/scheduling') =>
    require('@/features/scheduling'),
  Text: (): typeof import('@/ui/Text') => require('@/ui/Text'),
  TextInput: (): typeof import('@/forms/TextInput') => require('@/forms/TextInput'),
  TextInputSearch: (): typeof import('@/forms/TextInputSearch') =>
    require('@/forms/TextInputSearch'),
  UserCardSelect: (): typeof import('@/ui/kit/UserCardSelect') =>
    require('@/ui/kit/UserCardSelect'),
  VideoViewerModal: (): typeof import('@/ui/kit/VideoViewerModal') =>
    require('@/ui/kit/VideoViewerModal'),
});

/** Each unit exports a component under its kit name. */
function kitOf<Units extends { [Name in keyof Units]: () => Record<Name, unknown> }>(units: Units) {
  const kit = {};
  for (const [name, load] of Object.entries<() => object>(units)) {
    Object.defineProperty(kit, name, {
      enumerable: true,
      get: () => load()[name as keyof object],
    });
  }
  return kit as {
    readonly [Name in keyof Units]: ReturnType<Units[Name]>[Name & keyof ReturnType<Units[Name]>];
  };
}
