import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { instantOf, MONTH_NAMES, textToLowerFormatter } from '@/core/format';
import { useLoad, useToday } from '@/core/hooks';
import { useNavigation } from '@/core/navigation';
import { InputDateTime } from '@/forms/inputs/InputDateTime';
import { Select } from '@/forms/inputs/Select';
import { RoomFor } from '@/forms/RoomFor';
import { InputIconCustomElement } from '@/ui/kit/InputIconCustom';
import { Load } from '@/ui/kit/Load';
import { Skeleton } from '@/ui/kit/Skeleton';
import { flex, row, space } from '@/ui/theme';
import { FiltrarPor } from '../FiltrarPor';
import { type ResTabProps, ResUltimaAtualizacao } from '../ResUltimaAtualizacao';
import type { ResRoutes } from '../routes';
import { registro } from '../topics';
import { useResRefresh } from '../useResRefresh';
import { BaixarResultados } from './BaixarResultados';
import { CATEGORIAS, type Categoria, filtroDe, type Mes } from './filtro';
import { ResResultadoExamesAtendimentosListagemList } from './ResResultadoExamesAtendimentosListagemList';
import { getDadosExames } from './services';

const MESES: { label: string; value: Mes }[] = [
  { label: 'Todos os meses', value: 'todos' },
  ...MONTH_NAMES.map((name, value) => ({ label: textToLowerFormatter(name), value })),
];

/** The results of a year or of one of its months, by their days. */
export function ResResultadoExamesAtendimentosListagem({ dataUltimaSincronizacao }: ResTabProps) {
  const [chosen, setAno] = useState<number>();
  const thisYear = instantOf(useToday()).getFullYear();
  const ano = chosen ?? thisYear;
  const [mes, setMes] = useState<Mes>('todos');
  const [categorias, setCategorias] = useState<Categoria[]>([]);
  const filtro = filtroDe(ano, mes, categorias);
  const resultados = useLoad(getDadosExames, [filtro], { of: registro });
  const [hasAnswered, setHasAnswered] = useState(false);
  if (!hasAnswered && (resultados.data || resultados.error)) setHasAnswered(true);
  const navigation = useNavigation<ResRoutes>();
  useResRefresh(resultados.reload);

  return (
    <View style={styles.tab}>
      <ResUltimaAtualizacao dataUltimaSincronizacao={dataUltimaSincronizacao} />
      <View style={styles.periodo}>
        <RoomFor text={MONTH}>
          <Select
            label="Mês"
            labelHighlight
            onChange={setMes}
            options={MESES}
            right={CALENDAR}
            value={mes}
          />
        </RoomFor>
        <RoomFor text={MONTH}>
          <InputDateTime
            day={false}
            format="YYYY"
            label="Ano"
            labelHighlight
            month={false}
            onChange={(dia) => setAno(instantOf(dia).getFullYear())}
            right={CALENDAR}
            value={`${ano}-01-01`}
          />
        </RoomFor>
      </View>
      <View style={styles.filtro}>
        <BaixarResultados
          filtro={filtro}
          // While the list of another choice is on its way, or has failed, nobody knows that there is
          // nothing: the document may come all the same.
          isEmpty={resultados.data ? !resultados.data.list?.length : !hasAnswered}
          periodo={mes === 'todos' ? `${ano}` : `${mes + 1}-${ano}`}
        />
        <View style={flex}>
          <FiltrarPor onChange={setCategorias} options={CATEGORIAS} values={categorias} />
        </View>
      </View>
      <Load block="os resultados" load={resultados} skeleton={SKELETON}>
        {({ list }) => (
          <ResResultadoExamesAtendimentosListagemList
            list={list}
            onCardPress={(resultado) =>
              navigation.navigate('ResResultadoExamesAtendimentosResultado', resultado)
            }
          />
        )}
      </Load>
    </View>
  );
}

/** "Todos os meses". */
const MONTH = 88;

const CALENDAR = InputIconCustomElement({ name: 'calendar' });

const SKELETON = <Skeleton blocks={Array.from({ length: 5 }, () => ({ height: 90 }))} />;

const styles = StyleSheet.create({
  tab: { gap: space.m },
  periodo: { flexDirection: 'row', flexWrap: 'wrap', gap: space.s },
  filtro: { ...row, gap: space.m },
});
