import { View } from 'react-native';
import Svg, { ClipPath, Defs, G, Path, Rect } from 'react-native-svg';
import { colors } from '@/ui/theme';

const BODY =
  'M92 0C92 50 110 88 108 132C106 166 82 188 80 228C78 272 90 312 94 360H153L160 268L167 360H226C230 312 242 272 240 228C238 188 214 166 212 132C210 88 228 50 228 0Z';

/** The front half of the tape, lower in the middle than at the sides. */
const ABDOMEN = 'M106 142Q160 164 214 142';
const QUADRIL = 'M78 226Q160 254 242 226';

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
        <Path d={BODY} fill="#E0A98A" />
        <G clipPath="url(#corpo)">
          <Path d="M60 0H260V92Q160 112 60 92Z" fill={colors.white} />
          <Path d="M60 188Q160 214 260 188V318Q160 306 60 318Z" fill={colors.green} />
        </G>
        <Path d="M157 138Q160 146 163 138" fill="none" stroke="#B47D69" strokeWidth={3} />
        <Path d={tape} fill="none" stroke={colors.yellow} strokeWidth={18} />
        <Path
          d={tape}
          fill="none"
          stroke={colors.darkYellow}
          strokeDasharray="2 8"
          strokeWidth={8}
          translateY={-5}
        />
      </Svg>
    </View>
  );
}
