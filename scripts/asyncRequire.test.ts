import path from 'node:path';
import importModule from '../config/asyncRequire';

declare const __d: (run: () => void, id: number, dependencies: number[]) => void;

jest.mock('expo/internal/async-require-module', () => (id: number) => {
  return Promise.resolve(Reflect.get(globalThis, '__r').importAll(id));
});

// The loader of phones.
const expo = path.dirname(require.resolve('expo/package.json'));
Object.assign(globalThis, { __METRO_GLOBAL_PREFIX__: '' });
require(require.resolve('@expo/cli/build/metro-require/require', { paths: [expo] }));

test('a module that throws as it first runs fails its import, and nothing else', async () => {
  const fault = new Error('broken');
  const end = jest.fn();
  ErrorUtils.setGlobalHandler(end);
  __d(
    () => {
      throw fault;
    },
    1,
    [],
  );
  await expect(importModule(1)).rejects.toBe(fault);
  expect(end).not.toHaveBeenCalled();
  expect(ErrorUtils).toBeDefined();
});
