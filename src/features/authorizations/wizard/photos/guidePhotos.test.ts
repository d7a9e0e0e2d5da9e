import type { Procedimento } from '../record';
import { type Guia, withoutPhoto, withPhoto, withReading } from './guidePhotos';

const UNREADABLE = { erro: 'Código ilegível' };

/** Reads the next photo of a guide, on which these lines are found. */
function read({ anexos, procedimentos }: Guia, uri: string, found: Procedimento[]) {
  const guia = { anexos: [...anexos, { uri }], procedimentos };
  // The same code may be a text in one place and a number in the other.
  const shown = found.map(({ codigo, ...line }) => ({ ...line, codigo: codigo && Number(codigo) }));
  return withReading(guia, { response: [{ procedimentos: shown }], procedimentos: found }, []);
}

it('takes a line of the wrong guide back with its photo, whatever it was corrected to', () => {
  const wrong = read({ anexos: [], procedimentos: [] }, 'wrong', [{ codigo: '1' }, UNREADABLE]);
  const corrected = wrong.procedimentos.map((line) =>
    line.erro ? { ...line, codigo: '2' } : line,
  );
  const both = read({ ...wrong, procedimentos: [...corrected, { codigo: '3' }] }, 'right', [
    { codigo: '1' },
    { codigo: '4' },
    UNREADABLE,
  ]);
  const codes = ({ procedimentos }: Guia) => procedimentos.map(({ codigo }) => codigo);
  expect(codes(both)).toEqual(['1', '2', '3', '4', undefined]);
  expect(codes(withoutPhoto(both, { uri: 'wrong' }))).toEqual(['1', '3', '4', undefined]);
  expect(codes(withoutPhoto(both, { uri: 'right' }))).toEqual(['1', '2', '3']);
});

it('keeps both photos that were chosen in the place of one', () => {
  const first = withPhoto([{ uri: 'wrong' }, { uri: 'right' }], { uri: 'first' }, 'wrong');
  const both = withPhoto(first, { uri: 'second' }, 'wrong');
  expect(both.map(({ uri }) => uri)).toEqual(['first', 'right', 'second']);
});
