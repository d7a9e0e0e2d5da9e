import { type ReactNode, useState } from 'react';
import { LayoutAnimation, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Icon, type IconName } from '../icons/Icon';
import { hitSlop } from '../styleGuide';
import { Text } from '../Text';
import { colors, space } from '../theme';
import { PressArea } from './PressArea';
import { Touchable } from './Touchable';

export interface HelperMessageProps {
  text?: string;
  children?: ReactNode;
  /** Written with six digits unless `customBackgroundColor` is given: the background is made of it. */
  color?: string;
  customBackgroundColor?: string;
  icon?: IconName;
  showIcon?: boolean;
  /** The member may fold the text to its first line. */
  closable?: boolean;
  margin?: boolean;
  style?: StyleProp<ViewStyle>;
}

export function HelperMessage({
  text,
  children,
  color = colors.darkRed2,
  customBackgroundColor,
  icon = 'info',
  showIcon = true,
  closable,
  margin = true,
  style,
}: HelperMessageProps) {
  const [collapsed, setCollapsed] = useState(false);

  function collapse(next: boolean) {
    LayoutAnimation.configureNext(LayoutAnimation.create(150, 'easeInEaseOut', 'opacity'));
    setCollapsed(next);
  }

  return (
    <PressArea
      accessibilityHint="Mostra a mensagem inteira"
      onPress={collapsed ? () => collapse(false) : undefined}
      style={[
        styles.notice,
        margin && styles.margin,
        { backgroundColor: customBackgroundColor ?? `${color}20` },
        style,
      ]}
    >
      {showIcon && <Icon name={icon} size={15} color={color} style={styles.icon} />}
      <View style={styles.content}>
        {children ?? (
          <Text
            color={color}
            look="detail"
            numberOfLines={collapsed ? 1 : undefined}
            style={!showIcon && styles.textAlone}
          >
            {text}
          </Text>
        )}
      </View>
      {closable && !collapsed && (
        <Touchable
          accessibilityLabel="Recolher mensagem"
          hitSlop={hitSlop}
          onPress={() => collapse(true)}
          style={styles.close}
        >
          <Icon name="thin-close" size={14} color={color} />
        </Touchable>
      )}
    </PressArea>
  );
}

const styles = StyleSheet.create({
  notice: {
    flexDirection: 'row',
    paddingVertical: 12,
    paddingHorizontal: space.xs,
    borderRadius: 4,
  },
  margin: { marginBottom: space.m },
  icon: { margin: space.xxs, marginHorizontal: space.s },
  content: { flex: 1, paddingRight: space.s },
  textAlone: { paddingLeft: space.s },
  close: { paddingHorizontal: space.s, paddingVertical: 3 },
});
