export { act, fireEvent, screen, waitFor, within } from '@testing-library/react-native';
export { phone } from '@/platform/phone';
export { advance, press, type } from './member';
export {
  backend,
  currentRoute,
  holdAnswers,
  holdChanges,
  isAt,
  loseAnswer,
  renderApp,
  signIn,
  toasts,
} from './renderApp';
