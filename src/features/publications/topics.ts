import { topic } from '@/core/topic';

// What the cooperative publishes, and which of it the member has read.
export const noticias = topic();
export const campanhas = topic();
