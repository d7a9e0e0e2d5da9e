/*
 * Shows one request for an appointment and the doctors' replies to it. Two loads feed the page:
 * the request itself, which starts from the copy passed by the list, and the replies, which fill
 * the rows. Both are tied to the solicitacoesAgenda topic. retornosOf and boxOf turn the replies
 * into what a row shows, and useRespond supplies the actions to accept a proposal or cancel the
 * request.
 */
import { StyleSheet, View } from 'react-native';
import { capitalizeString } from '@/core/format';
import { useLoad } from '@/core/hooks';
import { useParams } from '@/core/navigation';
import { useUsuario } from '@/core/slices';
import { Button } from '@/ui/kit/Button';
import { InfoDestaque } from '@/ui/kit/InfoDestaque';
import { InfoItem } from '@/ui/kit/InfoItem';
import { ListContent } from '@/ui/kit/ListContent';
import { colors, space } from '@/ui/theme';
import { solicitacoesAgenda } from '../topics';
import { useCloseOnce } from '../useCloseOnce';
import { AgendaMedicoItem } from './AgendaMedicoItem';
import { Devolutiva } from './Devolutiva';
import type { RetornoAgenda } from './records';
import { boxOf, retornosOf } from './retornos';
import type { AgendaOnlineRoutes } from './routes';
import { getSolicitacao, recuperarDadosAgenda } from './services';
import { isCancelled, some } from './solicitacao';
import { useRespond } from './useRespond';

/** One request, with what each doctor has answered. */
export function AgendaDetails() {
  const { consulta: opened, cartao } = useParams<AgendaOnlineRoutes, 'AgendaDetails'>();
  // The request is looked up under the signed-in member's own card, while the replies are asked
  // for with the card chosen in the list; the two can differ.
  const own = useUsuario()?.cartao ?? '';
  const { cdInternoPaciente: cdPaciente, cdInternoAtendimento: cdAtendimento } = opened;
  const request = useLoad(getSolicitacao, [own, opened], { of: solicitacoesAgenda, given: opened });
  // The copy from the list stands in while no loaded request is at hand, so the heading can show
  // at once.
  const consulta = request.data ?? opened;
  useCloseOnce(isCancelled(consulta));

  const loaded = useLoad(
    recuperarDadosAgenda,
    cartao.numero && [cartao.numero, { cdPaciente, cdAtendimento }],
    { of: solicitacoesAgenda },
  );
  const dados = loaded.data;
  // The empty object lets the rows be worked out before the replies arrive.
  const { retornos, isLocked } = retornosOf(dados ?? {});
  const { accept, cancel, onItsWay } = useRespond(cartao.numero, consulta, dados);

  // An empty text counts as missing here, so the specialty from the replies takes its place.
  const especialidade = consulta.txDescEspecialidade || dados?.txDescEspecialidade;

  // Gives null when the reply has no box, and the row then shows just the doctor. onItsWay is
  // compared with the reply object itself, so only the row being accepted shows progress.
  function answerOf(retorno: RetornoAgenda) {
    const box = boxOf(retorno, dados ?? {});
    if (!box) return null;
    return (
      <Devolutiva
        box={box}
        isAccepting={onItsWay === retorno}
        isLocked={isLocked}
        onAccept={() => accept(retorno, box)}
      />
    );
  }

  // The list's data stays undefined until the replies load, so a list not yet loaded is not taken
  // for an empty one. If the request counts replies but no rows came, the text about having none
  // is withheld. Cancelling is offered only on an explicit true; a null or absent permission hides
  // the button.
  return (
    <ListContent
      above={
        <View style={styles.above}>
          <InfoDestaque
            capitalize={false}
            label="Solicitações de agenda para:"
            value={capitalizeString(consulta.txNomeBeneficiario || dados?.txNomeBeneficiario)}
          />
          {especialidade ? (
            <InfoItem label="Especialidade:" value={capitalizeString(especialidade)} />
          ) : null}
        </View>
      }
      empty={
        some(consulta.qtRespostaAgendamento)
          ? null
          : 'Ainda não existe retorno para este agendamento'
      }
      fixedBar
      footer={
        consulta.permitidoCancelamento === true && (
          <Button
            borderRadius={false}
            label="Cancelar agendamento"
            loading={onItsWay === 'cancellation'}
            loadingColor={colors.red}
            onPress={cancel}
            safeArea
            style={styles.cancel}
            type="transparentTextRed"
            uppercase={false}
          />
        )
      }
      list={{ ...loaded, data: dados && retornos }}
      padding={false}
      renderRow={(retorno) => <AgendaMedicoItem devolutiva={answerOf(retorno)} medico={retorno} />}
      rowKey={(_, index) => index}
      separators
      title="AGENDAR CONSULTA"
    />
  );
}

const styles = StyleSheet.create({
  above: { paddingHorizontal: space.m, paddingTop: space.m },
  cancel: { borderTopColor: colors.lightGray3, borderTopWidth: 1 },
});
