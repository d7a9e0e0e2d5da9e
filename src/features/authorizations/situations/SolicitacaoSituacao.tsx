import type { StyleProp, ViewStyle } from 'react-native';
import type { Maybe } from '@/core/maybe';
import { CapsuleTag } from '@/ui/kit/CapsuleTag';
import { colors } from '@/ui/theme';

interface SolicitacaoSituacaoProps {
  label: Maybe<string>;
  bgColor: string;
  textColor?: string;
  style?: StyleProp<ViewStyle>;
}

export const SolicitacaoSituacao = ({
  label,
  bgColor,
  textColor = colors.gray,
  style,
}: SolicitacaoSituacaoProps) =>
  label ? (
    <CapsuleTag
      label={label}
      smallBorder
      style={[{ backgroundColor: bgColor, maxWidth: '100%' }, style]}
      textStyle={{ color: textColor || colors.white }}
    />
  ) : null;
