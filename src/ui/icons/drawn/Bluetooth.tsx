import Svg, { Circle, Path, type SvgProps } from 'react-native-svg';
import { colors } from '../../theme';

export interface BluetoothProps extends Omit<SvgProps, 'fill'> {
  fill?: string;
  background?: string;
}

/** Grey, as for a device that is not connected, unless it is given colours. */
export function Bluetooth({ fill, background, ...rest }: BluetoothProps) {
  return (
    <Svg aria-hidden width={25} height={25} viewBox="0 0 25 25" {...rest}>
      <Circle cx={12.5} cy={12.5} r={12.5} fill={background || colors.lightGray9} />
      <Path
        d="M11.85 5.1a.8.8 0 0 1 1.3-.1l4 3.6a.8.8 0 0 1 0 1.2L14.1 12.5l3.05 2.7a.8.8 0 0 1 0 1.2l-4 3.6a.8.8 0 0 1-1.35-.6v-5.1l-3 2.7a.8.8 0 0 1-1.1-1.2l3.75-3.3-3.75-3.3a.8.8 0 0 1 1.1-1.2l3 2.7V5.6a.8.8 0 0 1 .05-.5ZM13.4 7.4v3.3l1.85-1.65ZM13.4 14.3v3.3l1.85-1.65Z"
        fillRule="evenodd"
        fill={fill || colors.blackOpacity40}
      />
    </Svg>
  );
}
