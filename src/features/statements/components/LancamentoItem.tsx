import { StyleSheet, View } from 'react-native';
import { capitalizeFirstLetterOfWords } from '@/core/format';
import type { Maybe } from '@/core/maybe';
import { Icon } from '@/ui/icons/Icon';
import { ListItem } from '@/ui/kit/ListItem';
import { Text } from '@/ui/Text';
import { colors, space } from '@/ui/theme';

interface LancamentoItemProps {
  evento?: Maybe<string>;
  descricao: Maybe<string>;
  /** Those that are false are left out. They are one text: a statement may have thousands. */
  lines: (string | false)[];
  onPress: () => void;
}

/** One entry of a statement. */
export const LancamentoItem = ({ evento, descricao, lines, onPress }: LancamentoItemProps) => (
  <ListItem onPress={onPress}>
    <View style={styles.texts}>
      {evento ? (
        <Text color={colors.grayLight} look="detail">
          {evento}
        </Text>
      ) : null}
      <Text look="heading" weight="bold">
        {capitalizeFirstLetterOfWords(descricao)}
      </Text>
      <Text color={colors.grayLight} look="detail">
        {lines.filter(Boolean).join('\n')}
      </Text>
    </View>
    <Icon color={colors.green} name="arrow-right" size={14} />
  </ListItem>
);

const styles = StyleSheet.create({
  texts: { flex: 1, gap: space.xxs, marginRight: space.s },
});
