import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { capitalizeFirstLetterOfWords, formataCartaoCorvia } from '@/core/format';
import type { Maybe } from '@/core/maybe';
import { Icon } from '@/ui/icons/Icon';
import { Button } from '@/ui/kit/Button';
import { Text } from '@/ui/Text';
import { colors, row, space } from '@/ui/theme';
import { Linha, Linhas } from './Linha';

interface Props {
  cartao: string;
  nome: Maybe<string>;
  onPressCompartilhar: () => void;
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** A card that the member may share, over those who see it. */
export function BoxCompartilharCartao({
  cartao,
  nome,
  onPressCompartilhar,
  children,
  style,
}: Props) {
  const titulo = capitalizeFirstLetterOfWords(nome);
  return (
    <Linhas style={style}>
      <Linha
        button={
          <Button
            accessibilityLabel={`Compartilhar o cartão de ${titulo}`}
            label="Compartilhar"
            onPress={onPressCompartilhar}
            type="greenSmall"
          />
        }
        titulo={titulo}
      >
        <View style={styles.number}>
          <Icon color={colors.grayLight} name="corvia-card" />
          <Text look="caption">{formataCartaoCorvia(cartao)}</Text>
        </View>
      </Linha>
      {children}
    </Linhas>
  );
}

/** Stands over the people in a box. */
export const SubtituloBox = ({ text }: { text: string }) => (
  <Text accessibilityRole="header" color={colors.grayLight} look="label" style={styles.subtitle}>
    {text}
  </Text>
);

const styles = StyleSheet.create({
  number: { ...row, gap: space.xs },
  subtitle: { padding: space.s },
});
