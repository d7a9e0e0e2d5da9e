import { useState } from 'react';
import { StyleSheet } from 'react-native';
import type { Cartao } from '@/core/member';
import { Button } from '@/ui/kit/Button';
import { space } from '@/ui/theme';
import { ModalShareCartaoOffline } from './ModalShareCartaoOffline';

export function ExportCartao({ cartao }: { cartao: Cartao }) {
  const [isOpen, setOpen] = useState(false);
  return (
    <>
      <Button
        label="Exportar cartão"
        labelSize={17}
        onPress={() => setOpen(true)}
        style={styles.button}
        type="lightGreen"
      />
      <ModalShareCartaoOffline cartao={cartao} onClose={() => setOpen(false)} visible={isOpen} />
    </>
  );
}

const styles = StyleSheet.create({ button: { marginHorizontal: space.m } });
