export { askedBy, keepAsker, presentAsker, quietly } from './asker';
export { asPaper, asPdf, endingOf } from './asPdf';
export {
  apiClient,
  type ChangeOptions,
  type RequestOptions,
  request,
  type Service,
  saysNo,
  saysOk,
  saysYes,
  service,
  type Target,
} from './client';
export { download } from './download';
export {
  type ApiError,
  DEFAULT_MESSAGE,
  getError,
  isDenied,
  isLasting,
  isRefusal,
  saysWhy,
  TRY_AGAIN_MESSAGE,
  UNEXPECTED_MESSAGE,
  UNKNOWN_MESSAGE,
} from './errors';
export { fileAddress } from './fileAddress';
export { inOrder, intoStore } from './intoStore';
export { type IfLost, type LookUp, NOT_SHOWN, newIn, seenIn } from './lost';
export {
  AS_SHOWN,
  attempt,
  type Failure,
  failure,
  type Outcome,
  orFailure,
  success,
} from './outcome';
export {
  allPages,
  asPage,
  isLastPage,
  type Page,
  type PaginatedList,
} from './pages';
export { prepared, replaceFields, restOfPath } from './paths';
export { NotRenewed, onRenewal, refreshToken, refreshTokenExpirado } from './refresh';
export { isFailureInView, type Reporting, tell } from './report';
export {
  addressOf,
  asApp,
  CLIENT_CREDENTIAL,
  FILE_TIMEOUT,
  isBackEnd,
  setTransport,
  TIMEOUT,
} from './transport';
export { renewOnceMore } from './unheard';
