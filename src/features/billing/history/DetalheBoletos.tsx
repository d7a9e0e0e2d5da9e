import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { FUNCIONALIDADES as F } from '@/core/funcionalidades';
import type { Maybe } from '@/core/maybe';
import { useParams } from '@/core/navigation';
import { Content } from '@/ui/kit/Content';
import { Text } from '@/ui/Text';
import { colors, flex, row, space } from '@/ui/theme';
import { automaticPayments, reais } from '../boleto';
import { BoletoActions } from '../components/BoletoActions';
import { ModalEnviarPorEmail } from '../components/ModalEnviarPorEmail';
import { ResumoBoleto } from '../components/ResumoBoleto';
import { useBoletoActions } from '../components/useBoletoActions';
import type { BoletosRoutes } from '../routes';
import type { Boleto } from '../services';

/** How and when a bill was paid. */
export function DetalheBoletos() {
  const { boleto, boletosPagos } = useParams<BoletosRoutes, 'DetalhesBoletos'>();
  const emailPermission = boletosPagos ? F.FUNC_BOLETOS_PAGOS_VIA_EMAIL : F.FUNC_BOLETOS_EMAIL;
  const { actions, sheet } = useBoletoActions(boleto, emailPermission);
  const account = boleto.debitoAutomatico ? boleto.dadosDebitoAutomatico : undefined;
  const rest = stillDue(boleto);

  return (
    <Content title="Informações de pagamento">
      <ResumoBoleto boleto={boleto} />
      <Section title="Forma de pagamento">
        <Row label={automaticPayments(boleto)[0] ?? 'Boleto'} />
        {account && (
          <>
            <Row label="Banco" value={account.nomeInstituicao} />
            <Row label="Agência" value={account.agencia} />
            <Row label="Conta" value={account.conta} />
          </>
        )}
      </Section>
      <Section title="Informações do pagamento">
        <Row label="Data do pagamento:" value={boleto.pagamento} />
        <Row label="Valor pago:" value={reais(boleto.valorPago)} />
        {rest && <Row label="Valor à pagar:" value={rest} />}
        <Row label="Número do documento:" value={boleto.doc} />
      </Section>
      <BoletoActions {...actions} />
      <ModalEnviarPorEmail {...sheet} />
    </Content>
  );
}

/** What a payment in part has left open. */
function stillDue({ valor, valorPago }: Boleto) {
  const rest = valor && valorPago ? Number(valor) - Number(valorPago) : 0;
  return rest > 0 ? reais(rest.toFixed(2)) : undefined;
}

const Section = ({ title, children }: { title: string; children: ReactNode }) => (
  <View style={styles.section}>
    <Text accessibilityRole="header" look="heading" style={styles.title}>
      {title}
    </Text>
    {children}
  </View>
);

const Row = ({ label, value }: { label: string; value?: Maybe<string | number> }) => (
  <View accessible style={styles.row}>
    <Text look={value ? 'detail' : 'label'} style={flex}>
      {label}
    </Text>
    {value ? (
      <Text look="label" style={styles.value}>
        {value}
      </Text>
    ) : null}
  </View>
);

const styles = StyleSheet.create({
  section: { marginBottom: space.l },
  title: { marginBottom: space.s },
  row: {
    ...row,
    borderColor: colors.lightGray6,
    borderLeftWidth: 2,
    columnGap: space.s,
    paddingLeft: space.m,
    paddingVertical: space.xs,
  },
  value: { maxWidth: '60%', textAlign: 'right' },
});
