import { useDraft } from '@/forms/draft';
import type { DadosNovaLiberacao } from './record';

/** The request in the making, around `LiberacaoGuiaStack`. */
export const useSolicitacao = useDraft<DadosNovaLiberacao>;
