// Imports run downhill: each of these may use itself and what stands before it. Above them stand the
// features, which are all other folders of `src/`; then navigation, then app.
const layers = ['platform', 'design', 'core', 'components']
const page = 'Page[.]tsx$'
// Core and design have a few pages; what these are made of stands beside them.
const pageParts = ['^src/core/.+[.]tsx$', '^src/design/library/']
const test = '[.]test[.]tsx?$|^src/testing/'

const downhill = layers.map((layer, place) => ({
  name: `${layer}-downhill`,
  severity: 'error',
  comment: `Imports run downhill: ${layer} may use ${layers.slice(0, place + 1).join(', ')}.`,
  from: { path: `^src/${layer}/`, pathNot: [page, ...pageParts, test] },
  to: { path: '^src/[^/]+/', pathNot: `^src/(${layers.slice(0, place + 1).join('|')})/` },
}))

/** @type {import('dependency-cruiser').IConfiguration} */
module.exports = {
  forbidden: [
    ...downhill,
    {
      name: 'app-on-top',
      severity: 'error',
      comment: 'What joins the features stands in app, and nothing below may name it.',
      from: { path: '^src/', pathNot: ['^src/app/', test] },
      to: { path: '^src/app/' },
    },
    {
      name: 'navigation-joins-features',
      severity: 'error',
      comment: 'To open a screen, a feature asks core/navigation.',
      from: { path: '^src/', pathNot: ['^src/(app|navigation)/', test] },
      to: { path: '^src/navigation/' },
    },
    {
      name: 'feature-insides',
      severity: 'error',
      comment: 'To run a saga of another feature, dispatch its request.',
      from: { path: '^src/([^/]+)/', pathNot: ['^src/app/', test] },
      to: { path: ['/tasks[.]ts$', '/tasks/'], pathNot: ['^src/$1/', '^src/core/'] },
    },
    {
      name: 'pages-are-opened',
      severity: 'error',
      comment: 'Ask navigation to open a page; only a table of screens names its file.',
      from: { path: '^src/', pathNot: ['^src/app/', 'Screens[.]tsx$', test] },
      to: { path: page, pathNot: '^src/platform/' },
    },
  ],
  options: {
    doNotFollow: { path: 'node_modules' },
    exclude: { path: 'node_modules' },
    tsConfig: { fileName: 'tsconfig.json' },
    tsPreCompilationDeps: true,
    enhancedResolveOptions: { extensions: ['.ts', '.tsx', '.js'] },
  },
}
