import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { Maybe } from '@/core/maybe';
import { Icon } from '../icons/Icon';
import { TextStyleGuide } from '../styleGuide';
import { Text } from '../Text';
import { colors, fonts } from '../theme';

export interface AvatarProps {
  name?: Maybe<string>;
  size?: { width: number; height: number };
  color?: 'transparent' | 'white' | 'darkWhite' | 'solid';
  /** "edit" adds a pencil at the lower right. */
  type?: 'edit';
  /** Stands in place of the initials: a photo. */
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** A person's initials in a circle. */
export function Avatar({ name, size, color = 'transparent', type, children, style }: AvatarProps) {
  return (
    <View style={[styles.circle, backgrounds[color], size, style]}>
      {children ??
        (name ? (
          // The name itself stands beside them.
          <Text aria-hidden style={[styles.initials, color === 'white' && styles.onColor]}>
            {UserInitial(name)}
          </Text>
        ) : (
          <Icon name="user-inline" size={16} color={colors.grayLight2} />
        ))}
      {type === 'edit' && (
        <View style={styles.badge}>
          <Icon name="pencil-edit" size={12} color={colors.grayLight} />
        </View>
      )}
    </View>
  );
}

export function UserFirstName(name?: Maybe<string>): string {
  return name?.split(' ')[0] ?? '';
}

/** Initials of the first and the last name, or the first two letters of an only one. */
export function UserInitial(name?: Maybe<string>): string {
  const parts = (name ?? '').trim().split(/\s+/);
  const [first = ''] = parts;
  const last = parts.length > 1 ? parts.at(-1) : undefined;
  return (last ? first.charAt(0) + last.charAt(0) : first.slice(0, 2)).toUpperCase();
}

const border = { borderWidth: 1, borderColor: colors.menuBorderGray };

const backgrounds = StyleSheet.create({
  transparent: border,
  white: { backgroundColor: `${colors.white}30` },
  darkWhite: { ...border, backgroundColor: colors.darkWhite },
  solid: { backgroundColor: `${colors.gray}10` },
});

const styles = StyleSheet.create({
  circle: {
    width: 45,
    height: 45,
    borderRadius: 22,
    alignItems: 'center',
    justifyContent: 'center',
  },
  initials: {
    ...TextStyleGuide,
    fontFamily: fonts.corviaSansSemiBold,
    fontSize: 12,
    textAlign: 'center',
    color: colors.gray,
  },
  onColor: { color: colors.white, opacity: 0.5 },
  badge: {
    position: 'absolute',
    bottom: -6,
    right: -3,
    width: 22,
    height: 22,
    borderRadius: 11,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.white,
  },
});
