import { UiKit } from '.';

test('every name of the kit leads to a component', () => {
  const missing = Object.entries(UiKit).filter(([, component]) => !component);
  expect(missing).toEqual([]);
});
