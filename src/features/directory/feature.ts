import type { Feature } from '@/core/feature';
import { lazyComponent } from '@/ui/lazyComponent';
import { directorySlices } from './slice';

const pages = { GuiaMedico: lazyComponent(() => import('./GuiaMedicoStack'), 'GuiaMedicoStack') };

export const directory = {
  pages,
  signedOutPages: pages,
  slices: directorySlices,
} satisfies Feature;
