import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useLoad } from '@/core/hooks';
import { useNavigation } from '@/core/navigation';
import { Button } from '@/ui/kit/Button';
import { Load } from '@/ui/kit/Load';
import type { LiberacaoGuiaRoutes } from '../routes';
import { Title } from '../Title';
import { guias } from '../topics';
import { isDaCorvia, MensagemItem } from './MensagemItem';
import { getHistoricoMensagens } from './services';

interface HistoricoMensagensProps {
  /** Of the request. */
  id: number | string;
  /** Offers to answer the cooperative's last message, whoever wrote since: a photo may be missing. */
  exibirBotaoResposta?: boolean;
  /** Stands under the title in every state. */
  children?: ReactNode;
}

/** The conversation about a request. */
export function HistoricoMensagens({ id, exibirBotaoResposta, children }: HistoricoMensagensProps) {
  const navigation = useNavigation<LiberacaoGuiaRoutes>();
  const history = useLoad(getHistoricoMensagens, [id], { of: guias });

  return (
    <View>
      <Title label="Mensagens" />
      {children}
      <Load block="o histórico de mensagens" load={history}>
        {(mensagens) => (
          <>
            {mensagens.map((item, place) => (
              <MensagemItem
                item={item}
                key={item.id ?? place}
                last={place === mensagens.length - 1}
              />
            ))}
            {exibirBotaoResposta && (
              <Button
                label="Responder"
                onPress={() =>
                  navigation.navigate('SolicitacaoPendenteEnvioInfoResponder', {
                    item: { ...mensagens.findLast(isDaCorvia), idSolicitacaoAutorizacao: id },
                  })
                }
                type="green"
              />
            )}
          </>
        )}
      </Load>
    </View>
  );
}
