import { usePress } from '@/core/hooks';
import type { Maybe } from '@/core/maybe';
import { ConsentTerm } from '@/forms/ConsentTerm';
import { Button } from '@/ui/kit/Button';
import { autorizarConsentimento } from './services';

interface ResAutorizacaoTermoModalProps {
  visible: boolean;
  termo: Maybe<string>;
  onPressFecharTermo: () => void;
  /** The back end has taken the consent. */
  onAutorizado: () => void;
  /** The term didn't come, and the member asks for it again. */
  reload: () => void;
}

/** The term of the record: nobody consents to what they couldn't read. */
export function ResAutorizacaoTermoModal({
  visible,
  termo,
  onPressFecharTermo,
  onAutorizado,
  reload,
}: ResAutorizacaoTermoModalProps) {
  const [accept, isAccepting] = usePress(autorizarConsentimento, {
    taken: onAutorizado,
    undo: onPressFecharTermo,
  });

  return (
    <ConsentTerm
      isSending={isAccepting}
      onAccept={accept}
      onClose={onPressFecharTermo}
      termo={termo}
      tickLabel="Li e aceito os termos acima"
      tickLasts="always"
      titulo="Termo de consentimento"
      untilTicked="gray"
      visible={visible}
      withoutText={{
        says: 'Não foi possivel carregar o termo. Toque em atualizar para tentar denovo',
        offers: <Button label="Atualizar" onPress={reload} type="green" />,
      }}
    />
  );
}
