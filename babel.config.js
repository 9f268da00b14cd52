const { readFileSync } = require('node:fs');
const path = require('node:path');

/** Jest runs CommonJS, which has no `import()`: there a module is required at the next turn. */
const importAsRequire = ({ template }) => ({
  visitor: {
    CallExpression(call) {
      if (!call.get('callee').isImport()) return;
      call.replaceWith(
        template.expression.ast`Promise.resolve().then(() => require(${call.node.arguments[0]}))`,
      );
    },
  },
});

/** Metro bundles all that an index names, so each helper of es-toolkit is imported from its own file. */
function toolkitByFile({ types }) {
  const index = readFileSync(path.join(path.dirname(require.resolve('es-toolkit')), 'index.mjs'), 'utf8');
  const lines = index.matchAll(/^import \{ (\w+) \} from "\.\/(.+)\.mjs"/gm);
  const files = new Map([...lines].map(([, name, file]) => [name, `es-toolkit/${file}`]));
  const fileOf = (specifier) => types.stringLiteral(files.get(specifier.imported?.name) ?? 'es-toolkit');
  return {
    visitor: {
      Program({ node }) {
        node.body = node.body.flatMap((statement) =>
          types.isImportDeclaration(statement) && statement.source.value === 'es-toolkit'
            ? statement.specifiers.map((one) => types.importDeclaration([one], fileOf(one)))
            : statement,
        );
      },
    },
  };
}

module.exports = (api) => {
  const isWeb = api.caller((caller) => caller?.platform === 'web');
  return {
    presets: [['babel-preset-expo', { web: { worklets: false, reanimated: false } }]],
    plugins: [
      api.env('test') ? importAsRequire : toolkitByFile,
      // A worklet carries its own source text for a phone's UI thread. A browser has no use for that.
      ...(isWeb ? [['react-native-worklets/plugin', { omitNativeOnlyData: true }]] : []),
    ],
  };
};
