import { useEffect, useEffectEvent, useState } from 'react';
import { genericSearch } from '@/core/util/lists';
import { clock } from '@/platform/clock';
import { ErrorState } from '@/ui/kit/ErrorState';
import { Loading } from '@/ui/kit/Loading';
import { space } from '@/ui/theme';
import { filterCidade } from '../cities/filterCidade';
import { SearchField, type SearchTriggerProps } from './SearchField';
import { SearchPage } from './SearchPage';
import { type ChoiceModalProps, useChoiceModal } from './useChoiceModal';

interface SearchListProps<Item> {
  list?: readonly Item[];
  /**
   * The field of the items to search, or a function that gives the results or sees to another
   * `list` itself.
   */
  // biome-ignore lint/suspicious/noConfusingVoidType: what a function without a result returns
  search?: string | ((text: string) => readonly Item[] | void);
  /** An item in words. */
  valueFormat?(item: Item): string;
  keyExtract?(item: Item): string;
  loading?: boolean;
  /** Given while the list could not be loaded: asks for it again. */
  onRetry?: () => void;
  /** Shows that a function is searching. */
  loadingOnType?: boolean;
  label?: string;
  subtitle?: string;
  /** Of the search box. */
  placeholder?: string;
  /** Shown when nothing was found. */
  errorMsg?: string;
}

export interface SearchProps<Item>
  extends SearchListProps<Item>,
    ChoiceModalProps<Item>,
    SearchTriggerProps {
  value?: Item | '';
}

/** One item of a long list, found by typing. */
export function Search<Item>({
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
}: SearchProps<Item>) {
  const choice = useChoiceModal({ onChange, onClose, visible, onVisibleChange });
  const { search, label, valueFormat } = list;

  // The next opening begins with the whole list.
  useEffect(() => {
    if (!choice.isOpen && typeof search === 'function') search('');
  }, [choice.isOpen, search]);

  return (
    <SearchField
      {...{ choice, label, error, disabled, inputPlaceholder, onPress }}
      page={<ModalSearchConent {...list} onChange={choice.choose} onClose={choice.close} />}
      text={value && valueFormat ? valueFormat(value) : ''}
    >
      {children}
    </SearchField>
  );
}

interface ModalSearchContentProps<Item> extends SearchListProps<Item> {
  onChange: (item: Item) => void;
  onClose?: () => void;
}

/** One list for all renders: a new one would start a new search. */
const NOTHING: never[] = [];

export function ModalSearchConent<Item>({
  list = NOTHING,
  search,
  valueFormat = String,
  keyExtract,
  loading = false,
  onRetry,
  loadingOnType = false,
  errorMsg = 'Não há resultados para essa busca.',
  onChange,
  ...page
}: ModalSearchContentProps<Item>) {
  const [text, setText] = useState('');
  const { results, isActive, isSearching } = useSearch(
    text,
    list,
    search,
    loadingOnType,
    valueFormat,
  );
  const items = results ?? filterCidade(list);
  // The search goes through this list itself: where nothing is in it, it would find nothing.
  const isBare = typeof search === 'string' && list !== NOTHING && list.length === 0;
  const hint = isBare ? 'Nenhuma informação encontrada' : 'Utilize a busca acima para listar';
  const emptyText = isActive ? errorMsg : hint;
  const failure = onRetry && (
    <ErrorState
      onPressRefresh={onRetry}
      showButtonSuporte={false}
      style={{ marginTop: space.m }}
      text="Não foi possível carregar a lista"
    />
  );

  return (
    <SearchPage
      {...page}
      emptyText={loading || failure ? undefined : emptyText}
      initialNumToRender={30}
      items={items}
      keyOf={keyExtract}
      ListHeaderComponent={loading || isSearching ? <Loading /> : failure}
      onSelect={onChange}
      onType={setText}
      text={text}
      textOf={valueFormat}
    />
  );
}

const TYPING_PAUSE = 150;

/** Searches when the typing pauses. */
function useSearch<Item>(
  text: string,
  list: readonly Item[],
  search: SearchListProps<Item>['search'],
  loadingOnType: boolean,
  textOf: (item: Item) => string,
) {
  const [results, setResults] = useState<readonly Item[]>();
  const [isActive, setActive] = useState(false);
  const [isSearching, setSearching] = useState(false);

  /** A row is also found by all that it says, such as "Vitória - ES" where the field is the name. */
  const findBy = useEffectEvent((field: string, all: readonly Item[]) => {
    const found = genericSearch([...all], text, field);
    return found?.length === 0 ? genericSearch([...all], text, textOf) : found;
  });

  useEffect(() => {
    if (!search) return;
    setSearching(text !== '' && (typeof search === 'string' || loadingOnType));
    return clock.after(TYPING_PAUSE, () => {
      const found = typeof search === 'string' ? findBy(search, list) : search(text);
      setResults(Array.isArray(found) ? found : undefined);
      setActive(text !== '');
      setSearching(false);
    });
  }, [text, list, search, loadingOnType]);

  return { results, isActive, isSearching };
}
