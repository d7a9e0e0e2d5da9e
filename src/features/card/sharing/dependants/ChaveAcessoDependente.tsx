import { type ReactNode, useState } from 'react';
import { useLoad, usePress } from '@/core/hooks';
import { success } from '@/core/http';
import {
  carregarTermoPermissaoTitular,
  type TermoPermissao,
  usePermissoesConfiguracao,
} from '@/features/profile';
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
  const ahead = useLoad('termo', () => carregarTermoPermissaoTitular({ quiet: true })).data;
  const [asked, setAsked] = useState<{ termo?: TermoPermissao }>();
  const closeTerm = () => setAsked(undefined);

  // Nobody is asked to accept a term that failed to load.
  const [openTerm, isOpening] = usePress(
    async () => (ahead ? success(ahead) : carregarTermoPermissaoTitular({ hideSupport: true })),
    { done: (termo) => setAsked({ termo }) },
  );
  const [save, isSaving] = usePress(setPermissaoAcessoDependentes, {
    async taken(_, saved) {
      await onSaved(saved);
      closeTerm();
    },
    undo: closeTerm,
  });

  return (
    <>
      <LinhaChave
        {...row}
        isBusy={isOpening || isSaving}
        onPress={value ? () => save(false) : openTerm}
        value={isOpening || asked !== undefined || (value && !isSaving)}
      />
      <ModalConsentimento
        isBusy={isSaving}
        onAccept={() => save(true)}
        onRefuse={closeTerm}
        termo={asked?.termo}
        visible={asked !== undefined}
      />
    </>
  );
}
