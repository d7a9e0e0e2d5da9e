import { useNavigation } from '@/core/navigation';
import { navigateToPage } from '@/core/navigation/pages';
import { useSingular } from '@/core/slices';
import { Button } from '@/ui/kit/Button';
import { HTML } from '@/ui/kit/HTML';
import { looks } from '@/ui/looks';
import { TextStyleGuide } from '@/ui/styleGuide';
import { colors } from '@/ui/theme';
import { BotaoDownloadCartaNegativa } from '../denial/BotaoDownloadCartaNegativa';
import { useNegativa } from '../denial/useNegativa';
import { GuiaNotice } from '../GuiaNotice';
import type { EventoAutorizacao, ItemSolicitacao } from '../records';
import type { LiberacaoGuiaRoutes } from '../routes';
import { IS_NEGADA } from '../situations/autorizacao';
import { COMPLEMENTAR, isEmAnalise, isParaComplementar } from '../situations/item';
import { Situacao } from '../situations/solicitacao';

const LETTER = 'Uma ou mais solicitação foi negada, baixe a carta de negativa para saber mais';
const HELP_TEXT = { ...TextStyleGuide, color: colors.darkYellow, fontSize: looks.detail.size };

interface SituacaoNoticeProps {
  item: ItemSolicitacao;
  /** Absent while they may yet come. */
  eventos: EventoAutorizacao[] | undefined;
}

/** What the situation asks of the member: the first that applies. */
export function SituacaoNotice({ item, eventos }: SituacaoNoticeProps) {
  const { autorizacao } = item;
  const { showsMotive, hasLetter } = useNegativa(autorizacao);
  const { textoPadraoGuiaNegada, situacaoAutorizacao } = useSingular() ?? {};

  if (isEmAnalise(item)) return <GuiaNotice text="Aguarde a análise da sua guia" />;
  if (isParaComplementar(item))
    return (
      <>
        <GuiaNotice text={COMPLEMENTAR} />
        <ComplementButton {...item} />
      </>
    );
  if (!autorizacao) return null;

  // A motive stands further down, with the letter. While one may yet come, nothing flashes up here.
  const isDenied = IS_NEGADA(autorizacao.situacao);
  const denied = isDenied ? [autorizacao] : (eventos ?? []);
  if (showsMotive && (!eventos || denied.some((each) => each.motivoNegativa))) return null;

  if (hasLetter)
    return (
      <>
        <GuiaNotice text={textoPadraoGuiaNegada || LETTER} />
        <BotaoDownloadCartaNegativa
          autorizacao={autorizacao.autorizacao}
          cartao={autorizacao.numeroCartao}
        />
      </>
    );

  const html = situacaoAutorizacao?.find(({ situacao }) => IS_NEGADA(String(situacao)))?.textoAjuda;
  return isDenied && html ? (
    <GuiaNotice>
      <HTML baseFontStyle={HELP_TEXT} source={{ html }} />
    </GuiaNotice>
  ) : null;
}

const PENDING_ITEMS = { stack: 'Autorizacao', page: 'AutorizacaoPendenciaList' };

function ComplementButton({ autorizacao, solicitacao }: ItemSolicitacao) {
  const navigation = useNavigation<LiberacaoGuiaRoutes>();

  function open() {
    if (autorizacao) navigateToPage(navigation, PENDING_ITEMS, { autorizacao });
    else if (solicitacao?.situacao === Situacao.PENDENTE_ENVIO_FOTO)
      navigation.navigate('SolicitacaoPendenteEnvioFoto', { solicitacao });
    else if (solicitacao) navigation.navigate('SolicitacaoPendenteEnvioInfo', { solicitacao });
  }

  return <Button label="Complementar" onPress={open} type="green" />;
}
