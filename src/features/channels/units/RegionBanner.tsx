import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { Icon } from '@/ui/icons/Icon';
import { Message } from '@/ui/kit/Message';
import { Touchable } from '@/ui/kit/Touchable';
import { TOUCH_SIZE } from '@/ui/kit/touchSize';
import { Text } from '@/ui/Text';
import { colors, row, space } from '@/ui/theme';
import { OTHER_REGION } from '../region';

interface RegionBannerProps {
  isLocated: boolean;
  /** The member is where another cooperative is at home. */
  isAway: boolean;
  onSync?: () => void;
}

/** Lies over the map where the units need a word of explanation. */
export function RegionBanner({ isLocated, isAway, onSync }: RegionBannerProps) {
  const [isExplained, setExplained] = useState(false);
  if (isLocated && !isAway) return null;

  return (
    <>
      <Touchable
        onPress={isLocated ? () => setExplained(true) : () => onSync?.()}
        style={styles.pill}
      >
        <Text color={colors.white} look="detail" style={styles.text}>
          {isLocated ? 'Região diferente da sua Corvia de origem' : 'Clique para sincronizar.'}
        </Text>
        <Icon color={colors.white} name="chevron-right" size={12} />
      </Touchable>
      <Message
        dismissible={false}
        isVisible={isExplained}
        label="Ok"
        message={OTHER_REGION}
        onClose={() => setExplained(false)}
      />
    </>
  );
}

const styles = StyleSheet.create({
  pill: {
    ...row,
    position: 'absolute',
    top: space.s,
    alignSelf: 'center',
    gap: space.s,
    maxWidth: '92%',
    minHeight: TOUCH_SIZE,
    paddingHorizontal: space.m,
    paddingVertical: space.xs,
    borderRadius: TOUCH_SIZE / 2,
    backgroundColor: colors.blackOpacity80,
  },
  text: { flexShrink: 1 },
});
