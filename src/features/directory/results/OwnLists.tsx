import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { formataTextoParaComparacao, joined } from '@/core/format';
import { useLoad } from '@/core/hooks';
import { success } from '@/core/http';
import type { Maybe } from '@/core/maybe';
import { useUsuario } from '@/core/slices';
import { useAppSelector } from '@/core/store';
import { genericSearch } from '@/core/util/lists';
import { TextInputSearch } from '@/forms/TextInputSearch';
import { EmptyState } from '@/ui/kit/EmptyState';
import { useHasShrunk } from '@/ui/kit/useHasShrunk';
import type { Rows } from '@/ui/kit/useListEnd';
import { flex, space } from '@/ui/theme';
import type { Prestador } from '../records';
import { getPrestadoresRecentes, type Recentes as Used } from '../services';
import { GuiaMedicoLista } from './GuiaMedicoLista';
import { useFavoritos } from './useFavoritos';
import { useLocalizacao } from './useLocalizacao';

/** A row leaves with its star, and is back when that change was refused. */
export function Favoritos() {
  const favoritos = useFavoritos();
  const ids = useAppSelector(({ guiaMedico }) => guiaMedico.favoritosIds);
  const data = favoritos.data?.filter(({ id }) => ids.includes(id));
  const hasShrunk = useHasShrunk(data?.length ?? 0);

  return (
    <View pointerEvents={hasShrunk ? 'none' : 'auto'} style={flex}>
      <OwnList
        empty="Você ainda não adicionou nenhum prestador aos favoritos."
        list={{ ...favoritos, data }}
      />
    </View>
  );
}

const loadRecentes = async (cartao: string) =>
  cartao ? getPrestadoresRecentes(cartao) : success<Used>({});

export function Recentes() {
  const recentes = useLoad(loadRecentes, [useUsuario()?.cartao ?? '']);
  const { data } = recentes;
  useFavoritos({ quiet: true });

  return (
    <OwnList
      empty={joined(' ', 'Você não utilizou o plano nos últimos', data?.dias, 'dias')}
      list={{ ...recentes, data: data && (data.prestadores ?? []) }}
    />
  );
}

const squeezed = (text: Maybe<string>) => formataTextoParaComparacao(text).replace(/\s/g, '');

const namesOf = ({ nome, nomeFantasia, nomeOrdenacao }: Prestador) => [
  nome,
  nomeFantasia,
  nomeOrdenacao,
];

/** By any of their names, for the row shows only one. Where none matches, all are shown. */
function filtraResultado(prestadores: Prestador[], text: string) {
  const sought = squeezed(text);
  const matching = prestadores.filter((prestador) =>
    namesOf(prestador).some((name) => squeezed(name).includes(sought)),
  );
  if (matching.length > 0) return matching;
  const alike = genericSearch(prestadores, text, (each) => namesOf(each).join(' '), false);
  return alike?.length ? alike : prestadores;
}

function OwnList({ list, empty }: { list: Rows<Prestador>; empty: string }) {
  const [text, setText] = useState('');
  const localizacao = useLocalizacao();

  return (
    <GuiaMedicoLista
      above={<TextInputSearch label="Pesquisa por nome" onPress={setText} style={styles.search} />}
      empty={<EmptyState text="" title={empty} />}
      list={{ ...list, data: list.data && filtraResultado(list.data, text) }}
      localizacao={localizacao}
    />
  );
}

const styles = StyleSheet.create({ search: { padding: space.m } });
