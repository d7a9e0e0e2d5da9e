import { useState } from 'react';
import { Image, StyleSheet } from 'react-native';
import { FotosAnexo } from '@/forms/attachments/FotosAnexo';
import { images } from '@/ui/images';
import { ModalBottom } from '@/ui/kit/ModalBottom';
import { Touchable } from '@/ui/kit/Touchable';
import { slopAround } from '@/ui/kit/touchSize';
import { Text } from '@/ui/Text';
import { space } from '@/ui/theme';
import { getFoto } from '../services';

const TITLE = 'Anexos enviados';
const SIZE = 32;

/** The clip of a message, and the sheet with what it holds. */
export function AnexosMensagem({ anexos }: { anexos: string[] }) {
  const [isOpen, setOpen] = useState(false);

  return (
    <>
      <Touchable
        accessibilityLabel={TITLE}
        hitSlop={slopAround(SIZE)}
        onPress={() => setOpen(true)}
      >
        <Image accessible={false} source={images.iconAnexo} style={styles.clip} />
      </Touchable>
      <ModalBottom
        footerShowCloseButton
        header={{ label: TITLE, labelSize: 'large', showCloseButton: false }}
        modal={{ isVisible: isOpen, onBackdropPress: () => setOpen(false) }}
      >
        <Text look="caption" style={styles.caption}>
          Anexos
        </Text>
        <FotosAnexo initial={anexos.map(getFoto)} readOnly type="all" />
      </ModalBottom>
    </>
  );
}

const styles = StyleSheet.create({
  caption: { marginBottom: space.s },
  clip: { height: SIZE, width: SIZE },
});
