export { ModalSelecionarContrato } from './contracts/ModalSelecionarContrato';
export { useInformacoesPerfil } from './contracts/useInformacoesPerfil';
export { useIdContrato, useMulticontrato } from './contracts/useMulticontrato';
