import { usePress } from '@/core/hooks';
import type { Outcome } from '@/core/http';
import type { Maybe } from '@/core/maybe';
import { ConsentTerm } from '@/forms/ConsentTerm';
import { Button } from '@/ui/kit/Button';

export interface ResAutorizacaoTermoModalProps {
  visible: boolean;
  termo: Maybe<string>;
  /** Sends the consent to it. */
  autorizar: () => Promise<Outcome>;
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
  autorizar,
  onPressFecharTermo,
  onAutorizado,
  reload,
}: ResAutorizacaoTermoModalProps) {
  const [accept, isAccepting] = usePress(autorizar, {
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
