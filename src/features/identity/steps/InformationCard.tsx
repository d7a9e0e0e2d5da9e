import { StyleSheet, View } from 'react-native';
import { Icon } from '@/ui/icons/Icon';
import { Text } from '@/ui/Text';
import { colors, row, space } from '@/ui/theme';

/** One thing to mind before a photo, or something that has been done. */
export const InformationCard = ({ text }: { text: string }) => (
  <View style={styles.card}>
    <View style={styles.bullet}>
      <Icon color={colors.green} name="check" size={14} />
    </View>
    <Text look="lead" style={styles.text}>
      {text}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  card: {
    ...row,
    backgroundColor: colors.lightGray4,
    borderRadius: 8,
    gap: 10,
    marginBottom: 10,
    paddingHorizontal: 17,
    paddingVertical: space.m,
  },
  bullet: {
    alignItems: 'center',
    backgroundColor: colors.lightLimeGreen4,
    borderRadius: 15,
    height: 30,
    justifyContent: 'center',
    width: 30,
  },
  text: { flex: 1, lineHeight: 24 },
});
