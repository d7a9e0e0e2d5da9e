import { files } from '@/platform/files';
import { share } from '@/platform/share';
import { type HtmlNode, parseHtml } from '@/ui/kit/parseHtml';

interface Conteudo {
  title: string;
  message: string;
  /** Base64 digits alone; empty without a picture. */
  image: string;
}

const fileOf = async (base64: string) => ({
  uri: await files.write('temporary', 'a-compartilhar.jpg', { base64 }),
  name: 'imagem.jpg',
  type: 'image/jpeg',
});

/** Opens the share sheet and resolves when it has closed. It never rejects. */
export async function compartilharConteudo({ title, message, image }: Conteudo) {
  // A full disk keeps back the picture, not the text.
  const file = image ? await fileOf(image).catch(() => undefined) : undefined;
  await share.open({ title, message, file }).catch(() => {});
}

const OWN_LINE = /^(p|div|br|li|tr|h\d|blockquote)$/;

function textOf(node: HtmlNode): string {
  if (typeof node === 'string') return node.replace(/\s+/g, ' ');
  const text = node.children.map(textOf).join('');
  return OWN_LINE.test(node.name) ? `\n${text}\n` : text;
}

/** What a reader sees of a piece of HTML, a line for each paragraph. */
export const plainText = (html: string) =>
  parseHtml(html)
    .map(textOf)
    .join('')
    .replace(/ *\n\s*/g, '\n')
    .trim();
