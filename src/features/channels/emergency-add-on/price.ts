import type { SosCorviaParams } from './services';

/** With a point and two decimals; nothing for what can't be written so. */
export function priceText(preco: SosCorviaParams['preco']) {
  if (!preco) return '';
  const [whole, decimals = '', ...more] = String(preco).split('.');
  return decimals.length > 2 || more.length ? '' : `${whole}.${decimals.padEnd(2, '0')}`;
}
