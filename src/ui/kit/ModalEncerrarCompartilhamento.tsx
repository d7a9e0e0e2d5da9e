import { type ReactNode, useState } from 'react';
import { usePress } from '@/core/hooks';
import type { Outcome } from '@/core/http';
import { svgIcons } from '../icons/svgIcons';
import { TextCenter } from '../styleGuide';
import { Text } from '../Text';
import { Button } from './Button';
import { Notice } from './Notice';

interface Props<Item> {
  title?: string;
  text?: string;
  label?: string;
  picture?: ReactNode;
  /** What is about to end. The dialog shows while there is one. */
  item: Item | undefined;
  /** Whose it is: the list beneath may show others by the answer. */
  nome: (item: Item) => string;
  isBusy: boolean;
  onConfirm: (item: Item) => void;
  onClose: () => void;
}

export function ModalEncerrarCompartilhamento<Item>({
  title = 'Encerrar compartilhamento',
  text = 'Tem certeza que você quer encerrar o compartilhamento?',
  label = 'Encerrar',
  picture,
  item,
  nome,
  isBusy,
  onConfirm,
  onClose,
}: Props<Item>) {
  return (
    <Notice
      footer={
        <>
          <Button
            label={label}
            loading={isBusy}
            onPress={() => item && onConfirm(item)}
            type="red"
          />
          <Button disabled={isBusy} label="Cancelar" onPress={onClose} type="lightGreen" />
        </>
      }
      isVisible={item !== undefined}
      onDismiss={onClose}
      picture={picture ?? <svgIcons.EncerrarCompartilhamento />}
      title={title}
    >
      {item && (
        <Text look="strong" style={TextCenter}>
          {nome(item)}
        </Text>
      )}
      <Text style={TextCenter}>{text}</Text>
    </Notice>
  );
}

/** Gives what asks the question, and the properties of the dialog that puts it. */
export function useEnding<Item>(
  end: (item: Item) => Promise<Outcome>,
  { closesOnFailure = false } = {},
) {
  const [item, ask] = useState<Item>();
  const onClose = () => ask(undefined);
  const [onConfirm, isBusy] = usePress(end, {
    taken: onClose,
    refused: onClose,
    undo: () => closesOnFailure && onClose(),
  });
  return [ask, { item, isBusy, onConfirm, onClose }] as const;
}
