import { StyleSheet, View } from 'react-native';
import type { Loaded } from '@/core/hooks';
import { Fact } from '@/ui/kit/Fact';
import { Load } from '@/ui/kit/Load';
import { Skeleton } from '@/ui/kit/Skeleton';
import { Text } from '@/ui/Text';
import { colors, space } from '@/ui/theme';
import { useNegativa } from '../../denial/useNegativa';
import { GuiaNotice } from '../../GuiaNotice';
import type { Autorizacao, EventoAutorizacao } from '../../records';
import { IS_AUTORIZADA, IS_PARC_AUTORIZADA } from '../../situations/autorizacao';
import { EventoItem } from './EventoItem';

interface InformacoesProcedimentosProps {
  autorizacao: Autorizacao;
  eventos: Loaded<EventoAutorizacao[]>;
}

export function InformacoesProcedimentos({ autorizacao, eventos }: InformacoesProcedimentosProps) {
  const { autorizacao: numero, numeroCartao: cartao, situacao, servicoProprio } = autorizacao;
  const { showsMotive, hasLetter } = useNegativa(autorizacao);

  return (
    <View style={styles.list}>
      <Fact label="Indicação clínica" look="row" value={autorizacao.indicacaoClinica} />
      <Load block="os procedimentos" load={eventos} skeleton={<ProcedimentosLoading />}>
        {(list) =>
          list.length === 0 ? (
            <Text look="instruction">Sem procedimentos informados</Text>
          ) : (
            list.map((evento, place) => (
              <EventoItem
                autorizacao={numero}
                cartao={cartao}
                evento={evento}
                exibirCartaNegativa={hasLetter}
                exibirMotivoNegativa={showsMotive && IS_PARC_AUTORIZADA(situacao)}
                // biome-ignore lint/suspicious/noArrayIndexKey: a code may come twice, and none moves
                key={place}
              />
            ))
          )
        }
      </Load>
      {IS_AUTORIZADA(situacao) && servicoProprio ? (
        <GuiaNotice color={colors.mediumGray2} text={servicoProprio} />
      ) : null}
    </View>
  );
}

const ProcedimentosLoading = () => <Skeleton blocks={[{ height: 80 }]} />;

const styles = StyleSheet.create({ list: { gap: space.s } });
