// What the lists of protocols and of manifestations share: both are contacts with the cooperative.
import { StyleSheet, View } from 'react-native';
import { compactDay, type Dia, formatDate } from '@/core/format';
import { Fact } from '@/ui/kit/Fact';
import { row, space } from '@/ui/theme';

export interface BuscaContatos {
  protocolo?: string;
  dataInicio?: Dia;
  dataFim?: Dia;
}

/** A search as both resources take it. */
export const paramsOf = ({ protocolo, dataInicio, dataFim }: BuscaContatos) => ({
  protocolo,
  dataInicio: compactDay(dataInicio) || undefined,
  dataFim: compactDay(dataFim) || undefined,
});

export const SearchedContacts = ({ protocolo, dataInicio, dataFim }: BuscaContatos) => (
  <>
    <Fact label="Protocolo" value={protocolo} />
    {(dataInicio || dataFim) && (
      <View style={styles.period}>
        <Fact label="Realizado" value={formatDate(dataInicio, 'DD/MM/YYYY')} />
        <Fact label="Até" value={formatDate(dataFim, 'DD/MM/YYYY')} />
      </View>
    )}
  </>
);

const styles = StyleSheet.create({
  period: { ...row, columnGap: space.m, flexWrap: 'wrap', rowGap: space.xs },
});
