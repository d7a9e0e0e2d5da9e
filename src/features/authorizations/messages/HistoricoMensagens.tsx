import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useLoadByKey } from '@/core/hooks';
import { useParams } from '@/core/navigation';
import { Loading } from '@/ui/kit/Loading';
import { space } from '@/ui/theme';
import { LoadFailure } from '../LoadFailure';
import { getHistoricoMensagens } from '../releases/services';
import { Title } from '../Title';
import { MensagemItem } from './MensagemItem';

interface HistoricoMensagensProps {
  /** Of the request. */
  id: number | string;
  /** Offers to answer, when the cooperative had the last word. */
  exibirBotaoResposta?: boolean;
  /** Stands under the title in every state. */
  children?: ReactNode;
}

/** The conversation about a request. It loads anew for each `update` of its screen. */
export function HistoricoMensagens({ id, exibirBotaoResposta, children }: HistoricoMensagensProps) {
  const { update } = useParams<{ update?: number }>();
  const { data, error, isLoading, reload } = useLoadByKey(id, getHistoricoMensagens, {
    refresh: update,
  });
  const mensagens = isLoading || error ? [] : (data ?? []);

  return (
    <View>
      <Title label="Mensagens" />
      {children}
      {isLoading && <Loading style={styles.waiting} />}
      {error && <LoadFailure of="o histórico de mensagens" onRetry={reload} />}
      {mensagens.map((item, place) => (
        <MensagemItem
          exibirBotaoResposta={exibirBotaoResposta}
          item={item}
          key={item.id ?? place}
          last={place === mensagens.length - 1}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ waiting: { padding: space.m } });
