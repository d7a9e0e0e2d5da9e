import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { usePress } from '@/core/hooks';
import type { Received } from '@/core/maybe';
import { Form } from '@/forms/Form';
import { Button } from '@/ui/kit/Button';
import { afterDialog } from '@/ui/kit/dialogs';
import { HelperMessage } from '@/ui/kit/HelperMessage';
import { Message } from '@/ui/kit/Message';
import { ModalBottom } from '@/ui/kit/ModalBottom';
import { Refusal } from '@/ui/kit/Refusal';
import { Text } from '@/ui/Text';
import { space } from '@/ui/theme';
import type { Autorizacao } from '../../records';
import { cancelarAutorizacao } from '../../services';
import { IS_CANCELADA, IS_NEGADA } from '../../situations/autorizacao';
import { useReturnToList } from '../../useReturnToList';

const CAMPOS = [
  {
    type: 'text',
    field: { name: 'motivo', required: true },
    props: { label: 'Motivo do cancelamento', maxLength: 250 },
  },
] as const;

/**
 * Stays when there is nothing left to cancel: its receipt outlasts the button. What has no number yet
 * can't be named to the back end.
 */
export function BotaoCancelarGuia({ autorizacao }: { autorizacao: Autorizacao }) {
  const { situacao } = autorizacao;
  const returnToList = useReturnToList();
  const [shown, setShown] = useState<'sheet' | 'receipt'>();
  // The page may show another one by the answer.
  const [asked, setAsked] = useState(autorizacao);
  const [error, setError] = useState('');
  const [receipt, setReceipt] = useState<Received<{ protocolo?: string }>>();

  const [cancel, isBusy] = usePress(cancelarAutorizacao, {
    taken(answer) {
      setReceipt(answer);
      setShown(undefined);
      afterDialog(() => setShown('receipt'));
    },
    failed({ message }) {
      setError(message || 'Erro ao cancelar guia');
      return true;
    },
  });

  function open() {
    setAsked(autorizacao);
    setError('');
    setShown('sheet');
  }

  function submit({ motivo }: { motivo: string }) {
    const { autorizacao: numero, numeroCartao } = asked;
    setError('');
    if (numero && numeroCartao) return cancel(numero, numeroCartao, motivo);
  }

  return (
    <>
      {autorizacao.autorizacao && !IS_NEGADA(situacao) && !IS_CANCELADA(situacao) ? (
        <Button label="Cancelar Guia" onPress={open} type="transparentTextGreen" />
      ) : null}
      <ModalBottom
        footerShowCloseButton
        footerTitle="VOLTAR"
        header={{ label: 'Cancelar Guia', labelSize: 'large' }}
        modal={{ isVisible: shown === 'sheet', onBackdropPress: () => setShown(undefined) }}
      >
        <Form
          campos={CAMPOS}
          header={
            <View style={styles.question}>
              {asked.autorizacao ? (
                <Text look="strong">Autorização {asked.autorizacao}</Text>
              ) : null}
              <Text>
                Você tem certeza que deseja cancelar esta guia? Você não poderá mais utilizar esta
                autorização.
              </Text>
            </View>
          }
          onSubmit={submit}
          submitButton={{ label: 'Sim, Cancelar', type: 'red', loading: isBusy }}
        >
          {error ? (
            <Refusal text={error}>
              <HelperMessage text={error} />
            </Refusal>
          ) : null}
        </Form>
      </ModalBottom>
      <Message
        dismissible={false}
        isVisible={shown === 'receipt'}
        message={`Sua guia foi cancelada.${receipt?.protocolo ? ` Protocolo: ${receipt.protocolo}` : ''}`}
        next={returnToList}
        onClose={() => setShown(undefined)}
        title="Guia cancelada"
      />
    </>
  );
}

const styles = StyleSheet.create({ question: { gap: space.s, marginBottom: space.m } });
