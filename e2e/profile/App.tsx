import { useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { App as WholeApp } from '../../src/app/App'
import { screens } from '../../src/app/screens'
import { store } from '../../src/app/start'
import { Button } from '../../src/components/base/Button'
import { authActions } from '../../src/core/auth/actions'
import { NAV_ROUTES } from '../../src/core/navigation/routes'
import { request } from '../../src/core/requests/request'
import { DepLetterModal } from '../../src/profile/depLetter/DepLetterModal'
import { DepLetterOffer } from '../../src/profile/depLetter/DepLetterOffer'

// The app with its store in the hands of the tests, and a home page that starts what the
// app does for its user and shows the letter.
Object.assign(globalThis, { store })
Object.assign(screens, { [NAV_ROUTES.HOME_PAGE]: async () => Home })

function Home() {
  const [isOpen, setIsOpen] = useState(false)
  useEffect(() => {
    store.dispatch(request(authActions.INIT_AUTH, undefined, { globalLoad: false }))
  }, [])
  return (
    <View style={styles.page}>
      <Button onPress={() => setIsOpen(true)}>View DEP Letter</Button>
      <DepLetterOffer />
      {isOpen ? <DepLetterModal onClose={() => setIsOpen(false)} /> : null}
    </View>
  )
}

const styles = StyleSheet.create({ page: { flex: 1, justifyContent: 'center' } })

export const App = WholeApp
