// What other features use of the profile: how the member is addressed, their contracts and settings.

export { acessoDependenteOf, usePermissoesConfiguracao } from './access/acessoDependente';
export {
  carregarTermoPermissaoTitular,
  concederPermissao,
  revogarPermissao,
  type TermoPermissao,
} from './access/services';
export { loadTermoIndividual, loadTermoTitular, useTermo } from './access/useTermo';
export { useConfiguracoesNotificacoes, usePermissaoAcesso } from './audience';
export { buscaCep, type EnderecoCep } from './buscaCep';
export { ModalSelecionarContrato } from './contracts/ModalSelecionarContrato';
export { useInformacoesPerfil } from './contracts/useInformacoesPerfil';
export { useIdContrato, useMulticontrato } from './contracts/useMulticontrato';
export { acessos, multicontratos } from './topics';
