/*
 * Lays out something to read from top to bottom: picture, sender, title, then the caller's
 * children or else the text with its source, and last a button that opens the source. Parts
 * without a value take no place. Different screens can share this body, so the name of the current
 * route decides which event is logged, if any, when the source is opened.
 */
import { useRoute } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Maybe } from '@/core/maybe';
import { logEvent, logEvName } from '@/core/reports';
import { openLink } from '@/core/util/open';
import { Button } from '@/ui/kit/Button';
import { Text } from '@/ui/Text';
import { colors, space } from '@/ui/theme';
import { Image } from './Image';

export interface DescriptionContentProps {
  title?: Maybe<string>;
  /** Address of the picture. */
  image?: Maybe<string>;
  /** Who sent it, and when. */
  imageSubtitle?: Maybe<string>;
  /**
   * Not shown when children are given.
   */
  text?: Maybe<string>;
  /** Where the text comes from. */
  reference?: Maybe<string>;
  /**
   * Without a reference beside it, the address gives no button.
   */
  referenceUrl?: Maybe<string>;
  /** Stands for the text and its source. */
  children?: ReactNode;
}

/**
 * Keyed by route name. A route that isn't listed here still opens its source, but logs nothing.
 */
const SOURCE_EVENTS = new Map([
  ['DetalhesQuestionario', logEvName.ZL_QUEST_DETALHES_REFERENCE_CLICK],
  ['DetalhesOrientacao', logEvName.ZL_ORIENT_DETALHES_REFERENCE_CLICK],
]);

/** Something to read: picture, title, text and its source. The screen or sheet around it scrolls. */
export function DescriptionContent({
  title,
  image,
  imageSubtitle,
  text,
  reference,
  referenceUrl,
  children,
}: DescriptionContentProps) {
  // useRoute throws outside a navigator's screen, so this component can only be rendered within
  // one.
  const { name } = useRoute();

  function openSource() {
    const event = SOURCE_EVENTS.get(name);
    if (event) logEvent(event);
    // The event has gone out by now, so it counts presses and not pages that really opened.
    void openLink(referenceUrl, 'Não foi possível abrir a fonte, tente novamente');
  }

  // Only null or undefined children fall back to the text. The source button depends on the
  // reference and its address alone, so it also shows beneath children.
  return (
    <View style={styles.body}>
      <Image contentFit="fill" source={{ uri: image }} style={styles.picture} />
      {imageSubtitle ? (
        <View style={styles.sender}>
          <Text look="caption">{imageSubtitle}</Text>
        </View>
      ) : null}
      {title ? (
        <Text accessibilityRole="header" size={20} weight="bold">
          {title}
        </Text>
      ) : null}
      {children ?? (
        <>
          {text ? <Text>{text}</Text> : null}
          {reference ? <Text>{`Fonte: ${reference}.`}</Text> : null}
        </>
      )}
      {reference && referenceUrl ? (
        <Button
          label="acessar fonte"
          onPress={openSource}
          style={styles.source}
          type="lightGreen"
        />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  body: { gap: space.s },
  picture: { borderRadius: 10, height: 229, width: '100%' },
  sender: {
    borderBottomWidth: 1,
    borderColor: colors.borderGrayDark,
    paddingBottom: space.s,
  },
  source: { marginTop: space.s },
});
