import { Skeleton } from '@/ui/kit/Skeleton';

const field = { height: 42 };

/** In place of the form while the cooperative is asked what it wants to know. */
export const ConfirmarDadosLoading = () => (
  <Skeleton blocks={[{ height: 18, width: '45%' }, field, field, field]} />
);
