/*
 * Shows one contact as a pressable tile with avatar, name and relationship, and keeps that
 * contact's phone dialog beside it. A press on the tile raises the flag that shows the dialog, and
 * the dialog's onClose lowers it again.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { Touchable } from '@/ui/kit/Touchable';
import { Text } from '@/ui/Text';
import { space } from '@/ui/theme';
import { ContatoAvatar } from './ContatoAvatar';
import { ModalTelefones } from './ModalTelefones';
import type { ContatoEmergencia } from './records';

interface ContatoItemProps {
  contato: ContatoEmergencia;
}

/** One of the people, whose phones a press shows. */
export function ContatoItem({ contato }: ContatoItemProps) {
  // Kept per item, so opening the phones of one contact leaves the dialogs of its neighbours shut.
  const [isOpen, setOpen] = useState(false);
  const { foto, nome, parentescoEspecialidade } = contato;

  return (
    <>
      <Touchable onPress={() => setOpen(true)} style={styles.item}>
        <ContatoAvatar foto={foto} nome={nome} />
        <Text look="footnote" style={styles.name} weight="bold">
          {nome}
        </Text>
        <Text look="note" numberOfLines={1} style={styles.text}>
          {parentescoEspecialidade}
        </Text>
      </Touchable>
      <ModalTelefones contato={contato} isVisible={isOpen} onClose={() => setOpen(false)} />
    </>
  );
}

const styles = StyleSheet.create({
  item: { alignItems: 'center', maxWidth: 90, minWidth: 70 },
  name: { marginTop: space.xs, textAlign: 'center' },
  text: { textAlign: 'center' },
});
