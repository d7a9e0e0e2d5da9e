import { StyleSheet, View } from 'react-native';
import { EnderecoView } from '@/features/directory/address';
import { Text } from '@/ui/Text';
import { colors, space } from '@/ui/theme';
import { enderecoOf, type Unidade } from './records';

interface DadosUnidadeProps {
  unidade: Unidade;
  /** Its name stands above already. */
  isNamed?: boolean;
}

/** What a unit is, where it is and how to reach it. */
export function DadosUnidade({ unidade, isNamed = false }: DadosUnidadeProps) {
  const { nome, subtitulo } = unidade;
  return (
    <>
      {isNamed && !subtitulo ? null : (
        <View style={styles.name}>
          {!isNamed && (
            <Text look="heading" weight="bold">
              {nome}
            </Text>
          )}
          {subtitulo ? <Text look="caption">{subtitulo}</Text> : null}
        </View>
      )}
      <EnderecoView
        customShareStartText={`${nome ?? ''}\n${subtitulo ?? ''}\n\n`}
        customShareTitle={nome}
        endereco={enderecoOf(unidade)}
        hasPadding={false}
        tipoEndereco="SIMPLES"
      />
    </>
  );
}

const styles = StyleSheet.create({
  name: {
    gap: space.xxs,
    marginBottom: space.m,
    paddingBottom: space.m,
    borderBottomWidth: 1,
    borderColor: colors.lightGray2,
  },
});
