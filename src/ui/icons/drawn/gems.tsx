import Svg, { G, Path } from 'react-native-svg';

/** The gem's width; its height follows the drawing's proportions. */
interface GemProps {
  size?: number;
}

/** A white four-pointed star. */
const sparkle = (x: number, y: number, r: number) =>
  `M${x} ${y - r}Q${x} ${y} ${x + r} ${y}Q${x} ${y} ${x} ${y + r}Q${x} ${y} ${x - r} ${y}Q${x} ${y} ${x} ${y - r}Z`;

export function GamificationAmethyst({ size = 100 }: GemProps) {
  return (
    <Svg aria-hidden width={size} height={(size * 496) / 334} viewBox="0 0 334 496">
      <G stroke="#370063" strokeWidth={9.73048} strokeLinejoin="round">
        <Path d="M92 5H242L329 104V392L242 491H92L5 392V104Z" fill="#A028FF" />
        <Path d="M92 5H242L214 82H120Z" fill="#CF93FF" />
        <Path d="M92 5L120 82L74 134L5 104ZM242 5L214 82L260 134L329 104Z" fill="#AE49FF" />
        <Path d="M5 392L74 362L120 414L92 491ZM329 392L260 362L214 414L242 491Z" fill="#58029C" />
        <Path d="M92 491L120 414H214L242 491Z" fill="#44007A" />
        <Path d="M120 82H214L260 134V362L214 414H120L74 362V134Z" fill="#A028FF" />
      </G>
      <Path d={sparkle(122, 150, 34) + sparkle(212, 340, 26)} fill="#FFFFFF" />
    </Svg>
  );
}

export function GamificationEmerald({ size = 100 }: GemProps) {
  return (
    <Svg aria-hidden width={size} height={(size * 475) / 332} viewBox="0 0 332 475">
      <G stroke="#00502E" strokeWidth={7.95883} strokeLinejoin="round">
        <Path d="M166 5L327 116V359L166 470L5 359V116Z" fill="#34CE8E" />
        <Path d="M166 5L327 116L252 160L166 100ZM166 470L5 359L80 315L166 375Z" fill="#01633A" />
        <Path d="M166 100L252 160V315L166 375L80 315V160Z" fill="#34CE8E" />
        <Path d="M5 116L80 160M327 359L252 315" />
      </G>
      <Path d={sparkle(126, 176, 32) + sparkle(206, 306, 25)} fill="#FFFFFF" />
    </Svg>
  );
}

export function GamificationDiamond({ size = 100 }: GemProps) {
  return (
    <Svg aria-hidden width={size} height={(size * 463) / 578} viewBox="0 0 578 463">
      <G stroke="#002073" strokeWidth={9.54834} strokeLinejoin="round">
        <Path d="M126 5H452L573 158L289 458L5 158Z" fill="#0365F8" />
        <Path d="M5 158H172L289 458ZM573 158H406L289 458Z" fill="#003D99" />
        <Path d="M5 158H573M126 5L172 158L289 5L406 158L452 5" fill="none" />
      </G>
      <Path d={sparkle(452, 92, 40) + sparkle(289, 258, 46)} fill="#FFFFFF" />
    </Svg>
  );
}
