import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { capitalizeString } from '@/core/format';
import type { Maybe } from '@/core/maybe';
import { Icon } from '../icons/Icon';
import { Text } from '../Text';
import { colors, row, space } from '../theme';
import { Avatar } from './Avatar';
import { CardNumber, TipoUsuario } from './CardNumber';
import { PressArea } from './PressArea';
import { Shadow } from './Shadow';

type DrawnType = 'default' | 'select' | 'verified';

export interface UserCardProps {
  /** "custom" shows `view` alone. */
  type: DrawnType | 'custom';
  name?: Maybe<string>;
  cardNumber?: Maybe<string>;
  /** How the person belongs to the member, such as "Titular". */
  dependent?: Maybe<string>;
  tipoUsuario?: Maybe<string>;
  description?: Maybe<string>;
  /** Stands below the person, inside the card. */
  after?: ReactNode;
  avatar?: boolean;
  shadow?: boolean;
  /** Takes the place of the mark at the right. */
  icon?: ReactNode;
  onPress?: () => void;
  /** What a press leads to, for screen readers. */
  accessibilityHint?: string;
  disabled?: boolean;
  nameStyle?: StyleProp<TextStyle>;
  contentStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
  view?: ReactNode;
}

/** A person with a member card. */
export function UserCard({ type, view, ...props }: UserCardProps) {
  return type === 'custom' ? view : <PersonCard type={type} {...props} />;
}

function PersonCard({
  type,
  name,
  cardNumber,
  dependent,
  tipoUsuario,
  description,
  after,
  avatar = true,
  shadow = true,
  icon,
  onPress,
  accessibilityHint,
  disabled,
  nameStyle,
  contentStyle,
  style,
}: Omit<UserCardProps, 'type' | 'view'> & { type: DrawnType }) {
  return (
    <View style={style}>
      <Shadow distance={shadow && type !== 'select' ? undefined : 0} style={styles.frame}>
        <PressArea
          accessibilityHint={accessibilityHint}
          onPress={onPress}
          disabled={disabled}
          style={[type === 'default' && styles.defaultArea, contentStyle]}
        >
          <View style={styles.panel}>
            {avatar && (
              <Avatar
                color="solid"
                size={type === 'select' ? smallAvatar : undefined}
                style={styles.avatar}
              />
            )}
            <View style={styles.person}>
              <Text look="strong" weight="bold" style={nameStyle}>
                {capitalizeString(name)}
              </Text>
              {description ? (
                <Text
                  color={colors.gray}
                  look="footnote"
                  numberOfLines={1}
                  style={type === 'default' && styles.defaultDescription}
                >
                  {description}
                </Text>
              ) : null}
              {cardNumber != null && <CardNumber number={cardNumber} />}
              {tipoUsuario ? <TipoUsuario tipo={tipoUsuario} /> : null}
              {dependent ? (
                <Text numberOfLines={1} style={type === 'default' && styles.defaultDependent}>
                  {dependent}
                </Text>
              ) : null}
            </View>
            {icon ?? <Mark type={type} pressable={Boolean(onPress)} />}
          </View>
          {after ? <View style={styles.after}>{after}</View> : null}
        </PressArea>
      </Shadow>
    </View>
  );
}

function Mark({ type, pressable }: { type: DrawnType; pressable: boolean }) {
  if (type === 'verified') return <Icon name="check-circle" size={18} color={colors.green} />;
  if (!pressable) return null;
  return (
    <Icon
      name={type === 'select' ? 'chevron-down' : 'arrow-right'}
      size={14}
      color={colors.green}
    />
  );
}

const smallAvatar = { width: 38, height: 38 };

const styles = StyleSheet.create({
  frame: { marginBottom: space.m, borderRadius: 8, backgroundColor: colors.white },
  defaultArea: { margin: 7, backgroundColor: colors.white },
  panel: {
    ...row,
    paddingVertical: space.s,
    paddingHorizontal: space.m,
    borderRadius: 8,
    backgroundColor: colors.darkWhite,
  },
  avatar: { marginRight: space.m },
  person: { flex: 1, marginRight: space.m },
  defaultDescription: { marginTop: space.xxs, marginBottom: space.xs },
  defaultDependent: { marginVertical: space.xxs },
  after: { marginTop: 5 },
});
