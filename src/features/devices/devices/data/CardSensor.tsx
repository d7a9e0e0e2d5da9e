/*
 * Draws one measured value as a tile, with icon and value in a framed box and the label beneath.
 * It expects text that is already formatted, unit included. The frame and the container styles are
 * shared with the neighbouring screens, so a change to them also shows on the workout, the user
 * card and the date rows.
 */
import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import type { SvgProps } from 'react-native-svg';
import { Text } from '@/ui/Text';
import { colors, space } from '@/ui/theme';

interface CardSensorProps {
  label: string;
  /**
   * Read aloud together with the label as a single element, such as "Frequência Cardíaca: 72 bpm".
   */
  value: string;
  Icon: ComponentType<SvgProps>;
  /**
   * Fills the icon alone.
   */
  color?: string;
}

/** One value that a device has measured. */
export const CardSensor = ({ label, value, Icon, color = colors.grayLight }: CardSensorProps) => (
  <View accessibilityLabel={`${label}: ${value}`} accessible style={styles.tile}>
    <View style={styles.box}>
      <Icon fill={color} height={30} width={30} />
      <Text look="strong" style={styles.text}>
        {value}
      </Text>
    </View>
    <Text look="label" style={styles.text} weight="bold">
      {label}
    </Text>
  </View>
);

/** The frame of what a device has measured. */
export const framed = {
  backgroundColor: colors.lightGray4,
  borderColor: colors.menuBorderGray,
  borderRadius: 8,
  borderWidth: 1,
  padding: space.s,
} as const;

export const deviceDataStyles = StyleSheet.create({
  cardsContainer: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: space.m,
    justifyContent: 'space-evenly',
  },
  textCenter: { textAlign: 'center' },
  cardData: { ...framed, width: '100%' },
});

const styles = StyleSheet.create({
  tile: { alignItems: 'center', gap: space.s, width: 150 },
  box: {
    ...framed,
    alignItems: 'center',
    gap: space.s,
    justifyContent: 'center',
    minHeight: 100,
    width: '100%',
  },
  text: { textAlign: 'center' },
});
