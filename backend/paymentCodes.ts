// Codes in the banks' own formats, check digits included. Their bank and host don't exist.

export interface Charge {
  doc: number;
  valor: number;
  due: Date;
}

const BANK = '999';
const REAL = '9';

const digits = (value: number, length: number) => String(value).padStart(length, '0');
const fromRight = (text: string) => [...text].reverse().map(Number);
const sum = (values: number[]) => values.reduce((all, each) => all + each, 0);

function withModulo10(field: string) {
  const products = fromRight(field).map((digit, place) => digit * (place % 2 ? 1 : 2));
  return `${field}${(10 - (sum(fromRight(products.join(''))) % 10)) % 10}`;
}

/** Where there is no single digit, banks write another than the registers of people. */
export function modulo11(text: string, otherwise = 1) {
  const digit = 11 - (sum(fromRight(text).map((each, place) => each * (2 + (place % 8)))) % 11);
  return digit > 9 ? otherwise : digit;
}

/** Banks count days from 1000 to 9999; they last began anew on 22 February 2025. */
function dueFactor(due: Date) {
  const day = Date.UTC(due.getFullYear(), due.getMonth(), due.getDate());
  const days = (day - Date.UTC(2025, 1, 22)) / 86_400_000;
  return 1000 + ((days + 9000) % 9000);
}

/** The 47 digits above a bill's barcode. */
export function barcodeLine({ doc, valor, due }: Charge) {
  const own = `109${digits(doc, 11)}43210567890`;
  const charged = `${dueFactor(due)}${digits(Math.round(valor * 100), 10)}`;
  const fields = [BANK + REAL + own.slice(0, 5), own.slice(5, 15), own.slice(15)];
  return fields.map(withModulo10).join('') + modulo11(BANK + REAL + charged + own) + charged;
}

const field = (id: number, value: string) => digits(id, 2) + digits(value.length, 2) + value;

function crc16(text: string) {
  let crc = 0xffff;
  for (const byte of Buffer.from(text)) {
    crc ^= byte << 8;
    for (let bit = 0; bit < 8; bit++) crc = ((crc << 1) ^ (crc & 0x8000 ? 0x1021 : 0)) & 0xffff;
  }
  return crc.toString(16).toUpperCase().padStart(4, '0');
}

/** What a bank's app takes as "Pix Copia e Cola". */
export function pixCode({ doc, valor }: Charge) {
  const location = `pix.banco.example/qr/v2/cobv/9d36b84fc70b478fb95c${digits(doc, 12)}`;
  const code = [
    field(0, '01'),
    field(1, '12'),
    field(26, field(0, 'br.gov.bcb.pix') + field(25, location)),
    field(52, '0000'),
    field(53, '986'),
    field(54, valor.toFixed(2)),
    field(58, 'BR'),
    field(59, 'CORVIA COOPERATIVA MEDICA'),
    field(60, 'VITORIA'),
    field(62, field(5, '***')),
    '6304',
  ].join('');
  return code + crc16(code);
}
