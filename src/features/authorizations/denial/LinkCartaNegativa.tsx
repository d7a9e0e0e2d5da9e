/*
 * Offers the denial letter as a compact line of icon and text, for use inside other boxes. The
 * shared hook decides whether it appears at all and performs the download; while that runs, a
 * spinner and another label replace the usual ones and presses are ignored.
 */
import { StyleSheet } from 'react-native';
import { Icon } from '@/ui/icons/Icon';
import { Loading } from '@/ui/kit/Loading';
import { Touchable } from '@/ui/kit/Touchable';
import { slopAround } from '@/ui/kit/touchSize';
import { Text } from '@/ui/Text';
import { colors, flex, row, space } from '@/ui/theme';
import { type CartaNegativaProps, useCartaNegativa } from './useCartaNegativa';

/**
 * Sets both the minimum height and the touch area worked out around it, so the two stay in step.
 */
const HEIGHT = 24;

export function LinkCartaNegativa(props: CartaNegativaProps) {
  const { isAllowed, isBusy, download } = useCartaNegativa(props);
  if (!isAllowed) return null;

  return (
    <Touchable
      disabled={isBusy}
      hitSlop={slopAround(HEIGHT)}
      onPress={download}
      style={styles.link}
    >
      {isBusy ? (
        <Loading color={colors.green} />
      ) : (
        <Icon color={colors.green} name="download-file" size={16} />
      )}
      <Text color={colors.green} look="detail" style={flex}>
        {isBusy ? 'Baixando carta de negativa...' : 'Baixar carta de negativa'}
      </Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({ link: { ...row, gap: space.s, minHeight: HEIGHT } });
