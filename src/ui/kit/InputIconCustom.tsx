import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Icon, type IconProps } from '../icons/Icon';
import { rgba } from '../rgba';
import { colors } from '../theme';

export interface InputIconCustomProps {
  /** What it gives itself wins over the badge's size and colour. */
  icon: IconProps;
  disabled?: boolean;
  viewStyle?: StyleProp<ViewStyle>;
}

/** The round badge at the right of a date or a choice in the care programme's forms. */
export const InputIconCustom = ({ icon, disabled = false, viewStyle }: InputIconCustomProps) => (
  <View style={[styles.badge, viewStyle]}>
    <Icon color={disabled ? rgba(colors.zelora.black, 0.4) : colors.green} size={15} {...icon} />
  </View>
);

/** The same, for the `right` of an input. */
export const InputIconCustomElement = (
  icon: IconProps,
  viewStyle?: StyleProp<ViewStyle>,
  disabled?: boolean,
) => <InputIconCustom disabled={disabled} icon={icon} viewStyle={viewStyle} />;

const SIZE = 28;

const styles = StyleSheet.create({
  badge: {
    alignItems: 'center',
    backgroundColor: colors.lightGreen,
    borderRadius: 100,
    height: SIZE,
    justifyContent: 'center',
    width: SIZE,
  },
});
