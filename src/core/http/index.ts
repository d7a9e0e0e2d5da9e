export {
  apiClient,
  type CompleteResult,
  type RequestOptions,
  request,
  type Service,
  service,
  type Target,
} from './client';
export {
  type ApiError,
  consumeError,
  DEFAULT_MESSAGE,
  type Failure,
  getError,
  hasError,
  setError,
} from './errors';
export { RequestRejected } from './failure';
export { accepted, failed, type Outcome, outcomeOf } from './outcome';
export { prepared, replaceFields } from './paths';
export { onRenewal, refreshToken, refreshTokenExpirado, requestRefreshToken } from './refresh';
export {
  addressOf,
  asApp,
  CLIENT_CREDENTIAL,
  credentialFor,
  isBackEnd,
  setTransport,
} from './transport';
