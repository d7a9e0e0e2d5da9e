// What other features use of the profile: how the member is addressed, and their contracts.
export { ModalSelecionarContrato } from './contracts/ModalSelecionarContrato';
export { useInformacoesPerfil } from './contracts/useInformacoesPerfil';
export { useIdContrato, useMulticontrato } from './contracts/useMulticontrato';
