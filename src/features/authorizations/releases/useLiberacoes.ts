import { useState } from 'react';
import { useLoad } from '@/core/hooks';
import type { Maybe } from '@/core/maybe';
import { useCartoes } from '@/core/slices';
import { groupItems, setNotification } from '../items';
import type { ItemSolicitacao } from '../records';
import type { LiberacaoGuiaRoutes } from '../routes';
import { Ordenacao } from '../situations/solicitacao';
import { guias } from '../topics';
import { filtrarSolicitacoes, type OpcaoSituacao, opcoesFiltro } from './filter';
import type { OnChangeFiltro, Pesquisa } from './pesquisa';
import { getSolicitacoesPendentes } from './services';

export type Params = NonNullable<LiberacaoGuiaRoutes['LiberacaoGuiaLista']>;

/** The requests of a card as rows, with the search and the filter that narrow them. */
export function useLiberacoes(cartaoUsuario: Maybe<string>, { notification, sentFor }: Params) {
  const cartoes = useCartoes();
  const [pesquisa, setPesquisa] = useState<Pesquisa>({ qtdDias: 0, ordenacao: Ordenacao.POR_DATA });

  // A search for another request would hide the one that was just sent, as if it were lost.
  const [latest, setLatest] = useState(sentFor?.id);
  if (sentFor?.id !== latest) {
    setLatest(sentFor?.id);
    setPesquisa({ qtdDias: 0, ordenacao: pesquisa.ordenacao });
  }

  const list = useLoad(
    getSolicitacoesPendentes,
    cartaoUsuario ? [{ cartaoUsuario, ...pesquisa }] : undefined,
    { of: guias },
  );
  const items = list.data;

  // A situation is chosen among those of one answer, and ends with it.
  const [chosen, choose] = useState<{ among?: ItemSolicitacao[]; option?: OpcaoSituacao }>({});
  const situacao = chosen.among === items ? chosen.option : undefined;

  const onChange: OnChangeFiltro = (field, value) => {
    if (field !== 'situacao') setPesquisa({ ...pesquisa, [field]: value });
    else choose({ among: items, option: typeof value === 'object' ? value : undefined });
  };

  const { qtdDias, autorizacao, protocolo } = pesquisa;
  const rows =
    items &&
    groupItems(filtrarSolicitacoes(setNotification(items, notification), situacao), cartoes);

  return {
    list: { ...list, data: rows },
    isNarrowed: Boolean(qtdDias || autorizacao || protocolo),
    filtro: { pesquisa, situacao, situacoes: items ? opcoesFiltro(items) : [], onChange },
  };
}
