export { ModalSelecionarContrato } from './contracts/ModalSelecionarContrato';
export { useInformacoesPerfil } from './contracts/useInformacoesPerfil';
export { useMulticontrato } from './contracts/useMulticontrato';
