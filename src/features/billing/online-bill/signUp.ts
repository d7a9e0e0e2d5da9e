import { FUNCIONALIDADES as F } from '@/core/funcionalidades';
import { intoStore } from '@/core/http';
import { setBadge } from '@/core/slices';
import { getBoletoEletronico, isActive } from './services';

/** The menu marks the service for those without it. */
export const serviceMark = (isSignedUp: boolean) =>
  setBadge({ [F.PAGE_BOLETO_ELETRONICO]: isSignedUp ? '' : '!' });

/** Whoever shows the sign-up keeps the menu true. */
export const loadSignUp = intoStore(getBoletoEletronico, (record) => serviceMark(isActive(record)));
