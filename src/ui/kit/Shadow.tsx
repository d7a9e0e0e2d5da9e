import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

type Side = 'top' | 'bottom' | 'start' | 'end';

export interface ShadowProps {
  children?: ReactNode;
  startColor?: string;
  /** How far the shadow reaches; 0 draws none. */
  distance?: number;
  /** Sides without a shadow are set to false. */
  sides?: Partial<Record<Side, boolean>>;
  style?: StyleProp<ViewStyle>;
  containerStyle?: StyleProp<ViewStyle>;
}

/** Its children on a soft shadow that follows the corners given in `style`. */
export function Shadow({
  children,
  startColor = '#00000008',
  distance = 8,
  sides,
  style,
  containerStyle,
}: ShadowProps) {
  const boxShadow = distance > 0 ? softShadow(startColor, distance, sides) : undefined;
  return (
    <View style={[{ alignSelf: 'stretch', boxShadow }, containerStyle, style]}>{children}</View>
  );
}

/** A side loses its shadow by moving the whole shadow away from it. */
function softShadow(color: string, distance: number, sides: ShadowProps['sides'] = {}): string {
  const { top = true, bottom = true, start = true, end = true } = sides;
  const x = (Number(end) - Number(start)) * (distance / 2);
  const y = (Number(bottom) - Number(top)) * (distance / 2);
  const spread = x || y ? 0 : distance / 4;
  return `${x}px ${y}px ${distance}px ${spread}px ${color}`;
}
