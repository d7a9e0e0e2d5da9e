/*
 * Shows one use of the plan from the route params alone, without a request of its own. The entry
 * arrives with the member's card merged into it as `usuario`. Whether a copay was charged decides
 * the amount, the footnote that its asterisk points to, and two of the borders.
 */
import { StyleSheet } from 'react-native';
import { formataCpfCnpj, formatarNumber, formatReais } from '@/core/format';
import { nameOf } from '@/core/member';
import { useParams } from '@/core/navigation';
import { Content } from '@/ui/kit/Content';
import { InfoDestaque } from '@/ui/kit/InfoDestaque';
import { InfoItem } from '@/ui/kit/InfoItem';
import { SectionTitle } from '@/ui/kit/SectionTitle';
import { Text } from '@/ui/Text';
import { space } from '@/ui/theme';
import { ChargedAmount } from '../components/ChargedAmount';
import type { ExtratoUtilizacaoRoutes } from './routes';

export function DetalhesExtratoUtilizacao() {
  const { extrato } = useParams<ExtratoUtilizacaoRoutes, 'DetalhesExtratoUtilizacao'>();
  const { usuario, valorPago, valorCoparticipacao, servico, evento, descricao } = extrato;
  // Null, undefined and 0 all count as not charged. One flag steers the amount and the footnote,
  // so neither appears without the other. Without a charge, the quantity and the event are the
  // last lines of their sections and lose their bottom border.
  const isCharged = Boolean(valorCoparticipacao);

  // `valorPago` is tested with a ternary because `0 && ...` would yield the number 0, which React
  // Native refuses to render outside a Text. The event value puts each part on its own line and
  // drops missing ones: a service and a description without a code give two lines, not three.
  return (
    <Content title="Extrato de utilização">
      <InfoDestaque label="Extrato de utilização de:" value={nameOf(usuario)} />
      {valorPago ? (
        <InfoItem label="Valor do procedimento:" value={formatReais(valorPago)} />
      ) : null}
      <InfoItem
        label="Quantidade:"
        showBorderBottom={isCharged}
        value={formatarNumber(extrato.quantidade)}
      />
      {isCharged && (
        <ChargedAmount label="Valor da coparticipação*: " valor={valorCoparticipacao} />
      )}

      <SectionTitle label="Informações do prestador" noPadding />
      <InfoItem label="Local:" value={extrato.nomePrestador} />
      <InfoItem label="Cnes:" value={extrato.cnes} />
      <InfoItem label="CNPJ/CPF:" value={formataCpfCnpj(extrato.cpfCnpj)} />
      <InfoItem label="Município:" showBorderBottom={false} value={extrato.cidade} />

      <SectionTitle label="Utilização" noPadding />
      <InfoItem label="Data:" value={extrato.data} />
      <InfoItem
        label="Evento:"
        showBorderBottom={isCharged}
        value={[servico, evento, descricao].filter(Boolean).join('\n')}
      />
      {isCharged && (
        <Text look="caption" style={styles.note}>
          * Podem haver alterações nos valores apresentados
        </Text>
      )}
    </Content>
  );
}

const styles = StyleSheet.create({
  note: { marginTop: space.m, textAlign: 'right' },
});
