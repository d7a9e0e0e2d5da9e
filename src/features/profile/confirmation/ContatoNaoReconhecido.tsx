import { useState } from 'react';
import { useSingular } from '@/core/slices';
import { Link } from '@/ui/kit/Link';
import { Message } from '@/ui/kit/Message';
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
      <Message
        dismissible={false}
        isVisible={isOpen}
        message={advice || 'Entre em contato com a sua Corvia'}
        onClose={() => setOpen(false)}
        title={title}
      />
    </>
  );
}

const linkConfig = { color: colors.green, size: 15, textAlign: 'center' } as const;
