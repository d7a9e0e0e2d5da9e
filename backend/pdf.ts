import { type Answer, file } from './answers';

const PAGE = { width: 595, height: 842, margin: 56 };
const LINE = 20;
const LINES_A_PAGE = 34;

/** Text as PDF writes it: Latin letters in one byte, brackets and backslashes escaped. */
const text = (line: string) =>
  `(${line
    .replace(/[–—]/g, '-')
    .replace(/[^\x20-\xff]/g, '?')
    .replace(/[\\()]/g, (sign) => `\\${sign}`)})`;

function pageContent(title: string, lines: string[]) {
  const top = PAGE.height - PAGE.margin;
  return [
    `0 0.6 0.365 rg 0 ${top - 24} ${PAGE.width} ${PAGE.margin + 24} re f`,
    `BT 1 g /Bold 18 Tf ${PAGE.margin} ${top} Td ${text(title)} Tj ET`,
    `BT 0.2 g /Plain 12 Tf ${LINE} TL ${PAGE.margin} ${top - 64} Td`,
    ...lines.map((line) => `${text(line)} Tj T*`),
    'ET',
  ].join('\n');
}

/** A page and its content, the objects `number` and the next. */
const page = (content: string, number: number) => [
  `<< /Type /Page /Parent 2 0 R /MediaBox [0 0 ${PAGE.width} ${PAGE.height}] /Contents ${number + 1} 0 R /Resources << /Font << /Plain 3 0 R /Bold 4 0 R >> >> >>`,
  `<< /Length ${content.length} >>\nstream\n${content}\nendstream`,
];

/** Lines of text under a title, on as many pages as they need: a PDF that every viewer opens. */
export function pdf(title: string, lines: string[]): Answer {
  const pages = Array.from({ length: Math.ceil(lines.length / LINES_A_PAGE) || 1 }, (_, index) => ({
    number: 5 + 2 * index,
    content: pageContent(title, lines.slice(index * LINES_A_PAGE, (index + 1) * LINES_A_PAGE)),
  }));
  const font = (name: string) =>
    `<< /Type /Font /Subtype /Type1 /BaseFont /${name} /Encoding /WinAnsiEncoding >>`;
  const kids = pages.map(({ number }) => `${number} 0 R`).join(' ');
  const objects = [
    '<< /Type /Catalog /Pages 2 0 R >>',
    `<< /Type /Pages /Kids [${kids}] /Count ${pages.length} >>`,
    font('Helvetica'),
    font('Helvetica-Bold'),
    ...pages.flatMap(({ content, number }) => page(content, number)),
  ];

  let body = '%PDF-1.4\n';
  const offsets = objects.map((object, index) => {
    const offset = body.length;
    body += `${index + 1} 0 obj\n${object}\nendobj\n`;
    return `${String(offset).padStart(10, '0')} 00000 n \n`;
  });
  const end = [
    `xref\n0 ${objects.length + 1}\n0000000000 65535 f \n${offsets.join('')}`,
    `trailer\n<< /Size ${objects.length + 1} /Root 1 0 R >>\nstartxref\n${body.length}\n%%EOF\n`,
  ];
  return file(new Uint8Array(Buffer.from(body + end.join(''), 'latin1')), 'application/pdf');
}
