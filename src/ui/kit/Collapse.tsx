import { type ReactNode, useState } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { row } from '../theme';
import { CollapseArrow } from './CollapseArrow';
import { Collapsible } from './Collapsible';
import { Touchable } from './Touchable';

export interface CollapseProps {
  /** Always in view; a press on it opens or closes the panel. */
  header: ReactNode;
  /** The least height of the header's row. */
  minHeight: number;
  showArrow?: boolean;
  onPress?: (isOpen: boolean) => void;
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
  arrowStyle?: StyleProp<TextStyle>;
  arrowContainerStyle?: StyleProp<ViewStyle>;
}

/** A panel that starts closed and opens to the height of what it holds, also when that changes. */
export function Collapse({
  header,
  minHeight,
  showArrow = true,
  onPress,
  children,
  style,
  arrowStyle,
  arrowContainerStyle,
}: CollapseProps) {
  const [isOpen, setOpen] = useState(false);
  // Lists have many panels of which few are ever opened.
  const [isNeeded, setNeeded] = useState(false);
  const toggle = () => {
    setNeeded(true);
    setOpen(!isOpen);
    onPress?.(!isOpen);
  };

  return (
    <View style={style}>
      <Touchable
        activeOpacity={1}
        aria-expanded={isOpen}
        onPress={toggle}
        // Its content is there by the end of the press, to unfold from nothing.
        onPressIn={() => setNeeded(true)}
        style={[styles.header, { minHeight }]}
      >
        <View style={styles.content}>{header}</View>
        {showArrow && (
          <CollapseArrow
            containerStyle={[styles.arrow, arrowContainerStyle]}
            inverted={isOpen}
            style={arrowStyle}
          />
        )}
      </Touchable>
      {isNeeded && <Collapsible collapsed={!isOpen}>{children}</Collapsible>}
    </View>
  );
}

const styles = StyleSheet.create({
  header: { ...row },
  content: { flex: 1 },
  arrow: { marginHorizontal: 10 },
});
