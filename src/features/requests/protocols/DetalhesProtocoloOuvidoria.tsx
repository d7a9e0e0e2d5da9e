import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { success } from '@/core/http';
import { useNavigation, useParams } from '@/core/navigation';
import { FotosAnexo, type FotosAnexoHandle } from '@/forms/attachments/FotosAnexo';
import { useSending } from '@/forms/attachments/useSending';
import { Form } from '@/forms/Form';
import { LeaveForm } from '@/forms/LeaveForm';
import { Content } from '@/ui/kit/Content';
import { Message } from '@/ui/kit/Message';
import { space } from '@/ui/theme';
import type { ProtocoloRoutes } from './routes';
import {
  type Encaminhado,
  type Encaminhamento,
  type RespostaOuvidoria,
  registrarFotoOuvidoria,
  registrarOuvidoria,
} from './services';
import { protocolos } from './topics';

const MAX_FOTOS = 3;

const CAMPOS = [
  {
    type: 'radio',
    field: { name: 'tipoRetorno', required: true },
    props: {
      label: 'Deseja receber retorno de:',
      options: [
        { label: 'Email', value: 'EMAIL' },
        { label: 'WhatsApp', value: 'TELEFONE' },
        { label: 'Correspondência', value: 'CORRESPONDENCIA' },
      ],
    },
  },
  {
    type: 'textarea',
    field: { name: 'complemento', required: true },
    props: { label: 'Complemento do assunto', maxLength: 2000, numberOfLines: 4 },
  },
] as const;

/** The photos belong to the protocol alone: a corrected text sends none of them again. */
const ownerOf = async ({ protocolo, cartao }: Encaminhado & Encaminhamento) =>
  success({ protocolo, cartao });

/** Takes a concluded protocol on to the ombudsman: its photos first, then the words. */
export function DetalhesProtocoloOuvidoria() {
  const navigation = useNavigation<ProtocoloRoutes>();
  const { protocolo, cartao } = useParams<ProtocoloRoutes, 'EnviarProtocoloOuvidoria'>();
  const strip = useRef<FotosAnexoHandle>(null);
  const [hasFotos, setHasFotos] = useState(false);
  const [receipt, setReceipt] = useState<RespostaOuvidoria>();
  const [isTold, setTold] = useState(false);

  const { send, isSending, arrived, notice, uploader } = useSending({
    create: ownerOf,
    upload: registrarFotoOuvidoria,
    finish: registrarOuvidoria,
    changes: protocolos,
    unseen: 'Sua mensagem foi enviada à Ouvidoria.',
    taken: (_, answer) => setReceipt(answer ?? {}),
  });

  function forward(values: Encaminhamento) {
    const numero = protocolo.protocolo;
    if (numero)
      return send({ ...values, protocolo: numero, cartao }, strip.current?.listUploadFile);
  }

  return (
    <Content fixedBar title="DETALHES DO PROTOCOLO">
      <Form
        campos={CAMPOS}
        onSubmit={forward}
        submitButton={{ label: 'ENVIAR', loading: isSending, type: 'green' }}
      >
        <View style={styles.photos}>
          <FotosAnexo
            arrived={arrived}
            max={MAX_FOTOS}
            onChange={(uris) => setHasFotos(uris.length > 0)}
            ref={strip}
            type="photo"
          />
        </View>
        {notice}
        <LeaveForm holdsMore={hasFotos} isSafe={isSending || Boolean(receipt)} />
      </Form>
      {uploader}
      <Message
        dismissible={false}
        isVisible={Boolean(receipt) && !isTold}
        label="Ok"
        message={receipt?.retorno || receipt?.mensagemProtocolo || ''}
        next={() => navigation.popToTop()}
        onClose={() => setTold(true)}
        title={
          receipt?.retorno
            ? 'Encaminhado para Ouvidoria'
            : 'Sua solicitação foi registrada com sucesso!'
        }
      />
    </Content>
  );
}

const styles = StyleSheet.create({ photos: { marginBottom: space.m } });
