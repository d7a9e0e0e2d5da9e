import { useState } from 'react';
import { useSingular } from '@/core/slices';
import { Confirm } from '@/ui/kit/Confirm';
import { Link } from '@/ui/kit/Link';
import { colors } from '@/ui/theme';

/** For who sees an address or a number that isn't theirs. */
export function ContatoNaoReconhecido({ tipo }: { tipo: 'SMS' | 'EMAIL' }) {
  const singular = useSingular();
  const [isOpen, setOpen] = useState(false);
  const isSms = tipo === 'SMS';
  const title = `Não reconheço esse ${isSms ? 'número de telefone' : 'email'}`;
  const advice = isSms ? singular?.celularInformadoDivergente : singular?.emailInformadoDivergente;

  return (
    <>
      <Link config={linkConfig} label={title} onPress={() => setOpen(true)} />
      <Confirm
        cancelOnBackdropPress={false}
        isVisible={isOpen}
        message={advice || 'Entre em contato com a sua Corvia'}
        onConfirm={() => setOpen(false)}
        showCancelButton={false}
        title={title}
      />
    </>
  );
}

const linkConfig = { color: colors.green, size: 15, textAlign: 'center' } as const;
