/** Code that the bundlers load on demand is there at once in tests. */
const importsInPlace = ({ template }) => {
  const later = template.expression('Promise.resolve().then(() => require(FILE))')
  return {
    visitor: {
      Import: ({ parentPath }) =>
        parentPath.replaceWith(later({ FILE: parentPath.node.arguments[0] })),
    },
  }
}

module.exports = (api) => {
  api.cache(true)
  return {
    presets: [['babel-preset-expo', { 'react-compiler': {} }]],
    env: { test: { plugins: [importsInPlace] } },
  }
}
