import type { ReactNode } from 'react';
import { useLoad, usePress } from '@/core/hooks';
import { loadTermoTitular, usePermissoesConfiguracao, useTermo } from '@/features/profile';
import { ModalConsentimento } from '../components/ModalConsentimento';
import { SwitchRow } from '../components/SwitchRow';

interface Props {
  title: string;
  children?: ReactNode;
  value: boolean;
  /** The setting is saved. The term stays open until this has ended. */
  onSaved: (value: boolean) => unknown;
}

/** Lets the dependants see each other's information: on under the holder's term, off at once. */
export function AcessoDependenteSwitch({ value, onSaved, ...row }: Props) {
  const { setPermissaoAcessoDependentes } = usePermissoesConfiguracao();
  const ahead = useLoad(loadTermoTitular, []).data;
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
      <SwitchRow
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
