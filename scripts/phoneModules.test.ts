import { readFileSync } from 'node:fs';
import { createContext, runInContext } from 'node:vm';
import { setUpOnDemand } from '../config/setUpOnDemand';

const loader = readFileSync(require.resolve('metro-runtime/src/polyfills/require.js'), 'utf8');

const moduleOf = (number: number, code: string, needs: number[] = []) =>
  `__d(function (global, require, one, all, module, exports, needs) {\n  ${code}\n},${number},[${needs}]);`;

it("sets up a phone's modules when something needs them, each in its line", () => {
  const source = [
    loader,
    'const own = __d; __d = (...args) => { setUp.push(args[1]); own(...args); };',
    moduleOf(0, 'global.greeting = require(needs[1]).greeting;', [1, 7]),
    moduleOf(1, 'throw new Error("Nobody needs this")'),
    moduleOf(7, 'exports.greeting = "Olá";'),
    '__r(0);',
    '//# sourceMappingURL=app.js.map',
  ].join('\n');
  const phone = createContext({ __DEV__: false, __METRO_GLOBAL_PREFIX__: '', setUp: [] });
  phone.global = phone;

  const { artifacts } = setUpOnDemand({ artifacts: [{ type: 'js', source }], assets: [] });
  const [bundle = { source: '' }] = artifacts;
  runInContext(bundle.source, phone);

  expect(phone).toMatchObject({ greeting: 'Olá', setUp: [0, 7] });
  const lineOf = (text: string) =>
    text.slice(0, text.indexOf('exports.greeting =')).split('\n').length;
  expect(lineOf(bundle.source)).toBe(lineOf(source));
});
