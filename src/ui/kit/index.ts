/**
 * The whole component kit under one roof. Nothing loads before its name is read, and the members
 * import each other at their own files, so this file costs nothing and closes no circle.
 */

const units = {
  AnimatedText: (): typeof import('./AnimatedText') => require('./AnimatedText'),
  Avatar: (): typeof import('./Avatar') => require('./Avatar'),
  Badge: (): typeof import('./Badge') => require('./Badge'),
  BiometricLegacyModal: (): typeof import('./BiometricLegacyModal') =>
    require('./BiometricLegacyModal'),
  Box: (): typeof import('./Box') => require('./Box'),
  BoxItem: (): typeof import('./BoxItem') => require('./BoxItem'),
  Button: (): typeof import('./Button') => require('./Button'),
  CameraDocumento: (): typeof import('./CameraDocumento') => require('./CameraDocumento'),
  CameraPermission: (): typeof import('./CameraPermission') => require('./CameraPermission'),
  CapsuleTag: (): typeof import('./CapsuleTag') => require('./CapsuleTag'),
  CardItem: (): typeof import('./CardItem') => require('./CardItem'),
  CircleButton: (): typeof import('./CircleButton') => require('./CircleButton'),
  CollapsibleCard: (): typeof import('./CollapsibleCard') => require('./CollapsibleCard'),
  ComandoVoz: (): typeof import('./ComandoVoz') => require('./ComandoVoz'),
  Confirm: (): typeof import('./Confirm') => require('./Confirm'),
  Content: (): typeof import('./Content') => require('./Content'),
  EmptyState: (): typeof import('./EmptyState') => require('./EmptyState'),
  ErrorState: (): typeof import('./ErrorState') => require('./ErrorState'),
  HTML: (): typeof import('./HTML') => require('./HTML'),
  Header: (): typeof import('./Header') => require('./Header'),
  HelperMessage: (): typeof import('./HelperMessage') => require('./HelperMessage'),
  Icon: (): typeof import('../icons/Icon') => require('../icons/Icon'),
  InfoDestaque: (): typeof import('./InfoDestaque') => require('./InfoDestaque'),
  InfoItem: (): typeof import('./InfoItem') => require('./InfoItem'),
  Link: (): typeof import('./Link') => require('./Link'),
  ListItem: (): typeof import('./ListItem') => require('./ListItem'),
  Loading: (): typeof import('./Loading') => require('./Loading'),
  Logo: (): typeof import('./Logo') => require('./Logo'),
  LogoContratante: (): typeof import('./LogoContratante') => require('./LogoContratante'),
  MenuItemSwitch: (): typeof import('./MenuItemSwitch') => require('./MenuItemSwitch'),
  Modal: (): typeof import('./Modal') => require('./Modal'),
  ModalBottom: (): typeof import('./ModalBottom') => require('./ModalBottom'),
  ModalTermo: (): typeof import('./ModalTermo') => require('./ModalTermo'),
  NewCarousel: (): typeof import('./NewCarousel') => require('./NewCarousel'),
  NumeroANSView: (): typeof import('./NumeroANSView') => require('./NumeroANSView'),
  Periodo: (): typeof import('./Periodo') => require('./Periodo'),
  RatingSlider: (): typeof import('./RatingSlider') => require('./RatingSlider'),
  SectionTitle: (): typeof import('./SectionTitle') => require('./SectionTitle'),
  Shadow: (): typeof import('./Shadow') => require('./Shadow'),
  Slider: (): typeof import('./Slider') => require('./Slider'),
  SuccessState: (): typeof import('./SuccessState') => require('./SuccessState'),
  Switch: (): typeof import('./Switch') => require('./Switch'),
  TabSwitch: (): typeof import('./TabSwitch') => require('./TabSwitch'),
  TabSwitchV2: (): typeof import('./TabSwitchV2') => require('./TabSwitchV2'),
  Text: (): typeof import('../Text') => require('../Text'),
  UserCardSelect: (): typeof import('./UserCardSelect') => require('./UserCardSelect'),
  VideoViewerModal: (): typeof import('./VideoViewerModal') => require('./VideoViewerModal'),
};

type Units = typeof units;
type OwnComponents = {
  [Name in keyof Units]: ReturnType<Units[Name]>[Name & keyof ReturnType<Units[Name]>];
};

/**
 * Components of forms and features that the kit offers to every screen. The composition root adds
 * them by declaration merging and hands them over with `offerToKit`.
 */
// biome-ignore lint/suspicious/noEmptyInterface: grows where the features are joined
export interface OfferedComponents {}

export const UiKit = {} as Readonly<OwnComponents & OfferedComponents>;

/** `offerToKit({ Form: () => require('@/forms/Form').Form })` */
export function offerToKit(
  components: {
    [Name in keyof OfferedComponents]: () => OfferedComponents[Name];
  },
) {
  for (const [name, load] of Object.entries<() => unknown>(components)) {
    Object.defineProperty(UiKit, name, { configurable: true, enumerable: true, get: load });
  }
}

for (const [name, load] of Object.entries<() => object>(units)) {
  Object.defineProperty(UiKit, name, {
    enumerable: true,
    get: () => load()[name as keyof object],
  });
}
