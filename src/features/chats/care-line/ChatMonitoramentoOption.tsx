import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { logEvent } from '@/core/reports';
import { MINUTE } from '@/core/util/durations';
import { clock } from '@/platform/clock';
import { Icon } from '@/ui/icons/Icon';
import { CardItem } from '@/ui/kit/CardItem';
import { Collapse } from '@/ui/kit/Collapse';
import { InputIconCustom } from '@/ui/kit/InputIconCustom';
import { PressArea } from '@/ui/kit/PressArea';
import { Text } from '@/ui/Text';
import { colors, flex, row, space } from '@/ui/theme';
import { ChatMonitoramentoOptionSchedules } from './ChatMonitoramentoOptionSchedules';
import { isAvailableToChat } from './hours';
import type { LinhaCuidadoChat } from './records';

interface OptionProps {
  linha: LinhaCuidadoChat;
  onOpen: () => void;
}

/** A care line, open to the member while its team answers. */
export function ChatMonitoramentoOption({ linha, onOpen }: OptionProps) {
  const { titulo, horarios } = linha;
  const [now, setNow] = useState(clock.date);
  useEffect(() => clock.every(MINUTE, () => setNow(clock.date())), []);
  const isAvailable = isAvailableToChat(horarios, now);

  return (
    <CardItem hideShadow style={styles.card} useZeloraStyle>
      <PressArea onPress={isAvailable ? onOpen : undefined} style={styles.line}>
        <Text color={isAvailable ? undefined : colors.gray} look="heading" style={flex}>
          {titulo}
        </Text>
        <Icon color={isAvailable ? colors.black : colors.gray} name="thin-arrow-right" size={14} />
      </PressArea>
      {horarios && (
        <Collapse
          arrowContainerStyle={styles.arrow}
          header={
            <View style={styles.hours}>
              <InputIconCustom disabled={!isAvailable} icon={{ name: 'clock' }} />
              <Text look="note" style={styles.state}>
                {isAvailable ? 'estamos atendendo' : 'atendimento encerrado'}
              </Text>
            </View>
          }
          minHeight={48}
          onPress={(isOpen) => isOpen && logEvent('zl_chatMoni_card_horAtend_open')}
        >
          <ChatMonitoramentoOptionSchedules schedule={horarios} />
        </Collapse>
      )}
    </CardItem>
  );
}

const styles = StyleSheet.create({
  card: { marginBottom: space.s },
  line: { ...row, gap: space.s, minHeight: 48 },
  hours: { ...row, gap: space.s },
  state: { flex: 1, textTransform: 'uppercase' },
  /** Under the one of the line. */
  arrow: { marginHorizontal: 2 },
});
