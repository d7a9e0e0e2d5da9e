// What other features use of the profile: how the member is addressed, their contracts and settings.
export { useConfiguracoesNotificacoes, usePermissaoAcesso } from './audience';
export { buscaCep, type EnderecoCep } from './buscaCep';
export { ModalSelecionarContrato } from './contracts/ModalSelecionarContrato';
export { useInformacoesPerfil } from './contracts/useInformacoesPerfil';
export { useIdContrato, useMulticontrato } from './contracts/useMulticontrato';
export { acessoDependenteOf, usePermissoesConfiguracao } from './permissions/acessoDependente';
export {
  carregarTermoPermissaoTitular,
  concederPermissao,
  revogarPermissao,
  type TermoPermissao,
} from './permissions/services';
export { loadTermoTitular, useTermo } from './permissions/useTermo';
export { acessos } from './topics';
