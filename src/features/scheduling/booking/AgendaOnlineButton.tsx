/*
 * Offers the other way of booking, where a secretary proposes the times, but explains it before
 * leaving the screen. The button only opens the question; navigation to the 'AgendaOnline' page
 * waits for its confirmation, and cancelling just closes it.
 */
import { useState } from 'react';
import { useNavigation } from '@/core/navigation';
import { navigateToPage } from '@/core/navigation/pages';
import { Button } from '@/ui/kit/Button';
import { Confirm } from '@/ui/kit/Confirm';
import { Text } from '@/ui/Text';
import { colors } from '@/ui/theme';

/** The way to the scheduling in which offices answer a request. */
export function AgendaOnlineButton() {
  const navigation = useNavigation();
  // Starts closed. A tap on the backdrop doesn't cancel, so the member has to answer with one of
  // the buttons.
  const [isAsking, setAsking] = useState(false);

  return (
    <>
      <Button label="AGENDA ONLINE" onPress={() => setAsking(true)} type="green" />
      <Confirm
        cancelOnBackdropPress={false}
        confirmLabel="Continuar"
        confirmOnHide
        isVisible={isAsking}
        message={
          <Text color={colors.gray} look="lead">
            Nessa opção a secretária irá te oferecer horários para a consulta de acordo com a sua
            solicitação. Se desejar realizar um agendamento online, direto pelo aplicativo utilize a
            opção{' '}
            <Text color={colors.gray} look="lead" weight="bold">
              Agendar
            </Text>
            .
          </Text>
        }
        onCancel={() => setAsking(false)}
        onConfirm={() => navigateToPage(navigation, { page: 'AgendaOnline' })}
      />
    </>
  );
}
