import { createDraft } from '@/forms/draft';
import type { Correcao } from './services';

export const NOTHING_ENTERED: Correcao = { emailNovo: '', confirmEmail: '' };

/** What somebody who cannot sign in enters to have their e-mail corrected. */
export const [CorrecaoDraft, useCorrecao] = createDraft<Correcao>();
