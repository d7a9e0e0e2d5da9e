import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { Checkbox } from '@/forms/Checkbox';
import { useComplaint } from '@/forms/useComplaint';
import { ConfirmLeave } from '@/ui/kit/ConfirmLeave';
import { Content } from '@/ui/kit/Content';
import { Message } from '@/ui/kit/Message';
import { Text } from '@/ui/Text';
import { space } from '@/ui/theme';
import { OutcomeDialog } from '../outcome/OutcomeDialog';
import { useEndOfRequest } from '../outcome/useEndOfRequest';
import type { Contato } from '../record';
import { StepsFooter } from '../StepsFooter';
import { useStep } from '../useStep';
import { ModalInfoContato } from './ModalInfoContato';
import { RequestSummary } from './RequestSummary';
import { useSendSolicitacao } from './useSendSolicitacao';

export function FormConfirmacao() {
  const { dados, put, footer } = useStep('FormConfirmacao');
  const { send, isSending, sent, unfinished, ...envio } = useSendSolicitacao();
  const { toList } = useEndOfRequest(unfinished);
  const [confirm, setConfirm] = useState(false);
  const [asksContact, setAsksContact] = useState(false);
  const complain = useComplaint();
  const isBusy = isSending || Boolean(sent);

  function tick(next: boolean) {
    complain();
    setConfirm(next);
  }

  function submit() {
    if (isBusy) return;
    if (!confirm) return complain('Necessário confirmar os dados antes de enviar');
    if (unfinished) void send(dados);
    else setAsksContact(true);
  }

  function sendWith(contato: Contato, contatoCorrigido: Partial<Contato>) {
    put({ contato, contatoCorrigido });
    void send({ ...dados, contato, contatoCorrigido });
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
          <Checkbox disabled={isBusy} label="Confirmo os dados" onChange={tick} value={confirm} />
        </StepsFooter>
      }
      title="Enviar liberação de guia"
    >
      {envio.notice}
      <Text look="heading">Estamos quase lá!</Text>
      <Text look="instruction" style={styles.instruction}>
        Confirme as informações da sua guia e envie a solicitação de liberação de guia
      </Text>
      <RequestSummary arrived={envio.arrived} confirm={confirm} isCreated={Boolean(unfinished)} />

      <ModalInfoContato
        corrigido={dados.contatoCorrigido}
        onConfirm={sendWith}
        onHide={() => setAsksContact(false)}
        visible={asksContact}
      />
      <Message
        dismissible={false}
        isVisible={envio.isOffline}
        label="OK"
        message={
          'Para enviar uma nova solicitação é necessária uma conexão com a internet.\n\nVerifique sua configuração de dados móveis ou sinal Wi-Fi.'
        }
        onClose={envio.forgetOffline}
        title="Problemas na conexão com a internet"
      />
      {envio.uploader}
      <ConfirmLeave
        asks={Boolean(unfinished) && !isSending}
        confirmLabel="Sim, sair"
        // One step back, the same request could be made a second time.
        leadsTo={toList}
        message='Sua solicitação foi registrada, mas faltam fotos. Se sair agora, abra-a na lista e toque em "Complementar" para enviá-las. Deseja sair mesmo assim?'
        title="Envio incompleto"
      />
      {sent && <OutcomeDialog {...sent} />}
    </Content>
  );
}

const styles = StyleSheet.create({ instruction: { marginTop: space.xs } });
