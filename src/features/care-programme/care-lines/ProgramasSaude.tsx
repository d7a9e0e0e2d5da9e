import { useState } from 'react';
import { useLoad, useOnce, usePagedList } from '@/core/hooks';
import { useNavigation, useParams } from '@/core/navigation';
import { logEvent } from '@/core/reports';
import { say } from '@/core/say';
import { ListContent } from '@/ui/kit/ListContent';
import { Load } from '@/ui/kit/Load';
import { Skeleton } from '@/ui/kit/Skeleton';
import { WhatIsItModal } from '../WhatIsItModal';
import { PendentesModal } from './PendentesModal';
import { ProgramaSaudeCard } from './ProgramaSaudeCard';
import { ProgramaSaudeNotificationWarn } from './ProgramaSaudeNotificationWarn';
import {
  type Convite,
  type ConviteETermosEnum,
  isConvitePendente,
  isTermoPendente,
  type ProgramaSaude,
} from './records';
import type { ProgramasSaudeRoutes } from './routes';
import { getConvitesProgramaSaude, getProgramasSaude, PAGE_SIZE } from './services';
import { linhasCuidado } from './topics';

/** What may wait for the member's answer, and how it is asked for. */
const WAITING = {
  CONVITE: {
    isPending: isConvitePendente,
    icon: 'IconSMSMinhaSaude',
    text: (count: number) => (count === 1 ? 'convite pendente!' : 'convites pendentes!'),
    buttonLabel: 'ver convite',
    screen: 'ConviteProgramaSaude',
  },
  TERMO: {
    isPending: isTermoPendente,
    icon: 'IconClipboardMinhaSaude',
    text: (count: number) =>
      count === 1 ? 'termo de aceite pendente.' : 'termo de aceite pendentes.',
    buttonLabel: 'ler e aceitar',
    screen: 'ConviteTermoAceite',
  },
} as const;

const WHAT_IT_IS = `A Corvia disponibiliza linhas de cuidado gratuitas que resgatam a importância do fator humano na medicina.

Temos linhas de auxílio no acompanhamento de doenças crônicas, descoberta de gravidez, nascimento de um filho, coragem de largar o cigarro, ou até mesmo na decisão de iniciar uma vida mais saudável.`;

const idOf = ({ id }: ProgramaSaude) => id;

/** The care lines of the cooperative, under what waits for the member's answer. */
export function ProgramasSaude() {
  const navigation = useNavigation<ProgramasSaudeRoutes>();
  const { action, notification } = useParams<ProgramasSaudeRoutes, 'ProgramasSaude'>();
  const [isExplained, setExplained] = useState(false);
  const [sheet, setSheet] = useState<{ kind: ConviteETermosEnum; isOpen: boolean }>({
    kind: 'CONVITE',
    isOpen: false,
  });

  const convites = useLoad(getConvitesProgramaSaude, [], { of: linhasCuidado });
  // What is pending stands above the list: coming later, it would push a row away under a thumb.
  const [isReady, setReady] = useState(false);
  if (!isReady && !convites.isLoading) setReady(true);
  const list = usePagedList(getProgramasSaude, isReady && [PAGE_SIZE], {
    of: linhasCuidado,
    idOf,
  });

  const pendingOf = (kind: ConviteETermosEnum) =>
    (convites.data ?? []).filter(WAITING[kind].isPending);

  const openSheet = (kind: ConviteETermosEnum) => setSheet({ kind, isOpen: true });
  const open = (kind: ConviteETermosEnum, convite: Convite) =>
    navigation.navigate(WAITING[kind].screen, convite);

  useOnce(action, ({ type, value }) => {
    if (value === 'MODAL') openSheet(type);
    else open(type, value);
  });

  useOnce(
    notification,
    ({ id }) => {
      if (id == null || !convites.data?.length) return;
      const meant = convites.data.find((convite) => String(convite.id) === String(id));
      if (meant) open(isTermoPendente(meant) ? 'TERMO' : 'CONVITE', meant);
      else
        say(
          'warning',
          'Este convite não está mais disponível para você. Em caso de dúvidas, entre em contato com a sua Corvia',
        );
    },
    convites.data !== undefined,
  );

  function explain() {
    logEvent('zl_linhaCuid_oQueE_click');
    setExplained(true);
  }

  return (
    <>
      <ListContent
        above={
          isReady && (
            <Load
              block="os convites"
              load={{ ...convites, isOutdated: convites.isOutdated && !list.error }}
            >
              {() =>
                (['CONVITE', 'TERMO'] as const).map((kind) => {
                  const { icon, text, buttonLabel } = WAITING[kind];
                  const count = pendingOf(kind).length;
                  return count > 0 ? (
                    <ProgramaSaudeNotificationWarn
                      buttonLabel={buttonLabel}
                      icon={icon}
                      key={kind}
                      onPress={() => openSheet(kind)}
                      text={`Você tem ${count} ${text(count)}`}
                    />
                  ) : null;
                })
              }
            </Load>
          )
        }
        empty="Nenhum programa de saúde encontrado"
        failure={{ title: 'Erro ao buscar linhas de cuidado' }}
        list={{
          ...list,
          isLoading: list.isLoading || !isReady,
          reload: async () => void (await Promise.all([convites.reload(), list.reload()])),
        }}
        renderRow={(programaSaude) => (
          <ProgramaSaudeCard
            convite={convites.data?.find((each) => each.idProgramaSaude === programaSaude.id)}
            data={programaSaude}
          />
        )}
        right={{ label: 'O que é?', onPress: explain }}
        rowKey={idOf}
        skeleton={<Skeleton blocks={Array(7).fill({ height: 91 })} />}
        title="Linha de Cuidado"
      />
      <PendentesModal
        isVisible={sheet.isOpen}
        kind={sheet.kind}
        load={convites}
        onChoose={(convite) => open(sheet.kind, convite)}
        onClose={() => setSheet({ ...sheet, isOpen: false })}
        pending={pendingOf(sheet.kind)}
      />
      <WhatIsItModal
        active={isExplained}
        confirmButtonLabel="Entendi"
        handleClose={() => setExplained(false)}
        text={WHAT_IT_IS}
        title="O que é Linha de Cuidado"
      />
    </>
  );
}
