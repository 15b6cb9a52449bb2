// Jest has no `import()`. This gives it the bundler's, as on a phone: the module is there at once.
module.exports = ({ template }) => ({
  visitor: {
    CallExpression(call) {
      if (call.node.callee.type !== 'Import') return;
      call.replaceWith(template.expression.ast`((found) => {
        const _result = found.__esModule ? found : { ...found, default: found };
        return Object.assign(Promise.resolve(_result), { _result });
      })(require(${call.node.arguments[0]}))`);
    },
  },
});
