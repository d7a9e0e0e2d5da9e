import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useLoad } from '@/core/hooks';
import { Load } from '@/ui/kit/Load';
import { Title } from '../Title';
import { guias } from '../topics';
import { MensagemItem } from './MensagemItem';
import { getHistoricoMensagens } from './services';

interface HistoricoMensagensProps {
  /** Of the request. */
  id: number | string;
  /** Offers to answer, when the cooperative had the last word. */
  exibirBotaoResposta?: boolean;
  /** Stands under the title in every state. */
  children?: ReactNode;
}

/** The conversation about a request. */
export function HistoricoMensagens({ id, exibirBotaoResposta, children }: HistoricoMensagensProps) {
  const history = useLoad(getHistoricoMensagens, [id], { of: guias });

  return (
    <View>
      <Title label="Mensagens" />
      {children}
      <Load block="o histórico de mensagens" load={history}>
        {(mensagens) =>
          mensagens.map((item, place) => (
            <MensagemItem
              exibirBotaoResposta={exibirBotaoResposta}
              item={item}
              key={item.id ?? place}
              last={place === mensagens.length - 1}
            />
          ))
        }
      </Load>
    </View>
  );
}
