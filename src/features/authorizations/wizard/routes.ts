import type { DadosNovaLiberacao } from './record';

/** The steps that the footer counts; `stepsOf` says which of them a request goes through. */
export type Step =
  | 'FormDadosProfissional'
  | 'FormLocalRealizacao'
  | 'FormAnexosGuias'
  | 'FormProcedimentos'
  | 'FormAnexos'
  | 'FormConfirmacao';

export type WizardRoutes = Record<'NovaLiberacaoSelecionarCidade' | Step, DadosNovaLiberacao>;
