/*
 * Shows HTML in a bordered box under a fixed sender label and, where expandable, folds it to a set
 * height. The inner view reports its laid-out height, which decides whether the text counts as
 * long. That and the open state together decide the clipping, the fade over the cut edge and the
 * link that toggles them.
 */
import { useState } from 'react';
import { Image, LayoutAnimation, StyleSheet, View } from 'react-native';
import type { Maybe } from '@/core/maybe';
import { images } from '@/ui/images';
import { HTML } from '@/ui/kit/HTML';
import { Link } from '@/ui/kit/Link';
import { Text } from '@/ui/Text';
import { colors, fonts, space } from '@/ui/theme';
import { asHtml } from '../messages/asHtml';

/**
 * Serves as both the clip height and the threshold, so the link appears just when something is cut
 * off: a height of 100 hides nothing, 101 does.
 */
const FOLDED = 100;

interface CaixaMensagemProps {
  html: Maybe<string>;
  /** A long text shows its beginning, and the rest at a press. */
  expandable?: boolean;
}

/** What the cooperative wrote. */
export function CaixaMensagem({ html, expandable = true }: CaixaMensagemProps) {
  const [isLong, setLong] = useState(false);
  const [isOpen, setOpen] = useState(false);
  // Holds before the height is known as well, so a long text doesn't flash at full size first; a
  // short one stays under the limit and looks the same.
  const isFolded = expandable && !isOpen;

  function toggle() {
    // Has to come before the state change, since it animates the next layout only.
    LayoutAnimation.configureNext(LayoutAnimation.create(250, 'easeInEaseOut', 'opacity'));
    setOpen(!isOpen);
  }

  return (
    <View style={styles.box}>
      <Text color={colors.grayLight} look="label">
        Corvia:
      </Text>
      <View style={isFolded && styles.folded}>
        <View
          onLayout={({ nativeEvent }) => setLong(nativeEvent.layout.height > FOLDED)}
          testID="mensagem"
        >
          <HTML source={{ html: asHtml(html) }} />
        </View>
        {isFolded && isLong && (
          <Image
            accessible={false}
            resizeMode="stretch"
            source={images.fadeBottomLiberacaoGuiaMsg}
            style={styles.fade}
          />
        )}
      </View>
      {expandable && isLong && (
        <Link
          config={{ ...LINK, color: isOpen ? colors.purple : colors.green }}
          label={isOpen ? 'Ver menos' : 'Ver toda mensagem'}
          onPress={toggle}
        />
      )}
    </View>
  );
}

const LINK = {
  size: 14,
  fontFamily: fonts.corviaSansSemiBold,
  backgroundColor: colors.darkWhite,
  onClickBackgroundColor: colors.darkWhite,
};

const styles = StyleSheet.create({
  box: {
    backgroundColor: colors.darkWhite,
    borderColor: colors.lightGray,
    borderRadius: 8,
    borderWidth: 1,
    gap: space.s,
    padding: space.m,
  },
  folded: { maxHeight: FOLDED, overflow: 'hidden' },
  fade: { bottom: 0, height: 40, position: 'absolute', width: '100%' },
});
