import { App as WholeApp } from '../../src/app/App'
import { store } from '../../src/app/start'

// The app as it is, with its store in the hands of the tests.
Object.assign(globalThis, { store })

export const App = WholeApp
