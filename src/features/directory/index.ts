export { buscaCidade } from './buscaCidade';
export { type FiltroPesquisaPrestador, nomePrestador, type Prestador } from './records';
export { getEspecialidades, getPesquisaPrestadores } from './services';
