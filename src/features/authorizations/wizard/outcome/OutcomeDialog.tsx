import { useState } from 'react';
import successAnimation from '@/assets/animations/success.json';
import { Message } from '@/ui/kit/Message';
import type { Solicitacao } from '../../records';
import type { RespostaFoto } from '../../releases/services';
import { useSolicitacao } from '../draft';
import { ModalStatus } from './ModalStatus';
import { useEndOfRequest } from './useEndOfRequest';

interface OutcomeDialogProps {
  solicitacao: Solicitacao;
  /** The answer to its last photo. */
  response?: RespostaFoto;
}

const RECEIVED = [
  'Você pode consultar o status da sua solicitação acessando o menu "Exames e procedimentos > Autorizações".',
  'Orientamos que aguarde a senha de liberação com status "favorável" para que possa realizar seu procedimento/exame!',
].join('\r\n\r\n');

/** The end of the wizard: the decision where one was made at once, else the receipt. */
export function OutcomeDialog({ solicitacao, response }: OutcomeDialogProps) {
  const [isVisible, setVisible] = useState(true);
  const { automatizado } = useSolicitacao().data;
  const { toList } = useEndOfRequest(solicitacao);
  const close = () => setVisible(false);

  if (automatizado && solicitacao.automatizado && solicitacao.autorizacao)
    return (
      <ModalStatus
        onClose={close}
        response={response}
        solicitacao={solicitacao}
        visible={isVisible}
      />
    );

  return (
    <Message
      animation={successAnimation}
      dismissible={false}
      footerText={response?.mensagemProtocolo ?? undefined}
      isVisible={isVisible}
      label="Fechar"
      message={RECEIVED}
      next={toList}
      onClose={close}
      title="Recebemos sua solicitação que será tratada em breve!"
    />
  );
}
