import { Answer } from './answers';

const STYLE = `
  * { box-sizing: border-box; }
  body { margin: 0; font: 16px/1.4 system-ui, sans-serif; color: #333; }
  h1, p { margin: 0; }
  h1 { font-size: 22px; }
  main { display: flex; flex-direction: column; gap: 12px; padding: 16px; }
  a { color: #007547; }
`;

/** A page that stands in for another site. Its texts are this back end's own, never a caller's. */
export const webPage = (title: string, body: string) =>
  new Answer(
    200,
    `<!doctype html>
<html lang="pt-BR">
<meta name="viewport" content="width=device-width, initial-scale=1">
<title>${title}</title>
<style>${STYLE}</style>
${body}
</html>`,
    'text/html; charset=utf-8',
  );
