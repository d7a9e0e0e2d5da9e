/*
 * Shows a search box for procedures with its results, or the earlier choices while the text is too
 * short to search. `useSearch` holds the text and the answer: typing goes in through
 * `search.type`, and `found` comes back after a pause and a call. `Status` heads the list and
 * tells which of these stages it is in.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { SearchPage } from '@/forms/inputs/SearchPage';
import { appEvents } from '@/platform/appEvents';
import { Loading } from '@/ui/kit/Loading';
import { TextCenter } from '@/ui/styleGuide';
import { Text } from '@/ui/Text';
import { paddingModal, space } from '@/ui/theme';
import { useLiveRegion } from '@/ui/useLiveRegion';
import type { Procedimento } from './services';
import { useSearch } from './useSearch';

interface ModalBuscaProcedimentosProps {
  cartao: string;
  allowSearchDescription: boolean;
  /** Stands in place of results while there is nothing to search for. */
  historyList: Procedimento[];
  onChange: (procedimento: Procedimento) => void;
  onClose: () => void;
}

/**
 * The numbers in these texts repeat `CODE_LENGTH` and `LEAST_LETTERS` of `useSearch`, so they must
 * change together.
 */
const BY_CODE = {
  placeholder: 'Informe 8 números.',
  hint: 'Para realizar pesquisa pelo código do procedimento, informe 8 números.',
};

const BY_EITHER = {
  placeholder: 'Mínimo 5 letras ou 8 dígitos.',
  hint: 'Para realizar pesquisa pela descrição do procedimento, informe no mínimos 5 letras ou 8 dígitos para pesquisar pelo código do procedimento.',
};

/** What the search's window holds: every opening begins with an empty box. */
export function ModalBuscaProcedimentos({
  cartao,
  allowSearchDescription,
  historyList,
  onChange,
  onClose,
}: ModalBuscaProcedimentosProps) {
  const search = useSearch(cartao, allowSearchDescription);
  const { placeholder, hint } = allowSearchDescription ? BY_EITHER : BY_CODE;

  // A keyboard that is up already would not come for the box.
  useEffect(() => void appEvents.hideKeyboard(), []);

  // The list follows `isValid`, not the number of results: during a search it is empty, so old
  // choices never pass for matches. The search key asks again only after a failed call, since
  // `retry` does nothing otherwise.
  return (
    <SearchPage
      compact
      initialNumToRender={30}
      items={search.isValid ? search.found : historyList}
      ListHeaderComponent={<Status hint={hint} search={search} />}
      onClose={onClose}
      onSelect={onChange}
      onSubmit={search.retry}
      onType={search.type}
      placeholder={placeholder}
      text={search.text}
      textOf={({ evento, descricao }) => [evento, descricao].filter(Boolean).join(' - ')}
    />
  );
}

function Status({ search, hint }: { search: ReturnType<typeof useSearch>; hint: string }) {
  const { isValid, isSearching, found } = search;
  // `found` is empty during a search and after a failure too. The first is ruled out here; the
  // second is told as no result.
  const isFruitless = isValid && !isSearching && found.length === 0;
  const noResult = isFruitless ? 'Não foi possível encontrar nenhum resultado.' : undefined;
  // A valid text that is still searched, or has results, gives no message, and the hint goes with
  // it.
  const message = isValid ? noResult : 'Utilize a busca acima para listar';

  return (
    <View {...useLiveRegion(noResult)}>
      {isSearching && <Loading style={styles.status} />}
      {message ? (
        <Text look="instruction" style={[styles.status, TextCenter]}>
          {`${message}\n\n${hint}`}
        </Text>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  status: { ...paddingModal, paddingBottom: space.l, paddingTop: space.s },
});
