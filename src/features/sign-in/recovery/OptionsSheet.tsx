/*
 * Shows a titled list of choices in a bottom sheet, where the value chosen is the option's own
 * `onPress` function. A tap passes it to `choose`, and `useChoiceModal` hands it back through
 * `onChange`, where it runs.
 */
import { useChoiceModal } from '@/forms/inputs/useChoiceModal';
import { ModalBottom } from '@/ui/kit/ModalBottom';
import { ModalBottomOption } from '@/ui/kit/ModalBottomOption';

interface OptionsSheetProps {
  visible: boolean;
  title: string;
  options: {
    /**
     * Must be unique within the list, as React tells the rows apart by it.
     */
    key: string | number;
    label: string;
    extraLabel?: string;
    /** Runs once the sheet has gone. */
    onPress: () => void;
  }[];
  /** Hides the sheet, whether or not something was chosen. */
  onClose: () => void;
}

export function OptionsSheet({ visible, title, options, onClose }: OptionsSheetProps) {
  const { modal, choose, close } = useChoiceModal<() => void>({
    visible,
    // Calling the function here and not in the row's press is what puts the action after the
    // choice.
    onChange: (onPress) => onPress(),
    onClose,
  });

  return (
    <ModalBottom header={{ label: title, labelSize: 'large', close }} modal={modal}>
      {options.map(({ key, onPress, ...labels }, index) => (
        <ModalBottomOption
          {...labels}
          border={index > 0}
          key={key}
          onPress={() => choose(onPress)}
        />
      ))}
    </ModalBottom>
  );
}
