import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { Circle } from 'react-native-svg';
import { colors } from '@/ui/theme';

interface ProgressBarCircularProps {
  /** From 0 to 1; what goes beyond closes the ring. */
  percentage: number;
  sizeWidth: number;
  strokeWidth: number;
  /** Stands in the middle. */
  children: ReactNode;
}

/** A ring that fills clockwise from the top. */
export function ProgressBarCircular({
  percentage,
  sizeWidth,
  strokeWidth,
  children,
}: ProgressBarCircularProps) {
  const centre = sizeWidth / 2;
  const radius = (sizeWidth - strokeWidth) / 2;
  const circumference = 2 * Math.PI * radius;
  const circle = { cx: centre, cy: centre, r: radius, strokeWidth };

  return (
    <View style={[styles.ring, { height: sizeWidth, width: sizeWidth }]}>
      <Svg aria-hidden height={sizeWidth} style={styles.drawing} width={sizeWidth}>
        <Circle {...circle} fill={colors.white} stroke={colors.lightGray8} />
        {/* Round ends would show a dot where there is nothing yet. */}
        {percentage > 0 && (
          <Circle
            {...circle}
            fill="none"
            stroke={colors.lightLimeGreen2}
            strokeDasharray={[circumference * percentage, circumference]}
            strokeLinecap="round"
          />
        )}
      </Svg>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  ring: { alignItems: 'center', justifyContent: 'center' },
  drawing: { position: 'absolute', transform: [{ rotate: '-90deg' }] },
});
