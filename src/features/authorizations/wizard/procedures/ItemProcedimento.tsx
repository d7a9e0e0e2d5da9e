import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon, type IconName } from '@/ui/icons/Icon';
import { boxStyle } from '@/ui/kit/Box';
import { Touchable } from '@/ui/kit/Touchable';
import { TextUppercase } from '@/ui/styleGuide';
import { Text } from '@/ui/Text';
import { borderWithRadius, colors, flex, row, space } from '@/ui/theme';
import { useLiveRegion } from '@/ui/useLiveRegion';
import type { Listed } from './procedimentos';

interface ItemProcedimentoProps {
  item: Listed;
  onChangeQtdeSolicitada: (quantity: number) => void;
  onPressDelete: () => void;
  /** Absent where lines may not be edited. */
  onPressEdit?: () => void;
}

export function ItemProcedimento({
  item: { codigo, descricao, erro, qtdeSolicitada },
  onChangeQtdeSolicitada,
  onPressDelete,
  onPressEdit,
}: ItemProcedimentoProps) {
  const name = descricao || erro || String(codigo ?? '');
  const isFixed = Boolean(erro) || !codigo;
  // A list that opens says no quantities, only what they become.
  const [unchanged, setUnchanged] = useState<number | undefined>(qtdeSolicitada);
  if (unchanged !== undefined && unchanged !== qtdeSolicitada) setUnchanged(undefined);
  const live = useLiveRegion(unchanged === undefined ? `Quantidade: ${qtdeSolicitada}` : undefined);

  return (
    <View style={[styles.card, Boolean(erro) && styles.unread]}>
      <View style={styles.texts}>
        <Text color={erro ? colors.darkRed2 : undefined} look="heading" style={TextUppercase}>
          {erro ? 'Erro na leitura' : codigo}
        </Text>
        <Text color={colors.grayLight} look="detail">
          {descricao || erro}
        </Text>
      </View>
      <View style={row}>
        <Action
          disabled={isFixed}
          icon="minus"
          label={`Diminuir a quantidade de ${name}`}
          onPress={() => onChangeQtdeSolicitada(qtdeSolicitada - 1)}
        />
        <View {...live} style={styles.quantity}>
          <Text look="strong">{erro ? '-' : qtdeSolicitada}</Text>
        </View>
        <Action
          disabled={isFixed}
          icon="plus"
          label={`Aumentar a quantidade de ${name}`}
          onPress={() => onChangeQtdeSolicitada(qtdeSolicitada + 1)}
        />
        <View style={flex} />
        {onPressEdit &&
          (erro ? (
            <Touchable onPress={onPressEdit} style={styles.action}>
              <Text color={colors.green} look="label" style={TextUppercase}>
                Adicionar
              </Text>
            </Touchable>
          ) : (
            <Action icon="pencil-edit" label={`Editar ${name}`} onPress={onPressEdit} />
          ))}
        <Action
          color={colors.grayLight}
          icon="trash"
          label={`Remover ${name}`}
          onPress={onPressDelete}
        />
      </View>
    </View>
  );
}

interface ActionProps {
  icon: IconName;
  label: string;
  color?: string;
  disabled?: boolean;
  onPress: () => void;
}

const Action = ({ icon, label, color = colors.green, disabled, onPress }: ActionProps) => (
  <Touchable
    accessibilityLabel={label}
    aria-disabled={disabled}
    disabled={disabled}
    onPress={onPress}
    style={styles.action}
  >
    <Icon color={disabled ? colors.grayLight2 : color} name={icon} size={18} />
  </Touchable>
);

const centred = { alignItems: 'center', justifyContent: 'center' } as const;

const styles = StyleSheet.create({
  card: { ...boxStyle, padding: space.xs },
  unread: { backgroundColor: colors.white, borderColor: colors.darkRed2, borderStyle: 'dashed' },
  texts: { gap: space.xxs, padding: space.m - space.xs, paddingBottom: space.xs },
  action: { ...centred, minHeight: 44, minWidth: 44 },
  quantity: {
    ...centred,
    ...borderWithRadius,
    backgroundColor: colors.white,
    borderColor: colors.menuBorderGray,
    minHeight: 32,
    minWidth: 40,
  },
});
