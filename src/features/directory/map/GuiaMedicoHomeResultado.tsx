import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { LAT, LNG } from '@/core/config';
import { useBackPress, useIsDrawn, useLoad } from '@/core/hooks';
import type { ApiError } from '@/core/http';
import { useNavigation, useParams } from '@/core/navigation';
import { appEvents } from '@/platform/appEvents';
import { Message } from '@/ui/kit/Message';
import { useGoBack } from '@/ui/kit/useGoBack';
import { colors, flex } from '@/ui/theme';
import type { Prestador } from '../records';
import type { GuiaMedicoRoutes } from '../routes';
import { getPrestadoresHome } from '../services';
import { ResultadoListaToggle } from './ResultadoListaToggle';
import { ResultsMap, type Selection } from './ResultsMap';
import { SearchHeader } from './SearchHeader';
import { Searching } from './Searching';
import { SelectionCard } from './SelectionCard';

const messageOf = ({ code, message }: ApiError) =>
  message || `Ocorreu um erro ao buscar os locais para sua busca\n\n(${code})`;

/** The providers that a free text finds, on a map and in a list. */
export function GuiaMedicoHomeResultado() {
  const navigation = useNavigation<GuiaMedicoRoutes>();
  const goBack = useGoBack();
  const { search = '', location } = useParams<GuiaMedicoRoutes, 'GuiaMedicoHomeResultado'>();
  const here = location?.position;
  const userLocation = here && { latitude: here.lat, longitude: here.lng };

  const [text, setText] = useState(search);
  const results = useLoad(getPrestadoresHome, [text, location?.ibge]);
  const { error, isLoading: isSearching } = results;
  const data = isSearching ? undefined : results.data;
  const [acknowledged, acknowledge] = useState<ApiError>();
  const [selection, select] = useState<Selection>();
  const [isListOpen, setListOpen] = useState(false);

  // Setting a map up would make the screen's entrance stutter.
  const hasEntered = useIsDrawn();

  const back = () => (isListOpen ? setListOpen(false) : goBack());
  useBackPress(() => (selection ? select(undefined) : back()));

  function submit(next: string) {
    appEvents.hideKeyboard();
    select(undefined);
    setListOpen(false);
    if (next === text) void results.reload();
    else setText(next);
  }

  const open = (prestador: Prestador) => navigation.navigate('GuiaMedicoDetails', { prestador });

  return (
    <View style={styles.page}>
      {/* It lies over the map, and is read before all of its markers. */}
      <SearchHeader
        initialText={search}
        isSearching={isSearching}
        note={data?.length === 0 ? 'Nenhuma informação encontrada' : undefined}
        onBack={back}
        onFocus={() => select(undefined)}
        onSubmit={submit}
      />
      {/* Else Android begins the map anew with each search, for it takes it out and puts it back. */}
      <View aria-hidden={isListOpen || isSearching} collapsable={false} style={flex}>
        {hasEntered && (
          <ResultsMap
            centre={userLocation ?? { latitude: LAT, longitude: LNG }}
            onSelect={select}
            results={data}
            selection={selection}
          />
        )}
      </View>
      {selection ? (
        <SelectionCard
          items={selection.items}
          onClose={() => select(undefined)}
          onOpen={open}
          userLocation={userLocation}
        />
      ) : data?.length ? (
        <ResultadoListaToggle
          isOpen={isListOpen}
          list={results}
          onOpen={open}
          onToggle={() => setListOpen(!isListOpen)}
          userLocation={userLocation}
        />
      ) : null}
      {isSearching && <Searching />}
      <Message
        dismissible={false}
        isVisible={error !== undefined && error !== acknowledged}
        message={error && messageOf(error)}
        onClose={() => acknowledge(error)}
        title="Não foi possível completar sua busca"
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, overflow: 'hidden', backgroundColor: colors.white },
});
