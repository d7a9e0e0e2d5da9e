import Svg, { Circle, G, Path, Rect, type SvgProps } from 'react-native-svg';

/** A photographed request comes back released. The left half stays free for the banner's title. */
export function BannerLiberacaoGuias(props: SvgProps) {
  return (
    <Svg
      width={358}
      height={78}
      viewBox="0 0 358 78"
      preserveAspectRatio="xMaxYMid slice"
      {...props}
    >
      <Path d="M190 78C206 34 246 4 300 0H358V78Z" fill="#CDE3BB" />
      <Path d="M236 78C252 50 290 26 358 22V78Z" fill="#B1D34B" />

      {/* The request on paper */}
      <G transform="rotate(-8 240 44)">
        <Rect x={212} y={10} width={56} height={78} rx={5} fill="#FFFFFF" />
        <Rect x={219} y={18} width={24} height={5} rx={2.5} fill="#00995D" />
        <Path
          d="M221.5 32H258M221.5 40H258M221.5 48H250M221.5 56H258"
          stroke="#D7DAE0"
          strokeWidth={3}
          strokeLinecap="round"
        />
      </G>

      {/* The phone that takes its picture */}
      <G transform="rotate(6 304 50)">
        <Rect x={282} y={8} width={46} height={92} rx={8} fill="#004E4C" />
        <Rect x={286} y={13} width={38} height={82} rx={4} fill="#E5F5EF" />
        <Rect x={293} y={23} width={24} height={32} rx={3} fill="#FFFFFF" />
        <Path
          d="M297.5 31H306M297.5 38H312.5M297.5 44H312.5"
          stroke="#9BCCB9"
          strokeWidth={2.5}
          strokeLinecap="round"
        />
        <Path
          d="M289 27V19H297M313 19H321V27M321 51V59H313M297 59H289V51"
          fill="none"
          stroke="#00995D"
          strokeWidth={2}
          strokeLinecap="round"
          strokeLinejoin="round"
        />
      </G>

      <Circle cx={274} cy={54} r={15} fill="#FFFFFF" />
      <Circle cx={274} cy={54} r={12.5} fill="#00995D" />
      <Path
        d="M268.5 54.5L272.5 58.5L280 50.5"
        fill="none"
        stroke="#FFFFFF"
        strokeWidth={2.8}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Svg>
  );
}
