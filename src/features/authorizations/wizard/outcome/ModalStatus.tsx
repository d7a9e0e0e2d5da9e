import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { usePress } from '@/core/hooks';
import { success } from '@/core/http';
import { useCartoes } from '@/core/slices';
import { Icon } from '@/ui/icons/Icon';
import { Button } from '@/ui/kit/Button';
import { CircleButton } from '@/ui/kit/CircleButton';
import { Modal } from '@/ui/kit/Modal';
import { ModalScroll } from '@/ui/kit/ModalScroll';
import { Text } from '@/ui/Text';
import { colors, space } from '@/ui/theme';
import { groupItem } from '../../items';
import type { Autorizacao, Solicitacao } from '../../records';
import type { RespostaFoto } from '../../releases/services';
import { getAutorizacao } from '../../services';
import { IS_ANALISE, IS_AUTORIZADA, IS_PENDENTE, Situacao } from '../../situations/autorizacao';
import { legible, situacaoCores } from '../../situations/cores';
import { useEndOfRequest } from './useEndOfRequest';
import { CodigoAutorizacao, Protocolo, Validade } from './widgets';

interface ModalStatusProps {
  visible: boolean;
  onClose: () => void;
  solicitacao: Solicitacao;
  response?: RespostaFoto;
}

const LEAD = 'Sua solicitação de liberação de guia está';
const SEE_DETAILS = 'Consulte os detalhes da sua solicitação para mais informações.';

const MESSAGES: Partial<Record<string, string>> = {
  [Situacao.AUTORIZADA]: `Seu procedimento já está liberado. ${SEE_DETAILS} Sua autorização é:`,
  [Situacao.NEGADA]: 'Consulte sua operadora para mais detalhes sobre essa solicitação.',
};

/** What the cooperative decided on a request the moment it came. */
export function ModalStatus({ visible, onClose, solicitacao, response }: ModalStatusProps) {
  const { toList, toDetail } = useEndOfRequest(solicitacao);
  const cartoes = useCartoes();
  const { top, bottom } = useSafeAreaInsets();

  const { autorizacao: numero, cartaoBeneficiario, protocolo, dadosAutorizacao } = solicitacao;
  const situacao = String(dadosAutorizacao?.situacaoAutorizacao);
  const cores = situacaoCores(situacao);
  const backgroundColor = cores?.bgStatusColor ?? cores?.bgColor ?? colors.white;
  const isQuoted = !IS_AUTORIZADA(situacao) && !IS_ANALISE(situacao);

  function leave() {
    onClose();
    toList();
  }

  function openDetail(autorizacao?: Autorizacao) {
    if (!autorizacao?.numeroCartao || !autorizacao.autorizacao) return leave();
    onClose();
    toDetail(groupItem({ autorizacao, solicitacao }, cartoes));
  }

  const [showDetails, isLoading] = usePress(
    async () =>
      cartaoBeneficiario && numero
        ? getAutorizacao(cartaoBeneficiario, numero)
        : success(undefined),
    { done: openDetail, failed: leave },
  );

  return (
    <Modal
      dismissible={false}
      isVisible={visible}
      // Behind the page too: pulled down, it shows the same colour.
      modalProps={{ style: [styles.page, { backgroundColor }] }}
      name="Situação da solicitação"
    >
      <ModalScroll contentContainerStyle={styles.content}>
        <View style={[styles.header, { paddingTop: top + space.m }]}>
          <CircleButton
            accessibilityLabel="Fechar"
            backgroundColor={colors.lightGreen}
            icon="thin-close"
            onPress={leave}
            style={styles.close}
          />
          {cores && (
            <View accessible accessibilityRole="header" style={styles.status}>
              {cores.icon && <Icon color="#00000033" name={cores.icon} size={48} />}
              <Text color={IS_PENDENTE(situacao) ? colors.white : undefined} look="title">
                {LEAD}
              </Text>
              <Text
                color={cores.labelStatusColor ?? legible(cores).textColor}
                maxFontSizeMultiplier={1}
                numberOfLines={2}
                size={44}
                style={styles.decision}
                weight="bold"
              >
                {dadosAutorizacao?.situacaoAutorizacaoDesc?.toLowerCase()}
              </Text>
            </View>
          )}
        </View>
        <View style={[styles.panel, { paddingBottom: space.l + bottom }]}>
          <Text look="lead">{MESSAGES[situacao] ?? SEE_DETAILS}</Text>
          {situacao === Situacao.AUTORIZADA && (
            <>
              {numero ? <CodigoAutorizacao autorizacao={numero} /> : null}
              <Validade validade={dadosAutorizacao?.validade} />
            </>
          )}
          <Button label="Ver detalhes" loading={isLoading} onPress={showDetails} type="green" />
          {response?.mensagemProtocolo ? (
            <Protocolo
              mensagem={response.mensagemProtocolo}
              protocolo={isQuoted ? protocolo : null}
            />
          ) : null}
        </View>
      </ModalScroll>
    </Modal>
  );
}

const styles = StyleSheet.create({
  page: { marginTop: 0, borderTopLeftRadius: 0, borderTopRightRadius: 0 },
  content: { flexGrow: 1 },
  header: { padding: space.l, paddingBottom: space.xl },
  close: { alignSelf: 'flex-end' },
  status: { alignItems: 'flex-start', gap: space.s },
  decision: { lineHeight: 48 },
  panel: {
    backgroundColor: colors.white,
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
    flexGrow: 1,
    gap: space.m,
    padding: space.l,
  },
});
