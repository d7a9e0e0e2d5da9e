import { StyleSheet, View } from 'react-native';
import { getLabelForSelectOption } from '@/core/format';
import { type Campo, fieldName } from '@/forms/Form';
import { EmptyState } from '@/ui/kit/EmptyState';
import { Text } from '@/ui/Text';
import { space } from '@/ui/theme';
import type { Opcao } from './profile/options';

interface RespostasSalvasProps {
  campos: Campo[];
  respostas: Record<string, unknown>;
}

interface Pergunta {
  label?: string;
  options?: Opcao[];
}

/** The answers of a form, to be read: whole, however long they are. */
export function RespostasSalvas({ campos, respostas }: RespostasSalvasProps) {
  const respondidas = campos.flatMap((campo) => {
    if (!('props' in campo) || campo.type === 'component') return [];
    if (campo.conditionToRender?.(respostas) === false) return [];
    const { label, options } = campo.props as Pergunta;
    const valor = respostas[fieldName(campo)];
    const resposta = options
      ? getLabelForSelectOption(options, valor)
      : [valor ?? []].flat().join(', ');
    return resposta ? { label, resposta } : [];
  });

  if (respondidas.length === 0) return <EmptyState text="" title="Nenhuma resposta salva" />;
  return (
    <View style={styles.list}>
      {respondidas.map(({ label, resposta }) => (
        <View key={label}>
          <Text look="detail">{label}</Text>
          <Text look="strong">{resposta}</Text>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ list: { gap: space.m } });
