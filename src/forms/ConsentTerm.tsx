import { type ReactNode, useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { Button } from '@/ui/kit/Button';
import { ModalTermo, type ModalTermoProps, SEM_TEXTO } from '@/ui/kit/ModalTermo';
import { space } from '@/ui/theme';
import { Checkbox } from './Checkbox';

interface ConsentTermProps
  extends Omit<ModalTermoProps, 'onClose' | 'onModalHide' | 'showCloseButton'> {
  onClose: () => unknown;
  onAccept: () => unknown;
  isSending: boolean;
  /** Was accepted before, and is only read again. */
  isAnswered?: boolean;
  tickLabel?: string;
  acceptLabel?: string;
  /** What stands under the box until it is ticked: a way out, or the button to accept, in grey. */
  untilTicked?: 'close' | 'gray';
  tickLasts?: 'always' | 'whileOpen' | 'oneTry';
  /** A term that came without its text says so and can only be closed, unless told otherwise. */
  withoutText?: 'accept' | { says: string; offers?: ReactNode };
  /** Other answers, under the button. */
  children?: ReactNode;
}

/** A term that only who says to have read it can accept. */
export function ConsentTerm({
  termo,
  onClose,
  onAccept,
  isSending,
  isAnswered = false,
  tickLabel = 'Eu li e aceito os termos acima',
  acceptLabel = 'Aceitar',
  untilTicked = 'close',
  tickLasts = 'whileOpen',
  withoutText = { says: SEM_TEXTO },
  children,
  ...frame
}: ConsentTermProps) {
  const { visible } = frame;
  const [isTicked, setTicked] = useState(false);
  const [read, setRead] = useState(termo);
  // Renewed, it may say something else. Closed, it may have no text for a while.
  if (termo && termo !== read) {
    setRead(termo);
    setTicked(false);
  }
  const missing = termo || withoutText === 'accept' ? undefined : withoutText;
  const mayAccept = !isAnswered && !missing;
  const accepts = mayAccept && isTicked;

  useEffect(() => {
    if (tickLasts === 'oneTry' && visible && !isSending) setTicked(false);
  }, [tickLasts, visible, isSending]);

  return (
    <ModalTermo
      {...frame}
      onClose={onClose}
      onModalHide={() => tickLasts !== 'always' && setTicked(false)}
      termo={missing ? missing.says : termo}
    >
      {mayAccept && (
        <Checkbox
          disabled={isSending}
          label={tickLabel}
          onChange={setTicked}
          style={styles.tick}
          useZeloraStyle
          value={isTicked}
        />
      )}
      {missing?.offers ??
        (accepts || untilTicked === 'gray' ? (
          <Button
            disabled={!accepts}
            label={acceptLabel}
            loading={isSending}
            onPress={onAccept}
            type={accepts ? 'green' : 'gray'}
          />
        ) : (
          <Button label="Fechar" onPress={onClose} type="lightGreen" />
        ))}
      {children}
    </ModalTermo>
  );
}

const styles = StyleSheet.create({ tick: { marginBottom: space.m } });
