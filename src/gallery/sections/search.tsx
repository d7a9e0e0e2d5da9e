/*
 * Shows the controls for searching and filtering, each working on state kept in Search. Every
 * control gets its current value and reports a new one, so the page has to store it for the choice
 * to show. The search field and SearchedFor share one value, searched: what one sets, the other
 * displays.
 */
import { useState } from 'react';
import type { Dia } from '@/core/format';
import { TextInputSearch } from '@/forms/TextInputSearch';
import { ButtonGroup } from '@/ui/kit/ButtonGroup';
import { DaySelect } from '@/ui/kit/DaySelect';
import { Fact } from '@/ui/kit/Fact';
import { FilterButtons, type FilterOption } from '@/ui/kit/FilterButtons';
import { HorizontalSelect } from '@/ui/kit/HorizontalSelect';
import { SearchedFor } from '@/ui/kit/SearchedFor';
import { Text } from '@/ui/Text';
import { space } from '@/ui/theme';
import { Example, Examples } from '../Example';

/**
 * The state holds value, not name: choosing "ordem alfabética" stores "nome".
 */
const orders = [
  { name: 'proximidade', value: 'proximidade' },
  { name: 'ordem alfabética', value: 'nome' },
];

/**
 * Label and value are the same text, so the initial kind must be spelled exactly like an entry
 * here.
 */
const kinds = ['Todos', 'Queda', 'Mal-Estar', 'Crise de Dor', 'Crise Alérgica', 'Exame'].map(
  (label) => ({ label, value: label }),
);

/**
 * The value identifies a chip when it is removed, so it must be unique; two chips with one value
 * would go together.
 */
const filters: FilterOption[] = [
  { label: 'Vitória', value: 'cidade', fixed: true },
  { label: 'Praia do Canto', value: 'bairro' },
  { label: 'Pediatria', value: 'especialidade' },
  { label: 'Ana Lima', value: 'nome' },
];

/**
 * Widens a row by space.m on either side.
 */
const edgeToEdge = { marginHorizontal: -space.m };

export function Search() {
  const [order, setOrder] = useState('proximidade');
  // Removed chips come back only when the page is mounted again.
  const [chips, setChips] = useState(filters);
  // Empty means no search, which both texts below test for.
  const [searched, setSearched] = useState('');
  const [kind, setKind] = useState('Todos');
  const [day, setDay] = useState<Dia>('2026-03-12');
  return (
    <Examples>
      <Example of="ButtonGroup">
        <ButtonGroup onChange={setOrder} options={orders} style={edgeToEdge} value={order} />
      </Example>
      <Example of="FilterButtons">
        <FilterButtons
          onChange={({ value }) => setChips(chips.filter((chip) => chip.value !== value))}
          options={chips}
          style={edgeToEdge}
        />
      </Example>
      <Example of="HorizontalSelect">
        <HorizontalSelect
          accessibilityLabel="Tipo"
          onChange={setKind}
          options={kinds}
          value={kind}
        />
      </Example>
      <Example of="DaySelect">
        <DaySelect onChange={setDay} value={day} />
      </Example>
      <Example of="TextInputSearch">
        <TextInputSearch label="Pesquisa por nome" onPress={setSearched} />
        <Text>{searched ? `Buscando por ${searched}` : 'Nenhuma busca'}</Text>
      </Example>
      <Example of="SearchedFor">
        <SearchedFor
          onAgain={() => setSearched('8013')}
          onClear={() => setSearched('')}
          title="Você pesquisou por:"
        >
          <Fact label="Protocolo" value={searched || 'nada'} />
        </SearchedFor>
      </Example>
    </Examples>
  );
}
