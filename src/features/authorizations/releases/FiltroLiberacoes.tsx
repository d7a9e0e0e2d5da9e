import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { DIGITS } from '@/core/config';
import { type Campo, Form } from '@/forms/Form';
import { Link } from '@/ui/kit/Link';
import { ModalBottom } from '@/ui/kit/ModalBottom';
import { Text } from '@/ui/Text';
import { colors, flex, row, space } from '@/ui/theme';
import { Chips, ItemFiltro } from '../Chips';
import { SUFFIXES } from '../search/options';
import { useFold } from '../useFold';
import { BotaoOrdenacaoLista } from './BotaoOrdenacaoLista';
import type { OpcaoSituacao } from './filter';
import type { Filtros, OnChangeFiltro, Pesquisa } from './pesquisa';

interface FiltroLiberacoesProps {
  situacoes: OpcaoSituacao[];
  pesquisa: Pesquisa;
  situacao: OpcaoSituacao | undefined;
  onChange: OnChangeFiltro;
  /** Who looks for something else has let go of what a notification is about. */
  onOpen: () => void;
}

interface Filter {
  campo: Campo & { field: Exclude<keyof Filtros, 'ordenacao'> };
  /** What its chip says while the filter is not set, and while it is. */
  unset: string;
  set: string | undefined;
}

const PERIODS = [
  { label: 'Qualquer', value: 0 },
  { label: 'Último mês', value: 30 },
  { label: 'Última semana', value: 7 },
];

const quoted = (name: string, value: string | undefined) => value && `${name}: "${value}"`;

function filtersOf({
  pesquisa,
  situacao,
  situacoes,
}: Omit<FiltroLiberacoesProps, 'onOpen'>): Filter[] {
  const code = (label: string) =>
    ({ type: 'number', props: { label, mask: DIGITS, maxLength: 50 } }) as const;
  const hasTwin = (option: OpcaoSituacao) =>
    situacoes.some((other) => other !== option && other.label === option.label);
  const options = situacoes.map((each) => ({
    key: each.value,
    label: each.label + (hasTwin(each) ? (SUFFIXES[each.value ?? ''] ?? '') : ''),
    value: each.value ? each : '',
  }));
  const all: Filter[] = [
    {
      campo: { field: 'qtdDias', type: 'radio', props: { label: 'Período', options: PERIODS } },
      unset: 'Qualquer período',
      set: PERIODS.find(({ value }) => value > 0 && value === pesquisa.qtdDias)?.label,
    },
    {
      campo: { field: 'autorizacao', ...code('Código da autorização') },
      unset: 'Cód. Autorização',
      set: quoted('Autorização', pesquisa.autorizacao),
    },
    {
      campo: { field: 'protocolo', ...code('Número de Protocolo') },
      unset: 'Núm. Protocolo',
      set: quoted('Protocolo', pesquisa.protocolo),
    },
    {
      campo: { field: 'situacao', type: 'radio', props: { label: 'Situação', options } },
      unset: 'Todas as situações',
      set: quoted('Situação', situacao?.label),
    },
  ];
  return all.filter(({ campo }) => campo.field !== 'situacao' || options.length > 0);
}

export function FiltroLiberacoes(props: FiltroLiberacoesProps) {
  const { pesquisa, situacao, onChange, onOpen } = props;
  const filters = filtersOf(props);
  const isNarrowed = filters.some(({ set }) => set);
  const [showsChips, toggleChips] = useFold(isNarrowed);
  // The field stays while its sheet slides away.
  const [campo, setCampo] = useState<Filter['campo']>();
  const [isAsking, setAsking] = useState(false);

  return (
    <View>
      <View style={styles.title}>
        <Text accessibilityRole="header" look="heading" style={flex}>
          Consultar liberações
        </Text>
        <Link
          config={{ color: colors.green }}
          isExpanded={showsChips}
          label="Pesquisar"
          onPress={isNarrowed ? undefined : toggleChips}
        />
        <BotaoOrdenacaoLista onChange={onChange} pesquisa={pesquisa} />
      </View>
      {showsChips && (
        <Chips>
          {filters.map(({ campo, set, unset }) => (
            <ItemFiltro
              key={campo.field}
              label={set || unset}
              onPress={() => {
                onOpen();
                setCampo(campo);
                setAsking(true);
              }}
              onRemove={set ? () => onChange(campo.field, undefined) : undefined}
              selected={Boolean(set)}
            />
          ))}
        </Chips>
      )}
      <ModalBottom
        header={{ label: 'Pesquisar liberação' }}
        modal={{ isVisible: isAsking, onBackdropPress: () => setAsking(false) }}
      >
        {campo && (
          <Form
            campos={[campo as Campo]}
            initialState={{ ...pesquisa, qtdDias: pesquisa.qtdDias ?? 0, situacao: situacao ?? '' }}
            key={campo.field}
            onSubmit={(values) => {
              setAsking(false);
              onChange(campo.field, values[campo.field]);
            }}
            submitButton={{ label: 'Pesquisar', type: 'green' }}
          />
        )}
      </ModalBottom>
    </View>
  );
}

const styles = StyleSheet.create({ title: { ...row, gap: space.l, paddingVertical: space.s } });
