import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { say } from '@/core/say';
import { Checkbox } from '@/forms/Checkbox';
import { Confirm } from '@/ui/kit/Confirm';
import { ConfirmLeave } from '@/ui/kit/ConfirmLeave';
import { Content } from '@/ui/kit/Content';
import { Text } from '@/ui/Text';
import { space } from '@/ui/theme';
import { Desfecho } from '../outcome/Desfecho';
import { StepsFooter } from '../StepsFooter';
import { useStep } from '../useStep';
import { ModalInfoContato } from './ModalInfoContato';
import { Resumo } from './Resumo';
import { useEnvioSolicitacao } from './useEnvioSolicitacao';

export function FormConfirmacao() {
  const { dados, footer } = useStep('FormConfirmacao');
  const { send, isSending, sent, unfinished, ...envio } = useEnvioSolicitacao();
  const [confirm, setConfirm] = useState(false);
  const [asksContact, setAsksContact] = useState(false);
  const isBusy = isSending || Boolean(sent);

  function submit() {
    if (isBusy) return;
    if (!confirm) say('error', 'Necessário confirmar os dados antes de enviar');
    else if (unfinished) void send({ ...unfinished, fotos: dados.fotos });
    else setAsksContact(true);
  }

  return (
    <Content
      footer={
        <StepsFooter
          {...footer}
          disabled={!confirm}
          label="Enviar"
          loading={isSending}
          onPress={submit}
        >
          <Checkbox
            disabled={isBusy}
            label="Confirmo os dados"
            onChange={setConfirm}
            value={confirm}
          />
        </StepsFooter>
      }
      title="Enviar liberação de guia"
    >
      {envio.notice}
      <Text look="heading">Estamos quase lá!</Text>
      <Text look="instruction" style={styles.instruction}>
        Confirme as informações da sua guia e envie a solicitação de liberação de guia
      </Text>
      <Resumo arrived={envio.arrived} confirm={confirm} isCreated={Boolean(unfinished)} />

      <ModalInfoContato
        onConfirm={(contato) => send({ ...dados, contato })}
        onHide={() => setAsksContact(false)}
        visible={asksContact}
      />
      <Confirm
        cancelOnBackdropPress={false}
        confirmLabel="OK"
        isVisible={envio.isOffline}
        message={
          'Para enviar uma nova solicitação é necessária uma conexão com a internet.\n\nVerifique sua configuração de dados móveis ou sinal Wi-Fi.'
        }
        onConfirm={envio.forgetOffline}
        showCancelButton={false}
        title="Problemas na conexão com a internet"
      />
      {envio.uploader}
      <ConfirmLeave
        asks={Boolean(unfinished)}
        confirmLabel="Sim, sair"
        isBusy={isSending}
        message="Ainda faltam anexos e a sua solicitação não foi concluída. Deseja sair mesmo assim?"
        title="Envio incompleto"
      />
      {sent && <Desfecho {...sent} dados={dados} />}
    </Content>
  );
}

const styles = StyleSheet.create({ instruction: { marginTop: space.xs } });
