import Svg, { Path, Rect, type SvgProps } from 'react-native-svg';

export interface FolderProps extends SvgProps {
  primary?: string;
  secondary?: string;
}

export function Folder({ primary = '#CDE3BB', secondary = '#00995D', ...rest }: FolderProps) {
  return (
    <Svg aria-hidden width={58} height={58} viewBox="0 0 58 58" {...rest}>
      <Path
        d="M5 14a5 5 0 0 1 5-5h11.5a5 5 0 0 1 3.6 1.5l3.3 3.5H48a5 5 0 0 1 5 5v20H5Z"
        fill={secondary}
      />
      <Rect x={5} y={20} width={48} height={30} rx={5} fill={primary} />
    </Svg>
  );
}
