import { isMarkup } from '@/ui/kit/parseHtml';

/**
 * A tag, or a web address that begins the text or follows a blank and belongs to no e-mail. The comma
 * or full stop after its path is the sentence's. A tag's name is taken whole: tried at each length, a
 * long text without a ">" would take minutes.
 */
const TAG_OR_ADDRESS =
  /<(\/?)(\w*)(?!\w)[^<>]*>|(?<=^|\s)(?:https?:\/\/)?[\w-]+(?:\.[\w-]+)+\.?(?::\d+)?(?![\w@-])(?:\/(?:[^\s<]*[^\s<.,;:!?)])?)?/gi;

/** Makes links of the bare addresses in a text that came as HTML. What it holds stays unchecked. */
export function linked(html: string) {
  let isInLink = false;
  return html.replace(TAG_OR_ADDRESS, (found, slash?: string, tag?: string) => {
    if (tag !== undefined) {
      if (tag.toLowerCase() === 'a') isInLink = !slash;
      return found;
    }
    if (isInLink) return found;
    const address = /^https?:\/\//i.test(found) ? found : `http://${found}`;
    return `<a href="${address.replaceAll('"', '&quot;')}">${found}</a>`;
  });
}

/** The same, with the line breaks of a text that has no markup. */
export const htmlOf = (text: string) =>
  isMarkup(text) ? linked(text) : linked(text).replace(/\r?\n/g, '<br>');
