/*
 * Draws the card shared by the lists of medicines and the agenda: a picture if there is one, the
 * texts, a tag, what the caller puts below, and at most one round button. The callbacks given
 * decide which button that is, so the callers control it by passing or leaving out onEdit and
 * onDelete.
 */
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Maybe } from '@/core/maybe';
import { CardItem } from '@/ui/kit/CardItem';
import { CircleButton } from '@/ui/kit/CircleButton';
import { Picture } from '@/ui/Picture';
import { Text } from '@/ui/Text';
import { colors, flex, row, space } from '@/ui/theme';

interface MedicamentosCardProps {
  nome: Maybe<string>;
  /**
   * May be empty, as dosageOf gives '' when neither amount nor unit is known; the caption is then
   * left out.
   */
  subTexto?: string;
  /** Address of a picture. */
  image?: string;
  tag?: ReactNode;
  onEdit?: () => void;
  onDelete?: () => void;
  /** Below the texts: what the card asks. */
  children?: ReactNode;
}

/** A dose, a medicine or a prescription. */
export function MedicamentosCard({
  nome,
  subTexto,
  image,
  tag,
  onEdit,
  onDelete,
  children,
}: MedicamentosCardProps) {
  // onEdit wins when both are given. With neither, onPress is undefined and the card shows no
  // button.
  const button = onEdit
    ? { ...EDIT, accessibilityLabel: `Alterar ${nome ?? ''}`, onPress: onEdit }
    : { ...DELETE, accessibilityLabel: `Excluir ${nome ?? ''}`, onPress: onDelete };

  return (
    <CardItem
      right={button.onPress && <CircleButton {...button} size={28} />}
      style={styles.card}
      useZeloraStyle
    >
      <View style={styles.content}>
        {image && <Thumbnail key={image} uri={image} />}
        <View style={flex}>
          <Text color={colors.darkestGray} look="strong" weight="bold">
            {nome}
          </Text>
          {subTexto ? <Text look="caption">{subTexto}</Text> : null}
          {tag}
          {children}
        </View>
      </View>
    </CardItem>
  );
}

/** Leaves no gap where the picture can't be had. */
function Thumbnail({ uri }: { uri: string }) {
  // Lasts as long as this instance. The card keys it by address, so another picture starts anew
  // instead of staying hidden.
  const [isBroken, setBroken] = useState(false);
  if (isBroken) return null;
  return <Picture onError={() => setBroken(true)} source={{ uri }} style={styles.image} />;
}

const EDIT = { backgroundColor: colors.lightGreen, icon: 'pencil-outline' } as const;
const DELETE = { backgroundColor: colors.lightRed3, color: colors.red, icon: 'delete' } as const;

const styles = StyleSheet.create({
  card: { marginBottom: space.m },
  content: { ...row, gap: space.m },
  image: { borderRadius: 10, height: 60, width: 60 },
});
