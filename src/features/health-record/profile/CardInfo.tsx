import { StyleSheet, View } from 'react-native';
import { Text } from '@/ui/Text';
import { colors, space } from '@/ui/theme';

interface CardInfoProps {
  title?: string;
  description: string;
}

/** Introduces the questions below it, or says that there is nothing. */
export const CardInfo = ({ title, description }: CardInfoProps) => (
  <View style={styles.box}>
    {title ? <Text style={styles.text}>{title}</Text> : null}
    <Text style={styles.text}>{description}</Text>
  </View>
);

const styles = StyleSheet.create({
  box: { backgroundColor: colors.darkWhite, borderRadius: 8, padding: space.m },
  text: { color: colors.zelora.grayLight, lineHeight: 24 },
});
