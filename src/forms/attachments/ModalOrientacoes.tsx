import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useAppSelector } from '@/core/store';
import { clock } from '@/platform/clock';
import { storage } from '@/platform/storage';

import { HTML } from '@/ui/kit/HTML';
import { Message } from '@/ui/kit/Message';
import { TextStyleGuide } from '@/ui/styleGuide';
import { colors, space } from '@/ui/theme';
import { Checkbox } from '../Checkbox';
import { STORAGE_IGNORE_ORIENTACOES } from './photoGuidance';

interface ModalOrientacoesProps {
  isVisible: boolean;
  /** The owner hides it. */
  onCancel: () => void;
  /** It has been read, and has gone. */
  onConfirm: () => void;
  /** Markup; the cooperative's own guidance unless given. */
  text?: string;
}

/** How to take a photo that can be read, until the member doesn't want to see it any more. */
export function ModalOrientacoes({ isVisible, onCancel, onConfirm, text }: ModalOrientacoesProps) {
  const guidance = useAppSelector((state) => state.beneficiario.singular?.instrucoesEnvioFoto);
  const [isLast, setLast] = useState(false);

  async function confirm() {
    onConfirm();
    if (isLast) await storage.set(STORAGE_IGNORE_ORIENTACOES, clock.date().toISOString());
  }

  return (
    <Message
      dismissible={false}
      isVisible={isVisible}
      label="Ok, entendi"
      next={confirm}
      onClose={onCancel}
      title="Orientações"
    >
      <HTML
        baseFontStyle={bodyStyle}
        containerStyle={styles.body}
        source={{ html: text || guidance }}
      />
      <Checkbox label="Não quero mais ver essa mensagem" onChange={setLast} value={isLast} />
    </Message>
  );
}

const bodyStyle = { ...TextStyleGuide, color: colors.grayLight };

const styles = StyleSheet.create({ body: { marginVertical: space.m } });
