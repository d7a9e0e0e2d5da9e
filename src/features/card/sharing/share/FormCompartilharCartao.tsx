import { useState } from 'react';
import { useInView, usePress } from '@/core/hooks';
import type { Maybe } from '@/core/maybe';
import { nameOf } from '@/core/member';
import { useNavigation, useParams } from '@/core/navigation';
import { say } from '@/core/say';
import { useCartaoAtual } from '@/core/slices';
import { loadTermoIndividual, usePermissoesConfiguracao, useTermo } from '@/features/profile';
import { Form } from '@/forms/Form';
import { LeaveForm } from '@/forms/LeaveForm';
import { Content } from '@/ui/kit/Content';
import { afterDialog } from '@/ui/kit/dialogs';
import { ModalConsentimento } from '@/ui/kit/ModalConsentimento';
import { UserCardSelect } from '@/ui/kit/UserCardSelect';
import { useLeadOn } from '@/ui/kit/useGoBack';
import { Text } from '@/ui/Text';
import { space } from '@/ui/theme';
import { ModalAcessoDependente } from '../dependants/ModalAcessoDependente';
import type { CompartilhamentoRoutes } from '../routes';
import { compartilharCartao, type FormCompartilhamento, TEMPO_LIBERACAO } from '../services';
import { GRAUS_PARENTESCO } from './grausParentesco';
import {
  CODIGO_ENVIADO,
  labelOf,
  ModalSucessoCompartilhamento,
} from './ModalSucessoCompartilhamento';

/** What the member agrees to where their cooperative has no term for it. */
function semTermo({ idUsuario, tempoLiberacaoCartaoVirtual: minutes }: FormCompartilhamento) {
  const hasEnd = minutes > 0 || idUsuario === undefined;
  const time = hasEnd ? `por ${labelOf(minutes || null)}` : 'até você encerrar o compartilhamento';
  return {
    titulo: 'Compartilhar cartão virtual',
    termo: `<p>O código de acesso abre este cartão virtual para essa pessoa. Ela poderá ver todos os dados do cartão e gerar o token usado no atendimento.</p><p>O acesso vale ${time}.</p>`,
  };
}

export function FormCompartilharCartao() {
  const params = useParams<CompartilhamentoRoutes, 'FormCompartilharCartao'>();
  const { usuario, cpf } = params;
  const cartao = useCartaoAtual({ numero: params.cartao, nome: params.nome });
  const navigation = useNavigation<CompartilhamentoRoutes>();
  const isInView = useInView();
  const hasSetting = usePermissoesConfiguracao().permissaoAcessoDependente !== undefined;
  const idUsuario = usuario?.id ?? undefined;

  const [entered, setEntered] = useState<FormCompartilhamento>();
  const consent = useTermo(params.termo, loadTermoIndividual, { mayLack: true });
  const [isOffering, setOffering] = useState(false);
  // Null once it has been read.
  const [sent, setSent] = useState<{ tempoDeCompartilhamento?: Maybe<number> } | null>();

  const openSharing = () => navigation.navigate('GerenciamentoCompartilhamento');
  const close = useLeadOn(openSharing);
  const [share, isSharing] = usePress(compartilharCartao, {
    taken() {
      // Who has left meanwhile has opened the card all the same, and must know.
      if (isInView()) return;
      say('success', CODIGO_ENVIADO);
      setSent(null);
      close();
    },
    done: setSent,
    failed: ({ code }) => setOffering(code === 'GEN-16'),
  });

  function accept() {
    consent.close();
    if (entered) void share(entered, hasSetting);
  }

  function finish() {
    setSent(null);
    afterDialog(openSharing);
  }

  return (
    <Content title="Compartilhar cartão virtual">
      <Form
        campos={[
          {
            type: 'cpf',
            field: { name: 'cpf', required: true },
            props: { label: 'CPF', disabled: Boolean(cpf) },
          },
          { type: 'text', field: { name: 'nome', required: true }, props: { label: 'Nome' } },
          {
            type: 'email',
            field: { name: 'email', required: true },
            props: { label: 'E-mail' },
          },
          {
            type: 'any-phone',
            field: { name: 'telefone', required: true },
            props: { label: 'Telefone' },
          },
          {
            type: 'select',
            field: { name: 'grauParentesco', required: true },
            props: { label: 'Grau de parentesco', options: GRAUS_PARENTESCO },
          },
          {
            type: 'checkbox',
            field: 'temporario',
            props: { label: 'Quero que o compartilhamento do meu cartão virtual seja temporário.' },
            conditionToRender: () => idUsuario !== undefined,
          },
          {
            type: 'select',
            field: { name: 'tempoLiberacaoCartaoVirtual', required: 'whenShown' },
            props: { label: 'Tempo de liberação do cartão virtual', options: TEMPO_LIBERACAO },
            conditionToRender: ({ temporario }) => temporario === true,
          },
        ]}
        header={
          <>
            <UserCardSelect initialValue={cartao} readOnly />
            <Text style={{ marginBottom: space.m }}>
              Por questões de segurança, vamos enviar um código de acesso para o e-mail informado.
            </Text>
          </>
        }
        initialState={{
          cpf,
          nome: nameOf(usuario),
          email: usuario?.email ?? '',
        }}
        onSubmit={({ temporario = false, tempoLiberacaoCartaoVirtual: minutes, ...person }) => {
          setEntered({
            ...person,
            numeroCartao: cartao.numero,
            idUsuario,
            temporario,
            tempoLiberacaoCartaoVirtual: (temporario && minutes) || 0,
          });
          return consent.open();
        }}
        submitButton={{ label: 'Continuar', loading: isSharing }}
      >
        <LeaveForm isSafe={isSharing || sent !== undefined} />
      </Form>
      <ModalConsentimento
        nome={`Cartão de ${nameOf(cartao)} para ${nameOf(entered)}`}
        onAccept={accept}
        onRefuse={consent.close}
        termo={consent.termo ?? (entered && semTermo(entered))}
        visible={consent.isOpen}
      />
      {hasSetting && (
        <ModalAcessoDependente onClose={() => setOffering(false)} visible={isOffering} />
      )}
      <ModalSucessoCompartilhamento
        idUsuario={idUsuario}
        onClose={finish}
        tempoDeCompartilhamento={sent?.tempoDeCompartilhamento}
        visible={Boolean(sent)}
      />
    </Content>
  );
}
