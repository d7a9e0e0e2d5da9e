/** "R$ 1.234,50", as documents and e-mails write it. */
export const money = (value: number) =>
  `R$ ${value.toLocaleString('pt-BR', { minimumFractionDigits: 2 })}`;
