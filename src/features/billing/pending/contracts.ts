import { dateBrToDate } from '@/core/format';
import { groupsOf, sort } from '@/core/util/lists';
import type { Boleto, ContratoBoleto } from '../services';

/** A bill that names no contract is one of the card's own: under none it would never be seen. */
export const contractOf = ({ contrato }: Boleto, own: ContratoBoleto) =>
  contrato?.numero || own.numero || undefined;

/** The contracts to choose from, in the order of their first bills. None if no bill names one. */
export function contractsOf(boletos: Boleto[], own: ContratoBoleto): ContratoBoleto[] {
  const isNamed = ({ contrato }: Boleto) => contrato?.numero;
  if (!boletos.some(isNamed)) return [];

  return groupsOf(boletos, (boleto) => contractOf(boleto, own)).map((group) => {
    const { numero, nomeTitular, produto } = group.find(isNamed)?.contrato ?? own;
    return { numero, nomeTitular: nomeTitular || own.nomeTitular, produto: produto || own.produto };
  });
}

export const billsOf = (boletos: Boleto[], contrato: ContratoBoleto, own: ContratoBoleto) =>
  boletos.filter((boleto) => contractOf(boleto, own) === (contrato.numero || undefined));

const dueTime = ({ vencimento }: Boleto) => dateBrToDate(vencimento).getTime() || Number.MAX_VALUE;

/** The earliest first; those without a date last. */
export const byDueDate = (boletos: Boleto[]) => sort(boletos, (a, b) => dueTime(a) - dueTime(b));
