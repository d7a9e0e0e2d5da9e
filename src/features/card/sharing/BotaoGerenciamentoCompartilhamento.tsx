/*
 * Shows a link to the sharing management, topped by a red tag while something is pending. An outer
 * component checks the permission and mounts the inner one, which does the loading, only for
 * members who have it. The loaded answers become two flags in the store, and the tag is worked out
 * from those flags rather than from what the load returns. So the label can already show from
 * earlier flags while a new load is under way.
 */
import { StyleSheet, View } from 'react-native';
import { FUNCIONALIDADES as F } from '@/core/funcionalidades';
import { useLoad } from '@/core/hooks';
import { intoStore, success } from '@/core/http';
import { useNavigation } from '@/core/navigation';
import { navigateToPage } from '@/core/navigation/pages';
import { usePermission } from '@/core/permissions';
import { useAppSelector } from '@/core/store';
import { colors } from '@/ui/colorsV2';
import { Icon } from '@/ui/icons/Icon';
import { CapsuleTag } from '@/ui/kit/CapsuleTag';
import { Touchable } from '@/ui/kit/Touchable';
import { Text } from '@/ui/Text';
import { row, space } from '@/ui/theme';
import { type CompartilhamentoCartao, setCompartilhamento } from '../slice';
import { compartilhamentos } from '../topics';
import {
  existeNovaSolicitacao,
  existeNovoCompartilhamento,
  getCompartilhandoComigo,
  getSolicitacoesCompartilhamento,
} from './services';

/** Leads to who may see the member's card, and tells when something there waits for them. */
export function BotaoGerenciamentoCompartilhamento() {
  const isAllowed = usePermission(F.FUNC_CARTAO_GERENCIAMENTO_COMPARTILHAMENTO);
  return isAllowed ? <LinkToSharing /> : null;
}

/**
 * One label at most: a new share goes before a request. With both flags true the result is
 * "Validar novo compartilhamento", and the request shows only once the first flag is false.
 */
function newsOf({ novoCompartilhamento, novaSolicitacao }: CompartilhamentoCartao) {
  if (novoCompartilhamento) return 'Validar novo compartilhamento';
  return novaSolicitacao ? 'Solicitação de compartilhamento' : undefined;
}

function LinkToSharing() {
  const navigation = useNavigation();
  const news = useAppSelector(({ compartilhamentoCartao }) => newsOf(compartilhamentoCartao));
  // `loadNews` is a constant defined further down. That works because it is read while rendering,
  // when the module has been evaluated in full.
  useLoad(loadNews, [], { of: compartilhamentos });

  return (
    <Touchable
      onPress={() => navigateToPage(navigation, { page: 'GerenciamentoCompartilhamento' })}
      style={styles.box}
    >
      {news && <CapsuleTag label={news} type="red" />}
      <View style={styles.row}>
        <Icon color={colors.green} name="config" size={18} />
        <Text look="note" style={styles.text}>
          Gerenciar compartilhamento do cartão virtual
        </Text>
        <Icon color={colors.green} name="thin-arrow-right" size={14} />
      </View>
    </Touchable>
  );
}

/** What waits for the member. Where it can't be read, the former news stay. */
const loadNews = intoStore(
  async () => {
    // Neither read needs the other's result, so both start at once.
    const [shares, requests] = await Promise.all([
      getCompartilhandoComigo(true),
      getSolicitacoesCompartilhamento(true),
    ]);
    // Both flags are set together or not at all. If the shares were read but the requests failed,
    // the failure is returned, and no half-known answer can pass for "nothing new".
    if (!shares.ok) return shares;
    if (!requests.ok) return requests;
    return success({
      novoCompartilhamento: existeNovoCompartilhamento(shares.data),
      novaSolicitacao: existeNovaSolicitacao(requests.data.solicitacoesRecebidas),
    });
  },
  (news) => setCompartilhamento(news),
);

const styles = StyleSheet.create({
  box: {
    backgroundColor: colors.secondary_green_20,
    borderColor: colors.secondary_green,
    borderRadius: 8,
    borderWidth: 1,
    margin: space.m,
    padding: space.s,
  },
  row: { ...row, gap: space.s },
  text: { flex: 1 },
});
