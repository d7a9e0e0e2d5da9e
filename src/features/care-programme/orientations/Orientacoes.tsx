import { useState } from 'react';
import { usePagedList } from '@/core/hooks';
import { useNavigation, useParams } from '@/core/navigation';
import { logEvent } from '@/core/reports';
import { announcePoints } from '@/features/points';
import { ListContent } from '@/ui/kit/ListContent';
import { Skeleton } from '@/ui/kit/Skeleton';
import { assigned, useAssigned } from '../useAssigned';
import { useNotified } from '../useNotified';
import { WhatIsItModal } from '../WhatIsItModal';
import { OrientacaoCard } from './OrientacaoCard';
import type { OrientacaoRoutes } from './routes';
import {
  getOrientacoes,
  type OrientacaoSaude,
  PAGE_SIZE,
  postGerarAplicacoesOrientacoes,
  setOrientacaoAsRead,
} from './services';
import { orientacoes } from './topics';

/** The same one may have been sent twice. */
const idOf = ({ id, idAplicacaoConteudoPessoa }: OrientacaoSaude) =>
  idAplicacaoConteudoPessoa ?? id;

const LISTED = [assigned, orientacoes];

export function Orientacoes() {
  const navigation = useNavigation<OrientacaoRoutes>();
  const { notification } = useParams<OrientacaoRoutes, 'Orientacoes'>();
  const [isExplained, setExplained] = useState(false);
  useAssigned(postGerarAplicacoesOrientacoes);
  const list = usePagedList(getOrientacoes, [], { of: LISTED, idOf });

  async function markAsRead(opened: OrientacaoSaude) {
    if (!opened.idAplicacaoConteudoPessoa) return;
    logEvent('zl_orient_card_click');
    const answer = await setOrientacaoAsRead(opened.idAplicacaoConteudoPessoa);
    // Not by the service: a list that is opened meanwhile would wait for a mark that nobody sees.
    orientacoes.changedHere();
    if (!answer.ok) return;
    list.update((rows) =>
      rows.map((row) => (idOf(row) === idOf(opened) ? { ...row, lido: true } : row)),
    );
    announcePoints(answer.data.gamificacao);
  }

  function open(orientacao: OrientacaoSaude) {
    void markAsRead(orientacao);
    navigation.navigate('DetalhesOrientacao', { orientacao });
  }

  useNotified(notification, list.data, PAGE_SIZE, open);

  function explain() {
    logEvent('zl_orient_oQueE_click');
    setExplained(true);
  }

  return (
    <>
      <ListContent
        empty="Nenhuma orientação de saúde encontrada"
        list={list}
        renderRow={(orientacao) => <OrientacaoCard data={orientacao} onPress={open} />}
        right={{ label: 'O que é?', onPress: explain }}
        rowKey={idOf}
        skeleton={<Skeleton blocks={Array(6).fill({ height: 120 })} />}
        title="Orientações de saúde"
      />
      <WhatIsItModal
        active={isExplained}
        confirmButtonLabel="Entendi"
        handleClose={() => setExplained(false)}
        text="Aqui você encontrará novidades, curiosidades e informações sobre diversos assuntos que envolvam o seu bem-estar."
        title="O que é Orientações de saúde"
      />
    </>
  );
}
