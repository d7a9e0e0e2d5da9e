import Svg, { Path } from 'react-native-svg';

export function StarIcon({ size = 24 }: { size?: number }) {
  return (
    <Svg aria-hidden width={size} height={size * 0.9375} viewBox="0 0 16 15">
      <Path
        d="M8 1.5L9.95 5.45L14.3 6.1L11.15 9.15L11.9 13.5L8 11.45L4.1 13.5L4.85 9.15L1.7 6.1L6.05 5.45Z"
        fill="#F47920"
        stroke="#F47920"
        strokeWidth={1.6}
        strokeLinejoin="round"
      />
    </Svg>
  );
}
