import { decodeCharacterReferences } from '@/core/format/characterReferences';

export interface HtmlElement {
  name: string;
  attributes: Partial<Record<string, string>>;
  children: HtmlNode[];
}

/** A text, or an element with what stands in it. */
export type HtmlNode = string | HtmlElement;

/**
 * Comments, elements whose content is no markup, declarations, then tags: slash, name, attributes.
 * What can't be a name makes no tag: people write "<maria@exemplo.com>". A tag that isn't closed before
 * the next "<" is text, too. Without that rule each "<" would be followed to the end, and a long text
 * would take minutes.
 */
const TOKEN =
  /<!--.*?(?:-->|$)|<(script|style|textarea|title|iframe|noembed|noframes|xmp)(?=[\s/>]).*?(?:<\/\1\s*>|$)|<[!?][^<>]*>|<(\/?)([a-z][\w-]*(?::[\w-]+)?)(?=[\s/>])((?:"[^"]*"|'[^']*'|[^"'<>])*)>/gis;
const TAG = /<\/?([a-z][\w-]*(?::[\w-]+)?)[\s/>]/gi;
const ATTRIBUTE = /([^\s=/"']+)(?:\s*=\s*(?:"([^"]*)"|'([^']*)'|([^\s"']+)))?/g;

/**
 * People write "Envie o <CPF>", too, so only these make tags, and names with a colon, as word processors
 * have them. "data" and "menu" are missing on purpose: they are words here, and hardly ever markup.
 */
const NAMES = new Set(
  `a abbr acronym address applet area article aside audio b base bdi bdo big blockquote body br button
  canvas caption center cite code col colgroup datalist dd del details dfn dialog dir div dl dt em embed
  fieldset figcaption figure font footer form frame frameset h1 h2 h3 h4 h5 h6 head header hgroup hr html
  i iframe img input ins kbd label legend li link main map mark marquee math meta meter nav nobr noembed
  noframes noscript object ol optgroup option output p param picture pre progress q rp rt ruby s samp
  script section select small source span strike strong style sub summary sup svg table tbody td template
  textarea tfoot th thead time title tr track tt u ul var video wbr xmp`.split(/\s+/),
);

const isTag = (name: string) => name.includes(':') || NAMES.has(name.toLowerCase());

const EMPTY = new Set('area base br col embed hr img input link meta source track wbr'.split(' '));

/** No text needs more. What stands deeper stays, but in the last of these: readers recurse. */
const DEEPEST = 100;

/** Elements whose end tag may be missing, by what begins after them. */
const ENDED_BY: Partial<Record<string, string[]>> = {
  dd: ['dd', 'dt'],
  dt: ['dd', 'dt'],
  li: ['li'],
  p: ['p'],
  td: ['td', 'th'],
  th: ['td', 'th'],
  tr: ['td', 'th', 'tr'],
};

/** Whether a text brings markup. What was typed as plain text has lines of its own to keep. */
export function isMarkup(text: string) {
  for (const [, name = ''] of text.matchAll(TAG)) if (isTag(name)) return true;
  return false;
}

/** Reads markup as texts and elements, however carelessly it was written. */
export function parseHtml(html: string): HtmlNode[] {
  const root: HtmlElement = { name: '', attributes: {}, children: [] };
  let open = [root];
  let end = 0;

  const add = (node: HtmlNode) => open.at(-1)?.children.push(node);
  const addText = (text: string) => text && add(decodeCharacterReferences(text));

  for (const token of html.matchAll(TOKEN)) {
    const [, , slash, tag, attributes = ''] = token;
    if (tag && !isTag(tag)) continue;

    addText(html.slice(end, token.index));
    end = token.index + token[0].length;
    if (!tag) continue;
    const name = tag.toLowerCase();
    if (slash) {
      const opened = open.findLastIndex((element) => element.name === name);
      if (opened > 0) open = open.slice(0, opened);
      continue;
    }
    while (ENDED_BY[name]?.includes(open.at(-1)?.name ?? '')) open.pop();
    const element = { name, attributes: readAttributes(attributes), children: [] };
    add(element);
    if (!EMPTY.has(name) && open.length < DEEPEST) open.push(element);
  }
  addText(html.slice(end));
  return root.children;
}

function readAttributes(text: string): HtmlElement['attributes'] {
  const attributes = Array.from(text.matchAll(ATTRIBUTE), ([, name = '', ...values]) => {
    const value = values.find((each) => each !== undefined) ?? '';
    return [name.toLowerCase(), decodeCharacterReferences(value)] as const;
  });
  return Object.fromEntries(attributes);
}
