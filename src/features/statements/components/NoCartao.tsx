import { EmptyState } from '@/ui/kit/EmptyState';

/** Without a card nothing was asked, so nothing is said about uses. */
export const NoCartao = () => (
  <EmptyState
    text="O extrato fica disponível quando houver um cartão no seu cadastro"
    title="Nenhum cartão encontrado"
  />
);
