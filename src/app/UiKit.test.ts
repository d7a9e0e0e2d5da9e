import { contents } from '@/gallery/contents';
import { UiKit } from './UiKit';

test('the gallery shows every component of the kit', () => {
  const shown = contents.flatMap(({ pages }) => pages.flatMap(({ kit = [] }) => kit));
  expect([...shown].sort()).toEqual(Object.keys(UiKit).sort());
});
