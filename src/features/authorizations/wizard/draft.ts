import { createDraft } from '@/forms/draft';
import type { DadosNovaLiberacao } from './record';

/** The request in the making. */
export const [SolicitacaoDraft, useSolicitacao] = createDraft<DadosNovaLiberacao>();
