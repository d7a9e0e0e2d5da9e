import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { FUNCIONALIDADES } from '@/core/funcionalidades';
import { useNavigation } from '@/core/navigation';
import { usePermission } from '@/core/permissions';
import { logEvent } from '@/core/reports';
import type { Contrato } from '@/core/session';
import { Button } from '@/ui/kit/Button';
import { Content } from '@/ui/kit/Content';
import { EmptyState } from '@/ui/kit/EmptyState';
import { Text } from '@/ui/Text';
import { space } from '@/ui/theme';
import type { MulticontratoRoutes } from '../routes';
import { ItemContrato } from './ItemContrato';
import { RemoveContratoDialog } from './RemoveContratoDialog';
import { useIdContrato, useMulticontrato } from './useMulticontrato';

/** The contracts as the home has loaded them: to act for one, remove one, or add another. */
export function ContratosCadastrados() {
  const navigation = useNavigation<MulticontratoRoutes>();
  const { contratos, logarContrato } = useMulticontrato();
  const active = useIdContrato();
  const mayAdd = usePermission(FUNCIONALIDADES.PAGE_MULTICONTRATO);
  const [toRemove, setToRemove] = useState<Contrato>();

  function choose(contrato: Contrato) {
    logEvent('multicontratos_troca_contrato');
    void logarContrato(contrato);
  }

  function askToRemove(contrato: Contrato) {
    logEvent('multicontratos_excluir_contrato');
    setToRemove(contrato);
  }

  function add() {
    logEvent('multicontratos_cadastrar_contrato');
    navigation.navigate('CadastrarContrato');
  }

  return (
    <Content contentContainerStyle={styles.list} title="Contratos cadastrados">
      {contratos.length ? (
        <Text look="instruction">Listamos abaixo os contratos cadastrados no aplicativo</Text>
      ) : (
        <EmptyState
          text="Outros contratos serão listados aqui"
          title="Nenhum contrato adicionado"
        />
      )}
      {contratos.map((contrato) => (
        <ItemContrato
          contrato={contrato}
          key={contrato.id}
          onPress={() => choose(contrato)}
          onPressDelete={() => askToRemove(contrato)}
          selected={contrato.id === active}
        />
      ))}
      {mayAdd && <Button label="Adicionar contrato" onPress={add} type="green" />}
      <RemoveContratoDialog contrato={toRemove} onClose={() => setToRemove(undefined)} />
    </Content>
  );
}

const styles = StyleSheet.create({
  list: { gap: space.m },
});
