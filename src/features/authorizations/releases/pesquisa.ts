import type { OpcaoSituacao } from './filter';
import type { PesquisaSolicitacoes } from './services';

export type Pesquisa = Omit<PesquisaSolicitacoes, 'cartaoUsuario'>;

/** All that narrows the list. The situation alone is applied here and not by the back end. */
export type Filtros = Pesquisa & { situacao?: OpcaoSituacao | '' };

export type OnChangeFiltro = <Field extends keyof Filtros>(
  field: Field,
  value: Filtros[Field],
) => void;
