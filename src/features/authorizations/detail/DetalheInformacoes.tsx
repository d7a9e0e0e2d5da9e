/*
 * Lays out the facts of a request, an authorization or both, section by section. The item supplies
 * most of the content, the procedures arrive as a separate load from the parent, and permissions
 * together with the authorization's situation decide on the motive, the letter and the cancel
 * button. A section without data is left out along with its title.
 */
import { StyleSheet, View } from 'react-native';
import { FUNCIONALIDADES as F } from '@/core/funcionalidades';
import type { Loaded } from '@/core/hooks';
import { usePermission } from '@/core/permissions';
import { FotosAnexo } from '@/forms/attachments/FotosAnexo';
import { Fact } from '@/ui/kit/Fact';
import { space } from '@/ui/theme';
import { formatCompactDay } from '../dates';
import { MotivoNegativa } from '../denial/MotivoNegativa';
import { useNegativa } from '../denial/useNegativa';
import type { EventoAutorizacao, ItemSolicitacao, Solicitacao } from '../records';
import { getFoto } from '../services';
import { IS_CANCELADA, IS_NEGADA } from '../situations/autorizacao';
import { Title } from '../Title';
import { BotaoCancelarGuia } from './actions/BotaoCancelarGuia';
import { InformacoesAnexos } from './actions/InformacoesAnexos';
import { Identification } from './Identification';
import { InformacoesProcedimentos } from './procedures/InformacoesProcedimentos';
import { Reply } from './Reply';

interface DetalheInformacoesProps {
  /**
   * Either half may be absent, so each section checks for the half it reads.
   */
  item: ItemSolicitacao;
  /** Absent where this member doesn't see the procedures. */
  eventos: Loaded<EventoAutorizacao[]> | undefined;
}

export function DetalheInformacoes({ item, eventos }: DetalheInformacoesProps) {
  const { autorizacao, solicitacao } = item;
  // The letter is offered only inside the motive box, so a true hasLetter shows nothing here when
  // the motive is missing or hidden.
  const { showsMotive, hasLetter } = useNegativa(autorizacao);
  const mayCancel = usePermission(F.FUNC_AUTORIZACOES_CANCELAR);
  // Asked in addition to showsMotive, which by itself doesn't limit the box to an authorization
  // that this check counts as denied.
  const isDenied = IS_NEGADA(autorizacao?.situacao);
  const isCancelled = IS_CANCELADA(autorizacao?.situacao);

  // Texts and lengths are tested with a ternary ending in null rather than a bare &&: a length of
  // 0 or an empty text would otherwise be rendered itself, and React Native refuses bare text
  // outside a Text.
  return (
    <View style={styles.sections}>
      <View>
        <Identification item={item} />
        {solicitacao?.cidade ? (
          <View style={styles.place}>
            <Title label="Local de realização" />
            <Fact label="Nome" look="row" value={solicitacao.cidade} />
          </View>
        ) : null}
        {isCancelled && (
          <Fact
            label="Data de cancelamento"
            look="row"
            value={formatCompactDay(autorizacao?.dataCancelamento)}
          />
        )}
      </View>
      {showsMotive && isDenied && autorizacao?.motivoNegativa ? (
        <MotivoNegativa
          autorizacao={autorizacao.autorizacao}
          cartao={autorizacao.numeroCartao}
          exibirCartaNegativa={hasLetter}
          motivoNegativa={autorizacao.motivoNegativa}
        />
      ) : null}
      <Reply item={item} />
      {autorizacao && eventos && (
        <View>
          <Title label="Dados dos procedimentos" />
          <InformacoesProcedimentos autorizacao={autorizacao} eventos={eventos} />
        </View>
      )}
      {solicitacao?.fotos?.length ? (
        <View>
          <Title label="Fotos" />
          <InformacoesFotos solicitacao={solicitacao} />
        </View>
      ) : null}
      {solicitacao?.anexos?.length ? (
        <View>
          <Title label="Downloads disponibilizados pela Corvia" />
          <InformacoesAnexos solicitacao={solicitacao} />
        </View>
      ) : null}
      {autorizacao && mayCancel && <BotaoCancelarGuia autorizacao={autorizacao} />}
    </View>
  );
}

/**
 * Reuses the attachment strip of the forms in read-only mode, with each stored photo turned into
 * its source by getFoto.
 */
const InformacoesFotos = ({ solicitacao }: { solicitacao: Solicitacao }) => (
  <FotosAnexo initial={solicitacao.fotos?.map(getFoto)} readOnly type="all" />
);

const styles = StyleSheet.create({ sections: { gap: space.l }, place: { marginTop: space.l } });
