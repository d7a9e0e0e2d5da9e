import { useState } from 'react';
import { LayoutAnimation, StyleSheet, View } from 'react-native';
import { useLoad } from '@/core/hooks';
import { toggled } from '@/core/util/lists';
import { TextInput } from '@/forms/TextInput';
import { Icon } from '@/ui/icons/Icon';
import { EmptyState } from '@/ui/kit/EmptyState';
import { ListContent } from '@/ui/kit/ListContent';
import { colors, space } from '@/ui/theme';
import { PerguntasFrequentesCard } from './PerguntasFrequentesCard';
import { filtrarPerguntas, formatPerguntasFrequentes } from './perguntas';
import { getPerguntasFrequentes } from './services';

/** What members ask most, by the feature that it is about. */
export function PerguntasFrequentes() {
  const load = useLoad(getPerguntasFrequentes, []);
  const [busca, setBusca] = useState('');
  const [changed, setChanged] = useState<string[]>([]);
  const isSearching = busca !== '';

  function search(text: string) {
    // A search opens every group, its end closes them. Meanwhile each stays as the member left it.
    if ((text !== '') !== isSearching) setChanged([]);
    setBusca(text);
  }

  function toggle(title: string) {
    LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
    setChanged((former) => toggled(former, title));
  }

  return (
    <ListContent
      empty={
        isSearching ? (
          <EmptyState text="Tente utilizar uma palavra mais comum para sua busca" />
        ) : undefined
      }
      header={
        <View style={styles.search}>
          <TextInput
            accessibilityLabel="Buscar por palavra"
            onChange={(text) => search(String(text))}
            placeholder="Buscar por palavra"
            returnKeyType="search"
            right={<Icon color={colors.green} name="search" size={18} />}
            value={busca}
          />
        </View>
      }
      list={{
        ...load,
        data: load.data && filtrarPerguntas(formatPerguntasFrequentes(load.data), busca),
      }}
      renderRow={({ title, data }) => (
        <PerguntasFrequentesCard
          data={data}
          expanded={changed.includes(title) !== isSearching}
          onToggle={() => toggle(title)}
          title={title}
        />
      )}
      rowKey={({ title }) => title}
      title="Perguntas Frequentes"
    />
  );
}

const styles = StyleSheet.create({
  search: {
    backgroundColor: colors.white,
    paddingBottom: space.s,
    paddingHorizontal: space.m,
    paddingTop: space.m,
  },
});
