import { CapsuleTag } from '@/ui/kit/CapsuleTag';
import { colors } from '@/ui/theme';
import { type Boleto, BoletoSituacao } from '../services';

const COLORS = new Map<Boleto['situacao'], [ground: string, text: string]>([
  [BoletoSituacao.A_VENCER, [colors.zelora.orangeWith20Opacity, colors.zelora.orange]],
  [BoletoSituacao.VENCIDO, [colors.redButton, colors.white]],
  [BoletoSituacao.PAGO, [colors.lightLimeGreen2, colors.green]],
]);

/** The state of a bill, in the back end's words. */
export function Situacao({ situacao, situacaoDesc }: Pick<Boleto, 'situacao' | 'situacaoDesc'>) {
  if (!situacaoDesc) return null;
  const [backgroundColor, color] = COLORS.get(situacao) ?? [colors.pureGray, colors.darkestGray];

  return (
    <CapsuleTag
      label={situacaoDesc}
      smallBorder
      style={{ backgroundColor }}
      textStyle={{ color, fontSize: 12 }}
    />
  );
}
