import type { ReactNode } from 'react';
import { useLoadByKey, usePress } from '@/core/hooks';
import { loadTermoTitular, usePermissoesConfiguracao, useTermo } from '@/features/profile';
import { LinhaChave } from '../components/LinhaChave';
import { ModalConsentimento } from '../components/ModalConsentimento';

interface Props {
  titulo: string;
  children?: ReactNode;
  value: boolean;
  /** The setting is saved. The term stays open until this has ended. */
  onSaved: (value: boolean) => unknown;
}

/** Lets the dependants see each other's information: on under the holder's term, off at once. */
export function ChaveAcessoDependente({ value, onSaved, ...row }: Props) {
  const { setPermissaoAcessoDependentes } = usePermissoesConfiguracao();
  const ahead = useLoadByKey('termo', loadTermoTitular).data;
  const { termo, open, close, isLoading, isOpen } = useTermo(ahead, loadTermoTitular);

  const [save, isSaving] = usePress(setPermissaoAcessoDependentes, {
    async taken(_, saved) {
      await onSaved(saved);
      close();
    },
    undo: close,
  });

  return (
    <>
      <LinhaChave
        {...row}
        isBusy={isLoading || isSaving}
        onPress={value ? () => save(false) : open}
        value={isLoading || isOpen || (value && !isSaving)}
      />
      <ModalConsentimento
        isBusy={isSaving}
        onAccept={() => save(true)}
        onRefuse={close}
        termo={termo}
        visible={isOpen}
      />
    </>
  );
}
