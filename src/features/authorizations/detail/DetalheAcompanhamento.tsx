/*
 * Shows how a request is progressing: its history, for members permitted to see it, and the
 * messages exchanged about it. The item's situations decide whether a button for a new message is
 * placed inside the conversation; pressing it opens the message screen with the request.
 */
import { StyleSheet, View } from 'react-native';
import { FUNCIONALIDADES as F } from '@/core/funcionalidades';
import { useNavigation } from '@/core/navigation';
import { usePermission } from '@/core/permissions';
import { Button } from '@/ui/kit/Button';
import { space } from '@/ui/theme';
import { HistoricoMensagens } from '../messages/HistoricoMensagens';
import type { ItemSolicitacao } from '../records';
import type { LiberacaoGuiaRoutes } from '../routes';
import { IS_ANALISE } from '../situations/autorizacao';
import { hasMensagens } from '../situations/item';
import { IS_AGUARDANDO_ANALISE } from '../situations/solicitacao';
import { InformacoesHistorico } from './history/InformacoesHistorico';

/**
 * The two parts are independent: a member without the history permission can still see the
 * messages, and an item without a request id shows no conversation.
 */
export function DetalheAcompanhamento({ item }: { item: ItemSolicitacao }) {
  const { autorizacao, solicitacao } = item;
  const navigation = useNavigation<LiberacaoGuiaRoutes>();
  const seesHistory = usePermission(F.FUNC_AUTORIZACOES_HISTORICO);
  // Either side is enough: a request awaiting analysis takes messages even before it has an
  // authorization. The button still needs the conversation to be shown, as it is rendered inside
  // it.
  const takesMessages =
    IS_AGUARDANDO_ANALISE(solicitacao?.situacao) || IS_ANALISE(autorizacao?.situacao);

  return (
    <View style={styles.sections}>
      {seesHistory && <InformacoesHistorico item={item} />}
      {solicitacao?.id && hasMensagens(item) ? (
        <HistoricoMensagens id={solicitacao.id}>
          {takesMessages && (
            <Button
              label="Enviar mensagem"
              onPress={() =>
                navigation.navigate('EnviarMensagemSolicitacao', { item: solicitacao })
              }
              style={styles.button}
              type="lightGreen"
            />
          )}
        </HistoricoMensagens>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  sections: { gap: space.l },
  button: { marginVertical: space.s },
});
