import { StyleSheet, View } from 'react-native';
import { HelperMessage } from '@/ui/kit/HelperMessage';
import { Text } from '@/ui/Text';
import { colors, flex, row, space } from '@/ui/theme';
import type { Procedimento } from '../record';

const filtrarDocumentos = (procedimentos: Procedimento[]) => [
  ...new Set(procedimentos.flatMap(({ documentos }) => documentos ?? [])),
];

/** What the procedures need beside the guide, each document once. */
export function DocumentosNecessarios({ procedimentos = [] }: { procedimentos?: Procedimento[] }) {
  const documentos = filtrarDocumentos(procedimentos);
  if (documentos.length === 0) return null;

  return (
    <HelperMessage color={colors.darkYellow}>
      {documentos.map((documento) => (
        <View key={documento} style={styles.line}>
          <View style={styles.bullet} />
          <Text color={colors.darkYellow} look="detail" style={flex}>
            {documento}
          </Text>
        </View>
      ))}
    </HelperMessage>
  );
}

const styles = StyleSheet.create({
  line: { ...row, gap: space.s },
  bullet: { backgroundColor: colors.darkYellow, borderRadius: 2.5, height: 5, width: 5 },
});
