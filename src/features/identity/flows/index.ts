// What a feature builds a face check of its own from. Heavy: only for code that is loaded on demand.
export { FotoDocumento } from '../steps/FotoDocumento';
export { IntroFotoDocumento } from '../steps/IntroFotoDocumento';
export { IntroPositivar } from '../steps/IntroPositivar';
export { PositivacaoFacial } from '../steps/PositivacaoFacial';
export { SelecionarTipoDocumento } from '../steps/SelecionarTipoDocumento';
export { Flow } from './Flow';
export { PositivarEsqueciSenha } from './PositivarEsqueciSenha';
export { storeEnrolment } from './storeEnrolment';
export { useContinueAt } from './useContinueAt';
