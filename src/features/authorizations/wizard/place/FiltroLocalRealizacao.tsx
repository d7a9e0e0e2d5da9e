import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Cartao } from '@/core/member';
import type { Cidade } from '@/forms/cities/cidades';
import { SearchCity } from '@/forms/inputs/SearchCity';
import { Text } from '@/ui/Text';
import { space } from '@/ui/theme';
import { Chips, ItemFiltro } from '../../Chips';
import type { FiltroLocal } from '../record';
import { FiltroEspecialidade } from './FiltroEspecialidade';
import { FiltroBairro, FiltroNome } from './TextFilter';

interface FiltroLocalRealizacaoProps {
  filtro: FiltroLocal;
  /** Of the patient: only the cities of its network are offered. */
  cartao: Cartao | undefined;
  disabled: boolean;
  onChange: (change: FiltroLocal) => void;
  /** Apart from the others: a city has to be checked first. */
  onChangeCidade: (cidade: Cidade) => void;
}

export function FiltroLocalRealizacao(props: FiltroLocalRealizacaoProps) {
  const { filtro, disabled, onChange } = props;
  return (
    <View style={styles.bar}>
      <Text accessibilityRole="header" look="heading">
        Selecione o local de realização
      </Text>
      <Chips>
        <FiltroCidade {...props} />
        <FiltroNome
          disabled={disabled}
          onChange={(nome) => onChange({ nome })}
          value={filtro.nome}
        />
        <FiltroEspecialidade
          disabled={disabled}
          ibge={filtro.cidade?.ibge}
          onChange={(especialidade) => onChange({ especialidade })}
          value={filtro.especialidade}
        />
        <FiltroBairro
          disabled={disabled}
          onChange={(bairro) => onChange({ bairro })}
          value={filtro.bairro}
        />
      </Chips>
    </View>
  );
}

function FiltroCidade({ filtro, cartao, disabled, onChangeCidade }: FiltroLocalRealizacaoProps) {
  const [isOpen, setOpen] = useState(false);
  const label = filtro.cidade ? `${filtro.cidade.nome} / ${filtro.cidade.uf}` : '';

  return (
    <SearchCity
      cartao={cartao?.numero}
      filtroRede
      label="Selecione uma cidade"
      onChange={onChangeCidade}
      onVisibleChange={setOpen}
      plano={cartao?.rede ?? undefined}
      visible={isOpen}
    >
      <ItemFiltro disabled={disabled} label={label} onPress={() => setOpen(true)} selected />
    </SearchCity>
  );
}

const styles = StyleSheet.create({ bar: { gap: space.xs, marginBottom: space.s } });
