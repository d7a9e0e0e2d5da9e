// What other features use of the care programme.
import { lazyComponent } from '@/ui/lazyComponent';

const home = () => import('./home');

export const MinhaSaude = lazyComponent(home, 'MinhaSaude');
export const WidgetPerfilSaudeQuestionario = lazyComponent(home, 'WidgetPerfilSaudeQuestionario');

export { getImagemUrl } from './images';
