// The steps of a registration that also serve to add a contract to a login.
export { ConfirmarDadosLoading } from '../components/ConfirmarDadosLoading';
export { type DadosConfirmados, FormConfirmarDados } from '../components/FormConfirmarDados';
export { singularOf } from '../singularOf';
export { Carteirinhas, CartoesEncontrados } from './Carteirinhas';
export { FormInformarCPF } from './FormInformarCPF';
export { FormSelecionarSingular } from './FormSelecionarSingular';
export type { CartaoSearchRoutes, Pessoa } from './routes';
export { useCPFSearch, useSingularSearch } from './useCartaoSearch';
