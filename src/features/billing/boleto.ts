// What every screen says of a bill in the same way.
import { moedaRealPontoParaVirgula } from '@/core/format';
import { type Boleto, BoletoSituacao } from './services';

export const reais = (valor: Boleto['valor']) =>
  `R$ ${valor ? moedaRealPontoParaVirgula(valor) : ''}`;

export function dueLine({ situacao, vencimento }: Boleto) {
  if (!vencimento) return undefined;
  return `${situacao === BoletoSituacao.VENCIDO ? 'Vencido' : 'Vencimento'} em ${vencimento}`;
}

/** It may stand among the pending ones for a while. */
export const isPaid = ({ situacao }: Boleto) => situacao === BoletoSituacao.PAGO;

export const canBePaid = (boleto: Boleto) =>
  !isPaid(boleto) && Boolean(boleto.codigoBarra || boleto.codigoPixQrcode);

/** The ways in which it is paid without the member's doing. */
export const automaticPayments = ({ debitoAutomatico, descontoEmFolha }: Boleto) => [
  ...(debitoAutomatico ? ['Débito em conta'] : []),
  ...(descontoEmFolha ? ['Desconto em folha'] : []),
];
