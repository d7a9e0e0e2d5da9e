import { topic } from '@/core/topic';

export const favoritos = topic();
