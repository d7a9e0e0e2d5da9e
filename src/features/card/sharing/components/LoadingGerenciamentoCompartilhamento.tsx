/*
 * Draws one skeleton block, 80 high, as a loading placeholder.
 */
import { Skeleton } from '@/ui/kit/Skeleton';

export const LoadingGerenciamentoCompartilhamento = () => <Skeleton blocks={[{ height: 80 }]} />;
