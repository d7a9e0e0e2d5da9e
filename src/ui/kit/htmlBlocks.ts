import type { TextStyle } from 'react-native';
import { fonts } from '../theme';
import { type HtmlElement, type HtmlNode, parseHtml } from './parseHtml';

/** A stretch of text in one look. */
export interface Run {
  text: string;
  style: TextStyle;
  /** Where a press leads. */
  address?: string;
}

export type Block =
  | { type: 'text'; tag: string; align?: TextStyle['textAlign']; runs: Run[] }
  | { type: 'list'; items: { marker: string; blocks: Block[] }[] }
  | { type: 'table'; rows: { span: number; blocks: Block[] }[][] }
  | { type: 'image'; uri: string; description?: string }
  | { type: 'rule' };

/** What a text takes from the elements around it. */
interface Place extends Omit<Run, 'text'> {
  tag: string;
  align?: TextStyle['textAlign'];
  allowedStyles?: string[];
}

/*
 * Markup from outside is never handed on. What is drawn is built from what is known here, so
 * scripts, frames and event handlers have no way through, and addresses and styles get in only
 * when they have a known form.
 */
const DROPPED = words(
  'audio canvas embed frame frameset head iframe input math noscript object script select style svg template textarea title video',
);
const BLOCKS = words(
  'address article aside blockquote body center dd details div dl dt fieldset figcaption figure footer form h1 h2 h3 h4 h5 h6 header html legend li main nav p pre section summary td th',
);
const LINK = /^(https?|mailto|tel|whatsapp):/i;
const PICTURE = /^(https?:|data:image\/(png|jpe?g|gif|webp);)/i;
const COLOR = /^(#[\da-f]{3,8}|[a-z]+|rgba?\([\d\s.,%]+\))$/i;
const ALIGN = /^(left|center|right|justify)$/;

const bold: TextStyle = { fontFamily: fonts.corviaSansBold };
const italic: TextStyle = { fontStyle: 'italic' };
const underline: TextStyle = { textDecorationLine: 'underline' };
const strike: TextStyle = { textDecorationLine: 'line-through' };
const TAG_STYLES: Record<string, TextStyle | undefined> = {
  b: bold,
  strong: bold,
  th: bold,
  i: italic,
  em: italic,
  u: underline,
  ins: underline,
  s: strike,
  strike,
  del: strike,
};

/** Reads markup into what the app can draw. `allowedStyles` names the inline styles that count. */
export function readHtml(html: string, allowedStyles?: string[]): Block[] {
  return readBlocks(parseHtml(html), { tag: 'div', style: {}, allowedStyles });
}

function readBlocks(nodes: HtmlNode[], place: Place): Block[] {
  const page = new Page();
  for (const node of nodes) readNode(node, place, page);
  return page.end();
}

function readNode(node: HtmlNode, outside: Place, page: Page) {
  if (typeof node === 'string') {
    page.addText(node.replace(/[ \t\r\n\f]+/g, ' '), outside);
    return;
  }
  if (DROPPED.has(node.name)) return;

  const place = placeInside(node, outside);
  switch (node.name) {
    case 'br':
      page.addText('\n', place);
      break;
    case 'hr':
      page.add({ type: 'rule' });
      break;
    case 'img':
      if (PICTURE.test(node.attributes.src ?? '')) {
        page.add({
          type: 'image',
          uri: node.attributes.src ?? '',
          description: node.attributes.alt,
        });
      }
      break;
    case 'ul':
    case 'ol':
      page.add({ type: 'list', items: readItems(node, place) });
      break;
    case 'table':
      page.add({ type: 'table', rows: readRows(node, place) });
      break;
    default:
      if (BLOCKS.has(node.name)) page.endText();
      for (const child of node.children) readNode(child, place, page);
      if (BLOCKS.has(node.name)) page.endText();
  }
}

function readItems(list: HtmlElement, place: Place) {
  return elementsIn(list).map((item, index) => ({
    marker: list.name === 'ol' ? `${index + 1}.` : '•',
    blocks: readBlocks([item], place),
  }));
}

function readRows(table: HtmlElement, place: Place): { span: number; blocks: Block[] }[][] {
  return elementsIn(table).flatMap((child) => {
    if (child.name !== 'tr') return readRows(child, place);
    const cells = elementsIn(child).map((cell) => ({
      span: Number(cell.attributes.colspan) || 1,
      blocks: readBlocks([cell], place),
    }));
    return [cells];
  });
}

function elementsIn({ children }: HtmlElement): HtmlElement[] {
  return children.filter((child) => typeof child === 'object').filter(isShown);
}

const isShown = ({ name }: HtmlElement) => !DROPPED.has(name);

function placeInside({ name, attributes }: HtmlElement, place: Place): Place {
  const css = readCss(attributes.style, place.allowedStyles);
  const address = name === 'a' ? attributes.href?.trim() : undefined;
  const isLink = address !== undefined && LINK.test(address);
  const align = css['text-align'] ?? attributes.align ?? (name === 'center' ? name : '');
  return {
    ...place,
    tag: BLOCKS.has(name) ? name : place.tag,
    align: ALIGN.test(align) ? (align as Place['align']) : place.align,
    style: { ...place.style, ...TAG_STYLES[name], ...(isLink && underline), ...textStyle(css) },
    address: isLink ? address : place.address,
  };
}

type Css = Record<string, string | undefined>;

function readCss(text = '', allowed?: string[]): Css {
  const rules = text.split(';').map((rule) => {
    const [name = '', value = ''] = rule.split(':');
    return [name.trim().toLowerCase(), value.trim()] as const;
  });
  return Object.fromEntries(rules.filter(([name]) => !allowed || allowed.includes(name)));
}

function textStyle(css: Css): TextStyle {
  const { color = '', 'background-color': backgroundColor = '' } = css;
  const decoration = css['text-decoration'] ?? css['text-decoration-line'] ?? '';
  return {
    ...(/^(bold|[6-9]00)/.test(css['font-weight'] ?? '') && bold),
    ...(css['font-style'] === 'italic' && italic),
    ...(decoration.includes('underline') && underline),
    ...(decoration.includes('line-through') && strike),
    ...(COLOR.test(color) && { color }),
    ...(COLOR.test(backgroundColor) && { backgroundColor }),
  };
}

/** Collects blocks and puts running text into paragraphs, with blanks folded as browsers do. */
class Page {
  private blocks: Block[] = [];
  private text?: Extract<Block, { type: 'text' }>;

  addText(text: string, { tag, align, style, address }: Place) {
    this.text ??= { type: 'text', tag, align, runs: [] };
    const { runs } = this.text;
    const before = runs.at(-1)?.text ?? '\n';
    const folded = /[ \n]$/.test(before) ? text.replace(/^ /, '') : text;
    if (folded) runs.push({ text: folded, style, address });
  }

  add(block: Block) {
    this.endText();
    this.blocks.push(block);
  }

  /** A blank or a single line break at the end of a paragraph takes no room. */
  endText() {
    const runs = this.text?.runs ?? [];
    const last = runs.at(-1);
    if (last) last.text = last.text.replace(/[ \n]$/, '');
    if (this.text && runs.some((run) => run.text)) this.blocks.push(this.text);
    this.text = undefined;
  }

  end(): Block[] {
    this.endText();
    return this.blocks;
  }
}

function words(text: string): Set<string> {
  return new Set(text.split(' '));
}
