import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import Animated, { FadeIn } from 'react-native-reanimated';
import { capitalizeString, formatDate } from '@/core/format';
import { say } from '@/core/say';
import { links } from '@/platform/links';
import { schemeOf } from '@/platform/schemes';
import { HTML } from '@/ui/kit/HTML';
import { Touchable } from '@/ui/kit/Touchable';
import { Spoken } from '@/ui/Spoken';
import { TextStyleGuide } from '@/ui/styleGuide';
import { Text } from '@/ui/Text';
import { colors, space } from '@/ui/theme';
import { Attachment } from './Attachment';
import { htmlOf } from './linked';
import { type MensagemData, type RespostaRapida, textOf } from './records';

interface MensagemProps {
  data: MensagemData;
  /** A quick reply was pressed. */
  onSubmit?: (chosen: RespostaRapida) => void;
  style?: StyleProp<ViewStyle>;
  elementsStyle?: { container?: StyleProp<ViewStyle>; text?: StyleProp<TextStyle> };
  disableAnimation?: boolean;
}

/** One item of a conversation: from the other side at the left, the member's own at the right. */
export function Mensagem({ data, disableAnimation = false, ...looks }: MensagemProps) {
  if (data.status === 'SPACER') return <View style={styles.spacer} />;
  return (
    <Animated.View
      entering={disableAnimation ? undefined : FadeIn.duration(250)}
      style={[styles.item, data.received ? styles.left : styles.right]}
    >
      <Bubble data={data} style={looks.style} />
      <Replies data={data} {...looks} />
      <Footer data={data} />
    </Animated.View>
  );
}

function Bubble({ data, style }: Pick<MensagemProps, 'data' | 'style'>) {
  const { received, elements, file } = data;
  const text = textOf(data);
  const html = received && (elements?.body || htmlOf(text));
  if (!html && !text && !file) return null;

  return (
    <View style={[styles.bubble, received ? styles.received : styles.own, style]}>
      <Spoken>{received ? 'Mensagem recebida:' : 'Sua mensagem:'}</Spoken>
      {html ? (
        <HTML baseFontStyle={receivedText} onLinkPress={openLink} source={{ html }} />
      ) : (
        text !== '' && <Text>{text}</Text>
      )}
      {file ? <Attachment item={data} /> : null}
    </View>
  );
}

const SCHEMES = ['http', 'https', 'mailto', 'tel'];

/** Nobody vouches for what is written in a chat. */
function openLink(address: string) {
  const tellNotOpened = () => say('error', 'Não foi possível abrir este link');
  if (SCHEMES.includes(schemeOf(address) ?? '')) links.open(address, 'text').catch(tellNotOpened);
  else tellNotOpened();
}

const Replies = ({ data, onSubmit, elementsStyle }: MensagemProps) =>
  data.elements?.items?.map((reply) => (
    <Touchable
      key={`${reply.title} ${reply.value}`}
      onPress={() => onSubmit?.(reply)}
      style={[styles.reply, elementsStyle?.container]}
    >
      <Text color={colors.green} look="strong" style={[styles.replyText, elementsStyle?.text]}>
        {reply.title}
      </Text>
    </Touchable>
  ));

function Footer({ data: { received, userName, timestamp } }: Pick<MensagemProps, 'data'>) {
  const time = formatDate(new Date(Number(timestamp || Number.NaN) * 1000), 'HH:mm');
  const name = received ? '' : capitalizeString(userName);
  return (
    <Text look="footnote" style={styles.footer}>
      {[name, time].filter(Boolean).join(' • ')}
    </Text>
  );
}

const CORNER = 16;

const styles = StyleSheet.create({
  spacer: {
    alignSelf: 'center',
    backgroundColor: colors.borderGrayDark,
    height: 1,
    marginBottom: 10,
    marginTop: 26,
    width: '90%',
  },
  item: { marginTop: space.m, maxWidth: '95%' },
  left: { alignItems: 'flex-start', alignSelf: 'flex-start' },
  right: { alignItems: 'flex-end', alignSelf: 'flex-end' },
  bubble: {
    borderRadius: CORNER,
    gap: space.s,
    // A long address would be wider than the screen.
    maxWidth: '100%',
    padding: space.m,
    paddingVertical: 12,
  },
  received: { backgroundColor: colors.green, borderBottomLeftRadius: 0 },
  own: { backgroundColor: colors.lightGray, borderBottomRightRadius: 0 },
  reply: {
    alignItems: 'center',
    borderColor: colors.green,
    borderRadius: CORNER,
    borderWidth: 1,
    justifyContent: 'center',
    marginTop: space.s,
    maxWidth: '100%',
    minHeight: 44,
    paddingHorizontal: space.m,
    paddingVertical: space.s,
  },
  replyText: { maxWidth: '100%' },
  footer: { color: colors.grayLight, marginTop: space.xs },
});

const receivedText = { ...TextStyleGuide, color: colors.white };
