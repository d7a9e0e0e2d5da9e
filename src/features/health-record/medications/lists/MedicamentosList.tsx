/*
 * Loads a list of records and keeps it in step with what the member adds or deletes, without
 * loading it again. A saved record comes in through added and is appended once; a deletion goes
 * from the row's button to the question, then to remove, and at last out of the rows.
 */
import { type ReactNode, useState } from 'react';
import { useOnce, usePagedList, usePress } from '@/core/hooks';
import type { Outcome, PaginatedList } from '@/core/http';
import type { Maybe } from '@/core/maybe';
import { useNavigation } from '@/core/navigation';
import { Button } from '@/ui/kit/Button';
import { Confirm } from '@/ui/kit/Confirm';
import { List } from '@/ui/kit/List';
import type { MedicamentosRoutes } from '../routes';

interface Noted {
  nome?: Maybe<string>;
  id?: Maybe<string | number>;
}

interface MedicamentosListProps<Row extends Noted> {
  load: () => Promise<Outcome<PaginatedList<Row>>>;
  /** Just saved on its form. */
  added: Row | undefined;
  remove: (id: Row['id']) => Promise<Outcome>;
  empty: string;
  /** Asked before one is deleted. */
  question: { title: string; message: string };
  onAdd: () => void;
  isAdding?: boolean;
  /**
   * The onDelete it gets deletes nothing yet: it chooses the row, which opens the question.
   */
  renderRow: (row: Row, onDelete: () => void) => ReactNode;
}

/** What the member has noted, with a way to add to it and to delete from it. */
export function MedicamentosList<Row extends Noted>({
  load,
  added,
  remove,
  empty,
  question,
  onAdd,
  isAdding,
  renderRow,
}: MedicamentosListProps<Row>) {
  const navigation = useNavigation<MedicamentosRoutes>();
  const list = usePagedList(load, []);
  // The row being asked about. The question is open while there is one.
  const [chosen, setChosen] = useState<Row>();
  // The second argument is the id that erase was called with, so the row to drop is known even if
  // chosen has changed meanwhile.
  const [erase] = usePress(remove, {
    taken: (_, gone) => list.update((rows) => rows.filter(({ id }) => id !== gone)),
  });

  function append(row: Row) {
    list.update((rows) => [...rows, row]);
    // Another tab, or this one opened anew, would add it again.
    navigation.setParams({ medicacao: undefined, receita: undefined });
  }
  // Waits for the first data, as until then there are no rows to append to.
  useOnce(added, append, list.data !== undefined);

  return (
    <>
      <List
        empty={empty}
        list={list}
        renderRow={(row) => renderRow(row, () => setChosen(row))}
        rowKey={({ id }, index) => id ?? index}
      />
      <Button
        borderRadius={false}
        label="adicionar"
        loading={isAdding}
        onPress={onAdd}
        safeArea
        type="green"
      />
      <Confirm
        {...question}
        cancelLabel="cancelar"
        cancelOnBackdropPress={false}
        confirmLabel="excluir"
        confirmType="destructive"
        isVisible={Boolean(chosen)}
        onCancel={() => setChosen(undefined)}
        onConfirm={async () => {
          // Awaited, so that the question stays open while the deletion is under way.
          await erase(chosen?.id);
          setChosen(undefined);
        }}
        subtitle={chosen?.nome}
      />
    </>
  );
}
