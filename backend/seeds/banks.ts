export interface Account {
  /** Code of the bank. */
  instituicao: string;
  agencia: string;
  conta: string;
}

/** The banks that members have accounts with, and whether these can be debited. */
export const banks = [
  { codigo: '001', descricao: 'Banco Aurora', debitoConta: true },
  { codigo: '002', descricao: 'Banco Boreal', debitoConta: false },
  { codigo: '033', descricao: 'Banco Capixaba', debitoConta: true },
  { codigo: '104', descricao: 'Caixa do Vale', debitoConta: false },
  { codigo: '756', descricao: 'Cooperativa de Crédito do Vale', debitoConta: true },
];

export const bankNamed = (code?: string) =>
  banks.find(({ codigo }) => codigo === code)?.descricao ?? '';

/** Everybody's at first: what is debited comes from it, what is refunded goes there. */
export const ACCOUNT: Account = { instituicao: '001', agencia: '1234', conta: '56789' };
