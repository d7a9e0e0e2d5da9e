/** Babel plugin for tests: Jest's modules know no `import()`, so what loads later is required. */
module.exports = ({ template }) => ({
  visitor: {
    CallExpression(path) {
      if (path.node.callee.type !== 'Import') return;
      const load = template.expression('Promise.resolve().then(() => require(FILE))');
      path.replaceWith(load({ FILE: path.node.arguments[0] }));
    },
  },
});
