import { StyleSheet, View } from 'react-native';
import { Icon } from '@/ui/icons/Icon';
import { Touchable } from '@/ui/kit/Touchable';
import { Text } from '@/ui/Text';
import { colors, row, space } from '@/ui/theme';
import type { Anexo } from './documentos';

interface CampoAnexoProps {
  campo: Anexo;
  onPress: () => void;
  /** Absent while it has no photo and nobody has asked for one yet. */
  valid?: boolean;
  border?: boolean;
  showDocumentoList?: boolean;
}

const BADGES = {
  valid: { icon: 'check', color: colors.white, ground: colors.limeGreen, says: 'foto anexada' },
  invalid: { icon: 'close', color: colors.white, ground: colors.red, says: 'falta a foto' },
  neutral: {
    icon: 'chevron-right',
    color: colors.darkGray,
    ground: colors.darkWhite,
    says: 'anexar foto',
  },
} as const;

export function CampoAnexo({
  campo,
  onPress,
  valid,
  border = true,
  showDocumentoList = true,
}: CampoAnexoProps) {
  const names = campo.documentos.flatMap(({ descricao }) => descricao?.toUpperCase() ?? []);
  const title = names.join(' ou ') || 'DOCUMENTO';
  const badge = valid === undefined ? BADGES.neutral : BADGES[valid ? 'valid' : 'invalid'];

  return (
    <Touchable
      accessibilityLabel={`${title}, ${badge.says}`}
      onPress={onPress}
      style={[styles.row, border && styles.border]}
    >
      <View style={styles.texts}>
        <Text color={valid === false ? colors.red : colors.black} look="label">
          {title}
        </Text>
        {showDocumentoList && campo.descricao && (
          <Text look="caption">Alteração de {campo.descricao}</Text>
        )}
      </View>
      <View style={[styles.badge, { backgroundColor: badge.ground }]}>
        <Icon color={badge.color} name={badge.icon} size={14} />
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: { ...row, gap: space.m, paddingVertical: space.m },
  border: { borderTopWidth: 1, borderTopColor: colors.lightGray },
  texts: { flex: 1, gap: space.xxs },
  badge: {
    width: 32,
    height: 32,
    borderRadius: 16,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
