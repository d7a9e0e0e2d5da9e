export { act, fireEvent, screen, waitFor, within } from '@testing-library/react-native';
export { phone } from '@/platform/phone';
export {
  advance,
  away,
  back,
  choose,
  press,
  pressBeside,
  pull,
  stopTime,
  type,
  untilDialogGone,
} from './member';
export { see, seeHandedOver, takesNulls } from './nulls';
export {
  backend,
  currentRoute,
  holdAnswers,
  holdChanges,
  isAt,
  loseAnswer,
  open,
  renderApp,
  signIn,
  toasts,
} from './renderApp';
