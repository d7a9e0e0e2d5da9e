import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { IconName } from '../icons/Icon';
import { HeaderTextStyleGuide, TextCenter, TextUppercase } from '../styleGuide';
import { Text } from '../Text';
import { colors, paddingModal, row, space } from '../theme';
import { HeaderButtonIcon } from './HeaderButtonIcon';
import { useGoBack } from './useGoBack';

export interface HeaderProps {
  label?: string;
  /** "arrow" goes back at the left, "close" closes at the right, "modalBottom" heads a sheet. */
  type?: 'arrow' | 'close' | 'modalBottom';
  /** What arrow and close icon do instead of going back. */
  close?: () => void;
  blank?: boolean;
  /** Round top corners. */
  modal?: boolean;
  /** Whether the bar stands below the status bar already. */
  fullscreen?: boolean;
  customStyles?: { header?: StyleProp<ViewStyle>; icon?: StyleProp<TextStyle> };
  rightIcon?: { name: IconName; onPress: () => void };
}

/** The fixed bar of older screens and of pages over the screen. */
export function Header({
  label = '',
  type,
  close,
  blank = false,
  modal = false,
  fullscreen = false,
  customStyles,
  rightIcon,
}: HeaderProps) {
  const { top } = useSafeAreaInsets();
  const goBack = useGoBack();
  const leave = close ?? goBack;
  const isSheet = type === 'modalBottom';

  return (
    <View
      style={[
        isSheet || blank ? styles.blankContainer : styles.container,
        (isSheet || modal) && styles.borderTopRadius,
        isSheet && styles.modalBottom,
        { paddingTop: isSheet ? 10 : fullscreen ? 0 : top },
        customStyles?.header,
      ]}
    >
      <View style={styles.content}>
        {!isSheet && (
          <View style={styles.iconContainer}>
            {type === 'arrow' && (
              <HeaderButtonIcon name="arrow-back" onPress={leave} style={customStyles?.icon} />
            )}
          </View>
        )}
        <View
          style={isSheet ? styles.headerTitlePlacementBottomModal : styles.headerTitlePlacement}
        >
          {label ? (
            <Text
              accessibilityRole="header"
              // The longest of our own titles needs three with large texts on a small phone.
              numberOfLines={3}
              style={[HeaderTextStyleGuide, TextUppercase, !isSheet && TextCenter]}
            >
              {label}
            </Text>
          ) : null}
        </View>
        <View style={styles.iconContainerRight}>
          {(type === 'close' || isSheet) && (
            <HeaderButtonIcon name="close" onPress={leave} style={customStyles?.icon} />
          )}
          {rightIcon && <HeaderButtonIcon {...rightIcon} style={customStyles?.icon} />}
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  container: {
    backgroundColor: colors.darkWhite,
    borderBottomColor: colors.lightGray,
    borderBottomWidth: 1,
    paddingHorizontal: space.m,
  },
  blankContainer: {
    backgroundColor: colors.white,
    marginBottom: -1,
    paddingHorizontal: space.m,
  },
  content: {
    ...row,
    minHeight: 50,
    justifyContent: 'space-between',
  },
  headerTitlePlacement: { alignItems: 'center', flex: 1, paddingVertical: space.xs },
  headerTitlePlacementBottomModal: { alignItems: 'flex-start', flex: 1 },
  iconContainer: { height: 45, justifyContent: 'center', width: 45 },
  iconContainerRight: {
    ...row,
    gap: space.m,
    height: 45,
    justifyContent: 'flex-end',
    marginRight: -space.xxs,
    minWidth: 45,
  },
  borderTopRadius: { borderTopLeftRadius: 20, borderTopRightRadius: 20 },
  modalBottom: { ...paddingModal, paddingBottom: 5 },
});
