/*
 * Lists the doses of one day and lets the member answer for each. An answer goes into the marks
 * kept by doses.ts, and the loaded list is then mapped through withMarks so that it shows at once.
 * A pending dose is answered on its card, an answered one is changed in the modal, and both ways
 * end in answer().
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Dia } from '@/core/format';
import { usePagedList, useToday } from '@/core/hooks';
import { List } from '@/ui/kit/List';
import { Text } from '@/ui/Text';
import { colors, space } from '@/ui/theme';
import { dosageOf } from '../dosage';
import { MedicamentosCard } from '../MedicamentosCard';
import type { AgendamentoMedicamento } from '../records';
import { getAgendaMedicamentos } from '../services';
import { AgendaDateFilter } from './AgendaDateFilter';
import { AgendaEditModal } from './AgendaEditModal';
import { DoseTag } from './DoseTag';
import { mark, timeOf, withMarks } from './doses';
import { YesOrNoButtons } from './YesOrNoButtons';

/** The doses of a day, each to be marked as taken or forgotten. */
export function Agenda() {
  // Undefined until the member picks a day, so that until then the agenda follows today, past
  // midnight too.
  const [chosen, choose] = useState<Dia>();
  const today = useToday();
  const dia = chosen ?? today;
  /** With its day, for midnight may come while it is open. */
  const [edited, setEdited] = useState<{ dia: Dia; dose: AgendamentoMedicamento }>();
  // The day is a dependency: another one loads another list.
  const doses = usePagedList(getAgendaMedicamentos, [dia]);

  // Two days can be in play. If the modal was opened on the 4th and the list has since moved to
  // the 5th, the mark is stored under the 4th, while the list shown is still matched with the
  // marks of the 5th.
  function answer(dose: AgendamentoMedicamento, wasTaken: boolean, of = dia) {
    mark(of, dose, wasTaken);
    doses.update((list) => withMarks(dia, list));
    setEdited(undefined);
  }

  return (
    <>
      <List
        above={<AgendaDateFilter dia={dia} onChange={choose} />}
        empty="Nenhum agendamento encontrado"
        list={doses}
        renderRow={(dose) => (
          <Dose
            dose={dose}
            onAnswer={(wasTaken) => answer(dose, wasTaken)}
            onEdit={() => setEdited({ dia, dose })}
          />
        )}
        rowKey={({ id }, index) => id ?? index}
      />
      <AgendaEditModal
        dia={edited?.dia ?? dia}
        dose={edited?.dose}
        onAnswer={(wasTaken) => edited && answer(edited.dose, wasTaken, edited.dia)}
        onClose={() => setEdited(undefined)}
      />
    </>
  );
}

interface DoseProps {
  dose: AgendamentoMedicamento;
  onAnswer: (wasTaken: boolean) => void;
  onEdit: () => void;
}

function Dose({ dose, onAnswer, onEdit }: DoseProps) {
  // No situation counts as pending, as it does in DoseTag.
  const isPending = (dose.situacao ?? 'PENDENTE') === 'PENDENTE';
  // A dose without idMedicamento is just shown: it gets neither the two buttons nor the pencil.
  const canBeMarked = Boolean(dose.idMedicamento);
  return (
    <View style={styles.dose}>
      <Text accessibilityRole="header" color={colors.darkestGray} look="strong" weight="bold">
        {timeOf(dose)}
      </Text>
      <MedicamentosCard
        nome={dose.nome}
        onEdit={canBeMarked && !isPending ? onEdit : undefined}
        subTexto={dosageOf(dose)}
        tag={<DoseTag dose={dose} />}
      >
        {canBeMarked && isPending && <YesOrNoButtons nome={dose.nome} onPress={onAnswer} />}
      </MedicamentosCard>
    </View>
  );
}

const styles = StyleSheet.create({ dose: { gap: space.s } });
