import { StyleSheet, View } from 'react-native';
import { Icon } from '@/ui/icons/Icon';
import { Content } from '@/ui/kit/Content';
import { Touchable } from '@/ui/kit/Touchable';
import { Text } from '@/ui/Text';
import { colors, row, space } from '@/ui/theme';
import { useNextStep } from './useNextStep';

const DOCUMENTOS = ['CNH - Carteira Nacional de Habilitação', 'RG - Registro Geral'];

/** Tells which documents count. All of them are photographed alike, so the choice isn't kept. */
export function SelecionarTipoDocumento() {
  const goOn = useNextStep();

  return (
    <Content title="Escolha o documento">
      {DOCUMENTOS.map((title, position) => (
        <Touchable
          key={title}
          onPress={goOn}
          style={[styles.document, position > 0 && styles.following]}
        >
          <View style={styles.texts}>
            <Text look="strong">{title}</Text>
            <Text look="caption">1 foto frente e 1 foto verso</Text>
          </View>
          <Icon color={colors.gray} name="thin-arrow-right" size={10} />
        </Touchable>
      ))}
    </Content>
  );
}

const styles = StyleSheet.create({
  document: { ...row, gap: space.m, paddingVertical: space.m },
  following: { borderTopColor: colors.menuBorderGray, borderTopWidth: 1 },
  texts: { flex: 1, gap: space.xs },
});
