import { StyleSheet, View } from 'react-native';
import { formatDate, newDate } from '@/core/format';
import { useLoad } from '@/core/hooks';
import { useNavigation, useParams } from '@/core/navigation';
import { boxStyle } from '@/ui/kit/Box';
import { Button } from '@/ui/kit/Button';
import { HelperMessage } from '@/ui/kit/HelperMessage';
import { InfoItem } from '@/ui/kit/InfoItem';
import { LoadContent } from '@/ui/kit/LoadContent';
import { Text } from '@/ui/Text';
import { colors, space } from '@/ui/theme';
import type { BoletosRoutes } from '../routes';
import { boletos } from '../topics';
import { ofContrato } from './ofContrato';
import {
  getSituacaoDebitoAutomatico,
  type SituacaoDebitoAutomatico,
  SituacaoDebitoEmContaEnum,
} from './services';
import { lookOf } from './situacoes';

const approval = {
  color: colors.toast.success.text,
  customBackgroundColor: colors.lightGreen4,
  icon: 'check-circle',
} as const;

/** Where the request to debit another account stands. */
export function DetalhesFormaPagamento() {
  const navigation = useNavigation<BoletosRoutes>();
  const { situacao: given, ...whose } = useParams<BoletosRoutes, 'DetalhesFormaPagamento'>();
  const load = useLoad(getSituacaoDebitoAutomatico, [whose.cartao], { of: boletos, given });

  return (
    <LoadContent load={load} title={`Forma de pagamento${ofContrato(whose.contrato)}`}>
      {(request) => (
        <Request onChange={() => navigation.navigate('FormaPagamento', whose)} request={request} />
      )}
    </LoadContent>
  );
}

interface RequestProps {
  request: SituacaoDebitoAutomatico;
  onChange: () => void;
}

function Request({ request, onChange }: RequestProps) {
  const isWaiting = request.situacao === SituacaoDebitoEmContaEnum.EM_ANALISE;
  const isApproved = request.situacao === SituacaoDebitoEmContaEnum.APROVADO;
  // A day that comes as midnight in UTC would be the one before it here.
  const expected = isWaiting && formatDate(newDate(request.dataPrevistaRetorno), 'DD/MM');

  return (
    <>
      {!isWaiting && request.textoRetorno ? (
        <HelperMessage {...(isApproved && approval)} text={request.textoRetorno} />
      ) : null}
      <View style={styles.box}>
        {request.situacaoDescricao ? (
          <Text look="label" style={[styles.tag, lookOf(request)?.tag]}>
            {request.situacaoDescricao}
          </Text>
        ) : null}
        {expected ? <Text look="detail">Data prevista de retorno: {expected}</Text> : null}
        <View style={styles.account}>
          <Text accessibilityRole="header" look="label">
            Solicitação para:
          </Text>
          <InfoItem label="Banco:" value={request.nomeInstituicao} />
          <InfoItem label="Agência:" value={request.agencia} />
          <InfoItem label="Conta:" showBorderBottom={false} value={request.conta} />
        </View>
      </View>
      <InfoItem
        label="Solicitado em:"
        value={formatDate(request.dataHoraSolicitacao, 'DD/MM [às] HH:mm[h]')}
      />
      <InfoItem label="Protocolo" showBorderBottom={false} value={request.protocolo} />
      <Button
        disabled={isWaiting}
        label="Alterar conta"
        onPress={onChange}
        style={styles.button}
        type={isWaiting ? 'gray' : 'green'}
      />
    </>
  );
}

const styles = StyleSheet.create({
  box: { ...boxStyle, gap: space.s, marginBottom: space.s, padding: space.m, paddingBottom: 0 },
  tag: {
    alignSelf: 'flex-start',
    borderRadius: 4,
    overflow: 'hidden',
    paddingHorizontal: space.s,
    paddingVertical: space.xxs,
  },
  account: {
    borderTopColor: colors.lightGray3,
    borderTopWidth: 1,
    marginTop: space.s,
    paddingTop: space.m,
  },
  button: { marginTop: space.m },
});
