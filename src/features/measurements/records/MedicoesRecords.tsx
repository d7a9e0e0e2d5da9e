import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { abbreviateWordWithFirstLetterFromSpacing } from '@/core/format';
import { usePress } from '@/core/hooks';
import { type Failure, failure } from '@/core/http';
import { useParams } from '@/core/navigation';
import { logEvent } from '@/core/reports';
import {
  type AtributoMedicao,
  buscaTimeline,
  getRecordsGroupByDate,
  medicaoAtributes,
  type RegistroTimeline,
  useTimeline,
} from '@/features/timeline';
import { AtributoSelect, DeleteModal } from '@/features/timeline/components';
import { ListContent } from '@/ui/kit/ListContent';
import { Loading } from '@/ui/kit/Loading';
import { Skeleton } from '@/ui/kit/Skeleton';
import { space } from '@/ui/theme';
import type { MedicaoRoutes } from '../routes';
import { useMedicaoForm } from '../useMedicaoForm';
import { MedicaoListItem } from './MedicaoListItem';

/** All that the member has measured, or one kind of it, the newest first. */
export function MedicoesRecords() {
  const { atribute = 'todos' } = useParams<MedicaoRoutes, 'RegistrosMedicoes'>();
  const [kind, setKind] = useState<AtributoMedicao | 'todos'>(atribute);
  const [doomed, setDoomed] = useState<RegistroTimeline>();
  const list = useTimeline({ atributo: kind, isMedicao: true, pageSize: 20 });
  const form = useMedicaoForm();
  const stopAdding = useRef(() => {});
  // The list may still be on its way, and the form would begin with a value that nobody measured.
  const [add, isAdding] = usePress(
    (atributo: AtributoMedicao) =>
      Promise.race([
        buscaTimeline({ atributo, pageSize: 1 }, 0),
        new Promise<Failure>((resolve) => {
          stopAdding.current = () => resolve({ ...failure(), dropped: true });
        }),
      ]),
    { done: ({ list: latest }, atributo) => form.add(atributo, latest?.[0]) },
  );
  const initials = abbreviateWordWithFirstLetterFromSpacing(kind);

  function choose(next: typeof kind) {
    logEvent(`zl_mdc_horSelect_${initials}`);
    // Nobody waits for the form of another kind any more.
    if (next !== kind) stopAdding.current();
    setKind(next);
  }

  function remove(record: RegistroTimeline) {
    logEvent(`zl_mdc_${initials}_delete`);
    setDoomed(record);
  }

  return (
    <>
      <ListContent
        above={<AtributoSelect atributos={medicaoAtributes} onChange={choose} value={kind} />}
        empty="Nenhuma medição encontrada"
        list={{ ...list, data: list.data && getRecordsGroupByDate(list.data) }}
        renderRow={(record) => <MedicaoListItem onDelete={remove} record={record} />}
        right={
          kind === 'todos'
            ? undefined
            : {
                label: 'Adicionar',
                iconRight: isAdding && <Loading style={styles.adding} />,
                onPress: () => void add(kind),
              }
        }
        rowKey={({ id }) => id}
        skeleton={<ListaLoading />}
        title="Dados Registrados"
      />
      <DeleteModal
        onClose={() => setDoomed(undefined)}
        onDeleted={(gone) => list.update((rows) => rows.filter(({ id }) => id !== gone))}
        registro={doomed}
      />
    </>
  );
}

const ListaLoading = () => (
  <View style={styles.skeleton}>
    <Skeleton blocks={Array.from({ length: 10 }, () => ({ height: 100 }))} />
  </View>
);

const styles = StyleSheet.create({
  adding: { marginLeft: space.s },
  skeleton: { marginTop: space.m },
});
