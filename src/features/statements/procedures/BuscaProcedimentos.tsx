/*
 * Opens a search window from a button and hands the chosen procedure to the holder. A choice comes
 * back through `choose`, which remembers it, closes the window and then waits for `onSelect` while
 * the button shows that it is busy. The history lives here and not in the window, so it outlasts
 * each closing but not this component.
 */
import { useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { usePress } from '@/core/hooks';
import { success } from '@/core/http';
import { appEvents } from '@/platform/appEvents';
import { Button } from '@/ui/kit/Button';
import type { ButtonType } from '@/ui/kit/ButtonStyle';
import { Modal } from '@/ui/kit/Modal';
import { ModalBuscaProcedimentos } from './ModalBuscaProcedimentos';
import type { Procedimento } from './services';

interface BuscaProcedimentosProps {
  cartao: string;
  allowSearchDescription?: boolean;
  /** The button is busy until this has ended. */
  onSelect?: (procedimento: Procedimento) => unknown;
  buttonLabel?: string;
  buttonType?: ButtonType;
  style?: StyleProp<ViewStyle>;
}

/** A button that opens the search for one procedure, and remembers those that were chosen. */
export function BuscaProcedimentos({
  cartao,
  allowSearchDescription = false,
  onSelect,
  buttonLabel = 'BUSCAR',
  buttonType = 'green',
  style,
}: BuscaProcedimentosProps) {
  const [isOpen, setOpen] = useState(false);
  const [historyList, setHistoryList] = useState<Procedimento[]>([]);
  const close = () => setOpen(false);

  const [choose, isBusy] = usePress(async (chosen: Procedimento) => {
    // Compared by `evento`: choosing A, then B, then A again leaves `[B, A]`, without a duplicate
    // or a new order.
    const isKnown = historyList.some(({ evento }) => evento === chosen.evento);
    if (!isKnown) setHistoryList([chosen, ...historyList]);
    appEvents.hideKeyboard();
    close();
    // The window is told to close before this wait, so a slow `onSelect` holds up only the button.
    // Without an `onSelect` nothing is left to wait for.
    return success(await onSelect?.(chosen));
  });

  return (
    <>
      <Button
        label={buttonLabel}
        loading={isBusy}
        onPress={() => setOpen(true)}
        style={style}
        type={buttonType}
      />
      <Modal isVisible={isOpen} name="Buscar procedimento" onBackdropPress={close}>
        <ModalBuscaProcedimentos
          allowSearchDescription={allowSearchDescription}
          cartao={cartao}
          historyList={historyList}
          onChange={choose}
          onClose={close}
        />
      </Modal>
    </>
  );
}
