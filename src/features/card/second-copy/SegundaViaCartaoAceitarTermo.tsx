import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { formatarValor } from '@/core/format';
import { usePress } from '@/core/hooks';
import { useNavigation } from '@/core/navigation';
import { say } from '@/core/say';
import { Form } from '@/forms/Form';
import { alerts } from '@/platform/alerts';
import { ConfirmLeave } from '@/ui/kit/ConfirmLeave';
import { Content } from '@/ui/kit/Content';
import { InfoItem } from '@/ui/kit/InfoItem';
import { UserCardSelect } from '@/ui/kit/UserCardSelect';
import { Text } from '@/ui/Text';
import { space } from '@/ui/theme';
import { EnderecoEntrega } from './EnderecoEntrega';
import type { SegundaViaRoutes } from './routes';
import { isAlreadyPending, postEnviarSolicitacao } from './services';
import { isCollected, nextStep, type Solicitacao, toPedido, useSegundaVia } from './solicitacao';

const ALREADY_PENDING =
  'CVT-15: Já existe uma solicitação de segunda via pendente para este cartão.';

const ask = (solicitacao: Solicitacao) => postEnviarSolicitacao(toPedido(solicitacao));

export function SegundaViaCartaoAceitarTermo() {
  const navigation = useNavigation<SegundaViaRoutes>();
  const { data, begin } = useSegundaVia();
  const { solicitacao } = data;
  const [isOver, setOver] = useState(false);

  const [send, isSending] = usePress(ask, {
    async taken({ mensagemProtocolo }, sent) {
      // It may cost a fee: who has another page open is told too.
      await alerts.show({
        title: 'Cartão solicitado com sucesso!',
        message: [nextStep(sent), mensagemProtocolo].filter(Boolean).join('\n\n'),
      });
      setOver(true);
    },
    failed({ code }) {
      if (!isAlreadyPending(code)) return false;
      say('error', ALREADY_PENDING);
      setOver(true);
      return true;
    },
  });

  const backToList = useEffectEvent(() => {
    navigation.popToTop();
    begin();
  });
  // The screen can't be left before the press has ended.
  useEffect(() => {
    if (isOver && !isSending) backToList();
  }, [isOver, isSending]);

  if (!solicitacao) return null;
  const { cartao, motivo, formaEntrega, endereco, unidade } = solicitacao;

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
          onSubmit={() => send(solicitacao)}
          submitButton={{ label: 'SOLICITAR' }}
        />
      </View>
      <ConfirmLeave asks={false} isBusy={isSending} />
    </Content>
  );
}

const styles = StyleSheet.create({ terms: { gap: space.m, marginTop: space.m } });
