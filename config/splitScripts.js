/**
 * The bundler puts all code that any two lazily loaded screens share into one file, and loads that
 * at start. Here it is dealt out anew: opening a screen loads the code of that screen, no more.
 */
const { createHash } = require('node:crypto');
const path = require('node:path');

/** Shared code smaller than this is repeated where it is needed: one more request costs more. */
const WORTH_A_FILE = 16_000;

/** The code of each module, by its number: `__d(function…{…},<number>,<what it needs>);` */
function codeByNumber(scripts) {
  const texts = scripts.flatMap(({ source }) => source.split(/\n(?=__d\()/));
  return new Map(
    texts.map((text) => [
      Number(/^[\s\S]*\},(\d+),[[{][\s\S]*\);\s*$/.exec(text)?.[1]),
      text.trimEnd(),
    ]),
  );
}

/** The modules that each `import()` needs beyond those that are there from the start. */
function modulesByImport({ dependencies: modules }, isLazy) {
  const needs = (file) => [...(modules.get(file)?.dependencies.values() ?? [])];
  const isImport = (need) => need.data.data.asyncType === 'async';

  function reach(file, found = new Set()) {
    if (found.has(file) || !isLazy(file)) return found;
    found.add(file);
    for (const need of needs(file)) {
      if (!need.data.data.asyncType) reach(need.absolutePath, found);
    }
    return found;
  }
  const imports = [...modules.keys()].flatMap(needs).filter(isImport);
  return new Map(imports.map(({ absolutePath }) => [absolutePath, reach(absolutePath)]));
}

/** Gathers the modules that the same imports need: `{ users, modules }`. */
function groupByUsers(imports) {
  const users = new Map();
  for (const [user, modules] of imports) {
    for (const module of modules) users.set(module, [...(users.get(module) ?? []), user]);
  }
  const groups = new Map();
  for (const [module, its] of users) {
    const key = its.join();
    groups.set(key, { users: its, modules: [...(groups.get(key)?.modules ?? []), module] });
  }
  return [...groups.values()];
}

/** Named by its content, so that browsers may keep it for ever. */
function script(name, source, metadata = { isAsync: true, requires: [], modulePaths: [] }) {
  const hash = createHash('md5').update(source).digest('hex');
  const filename = `_expo/static/js/web/${name}-${hash}.js`;
  return { filename, originFilename: name, type: 'js', metadata, source };
}

/** The scripts that each import loads. */
function pack(imports, codeOf) {
  const own = new Map([...imports.keys()].map((file) => [file, []]));
  const packed = new Map([...imports.keys()].map((file) => [file, []]));
  for (const { users, modules } of groupByUsers(imports)) {
    const source = modules.map(codeOf).join('\n');
    if (users.length === 1 || source.length < WORTH_A_FILE) {
      for (const user of users) own.get(user).push(source);
    } else {
      const shared = script('shared', source);
      for (const user of users) packed.get(user).push(shared);
    }
  }
  for (const [file, sources] of own) {
    if (sources.length > 0) {
      packed.get(file).push(script(path.parse(file).name, sources.join('\n')));
    }
  }
  return packed;
}

/** Takes and returns what the bundler writes for the browser. */
function splitScripts({ artifacts, assets }, graph, numberOf) {
  const common = artifacts.find(({ filename }) => /\/__common-.*\.js$/.test(filename));
  if (!common) return { artifacts, assets };

  const lazy = artifacts.filter((each) => each === common || each.metadata.isAsync);
  const code = codeByNumber(lazy);
  const codeOf = (file) => code.get(numberOf(file));
  const packed = pack(modulesByImport(graph, codeOf), codeOf);

  // In place of the common file comes the table that `asyncRequire.js` looks into.
  const table = [...packed].map(([file, scripts]) => [
    numberOf(file),
    scripts.map(({ filename }) => `/${filename}`),
  ]);
  const text = `globalThis.scriptsOfImports=${JSON.stringify(Object.fromEntries(table))};`;
  const imports = script('imports', text, common.metadata);
  const start = artifacts.filter((each) => !lazy.includes(each));
  for (const { metadata } of start) {
    metadata.requires = metadata.requires?.map((name) =>
      name === common.filename ? imports.filename : name,
    );
  }
  return { artifacts: [...start, imports, ...new Set([...packed.values()].flat())], assets };
}

module.exports = { splitScripts };
