import { useRef, useState } from 'react';
import { useInView, useLoad, usePress } from '@/core/hooks';
import type { Maybe } from '@/core/maybe';
import type { Cartao } from '@/core/member';
import { useUsuario } from '@/core/slices';
import { Form, type FormHandle } from '@/forms/Form';
import { LeaveForm } from '@/forms/LeaveForm';
import { alerts } from '@/platform/alerts';
import { HoldScreen } from '@/ui/kit/HoldScreen';
import { LoadContent } from '@/ui/kit/LoadContent';
import { Message } from '@/ui/kit/Message';
import { UserCardSelect } from '@/ui/kit/UserCardSelect';
import { needsResponsavel } from './responsavel';
import { enviarContato, getListMotivo, type MotivoContato, type RespostaContato } from './services';

const SENT = 'Contato enviado com sucesso. Aguarde contato da Corvia.';

/** Sent again from a second page, the same message has one answer for both. */
const told = new WeakSet<RespostaContato>();

const optionsOf = (list: Maybe<MotivoContato[]>) =>
  (list ?? []).map(({ id, descricao }) => ({ value: id, label: descricao ?? '' }));

export function EntreEmContato() {
  const motivos = useLoad(getListMotivo, []);
  return (
    <LoadContent fixedBar load={motivos} title="ENTRE EM CONTATO">
      {(list) => <FormContato motivos={list} />}
    </LoadContent>
  );
}

/** A message to the cooperative, answered by a protocol. */
function FormContato({ motivos }: { motivos: MotivoContato[] }) {
  const usuario = useUsuario();
  const form = useRef<FormHandle>(null);
  const [cartao, setCartao] = useState<Cartao>();
  const [idMotivo, setIdMotivo] = useState<number>();
  const isInView = useInView();
  const [protocolo, setProtocolo] = useState('');
  const [isSent, setSent] = useState(false);

  const [send, isSending] = usePress(enviarContato, {
    taken(answer) {
      form.current?.cleanForm();
      if (told.has(answer)) return;
      told.add(answer);
      const message = answer.mensagemProtocolo ?? '';
      if (!isInView()) return void alerts.show({ title: SENT, message });
      setProtocolo(message);
      setSent(true);
    },
  });

  const motivo = motivos.find(({ id }) => id === idMotivo);
  const assuntos = optionsOf(motivo?.categorias);
  // Until a reason is chosen, the others tell what will be asked.
  const isListed = (motivo ? [motivo] : motivos).some(({ categorias }) => categorias?.length);
  const hasResponsavel = needsResponsavel(cartao);

  return (
    <>
      <Form
        campos={[
          {
            type: 'select',
            field: { name: 'idMotivoContato', required: true },
            props: { label: 'Motivo', options: optionsOf(motivos) },
            clears: ['idAssuntoContato', 'assunto'],
          },
          {
            type: 'select',
            field: { name: 'idAssuntoContato', required: 'whenShown' },
            conditionToRender: () => isListed,
            props: {
              label: 'Assunto',
              options: assuntos,
              disabled: !motivo,
              placeHolder: motivo ? undefined : 'Selecione um motivo acima',
            },
          },
          {
            type: 'text',
            field: { name: 'assunto', required: 'whenShown' },
            conditionToRender: () => !isListed,
            props: { label: 'Assunto', maxLength: 17 },
          },
          {
            type: 'text',
            field: { name: 'nomeResponsavel', required: 'whenShown' },
            conditionToRender: () => hasResponsavel,
            props: { label: 'Nome do responsável' },
          },
          {
            type: 'text',
            field: { name: 'grauParentesco', required: 'whenShown' },
            conditionToRender: () => hasResponsavel,
            props: { label: 'Grau de parentesco' },
          },
          {
            type: 'any-phone',
            field: { name: 'telefone', required: true },
            props: { label: 'Telefone' },
          },
          { type: 'email', field: { name: 'email', required: true }, props: { label: 'Email' } },
          {
            type: 'search-city',
            field: { name: 'cidade', required: true },
            props: { label: 'Cidade' },
          },
          {
            type: 'textarea',
            field: { name: 'mensagem', required: true },
            props: { label: 'Mensagem', maxLength: 2000 },
          },
        ]}
        header={<UserCardSelect onChange={setCartao} />}
        initialState={{ telefone: usuario?.celular ?? '', email: usuario?.email ?? '' }}
        onChange={({ idMotivoContato }) => setIdMotivo(idMotivoContato)}
        onSubmit={({ cidade, nomeResponsavel, grauParentesco, ...contato }) => {
          const chosen = assuntos.find(({ value }) => value === contato.idAssuntoContato);
          return send({
            ...contato,
            idAssuntoContato: chosen?.value,
            assunto: chosen?.label ?? contato.assunto ?? '',
            ibge: cidade.ibge,
            cartao: cartao?.numero ?? usuario?.cartao ?? '',
            ...(hasResponsavel && { nomeResponsavel, grauParentesco }),
          });
        }}
        ref={form}
        submitButton={{ label: 'ENVIAR', loading: isSending, type: 'green' }}
      >
        <LeaveForm isSafe={isSending} />
      </Form>
      <HoldScreen isSending when={isSending} />
      <Message
        isVisible={isSent}
        label="OK"
        message={protocolo}
        onClose={() => setSent(false)}
        title={SENT}
      />
    </>
  );
}
