/** Tests have no bundler that loads code on demand: `import()` becomes a `require` there. */
const requireDynamicImports = ({ template }) => {
  const later = template.expression('Promise.resolve().then(() => require(FILE))')
  return {
    visitor: {
      Import: ({ parentPath }) =>
        parentPath.replaceWith(later({ FILE: parentPath.node.arguments[0] })),
    },
  }
}

/** `import * as React` would copy all of React's exports in each module that has it. */
const importReactAsDefault = ({ types }) => ({
  visitor: {
    ImportNamespaceSpecifier(path) {
      if (path.parent.source.value === 'react')
        path.replaceWith(types.importDefaultSpecifier(path.node.local))
    },
  },
})

/**
 * typed-redux-saga wraps each effect in a generator, only for its types. Builds yield redux-saga's own
 * effects: `yield* put(…)` becomes `yield put(…)`. Effects that a file also uses in another way, as in
 * `race({ done: take(…) })`, keep their wrapper.
 */
const unwrapSagaEffects = ({ types }) => {
  /** The `yield*` that a reference is called in: `yield* put(…)` or `yield* (put as Put)(…)`. */
  const findYield = (reference) => {
    const callee = reference.find(({ parentPath }) => !parentPath.isTSAsExpression())
    const { parentPath: call } = callee
    return callee.key === 'callee' && call.parentPath.isYieldExpression({ delegate: true })
      ? call.parent
      : undefined
  }
  return {
    visitor: {
      ImportDeclaration(path) {
        if (path.node.source.value !== 'typed-redux-saga') return
        const bare = []
        const wrapped = []
        for (const specifier of path.node.specifiers) {
          const { referencePaths } = path.scope.getBinding(specifier.local.name)
          const yields = referencePaths.map(findYield)
          const isOnlyYielded = yields.every(Boolean)
          ;(isOnlyYielded ? bare : wrapped).push(specifier)
          if (isOnlyYielded) for (const expression of yields) expression.delegate = false
        }
        if (bare.length === 0) return
        path.node.source = types.stringLiteral('redux-saga/effects')
        path.node.specifiers = bare
        if (wrapped.length)
          path.insertAfter(
            types.importDeclaration(wrapped, types.stringLiteral('typed-redux-saga')),
          )
      },
    },
  }
}

/** Browsers run worklets as they stand: the copies of their source are for phones only. */
const workletsForBrowsers = [
  'react-native-worklets/plugin',
  { omitNativeOnlyData: true, substituteWebPlatformChecks: true },
]

module.exports = (api) => {
  const isWeb = api.caller((caller) => caller?.platform === 'web')
  const ownWorklets = isWeb ? { worklets: false, reanimated: false } : {}
  return {
    presets: [['babel-preset-expo', { 'react-compiler': {}, ...ownWorklets }]],
    plugins: [importReactAsDefault, unwrapSagaEffects, ...(isWeb ? [workletsForBrowsers] : [])],
    env: { test: { plugins: [requireDynamicImports] } },
  }
}
