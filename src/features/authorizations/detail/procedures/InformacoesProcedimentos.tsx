import { StyleSheet, View } from 'react-native';
import { useLoadByKey } from '@/core/hooks';
import { success } from '@/core/http';
import { Skeleton } from '@/ui/kit/Skeleton';
import { Text } from '@/ui/Text';
import { colors, space } from '@/ui/theme';
import { Aviso } from '../../Aviso';
import { useNegativa } from '../../denial/useNegativa';
import { LoadFailure } from '../../LoadFailure';
import type { Autorizacao, EventoAutorizacao } from '../../records';
import { getListEvento } from '../../services';
import { IS_AUTORIZADA, IS_PARC_AUTORIZADA } from '../../situations/autorizacao';
import { Info } from '../Info';
import { EventoItem } from './EventoItem';

interface InformacoesProcedimentosProps {
  autorizacao: Autorizacao;
  /** Hears none after a failure: the notice that waits for them must come all the same. */
  onLoad: (eventos: EventoAutorizacao[]) => void;
}

export function InformacoesProcedimentos({ autorizacao, onLoad }: InformacoesProcedimentosProps) {
  const { autorizacao: numero, numeroCartao: cartao, situacao, servicoProprio } = autorizacao;
  const { showsMotive, hasLetter } = useNegativa(autorizacao);

  const eventos = useLoadByKey(`${cartao} ${numero}`, async () => {
    const answer =
      numero && cartao ? await getListEvento(numero, cartao) : success<EventoAutorizacao[]>([]);
    onLoad(answer.ok ? answer.data : []);
    return answer;
  });

  if (eventos.isLoading) return <ProcedimentosLoading />;
  return (
    <View style={styles.list}>
      <Info label="Indicação clínica" value={autorizacao.indicacaoClinica} />
      {eventos.error && <LoadFailure of="os procedimentos" onRetry={eventos.reload} />}
      {eventos.data?.length === 0 && <Text look="instruction">Sem procedimentos informados</Text>}
      {eventos.data?.map((evento, place) => (
        <EventoItem
          autorizacao={numero}
          cartao={cartao}
          evento={evento}
          exibirCartaNegativa={hasLetter}
          exibirMotivoNegativa={showsMotive && IS_PARC_AUTORIZADA(situacao)}
          // biome-ignore lint/suspicious/noArrayIndexKey: a code may come twice, and none moves
          key={place}
        />
      ))}
      {IS_AUTORIZADA(situacao) && servicoProprio ? (
        <Aviso color={colors.mediumGray2} text={servicoProprio} />
      ) : null}
    </View>
  );
}

const ProcedimentosLoading = () => <Skeleton blocks={[{ height: 80 }]} />;

const styles = StyleSheet.create({ list: { gap: space.s } });
