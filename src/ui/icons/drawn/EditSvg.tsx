import type { PressableProps } from 'react-native';
import type { SvgProps } from 'react-native-svg';
import { Pressable } from '../../kit/Pressable';
import { Drawing } from '../Drawing';
import drawings from '../drawings.json';

export interface EditSvgProps extends Omit<SvgProps, 'onPress'> {
  onPress?: PressableProps['onPress'];
}

export function EditSvg({ onPress, ...rest }: EditSvgProps) {
  const pencil = <Drawing picture={drawings.EditSvg} {...rest} />;
  if (!onPress) return pencil;

  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel="Editar"
      hitSlop={12}
      onPress={onPress}
    >
      {pencil}
    </Pressable>
  );
}
