import Svg, { Circle, Path } from 'react-native-svg';

export interface CheckOutlineProps {
  backgroundColor?: string;
  checkColor?: string;
  size?: number;
}

export function CheckOutline({
  backgroundColor = '#004E4C',
  checkColor = '#CDE3BB',
  size = 20,
}: CheckOutlineProps) {
  return (
    <Svg aria-hidden width={size} height={size} viewBox="0 0 20 20">
      <Circle cx={10} cy={10} r={8} fill={backgroundColor} />
      <Path
        d="M6.6 10.3L8.9 12.6L13.4 7.7"
        fill="none"
        stroke={checkColor}
        strokeWidth={1.7}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Svg>
  );
}
