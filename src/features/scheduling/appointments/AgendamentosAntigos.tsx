import { use, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { clock } from '@/platform/clock';
import { Button } from '@/ui/kit/Button';
import { rowKeys } from '@/ui/kit/rowKeys';
import { ScrollArea, scrollTo } from '@/ui/ScrollArea';
import { colors, space } from '@/ui/theme';
import { AgendaMedicaListaItem } from './AgendaMedicaListaItem';
import { type Agendamento, keyOf } from './agendamento';

interface AgendamentosAntigosProps {
  agendamentos: Agendamento[];
  onPressItem: (agendamento: Agendamento) => void;
}

const TIME_TO_UNFOLD = 250;
const SPACE_ABOVE = 100;

/** The pending, finished and cancelled appointments, folded away at first. */
export function AgendamentosAntigos({ agendamentos, onPressItem }: AgendamentosAntigosProps) {
  const area = use(ScrollArea);
  const block = useRef<View>(null);
  const [isOpen, setOpen] = useState(false);
  const arrow = isOpen ? 'chevron-up' : 'chevron-down';

  function toggle() {
    setOpen(!isOpen);
    clock.after(TIME_TO_UNFOLD, () => {
      if (area && block.current) scrollTo(block.current, { ...area, start: SPACE_ABOVE });
    });
  }

  const keys = rowKeys(agendamentos, keyOf);

  return (
    <View collapsable={false} ref={block} style={styles.block}>
      <Button
        icons={{ rightIcon: { name: arrow, size: 14, color: colors.cardGreen } }}
        label="Histórico de consultas"
        onPress={toggle}
        style={isOpen && styles.open}
        type="lightGreen"
      />
      {isOpen &&
        agendamentos.map((agendamento, index) => (
          <AgendaMedicaListaItem
            agendamento={agendamento}
            key={keys[index]}
            onPress={onPressItem}
          />
        ))}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { marginTop: space.s },
  open: { marginBottom: space.s },
});
