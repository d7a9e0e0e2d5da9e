import { StyleSheet, View } from 'react-native';
import { formatDate } from '@/core/format';
import type { Maybe } from '@/core/maybe';
import { nameOf } from '@/core/member';
import { useCartoes, useUsuario } from '@/core/slices';
import { InfoDestaque } from '@/ui/kit/InfoDestaque';
import { InfoItem } from '@/ui/kit/InfoItem';
import { Text } from '@/ui/Text';
import { colors, space } from '@/ui/theme';
import type { PendenciaAutorizacao } from '../records';

interface PendenciaFactsProps {
  pendencia: PendenciaAutorizacao;
  /** The patient's, who may be a dependant. */
  numeroCartao: Maybe<string>;
}

/** For whom the cooperative needs what. */
export function PendenciaFacts({ pendencia, numeroCartao }: PendenciaFactsProps) {
  const { situacaoDesc, docsPendentes, dataInclusao, retornoBeneficiario } = pendencia;
  const usuario = useUsuario();
  const patient = useCartoes()?.find(({ numero }) => numero === numeroCartao) ?? usuario;
  const changed = formatDate(dataInclusao, 'DD/MM/YYYY [as] HH:mm');

  return (
    <View style={styles.lines}>
      <InfoDestaque capitalize={false} label="Autorização para:" value={nameOf(patient)} />
      {changed ? <Text look="caption">{`Última atualização:  ${changed}`}</Text> : null}
      <InfoItem label="Situação:" showBorderBottom={false} value={situacaoDesc} />
      {retornoBeneficiario ? (
        <View style={styles.reply}>
          <Text color={colors.red} look="heading">
            Resposta do atendimento
          </Text>
          <Text>{retornoBeneficiario}</Text>
        </View>
      ) : null}
      <Text style={styles.documents}>{docsPendentes}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  lines: { gap: space.xs },
  reply: {
    backgroundColor: colors.darkWhite,
    borderRadius: 8,
    gap: space.xs,
    marginBottom: space.m,
    padding: space.m,
  },
  documents: { textAlign: 'center' },
});
