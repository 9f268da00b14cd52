/** Jest runs CommonJS, which has no `import()`: there a module is required at the next turn. */
const importAsRequire = ({ template }) => ({
  visitor: {
    CallExpression(path) {
      if (!path.get('callee').isImport()) return;
      path.replaceWith(
        template.expression.ast`Promise.resolve().then(() => require(${path.node.arguments[0]}))`,
      );
    },
  },
});

module.exports = { presets: ['babel-preset-expo'], env: { test: { plugins: [importAsRequire] } } };
