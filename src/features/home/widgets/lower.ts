// What stands further down the home comes in one piece, after all that is seen at first.
export { WidgetAutorizacoes } from '@/features/authorizations';
export { WidgetBoletos } from '@/features/billing';
export { MinhaSaude, WidgetPerfilSaudeQuestionario } from '@/features/care-programme';
export { ConexaoSaude } from '@/features/devices';
export { ButtonAppVibo } from '../banners/ButtonAppVibo';
export { ButtonEstacaoCorvia } from '../banners/ButtonEstacaoCorvia';
export { CarouselBanners } from '../banners/CarouselBanners';
export { AcessoRapido } from './AcessoRapido';
