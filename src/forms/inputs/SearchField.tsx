import type { ReactNode } from 'react';
import { Modal } from '@/ui/kit/Modal';
import { ChoiceField } from './ChoiceField';
import { SearchIcon } from './SearchPage';
import type { ChoiceModal } from './useChoiceModal';

export interface SearchTriggerProps {
  label?: string;
  error?: string | boolean;
  disabled?: boolean;
  inputPlaceholder?: string;
  /** Takes the place of the field. What opens the list is then up to the caller. */
  children?: ReactNode;
  onPress?: () => void;
}

interface SearchFieldProps extends SearchTriggerProps {
  choice: ChoiceModal;
  /** The choice in words. */
  text: string;
  /** What opens over the screen. */
  page: ReactNode;
}

export function SearchField({
  choice,
  page,
  children,
  inputPlaceholder,
  onPress,
  ...field
}: SearchFieldProps) {
  return (
    <>
      {children ?? (
        <ChoiceField
          {...field}
          focus={choice.isOpen}
          onPress={() => {
            choice.open();
            onPress?.();
          }}
          placeholder={inputPlaceholder}
          right={<SearchIcon />}
        />
      )}
      <Modal {...choice.modal} name={field.label || 'Busca'}>
        {page}
      </Modal>
    </>
  );
}
