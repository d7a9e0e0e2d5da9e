/*
 * Lists the pending invitations or terms in a bottom sheet and hands the chosen one to the parent.
 * Load stands between the sheet and its rows, so the sheet can open before there is anything to
 * list. The rows themselves come from pending and not from what load delivers.
 */
import { afterDialog } from '@/ui/kit/dialogs';
import { Load, type LoadProps } from '@/ui/kit/Load';
import { ModalBottom } from '@/ui/kit/ModalBottom';
import { ModalBottomOption } from '@/ui/kit/ModalBottomOption';
import { Text } from '@/ui/Text';
import { colors } from '@/ui/theme';
import type { Convite, ConviteETermosEnum } from './records';

const TEXTS: Record<ConviteETermosEnum, { title: string; all: string; none: string }> = {
  CONVITE: { title: 'Convites Pendentes', all: 'os convites', none: 'Nenhum convite pendente' },
  TERMO: { title: 'Termos Pendentes', all: 'os termos', none: 'Nenhum termo pendente' },
};

interface PendentesModalProps {
  kind: ConviteETermosEnum;
  isVisible: boolean;
  /**
   * Listed as given: nothing here checks that the entries fit the kind.
   */
  pending: Convite[];
  /** Of the invitations: the home opens the choice before anything is loaded. */
  load: LoadProps<unknown>['load'];
  onClose: () => void;
  onChoose: (convite: Convite) => void;
}

/** The choice among all invitations, or terms, that wait for the member's answer. */
export function PendentesModal({
  kind,
  isVisible,
  pending,
  load,
  onClose,
  onChoose,
}: PendentesModalProps) {
  const { title, all, none } = TEXTS[kind];

  function choose(convite: Convite) {
    // The sheet is told to close first, and onChoose waits in afterDialog, so that a screen or
    // dialog the parent opens follows the sheet and doesn't overlap it.
    onClose();
    afterDialog(() => onChoose(convite));
  }

  // Each row but the first has a border. A care line with no name, or an empty one, is listed as
  // "Linha de cuidado".
  return (
    <ModalBottom header={{ label: title }} modal={{ isVisible, onBackdropPress: onClose }}>
      <Load block={all} load={load}>
        {() =>
          pending.length > 0 ? (
            pending.map((convite, place) => (
              <ModalBottomOption
                border={place > 0}
                icon={{ color: colors.green, size: 18 }}
                key={convite.id}
                label={convite.nomeProgramaSaude || 'Linha de cuidado'}
                onPress={() => choose(convite)}
              />
            ))
          ) : (
            <Text look="instruction">{none}</Text>
          )
        }
      </Load>
    </ModalBottom>
  );
}
