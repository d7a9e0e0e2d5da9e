/*
 * Shows the procedures of a request as a list that can be added to, counted, corrected and
 * shortened. It keeps no lines of its own: they come in as a prop, and each change goes out
 * through a callback, with the position of the line where there is one. Two pieces of local state
 * steer the overlays, one for the sheet that looks up a code and one for the question before a
 * removal.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { appEvents } from '@/platform/appEvents';
import { Button } from '@/ui/kit/Button';
import { Confirm } from '@/ui/kit/Confirm';
import { HelperMessage } from '@/ui/kit/HelperMessage';
import { Text } from '@/ui/Text';
import { colors, space } from '@/ui/theme';
import type { Procedimento } from '../record';
import { ItemProcedimento } from './ItemProcedimento';
import { ModalProcedimento } from './ModalProcedimento';
import type { Listed } from './procedimentos';

interface ListProcedimentosProps {
  procedimentos: Listed[];
  /**
   * Without it the lines get no edit action; adding and removing stay possible.
   */
  editarProcedimentos?: boolean;
  /** With a position, it takes the place of that line. */
  onSelect: (procedimento: Procedimento, index?: number) => void;
  /**
   * Not called with 0: a quantity of zero opens the question of removal instead.
   */
  onChangeQtdeSolicitada: (index: number, quantity: number) => void;
  onDelete: (index: number) => void;
}

export function ListProcedimentos({
  procedimentos,
  editarProcedimentos = false,
  onSelect,
  onChangeQtdeSolicitada,
  onDelete,
}: ListProcedimentosProps) {
  // The index names the line under correction, and undefined means a new one. It outlives the
  // hiding of the sheet, because onConfirm reads it after the sheet has gone.
  const [sheet, setSheet] = useState<{ visible: boolean; index?: number }>({ visible: false });
  // Position 0 is a real line, so the tests compare with undefined and not for truth.
  const [removing, setRemoving] = useState<number>();
  const lineAt = (index?: number) => (index === undefined ? undefined : procedimentos[index]);
  const count = procedimentos.length;

  // Without an argument it also drops the position that an earlier correction left behind, so the
  // new line replaces nothing.
  function lookUp(index?: number) {
    appEvents.hideKeyboard();
    setSheet({ visible: true, index });
  }

  // The position is cleared with the removal, as it would otherwise point at the line that moves
  // up into the gap.
  function remove() {
    if (removing !== undefined) onDelete(removing);
    setRemoving(undefined);
  }

  return (
    <View style={styles.list}>
      <Text accessibilityRole="header" look="heading">
        {`Procedimentos listados no pedido médico${count ? ` (${count})` : ''}`}
      </Text>
      <Button
        icons={{ leftIcon: { name: 'plus', color: colors.green, size: 14 } }}
        label="Cadastrar"
        onPress={() => lookUp()}
        type="lightGreen"
      />
      {count === 0 && (
        <HelperMessage
          closable
          color={colors.darkYellow}
          margin={false}
          text="Certifique-se de que os procedimentos estão digitados corretamente. Caso eles não apresentem os respectivos códigos, entre em contato com o seu médico e solicite o preenchimento do campo 26."
        />
      )}
      {procedimentos.map((item, index) => (
        <ItemProcedimento
          item={item}
          // biome-ignore lint/suspicious/noArrayIndexKey: lines read from a guide may share or lack a code
          key={`${item.codigo} ${index}`}
          onChangeQtdeSolicitada={(quantity) =>
            quantity === 0 ? setRemoving(index) : onChangeQtdeSolicitada(index, quantity)
          }
          onPressDelete={() => setRemoving(index)}
          onPressEdit={editarProcedimentos ? () => lookUp(index) : undefined}
        />
      ))}
      <Confirm
        confirmLabel="Remover"
        confirmType="destructive"
        isVisible={removing !== undefined}
        message={`Deseja remover ${lineAt(removing)?.descricao || 'este item'}?`}
        onCancel={() => setRemoving(undefined)}
        onConfirm={remove}
        title="Remover procedimento"
      />
      <ModalProcedimento
        item={lineAt(sheet.index)}
        onConfirm={(procedimento) => onSelect(procedimento, sheet.index)}
        onHide={() => setSheet({ ...sheet, visible: false })}
        visible={sheet.visible}
      />
    </View>
  );
}

const styles = StyleSheet.create({ list: { gap: space.m, marginTop: space.s } });
