import { App as WholeApp } from '../../src/app/App'
import { store } from '../../src/app/start'
import { NavigationService } from '../../src/core/navigation/NavigationService'

// The app as it is, with its store and its screens in the hands of the tests.
Object.assign(globalThis, { store, NavigationService })

export const App = WholeApp
