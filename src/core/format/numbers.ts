import type { Maybe } from '@/core/maybe';
import { device } from '@/platform/device';

/** Money as members read it: 1234.5 becomes "1.234,50". */
export function formatarValor(value?: Maybe<number | string>) {
  const amount = typeof value === 'string' ? Number.parseFloat(value) : value;
  const [whole = '0', cents = '00'] = (amount || 0).toFixed(2).split('.');
  return `${whole.replace(/\B(?=(\d{3})+$)/g, '.')},${cents}`;
}

/** With its sign, from which the end of a line never parts it: "R$ 1.234,50". */
export const formatReais = (value?: Maybe<number | string>) => `R$\u00a0${formatarValor(value)}`;

export const formatarNumber = (value?: Maybe<number>) =>
  value ? String(value).replace('.', ',') : '0';

/** Money as the phone is set to write numbers. */
export const moedaRealPontoParaVirgula = (value: Maybe<number | string>) =>
  Number(value ?? 0).toLocaleString(device.locale, {
    minimumFractionDigits: 2,
    maximumFractionDigits: 3,
  });
