import { screen, waitFor } from '@testing-library/react-native';
import { phone } from '@/platform/phone';
import { backend } from './renderApp';

interface Road {
  /** Fields that decide which way it takes. */
  needs?: string[];
  go(): Promise<void>;
}

/** What names a record, and what no road can be gone without. */
const NEEDED = ['access_token', 'refresh_token', 'usuario', 'id', 'numero', 'codigo'];

/** The back end writes null for what is absent: goes the road with nulls all over its answers. */
export function takesNulls(name: string, { needs = [], go }: Road) {
  const needed = new Set([...NEEDED, ...needs]);

  it.each([1, 2, 3])(`${name}: takes nulls at depth %i of every answer`, async (depth) => {
    backend.rewrite = (answer) => withNulls(answer, depth, needed);
    await go();
    expect(phone.calls('crashReports.error')).toEqual([]);
  });
}

const isRecord = (value: unknown): value is object => typeof value === 'object' && value !== null;

/**
 * Whatever isn't needed is null at that depth of an answer, and so is one more row of each list of
 * records. Lists don't count as a level.
 */
function withNulls(value: unknown, depth: number, needed: Set<string>): unknown {
  if (Array.isArray(value)) {
    const rows = value.map((item) => withNulls(item, depth, needed));
    return value.some(isRecord) ? [...rows, null] : rows;
  }
  if (!isRecord(value)) return value;
  const fields = Object.entries(value).map(([name, field]) => {
    if (depth > 1) return [name, withNulls(field, depth - 1, needed)];
    return [name, needed.has(name) ? field : null];
  });
  return Object.fromEntries(fields);
}

const UNWRITTEN = /\b(null|undefined|NaN)\b/i;

/** Waits for the text, and reads all that stands around it. */
export async function see(text: string | RegExp) {
  // The caption of a field is hidden from screen readers, for the field bears it as its name.
  await waitFor(() => screen.queryAllByLabelText(text)[0] ?? screen.getAllByText(text));
  const found = [
    ...screen.queryAllByText(UNWRITTEN),
    ...screen.queryAllByLabelText(UNWRITTEN),
    ...screen.queryAllByDisplayValue(UNWRITTEN),
  ];
  expect(JSON.stringify(found)).toBe('[]');
}

/** Reads what the app hands to the phone by that call, such as a text to share. */
export async function seeHandedOver(call: string) {
  await waitFor(() => expect(phone.calls(call)).not.toEqual([]));
  expect(JSON.stringify(phone.calls(call))).not.toMatch(UNWRITTEN);
}
