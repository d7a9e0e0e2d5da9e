import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useOnce, usePagedList } from '@/core/hooks';
import { useNavigation, useParams } from '@/core/navigation';
import { logEvent } from '@/core/reports';
import { say } from '@/core/say';
import { afterDialog } from '@/ui/kit/dialogs';
import { ListContent } from '@/ui/kit/ListContent';
import { ModalBottom } from '@/ui/kit/ModalBottom';
import { ModalBottomOption } from '@/ui/kit/ModalBottomOption';
import { Skeleton } from '@/ui/kit/Skeleton';
import { colors, space } from '@/ui/theme';
import { WhatIsItModal } from '../WhatIsItModal';
import { ProgramaSaudeCard } from './ProgramaSaudeCard';
import { ProgramaSaudeNotificationWarn } from './ProgramaSaudeNotificationWarn';
import {
  type AcaoProgramasSaude,
  type Convite,
  isConvitePendente,
  isTermoPendente,
} from './records';
import type { ProgramasSaudeRoutes } from './routes';
import { getLinhasCuidado } from './services';
import { linhasCuidado } from './topics';

type Kind = AcaoProgramasSaude['type'];

const SHEET_TITLES = { CONVITE: 'Convites Pendentes', TERMO: 'Termos Pendentes' };
const SCREENS = { CONVITE: 'ConviteProgramaSaude', TERMO: 'ConviteTermoAceite' } as const;

const WHAT_IT_IS = `A Corvia disponibiliza linhas de cuidado gratuitas que resgatam a importância do fator humano na medicina.

Temos linhas de auxílio no acompanhamento de doenças crônicas, descoberta de gravidez, nascimento de um filho, coragem de largar o cigarro, ou até mesmo na decisão de iniciar uma vida mais saudável.`;

/** The care lines of the cooperative, under what waits for the member's answer. */
export function ProgramasSaude() {
  const navigation = useNavigation<ProgramasSaudeRoutes>();
  const { action, notification } = useParams<ProgramasSaudeRoutes['ProgramasSaude']>();
  const [isExplained, setExplained] = useState(false);
  const [sheet, setSheet] = useState<{ kind: Kind; isOpen: boolean }>({
    kind: 'CONVITE',
    isOpen: false,
  });
  const [convites, setConvites] = useState<Convite[]>([]);

  async function loadPage(page: number) {
    const answer = await getLinhasCuidado(page);
    if (answer.ok) setConvites(answer.data.convites);
    return answer;
  }
  const list = usePagedList(loadPage, [], { of: linhasCuidado });

  const pending = {
    CONVITE: list.data ? convites.filter(isConvitePendente) : [],
    TERMO: list.data ? convites.filter(isTermoPendente) : [],
  };

  const openSheet = (kind: Kind) => setSheet({ kind, isOpen: true });
  const closeSheet = () => setSheet({ ...sheet, isOpen: false });
  const open = (kind: Kind, convite: Convite) => navigation.navigate(SCREENS[kind], convite);

  useOnce(action, ({ type, value }) => {
    if (value === 'MODAL') openSheet(type);
    else open(type, value);
  });

  useOnce(
    notification,
    ({ id }) => {
      if (id == null || convites.length === 0) return;
      const meant = convites.find((convite) => String(convite.id) === String(id));
      if (meant) open(isTermoPendente(meant) ? 'TERMO' : 'CONVITE', meant);
      else
        say(
          'warning',
          'Este convite não está mais disponível para você. Em caso de dúvidas, entre em contato com a sua Corvia',
        );
    },
    list.data !== undefined,
  );

  function explain() {
    logEvent('zl_linhaCuid_oQueE_click');
    setExplained(true);
  }

  return (
    <>
      <ListContent
        above={
          <View style={styles.warnings}>
            {pending.CONVITE.length > 0 && (
              <ProgramaSaudeNotificationWarn
                buttonLabel="ver convite"
                icon="IconSMSMinhaSaude"
                onPress={() => openSheet('CONVITE')}
                text={`Você tem ${pending.CONVITE.length} ${pending.CONVITE.length === 1 ? 'convite pendente!' : 'convites pendentes!'}`}
              />
            )}
            {pending.TERMO.length > 0 && (
              <ProgramaSaudeNotificationWarn
                buttonLabel="ler e aceitar"
                icon="IconClipboardMinhaSaude"
                onPress={() => openSheet('TERMO')}
                text={`Você tem ${pending.TERMO.length} ${pending.TERMO.length === 1 ? 'termo de aceite pendente.' : 'termo de aceite pendentes.'}`}
              />
            )}
          </View>
        }
        empty="Nenhum programa de saúde encontrado"
        failure={{ title: 'Erro ao buscar linhas de cuidado' }}
        list={list}
        renderRow={(programaSaude) => <ProgramaSaudeCard data={programaSaude} />}
        right={{ label: 'O que é?', onPress: explain }}
        rowKey={({ id }) => id}
        skeleton={<Skeleton blocks={BLOCKS} />}
        title="Linha de Cuidado"
      />
      <ModalBottom
        header={{ label: SHEET_TITLES[sheet.kind] }}
        modal={{ isVisible: sheet.isOpen, onBackdropPress: closeSheet }}
      >
        {pending[sheet.kind].map((convite, place) => (
          <ModalBottomOption
            border={place > 0}
            icon={{ color: colors.green, size: 18 }}
            key={convite.id}
            label={convite.nomeProgramaSaude ?? ''}
            onPress={() => {
              closeSheet();
              afterDialog(() => open(sheet.kind, convite));
            }}
          />
        ))}
      </ModalBottom>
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

const BLOCKS = Array<{ height: number }>(7).fill({ height: 91 });

const styles = StyleSheet.create({ warnings: { gap: space.m, marginBottom: space.m } });
