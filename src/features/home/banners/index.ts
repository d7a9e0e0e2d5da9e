// The home's banners come in one piece, after the cards.
export { ButtonAppVibo } from './ButtonAppVibo';
export { ButtonEstacaoCorvia } from './ButtonEstacaoCorvia';
export { CarouselBanners } from './CarouselBanners';
