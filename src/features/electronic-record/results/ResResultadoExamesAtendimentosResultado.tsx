import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useLoad } from '@/core/hooks';
import { useParams } from '@/core/navigation';
import { boxStyle } from '@/ui/kit/Box';
import { EmptyState } from '@/ui/kit/EmptyState';
import { LoadContent } from '@/ui/kit/LoadContent';
import { Skeleton } from '@/ui/kit/Skeleton';
import { space } from '@/ui/theme';
import type { ResRoutes } from '../routes';
import { caixasDe } from './caixas';
import { ResultadoItem } from './ResultadoItem';
import type { ResResultadoItem } from './records';
import { getDadoExame } from './services';

/** One result, as the laboratory or the doctor has laid it out. */
export function ResResultadoExamesAtendimentosResultado() {
  const { id } = useParams<ResRoutes, 'ResResultadoExamesAtendimentosResultado'>();
  const resultado = useLoad(getDadoExame, [id]);

  return (
    <LoadContent
      load={resultado}
      skeleton={<ResultadoLoading />}
      title="Resultado de exames e atendimentos"
    >
      {({ items }) => (items?.length ? <Caixas items={items} /> : <EmptyState />)}
    </LoadContent>
  );
}

const Caixas = ({ items }: { items: readonly ResResultadoItem[] }) => (
  <View style={styles.caixas}>
    {caixasDe(items).map((caixa, position) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: they have nothing else, and never move
      <View key={position} style={styles.caixa}>
        {caixa.map((item, place) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: likewise
          <ResultadoItem item={item} key={place} />
        ))}
      </View>
    ))}
  </View>
);

/** Nobody knows beforehand how long a result is. */
function ResultadoLoading() {
  const [blocks] = useState(() =>
    Array.from({ length: 5 }, () => ({ height: 100 + Math.floor(Math.random() * 101) })),
  );
  return <Skeleton blocks={blocks} />;
}

const styles = StyleSheet.create({
  caixas: { gap: space.m },
  caixa: { ...boxStyle, gap: 6, padding: space.m },
});
