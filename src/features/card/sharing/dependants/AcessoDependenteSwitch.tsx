import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useLoad, usePress } from '@/core/hooks';
import { loadTermoTitular, usePermissoesConfiguracao, useTermo } from '@/features/profile';
import { ModalConsentimento } from '@/ui/kit/ModalConsentimento';
import { SwitchRow } from '@/ui/kit/SwitchRow';
import { Text } from '@/ui/Text';
import { flex } from '@/ui/theme';

interface Props {
  title: string;
  children?: ReactNode;
  value: boolean;
  /** The setting is saved. The term stays open until this has ended. */
  onSaved?: (value: boolean) => unknown;
}

/** Lets the dependants see each other's information: on under the holder's term, off at once. */
export function AcessoDependenteSwitch({ title, children, value, onSaved }: Props) {
  const { setPermissaoAcessoDependentes } = usePermissoesConfiguracao();
  const ahead = useLoad(loadTermoTitular, []).data;
  const { termo, open, close, isLoading, isOpen } = useTermo(ahead, loadTermoTitular);

  const [save, isSaving] = usePress(setPermissaoAcessoDependentes, {
    async taken(_, saved) {
      await onSaved?.(saved);
      close();
    },
    undo: close,
  });

  return (
    <>
      <SwitchRow
        isBusy={isLoading || isSaving}
        onChange={value ? () => save(false) : open}
        title={title}
        value={isOpen || value}
      >
        <View style={flex}>
          <Text look="strong">{title}</Text>
          {children}
        </View>
      </SwitchRow>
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
