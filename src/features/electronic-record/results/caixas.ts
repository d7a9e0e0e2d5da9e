import type { ResResultadoItem } from './records';

/** What stands between two dividers is one box. A divider that ends none begins the next one. */
export function caixasDe(items: readonly ResResultadoItem[]) {
  const caixas: ResResultadoItem[][] = [[]];
  for (const item of items) {
    const caixa = caixas.at(-1);
    if (item.type === 'DIVIDER' && caixa?.length) caixas.push([]);
    else caixa?.push(item);
  }
  return caixas.filter(({ length }) => length > 0);
}
