export { buscaCidade } from './buscaCidade';
export {
  type AtendimentoOutraCidade,
  type Cardapio,
  type Especialidade,
  type FiltroPesquisaPrestador,
  nomePrestador,
  type Prestador,
} from './records';
export { getEspecialidades, getPesquisaPrestadores, getTabelaEspecialidades } from './services';
export { fetchEspecialidades } from './specialties';
