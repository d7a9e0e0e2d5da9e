import { type Answer, file } from './answers';

const PAGE = { width: 595, height: 842, margin: 56 };
const LINE = 20;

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

/** One page with a title and lines of text: small, but a PDF that every viewer opens. */
export function pdf(title: string, lines: string[]): Answer {
  const content = pageContent(title, lines);
  const font = (name: string) =>
    `<< /Type /Font /Subtype /Type1 /BaseFont /${name} /Encoding /WinAnsiEncoding >>`;
  const objects = [
    '<< /Type /Catalog /Pages 2 0 R >>',
    '<< /Type /Pages /Kids [3 0 R] /Count 1 >>',
    `<< /Type /Page /Parent 2 0 R /MediaBox [0 0 ${PAGE.width} ${PAGE.height}] /Contents 4 0 R /Resources << /Font << /Plain 5 0 R /Bold 6 0 R >> >> >>`,
    `<< /Length ${content.length} >>\nstream\n${content}\nendstream`,
    font('Helvetica'),
    font('Helvetica-Bold'),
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
