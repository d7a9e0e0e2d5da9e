import { type ReactNode, Suspense, useEffect } from 'react';
import { appEvents } from '@/platform/appEvents';
import { Loading } from '@/ui/kit/Loading';
import { Modal } from '@/ui/kit/Modal';
import { lazyComponent } from '@/ui/lazyComponent';
import type { Cidade } from '../cities/cidades';
import type { ModalSearchProps } from '../cities/ModalSearch';
import { ChoiceField } from './ChoiceField';
import { SearchIcon } from './SearchPage';
import { type ChoiceModalProps, useChoiceModal } from './useChoiceModal';

/** The table of cities comes with it. */
const loadModalSearch = () => import('../cities/ModalSearch');
const ModalSearch = lazyComponent(loadModalSearch, 'ModalSearch');

export interface SearchCityProps
  extends Omit<ModalSearchProps, 'onSelect' | 'onClose'>,
    ChoiceModalProps<Cidade> {
  value?: Pick<Cidade, 'nome' | 'uf'> | '';
  error?: string | boolean;
  disabled?: boolean;
  inputPlaceholder?: string;
  /** Takes the place of the field. What opens the list is then up to the caller. */
  children?: ReactNode;
  onPress?: () => void;
}

/** A city of the country. */
export function SearchCity({
  value,
  error,
  disabled,
  inputPlaceholder,
  children,
  onPress,
  onChange,
  onClose,
  visible,
  onVisibleChange,
  ...list
}: SearchCityProps) {
  const choice = useChoiceModal({
    onChange,
    // Who controls the list knows of its closing already.
    onClose: onVisibleChange ? undefined : onClose,
    visible,
    onVisibleChange,
  });

  // Ready when the member gets to it.
  useEffect(() => appEvents.whenIdle(() => void loadModalSearch().catch(() => {})), []);

  return (
    <>
      {children ?? (
        <ChoiceField
          disabled={disabled}
          error={error}
          focus={choice.isOpen}
          label={list.label}
          onPress={() => {
            choice.open();
            onPress?.();
          }}
          placeholder={inputPlaceholder}
          right={<SearchIcon />}
          text={value ? `${value.nome} - ${value.uf}` : ''}
        />
      )}
      <Modal {...choice.modal}>
        <Suspense fallback={<Loading style={{ flex: 1 }} />}>
          <ModalSearch {...list} onClose={choice.close} onSelect={choice.choose} />
        </Suspense>
      </Modal>
    </>
  );
}
