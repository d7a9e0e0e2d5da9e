type Row = Record<string, unknown>;

const isRow = (value: unknown): value is Row =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

const WIDTH = 30;

/** Codes such as "ATIVO", "NoticiasPage" or "C 77" are as long as their columns. */
const isWords = (text: string) => /^\p{Lu}(\p{Ll}+|[^\d<]* [^\d<]*)$/u.test(text);
const isDate = (value: unknown) =>
  typeof value === 'string' && /^(\d\d\/\d\d\/\d{4}|\d{4}-?\d\d-?\d\d)(\D|$)/.test(value);

const DATES = /^(data|dt|ts|validade|vigencia|nascimento)/;
const PHONES = /^(telefone|celular)(?!.*(Label|Mascara))/;

/** Of a text that says something. */
const written = (column: string, text: string) =>
  PHONES.test(column) && /^[1-9]\d{9,10}$/.test(text.replace(/\D/g, ''))
    ? text.replace(/\D/g, '').replace(/^(..)(.+)(....)$/, '0$1-$2-$3')
    : isWords(text)
      ? text.padEnd(WIDTH)
      : text;

/** What stands in a column that says nothing. `usual` is what another row has there. */
function filler(column: string, value: unknown, usual: unknown) {
  if (isDate(usual)) return String(usual).replace(/\d/g, '0');
  if (DATES.test(column)) return '00/00/0000';
  if (value !== '') return value;
  return PHONES.test(column) ? '-' : ' ';
}

/**
 * Stands between the app and what the resources know of one member, as a register that is decades
 * old does: words are padded to the width of their column, phones have a dash and a zero before
 * their area code, and no column is empty. What the member has sent stays as they wrote it.
 */
export class OldRegister {
  private readonly meant = new Map<string, string>();
  private readonly sent = new Set<string>();

  answer(value: unknown, column = '', usual?: unknown): unknown {
    if (Array.isArray(value)) {
      const row = Object.assign({}, ...value.filter(isRow));
      return value.map((each) => this.answer(each, column, row));
    }
    if (isRow(value)) {
      const others = isRow(usual) ? usual : {};
      const dates = Object.keys(others).filter((name) => isDate(others[name]));
      const columns = new Set([...Object.keys(value), ...dates]);
      return Object.fromEntries(
        [...columns].map((name) => [name, this.answer(value[name], name, others[name])]),
      );
    }
    if (value === '' || value == null) return filler(column, value, usual);
    if (typeof value !== 'string' || this.sent.has(value)) return value;
    const text = written(column, value);
    this.meant.set(text, value);
    return text;
  }

  /** What the resources are to understand by what the app sends. */
  understand<Sent>(value: Sent): Sent;
  understand(value: unknown): unknown {
    if (value instanceof FormData) {
      const form = new FormData();
      for (const [name, part] of value) form.append(name, this.understand(part) as string);
      return form;
    }
    if (value instanceof Blob) return value;
    if (Array.isArray(value)) return value.map((each) => this.understand(each));
    if (isRow(value))
      return Object.fromEntries(
        Object.entries(value).map(([name, field]) => [name, this.understand(field)]),
      );
    if (typeof value !== 'string') return value;
    const own = this.meant.get(value);
    if (own === undefined) this.sent.add(value);
    return own ?? value;
  }
}
