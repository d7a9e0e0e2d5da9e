/*
 * Lets the member choose a city from a list that opens over the screen, with the list's code
 * loaded apart from the field. SearchField shows the chosen city and opens the modal, and
 * useChoiceModal holds whether it is open. A selected city goes to choose, which closes the list
 * first and calls onChange afterwards.
 */
import { useEffect } from 'react';
import { appEvents } from '@/platform/appEvents';
import { type Blame, Boundary, tellNotOpened } from '@/ui/Boundary';
import { Loading } from '@/ui/kit/Loading';
import { lazyComponent } from '@/ui/lazyComponent';
import { flex } from '@/ui/theme';
import type { Cidade } from '../cities/cidades';
import type { ModalSearchProps } from '../cities/ModalSearch';
import { SearchField, type SearchTriggerProps } from './SearchField';
import { type ChoiceModalProps, useChoiceModal } from './useChoiceModal';

/** The table of cities comes with it. */
const ModalSearch = lazyComponent(() => import('../cities/ModalSearch'), 'ModalSearch');

/**
 * onSelect and onClose of the list are left out because SearchCity fills them itself with choose
 * and close.
 */
export interface SearchCityProps
  extends Omit<ModalSearchProps, 'onSelect' | 'onClose'>,
    ChoiceModalProps<Cidade>,
    SearchTriggerProps {
  /**
   * An empty string means no city. Otherwise only these two fields are needed, shown as "Vitória -
   * ES".
   */
  value?: Pick<Cidade, 'nome' | 'uf'> | '';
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
  useEffect(() => appEvents.whenIdle(ModalSearch.preload), []);

  // Runs when the list fails inside the Boundary. Closing comes first, so that the member is not
  // left with an open modal that has nothing to choose from.
  const giveUp = (blame: Blame) => {
    choice.close();
    tellNotOpened(blame);
  };

  return (
    <SearchField
      {...{ choice, label: list.label, error, disabled, inputPlaceholder, onPress }}
      page={
        <Boundary onFail={giveUp} waiting={<Loading style={flex} />}>
          <ModalSearch {...list} onClose={choice.close} onSelect={choice.choose} />
        </Boundary>
      }
      text={value ? `${value.nome} - ${value.uf}` : ''}
    >
      {children}
    </SearchField>
  );
}
