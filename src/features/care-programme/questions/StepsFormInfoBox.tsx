import { StyleSheet, View } from 'react-native';
import type { Maybe } from '@/core/maybe';
import { Button, type ButtonProps } from '@/ui/kit/Button';
import { Text } from '@/ui/Text';
import { colors, space } from '@/ui/theme';
import { Image } from '../Image';

interface StepsFormInfoBoxProps {
  text: string;
  /** The text is what the page is there for. */
  isMain?: boolean;
  /** Address of a picture above the text. */
  image?: Maybe<string>;
  /** Where the text leads. */
  button?: Omit<ButtonProps, 'type'>;
}

/** Says something about a question, or about the answers. */
export const StepsFormInfoBox = ({
  text,
  isMain = false,
  image,
  button,
}: StepsFormInfoBoxProps) => (
  <View style={styles.box}>
    <Image source={{ uri: image }} style={styles.picture} />
    {isMain ? (
      <Text color={colors.mediumGray2} style={styles.text} weight="bold">
        {text}
      </Text>
    ) : (
      <Text look="caption" style={styles.text}>
        {text}
      </Text>
    )}
    {button && <Button type="lightGreen" {...button} style={styles.button} />}
  </View>
);

const styles = StyleSheet.create({
  box: {
    alignItems: 'center',
    backgroundColor: colors.darkWhite,
    borderRadius: 8,
    gap: space.s,
    justifyContent: 'center',
    minHeight: 40,
    padding: space.s,
  },
  picture: { height: 115, width: 115 },
  text: { textAlign: 'center' },
  button: { alignSelf: 'stretch' },
});
