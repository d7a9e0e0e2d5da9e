import { replaceFields, restOfPath } from './paths';
import { addressOf } from './transport';

/** Where a file lies whose path the back end wrote: `fileAddress('/autorizacao', foto)`. */
export const fileAddress = (area: string, path: string) =>
  addressOf(replaceFields(`${area}/{path}`, { path: restOfPath(path.replace(/^\/+/, '')) }));
