import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useLoad } from '@/core/hooks';
import { useCartaoUsuario } from '@/core/slices';
import { consentimentoDe, getResStatus } from '@/features/record-consent';
import { dialogGone } from '@/ui/kit/dialogs';
import { ListContent } from '@/ui/kit/ListContent';
import { Message } from '@/ui/kit/Message';
import { Periodo } from '@/ui/kit/Periodo';
import { Skeleton } from '@/ui/kit/Skeleton';
import { UserCardSelect } from '@/ui/kit/UserCardSelect';
import { space } from '@/ui/theme';
import { rowsByDay } from './days';
import { ExameItem } from './ExameItem';
import { ModalRes } from './ModalRes';
import { ResSwitch } from './ResSwitch';
import { getResDadosClinicos } from './services';
import { useOpenLaudo } from './useOpenLaudo';

const FIRST_YEAR = new Date(2011, 0);

/** What is chosen for one card. Another one begins anew. */
interface OfCard {
  numero: string;
  periodo?: Date;
  isWithdrawing?: boolean;
}

/** The health record of one card: nothing of it is asked for before its holder has consented. */
export function ResAcesso() {
  const [cartao, setCartao] = useState(useCartaoUsuario());
  const numero = cartao?.numero ?? '';
  const status = useLoad(getResStatus, numero && [numero], {
    of: consentimentoDe(numero),
    // Dependants may close theirs on a phone of their own.
    isShared: true,
  });
  const isOpen = status.data?.consentimento === true;
  const dados = useLoad(getResDadosClinicos, isOpen && [numero]);
  const openLaudo = useOpenLaudo(isOpen && numero);

  const [view, setView] = useState<OfCard>({ numero });
  if (view.numero !== numero) setView({ numero });
  /** What comes late for another card leaves this one's view alone. */
  const show = (next: Omit<OfCard, 'numero'>) =>
    setView((now) => (now.numero === numero ? { ...now, ...next } : now));
  // Withdrawn elsewhere, the question would offer to give the consent.
  if (view.isWithdrawing && status.data && !isOpen) show({ isWithdrawing: false });
  const [changed, setChanged] = useState<{ numero: string; message: string }>();

  function changeStatus(consentimento: boolean) {
    // Also when another card was chosen meanwhile: it changes what was loaded for this one.
    status.update((before) => ({ ...before, consentimento }));
    const message = `${consentimento ? 'Consentimento' : 'Desconsentimento'} realizado com sucesso!`;
    // Even if support covers the screen by then, for the record may fail to load: it waits below.
    void dialogGone().then(() => setChanged({ numero, message }));
  }

  return (
    <>
      <ListContent
        above={
          <View style={styles.above}>
            <UserCardSelect onChange={setCartao} />
            {dados.data && (
              <Periodo
                minDate={FIRST_YEAR}
                onChange={(periodo) => show({ periodo })}
                placeholder="Filtrar período"
                value={view.periodo}
              />
            )}
          </View>
        }
        empty={
          isOpen ? (
            'Nenhum resultado encontrado.'
          ) : (
            <ResSwitch cartao={numero} onChangeStatus={changeStatus} status={status} />
          )
        }
        list={
          isOpen
            ? { ...dados, data: dados.data && rowsByDay(dados.data, view.periodo) }
            : // A consent that is known stays in view, with its term, while it is asked for anew, and though
              // it could not be.
              {
                ...status,
                data: status.data && [],
                error: status.data ? undefined : status.error,
                isOutdated: status.isOutdated && !status.isLoading,
              }
        }
        renderRow={({ item, isFirst }) => (
          <ExameItem exame={item.exame} isFirst={isFirst} onLaudo={openLaudo} />
        )}
        right={
          isOpen ? [{ icon: 'dots-more', onPress: () => show({ isWithdrawing: true }) }] : undefined
        }
        rowKey={({ item }) => item.place}
        skeleton={<Skeleton blocks={[{ height: 80 }]} />}
        title="Resultados de exames (RES)"
      />
      {cartao && (
        <ModalRes
          cartao={cartao}
          onChangeStatus={changeStatus}
          onClose={() => show({ isWithdrawing: false })}
          status={status}
          visible={view.isWithdrawing === true}
        />
      )}
      <Message
        isVisible={changed?.numero === numero}
        message={changed?.message}
        onClose={() => setChanged(undefined)}
        title="Acesso ao RES"
      />
    </>
  );
}

const styles = StyleSheet.create({ above: { marginBottom: space.s } });
