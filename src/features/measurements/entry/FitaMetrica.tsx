import { View } from 'react-native';
import Svg, { ClipPath, Defs, Ellipse, G, Path, Rect } from 'react-native-svg';
import { colors } from '@/ui/theme';

const BODY =
  'M92 0C92 50 110 88 108 132C106 166 82 188 80 228C78 272 90 312 94 360H153L160 268L167 360H226C230 312 242 272 240 228C238 188 214 166 212 132C210 88 228 50 228 0Z';

/** The front half of the tape, lower in the middle than at the sides. */
const ABDOMEN = 'M90 142Q160 166 230 142';
const QUADRIL = 'M60 220Q160 258 260 220';

interface FitaMetricaProps {
  height: number;
  /** Else it lies around the hip. */
  isAbdomen: boolean;
}

/** A body with a measuring tape around it. */
export function FitaMetrica({ height, isAbdomen }: FitaMetricaProps) {
  const tape = isAbdomen ? ABDOMEN : QUADRIL;
  return (
    <View
      accessibilityLabel={
        isAbdomen
          ? 'A fita métrica em volta do abdômen, na altura do umbigo'
          : 'A fita métrica em volta do quadril, na parte mais larga'
      }
      accessibilityRole="image"
      accessible
    >
      <Svg height={height} viewBox="0 0 320 360" width="100%">
        <Defs>
          <ClipPath id="corpo">
            <Path d={BODY} />
          </ClipPath>
        </Defs>
        <Rect fill={colors.lightGreen} height={360} rx={24} width={320} />
        <G clipPath="url(#corpo)">
          <Rect fill="#E0A98A" height={360} width={320} />
          <Path d="M60 0H260V88Q160 108 60 88Z" fill={colors.lightLimeGreen5} />
          <Path d="M60 188Q160 214 260 188V318Q160 306 60 318Z" fill={colors.green} />
          <Ellipse cx={160} cy={132} fill={colors.zelora.lightBrown} rx={3} ry={5} />
          <Path d={tape} fill="none" stroke={colors.yellow} strokeWidth={18} />
          <Path
            d={tape}
            fill="none"
            stroke={colors.darkYellow}
            strokeDasharray="2 8"
            strokeWidth={8}
            translateY={-5}
          />
        </G>
      </Svg>
    </View>
  );
}
