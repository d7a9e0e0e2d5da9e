import type { StyleProp, ViewStyle } from 'react-native';
import { colors } from '../theme';
import { CircleButton } from './CircleButton';

export interface EditAndDeleteProps {
  /** What they change and delete, for screen readers. */
  name: string;
  onEdit: () => void;
  onDelete: () => void;
  size?: number;
  /** Of each button. */
  style?: StyleProp<ViewStyle>;
}

/** The two buttons at the end of a row, whose gap keeps them apart. */
export const EditAndDelete = ({ name, onEdit, onDelete, ...look }: EditAndDeleteProps) => (
  <>
    <CircleButton
      {...look}
      accessibilityLabel={`Editar ${name}`}
      backgroundColor={colors.lightGreen}
      icon="pencil-alt"
      onPress={onEdit}
    />
    <CircleButton
      {...look}
      accessibilityLabel={`Excluir ${name}`}
      backgroundColor={colors.lightRedWhite}
      color={colors.red}
      icon="trash"
      onPress={onDelete}
    />
  </>
);
