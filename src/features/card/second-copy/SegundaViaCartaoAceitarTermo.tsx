import { StyleSheet, View } from 'react-native';
import { formatarValor } from '@/core/format';
import { useInView, usePress } from '@/core/hooks';
import { useNavigation, useParams } from '@/core/navigation';
import { say } from '@/core/say';
import { Form } from '@/forms/Form';
import { alerts } from '@/platform/alerts';
import { Content } from '@/ui/kit/Content';
import { InfoItem } from '@/ui/kit/InfoItem';
import { UserCardSelect } from '@/ui/kit/UserCardSelect';
import { Text } from '@/ui/Text';
import { space } from '@/ui/theme';
import { EnderecoEntrega } from './EnderecoEntrega';
import type { SegundaViaRoutes } from './routes';
import { isAlreadyPending, postEnviarSolicitacao } from './services';
import { isCollected, nextStep, takenLate, toPedido } from './solicitacao';

const ALREADY_PENDING =
  'CVT-15: Já existe uma solicitação de segunda via pendente para este cartão.';

export function SegundaViaCartaoAceitarTermo() {
  const navigation = useNavigation<SegundaViaRoutes>();
  const isInView = useInView();
  const { solicitacao } = useParams<SegundaViaRoutes['SegundaViaCartaoAceitarTermo']>();
  const { cartao, motivo, formaEntrega, endereco, unidade } = solicitacao;

  const [send] = usePress(() => postEnviarSolicitacao(toPedido(solicitacao)), {
    // It may cost a fee: who has left the screen meanwhile is told too.
    taken: ({ mensagemProtocolo }) => {
      if (!isInView()) takenLate.emit();
      return alerts.show({
        title: 'Cartão solicitado com sucesso!',
        message: [nextStep(solicitacao), mensagemProtocolo].filter(Boolean).join('\n\n'),
      });
    },
    done: () => navigation.navigate('SegundaViaCartao', { solicitacaoConcluida: true }),
    failed({ code }) {
      if (!isAlreadyPending(code)) return false;
      navigation.navigate('SegundaViaCartao');
      say('error', ALREADY_PENDING);
      return true;
    },
  });

  return (
    <Content title="SEGUNDA VIA DO CARTÃO">
      <UserCardSelect initialValue={cartao} readOnly />
      <InfoItem label="Motivo:" value={motivo.descricao} />
      <InfoItem label="Forma de entrega:" value={formaEntrega.descricao} />
      {isCollected(formaEntrega) && <InfoItem label="Onde retirar:" value={unidade?.nome} />}
      <View style={styles.terms}>
        <EnderecoEntrega {...{ formaEntrega, endereco, unidade }} />
        {!motivo.isentaCobranca && motivo.valor ? (
          <Text look="strong">
            Será cobrada uma taxa de R$&nbsp;{formatarValor(motivo.valor)} para emissão do novo
            cartão.
          </Text>
        ) : null}
        <Form
          campos={[
            {
              type: 'radio',
              field: { name: 'aceite', required: true },
              props: {
                itemType: 'borderButton',
                options: [{ label: 'Aceito os termos apresentados acima.', value: true }],
              },
            },
          ]}
          onSubmit={() => send()}
          submitButton={{ label: 'SOLICITAR' }}
        />
      </View>
    </Content>
  );
}

const styles = StyleSheet.create({ terms: { gap: space.m, marginTop: space.m } });
