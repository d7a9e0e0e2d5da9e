import {
  Text as NestedText,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import type { Maybe } from '@/core/maybe';
import { openOutside } from '@/platform/openOutside';
import { TextStyleGuide } from '../styleGuide';
import { Text } from '../Text';
import { colors, fonts, space } from '../theme';
import { HtmlPicture } from './HtmlPicture';
import { type Block, readHtml } from './htmlBlocks';

export interface HTMLProps {
  source: { html?: Maybe<string> };
  /** Family and size of all text, whatever the markup says. */
  baseFontStyle?: TextStyle;
  tagPWithMargin?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  /** Names of the inline styles that count; without it, all that the app knows. */
  allowedStyles?: string[];
  /** Without it a link opens outside the app. */
  onLinkPress?: (address: string) => void;
}

type Look = Required<Pick<HTMLProps, 'baseFontStyle' | 'tagPWithMargin' | 'onLinkPress'>>;

/** Draws markup from the back end; what could do harm is left out. */
export function HTML({
  source,
  baseFontStyle = TextStyleGuide,
  tagPWithMargin = false,
  containerStyle,
  allowedStyles,
  onLinkPress = openOutside,
}: HTMLProps) {
  return (
    <View style={containerStyle}>
      <Blocks
        blocks={readHtml(source.html ?? '', allowedStyles)}
        look={{ baseFontStyle, tagPWithMargin, onLinkPress }}
      />
    </View>
  );
}

interface BlocksProps {
  blocks: Block[];
  look: Look;
}

function Blocks({ blocks, look }: BlocksProps) {
  // A markup is read as a whole: a block's place is its identity.
  return blocks.map((block, place) => <BlockView key={String(place)} block={block} look={look} />);
}

function BlockView({ block, look }: { block: Block; look: Look }) {
  switch (block.type) {
    case 'text':
      return (
        <Text style={[look.baseFontStyle, tagStyle(block.tag, look), { textAlign: block.align }]}>
          {block.runs.map(({ text, style, address }, place) => (
            <NestedText
              key={String(place)}
              accessibilityRole={address ? 'link' : undefined}
              onPress={address ? () => look.onLinkPress(address) : undefined}
              style={style}
            >
              {text}
            </NestedText>
          ))}
        </Text>
      );
    case 'list':
      return (
        <View style={styles.list}>
          {block.items.map((item, place) => (
            <View key={String(place)} style={styles.row}>
              <Text style={[look.baseFontStyle, styles.marker]}>{item.marker}</Text>
              <View style={styles.fill}>
                <Blocks blocks={item.blocks} look={look} />
              </View>
            </View>
          ))}
        </View>
      );
    case 'table':
      return (
        <View style={styles.table}>
          {block.rows.map((cells, row) => (
            <View key={String(row)} style={styles.row}>
              {cells.map((cell, column) => (
                <View key={String(column)} style={[styles.cell, { flex: cell.span }]}>
                  <Blocks blocks={cell.blocks} look={look} />
                </View>
              ))}
            </View>
          ))}
        </View>
      );
    case 'image':
      return <HtmlPicture uri={block.uri} description={block.description} />;
    case 'rule':
      return <View style={styles.rule} />;
  }
}

function tagStyle(tag: string, { tagPWithMargin }: Look): TextStyle | undefined {
  if (tag === 'p') return { marginVertical: tagPWithMargin ? space.s : 0 };
  if (tag === 'h1') return styles.title;
  return /^h\d$/.test(tag) ? styles.subtitle : undefined;
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  row: { flexDirection: 'row' },
  title: {
    fontFamily: fonts.corviaSansBold,
    fontSize: 16,
    lineHeight: 18,
    marginVertical: space.s,
  },
  subtitle: { fontFamily: fonts.corviaSansSemiBold, marginVertical: space.s },
  list: { marginVertical: space.s },
  marker: { minWidth: 20, paddingRight: 6 },
  table: {
    marginVertical: space.s,
    borderTopWidth: 1,
    borderLeftWidth: 1,
    borderColor: colors.menuBorderGray,
  },
  cell: {
    padding: 6,
    borderRightWidth: 1,
    borderBottomWidth: 1,
    borderColor: colors.menuBorderGray,
  },
  rule: { height: 1, marginVertical: space.s, backgroundColor: colors.menuBorderGray },
});
