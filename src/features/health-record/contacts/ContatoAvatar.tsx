/*
 * Draws a contact as a 50-point circle by falling through three choices: the picture, then up to
 * two initials, then a plain user icon without the circle. A picture that fails to load is
 * remembered by its address, so the next render drops to the initials or the icon.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import type { Maybe } from '@/core/maybe';
import { Icon } from '@/ui/icons/Icon';
import { Avatar } from '@/ui/kit/Avatar';
import { Picture } from '@/ui/Picture';
import { Text } from '@/ui/Text';
import { colors } from '@/ui/theme';

interface ContatoAvatarProps {
  foto?: Maybe<string>;
  /** Gives the initials where there is no picture. */
  nome?: Maybe<string>;
}

/**
 * Splits on runs of whitespace and keeps two words, so "casa de saúde" gives "CD". An empty name
 * gives an empty string.
 */
const iniciaisDe = (nome: string) =>
  nome
    .trim()
    .split(/\s+/)
    .slice(0, 2)
    .map((part) => part.charAt(0).toUpperCase())
    .join('');

/** A contact's picture, or their initials. Without either, just a person. */
export function ContatoAvatar({ foto, nome }: ContatoAvatarProps) {
  // Holds the address that failed rather than a flag, so a foto that changes later gets a try of
  // its own.
  const [broken, setBroken] = useState<string>();
  const picture = foto && foto !== broken ? foto : undefined;
  if (!picture && !nome) return <Icon color={colors.grayLight2} name="user" size={50} />;

  return (
    <Avatar style={styles.circle}>
      {picture ? (
        <Picture
          onError={() => setBroken(picture)}
          source={{ uri: picture }}
          style={styles.picture}
        />
      ) : (
        <Text aria-hidden color={colors.darkestGray} look="label">
          {iniciaisDe(nome ?? '')}
        </Text>
      )}
    </Avatar>
  );
}

const styles = StyleSheet.create({
  circle: {
    width: 50,
    height: 50,
    backgroundColor: colors.white,
    borderColor: colors.lightGray6,
    borderRadius: 25,
    overflow: 'hidden',
  },
  picture: { width: 50, height: 50 },
});
