import { useState } from 'react';
import successAnimation from '@/assets/animations/success.json';
import { Confirm } from '@/ui/kit/Confirm';
import type { Solicitacao } from '../../records';
import type { RespostaFoto } from '../../releases/services';
import { useReturnToList } from '../../useReturnToList';
import type { DadosNovaLiberacao } from '../record';
import { ModalStatus } from './ModalStatus';

interface DesfechoProps {
  solicitacao: Solicitacao;
  /** The answer to its last photo. */
  response?: RespostaFoto;
  dados: DadosNovaLiberacao;
}

const RECEIVED = [
  'Você pode consultar o status da sua solicitação acessando o menu "Exames e procedimentos > Autorizações".',
  'Orientamos que aguarde a senha de liberação com status "favorável" para que possa realizar seu procedimento/exame!',
].join('\r\n\r\n');

/** The end of the wizard: the decision where one was made at once, else the receipt. */
export function Desfecho({ solicitacao, response, dados }: DesfechoProps) {
  const [isVisible, setVisible] = useState(true);
  const sentFor = { id: solicitacao.id, cartao: dados.cartao };
  const returnToList = useReturnToList({ sentFor });
  const close = () => setVisible(false);

  if (dados.automatizado && solicitacao.automatizado && solicitacao.autorizacao)
    return (
      <ModalStatus
        onClose={close}
        response={response}
        sentFor={sentFor}
        solicitacao={solicitacao}
        visible={isVisible}
      />
    );

  return (
    <Confirm
      animation={successAnimation}
      cancelOnBackdropPress={false}
      confirmLabel="Fechar"
      confirmOnHide
      footerText={response?.mensagemProtocolo ?? undefined}
      isVisible={isVisible}
      message={RECEIVED}
      onCancel={close}
      onConfirm={returnToList}
      showCancelButton={false}
      title="Recebemos sua solicitação que será tratada em breve!"
    />
  );
}
