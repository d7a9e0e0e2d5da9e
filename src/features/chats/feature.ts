import type { Feature } from '@/core/feature';

export const chats = { pages: {} } satisfies Feature;
