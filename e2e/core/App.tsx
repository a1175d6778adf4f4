import { runSaga } from 'redux-saga'
import { App as WholeApp } from '../../src/app/App'
import { store } from '../../src/app/start'
import { CmsService } from '../../src/core/cms/CmsService'
import { NavigationService } from '../../src/core/navigation/NavigationService'
import { queryClient } from '../../src/core/queries/queries'

// The whole app, with its store, query cache and navigation exposed to the tests.
const readPackingLists = () => runSaga({}, CmsService.fetchPackingLists).toPromise()
Object.assign(globalThis, { store, queryClient, NavigationService, readPackingLists })

export const App = WholeApp
