import Svg, { Circle, Path, type SvgProps } from 'react-native-svg';
import { colors } from '@/ui/theme';

/** A sign on a disc. No two situations differ by their colour alone. */
function Status({ disc, sign, ...props }: SvgProps & { disc: string; sign: string }) {
  return (
    <Svg aria-hidden viewBox="0 0 22 22" {...props}>
      <Circle cx={11} cy={11} fill={disc} r={11} />
      <Path
        d={sign}
        fill="none"
        stroke={colors.white}
        strokeLinecap="round"
        strokeLinejoin="round"
        strokeWidth={2}
      />
    </Svg>
  );
}

export const Autorizado = (props: SvgProps) => (
  <Status disc={colors.green} sign="M6.5 11.4l3 3 6-6.6" {...props} />
);

export const EmAnalise = (props: SvgProps) => (
  <Status disc={colors.darkYellow3} sign="M10.5 6v5.5l4 2.5" {...props} />
);

export const NaoAutorizado = (props: SvgProps) => (
  <Status disc={colors.red} sign="M7.5 7.5l7 7m0-7l-7 7" {...props} />
);

export const Pendente = (props: SvgProps) => (
  <Status disc={colors.purple} sign="M11 6v6m0 3.9v.1" {...props} />
);

export const Cancelado = (props: SvgProps) => (
  <Status disc={colors.gray} sign="M6.5 11h9" {...props} />
);

export const ParcialmenteAutorizado = (props: SvgProps) => (
  <Status disc={colors.lightGreen3} sign="M7.5 9l2.4 2.4L14.5 6.5M7.5 15.5h7" {...props} />
);
