import type { Maybe } from '@/core/maybe';
import { generateAssetsFontCss } from '@/core/util/device';
import { fonts, space } from '@/ui/theme';
import type { Classificacao } from './publication';

export interface PageParts {
  /** The back end's own markup: it goes into the page as it is. */
  html?: Maybe<string>;
  /** A data URL. */
  base64HeaderImg?: Maybe<string>;
  classificacao?: Maybe<Classificacao>;
  textColor?: string;
}

const escaped = (text: string) => text.replace(/[&<>"']/g, (sign) => `&#${sign.charCodeAt(0)};`);

/** Nothing for a text that could say more than a colour. */
const paint = (property: string, color: Maybe<string>) =>
  color && /^[\w\s#(),.%/-]+$/.test(color) ? `${property}: ${color};` : '';

function chipOf({ descricaoClassificacao: label, ...colors }: Classificacao) {
  if (!label) return '';
  const ground = paint('background-color', colors.corFundoClassificacao);
  const ink = paint('color', colors.corTextoClassificacao);
  return `<div class="chip" style="${ground}${ink}">${escaped(label)}</div>`;
}

/**
 * A whole page around a piece of HTML, in need of nothing but the app's font. Its texts are enlarged
 * by `textScale`. It runs no scripts, but the sites do that its links lead to.
 */
export const pageText = (
  { html, base64HeaderImg, classificacao, textColor }: PageParts,
  textScale = 1,
) =>
  `<!DOCTYPE html>
<html lang="pt-BR">
<head>
<meta http-equiv="Content-Security-Policy" content="script-src 'none'">
<meta name="viewport" content="width=device-width, initial-scale=1">
<meta http-equiv="Content-Type" content="text/html; charset=utf-8">
<style>
${generateAssetsFontCss(fonts.corviaSans)}
body { margin: ${space.m}px; font: ${15 * textScale}px/1.4 "${fonts.corviaSans}", sans-serif; overflow-wrap: break-word; }
img { max-width: 100%; height: auto; }
.header { display: block; width: 100%; border-radius: 10px; }
.chip { display: inline-block; margin-top: 8px; padding: 4px 8px; border-radius: 4px; font-size: 0.8em; font-weight: bold; }
</style>
</head>
<body style="${paint('color', textColor)}">
${base64HeaderImg ? `<img class="header" alt="" src="${escaped(base64HeaderImg)}">` : ''}
${chipOf(classificacao ?? {})}
${html ?? ''}
</body>
</html>`;
