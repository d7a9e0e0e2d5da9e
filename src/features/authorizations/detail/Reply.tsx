import { View } from 'react-native';
import { HTML } from '@/ui/kit/HTML';
import { TextStyleGuide } from '@/ui/styleGuide';
import { colors } from '@/ui/theme';
import type { ItemSolicitacao } from '../records';
import { IS_CANCELADA } from '../situations/autorizacao';
import * as request from '../situations/solicitacao';
import { Title } from '../Title';

const TEXT = { ...TextStyleGuide, color: colors.gray };
const KEPT_STYLES = ['color', 'font-weight', 'background-color', 'text-transform', 'font-style'];

/** What the cooperative wrote when it closed or cancelled the matter. */
export function Reply({ item: { autorizacao, solicitacao } }: { item: ItemSolicitacao }) {
  const isShown = IS_CANCELADA(autorizacao?.situacao)
    ? autorizacao?.motivoCancelamento
    : request.EXIBIR_JUSTIFICATIVA(solicitacao?.situacao) && solicitacao?.justificativa;
  if (!isShown) return null;

  const isCancelled =
    IS_CANCELADA(autorizacao?.situacao) || request.IS_CANCELADA(solicitacao?.situacao);
  const html = autorizacao?.motivoCancelamento || solicitacao?.justificativa;
  return (
    <View>
      <Title label={isCancelled ? 'Justificativa de Cancelamento' : 'Resposta da Corvia'} />
      <HTML allowedStyles={KEPT_STYLES} baseFontStyle={TEXT} source={{ html }} />
    </View>
  );
}
