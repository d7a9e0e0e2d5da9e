import { StyleSheet, View } from 'react-native';
import { type Routes, useCanOpen, useNavigation } from '@/core/navigation';
import { navigateToPage } from '@/core/navigation/pages';
import { logEvent } from '@/core/reports';
import { colors as colorsV2 } from '@/ui/colorsV2';
import { Icon, type IconName } from '@/ui/icons/Icon';
import { Touchable } from '@/ui/kit/Touchable';
import { slopAround } from '@/ui/kit/touchSize';
import { colors } from '@/ui/theme';

export interface BotaoHeaderProps {
  name: IconName;
  /** The route it leads to. Where there is none, there is no button. */
  page: keyof Routes;
  accessibilityLabel: string;
  eventName: string;
  /** Whether something new waits behind it. */
  badge?: boolean;
}

const SIZE = 33;
export const SLOP = slopAround(SIZE);

export function BotaoHeader({
  name,
  page,
  accessibilityLabel,
  eventName,
  badge,
}: BotaoHeaderProps) {
  const navigation = useNavigation();
  if (!useCanOpen(page)) return null;

  const open = () => {
    logEvent(eventName);
    navigateToPage(navigation, { page });
  };

  return (
    <Touchable
      accessibilityLabel={badge ? `${accessibilityLabel}, há novidades` : accessibilityLabel}
      hitSlop={{ top: 8, bottom: 8, left: SLOP, right: SLOP }}
      onPress={open}
      style={styles.button}
    >
      <Icon color={colors.white} name={name} size={16.5} />
      {badge && <View style={styles.dot} />}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: {
    alignItems: 'center',
    backgroundColor: colors.darkGreen,
    borderRadius: SIZE / 2,
    height: SIZE,
    justifyContent: 'center',
    width: SIZE,
  },
  dot: {
    backgroundColor: colorsV2.lime,
    borderRadius: 4.5,
    height: 9,
    position: 'absolute',
    right: 0,
    top: 0,
    width: 9,
  },
});
