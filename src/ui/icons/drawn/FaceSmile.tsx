import type { ReactNode } from 'react';
import Svg, { Circle, Path } from 'react-native-svg';

const frown = 'M8.2 17.9Q12.6 12.5 17 17.9';

const mouths = {
  smile: 'M8.2 15.1Q12.6 20.5 17 15.1',
  normal: 'M7.64 15.89H17.36',
  'less-sad': 'M8.6 17.5Q13 14.9 17.4 17.5',
  sad: frown,
  'more-sad': frown,
};

const squeezedEyes = 'M7.2 7.9L10.2 9.7L7.2 11.5M17.9 7.9L14.9 9.7L17.9 11.5';

export interface FaceSmileProps {
  faceType?: keyof typeof mouths;
  backgroundColor?: string;
  faceColor?: string;
}

/** One face of the pain scale. */
export function FaceSmile({ faceType, backgroundColor, faceColor }: FaceSmileProps): ReactNode {
  const mouth = faceType && mouths[faceType];
  if (!mouth) return null;

  const stroke = {
    stroke: faceColor,
    strokeWidth: 2,
    strokeLinecap: 'round',
    fill: 'none',
  } as const;
  return (
    <Svg aria-hidden width={25} height={25} viewBox="0 0 25 25">
      <Circle cx={12.5} cy={12.5} r={12.5} fill={backgroundColor} />
      {faceType === 'more-sad' ? (
        <Path d={squeezedEyes} strokeLinejoin="round" {...stroke} />
      ) : (
        <>
          <Circle cx={8.75} cy={10} r={1.27} fill={faceColor} />
          <Circle cx={16} cy={10} r={1.27} fill={faceColor} />
        </>
      )}
      <Path d={mouth} {...stroke} />
    </Svg>
  );
}
