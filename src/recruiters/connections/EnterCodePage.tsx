/*
 * Asks for a connection by code, in two ways. Digits that are typed or pasted send a request as
 * soon as the code is complete, without a button. A code in the route's parameters is sent when
 * the page opens and, if the network fails, again on reconnect; its success replaces this page
 * with the matching tab of the connections. The typed way leaves the page open for another code.
 */
import { useIsFocused } from '@react-navigation/core'
import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { useDispatch } from 'react-redux'
import { SubmitButton } from '#/components/base/SubmitButton'
import { Text } from '#/components/base/Text'
import { HeightenedInput } from '#/components/form/HeightenedInput'
import { useDigitsInput } from '#/components/form/useDigitsInput'
import { useOnReconnect } from '#/core/common/useOnReconnect'
import { isNetworkError } from '#/core/http/HttpFailure'
import { NavigationService } from '#/core/navigation/NavigationService'
import { navigate } from '#/core/navigation/requests'
import { CONNECTIONS_TAB_ROUTES, NAV_ROUTES } from '#/core/navigation/routes'
import type { ScreenProps } from '#/core/navigation/screen'
import { request } from '#/core/requests/request'
import { useSendRequest } from '#/core/requests/useSendRequest'
import { LightPalette } from '#/design/palettes'
import { Spacing } from '#/design/tokens'
import { keyboard } from '#/platform/keyboard'
import { CONNECTION_CODE, isCompleteCode } from '#/recruiters/connections/connectCode'
import {
  ConnectCardDescriptionContainer,
  ConnectContainer,
} from '#/recruiters/connections/connectParts'
import { userConnectionActions } from '#/recruiters/connections/requests'

type PageProps = ScreenProps<(typeof NAV_ROUTES)['ENTER_CODE_PAGE']>

/** Requests a connection with the person whose code is typed, pasted or came with a link. */
export function EnterCodePage({ route }: PageProps) {
  const dispatch = useDispatch()
  // Holds only an unfinished code, since a complete one is sent and cleared in the same step.
  const [digits, setDigits] = useState('')
  useLinkedCode(route.params?.code)

  const input = useDigitsInput(CONNECTION_CODE, {
    digits,
    onChange: (code) => {
      // With 11 digits the field keeps them and nothing is sent. The twelfth empties the field,
      // closes the keyboard and sends the code, so the same digits cannot be sent twice by a
      // further keystroke. A pasted code takes the same path.
      setDigits(isCompleteCode(code) ? '' : code)
      if (!isCompleteCode(code)) return
      keyboard.dismiss()
      dispatch(request(userConnectionActions.INITIATE_CONNECTION, { code }))
    },
  })
  return (
    <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.page}>
      <ConnectContainer>
        <ConnectCardDescriptionContainer>
          <Text weight="subheading" style={styles.centred}>
            To request a connection, enter their 12-digit code below.
          </Text>
        </ConnectCardDescriptionContainer>
        <View style={styles.input}>
          <HeightenedInput
            {...input}
            background="level1"
            accessibilityLabel="Connection Code"
            placeholder="Enter their 12-digit"
            keyboardType="numeric"
          />
        </View>
      </ConnectContainer>
      <SubmitButton onPress={() => dispatch(navigate(NAV_ROUTES.SCAN_CODE_PAGE))}>
        SCAN
      </SubmitButton>
    </ScrollView>
  )
}

/**
 * Requests the connection of a link, again on each reconnect until the backend has answered. Then the page,
 * which asks for a code, gives way to the list that shows the request.
 */
function useLinkedCode(code?: string) {
  const sendRequest = useSendRequest()
  const isFocused = useIsFocused()
  // The code that still needs an answer. A ref, because clearing it needs no render and a later
  // reconnect must see the present value; a code that arrives in later parameters is not picked
  // up.
  const unanswered = useRef(code)
  const [shownIn, setShownIn] = useState<'CONNECTED' | 'REQUESTS'>()

  async function connect() {
    // Reconnects go on calling this for as long as the page is mounted, so without a code, or
    // after an answer, it has to do nothing.
    if (!unanswered.current) return
    const outcome = await sendRequest(userConnectionActions.INITIATE_CONNECTION, {
      code: unanswered.current,
    })
    // A network error keeps the code for the next reconnect. Any other outcome counts as an
    // answer, refusals included, and asking again would only repeat it. Opened offline, the page
    // thus tries once, tries again on reconnect, and then stops.
    if (!isNetworkError(outcome.error?.error)) unanswered.current = undefined
    // A request may be accepted at once, and the person is then found under the connections
    // instead of the requests.
    if (outcome.success) setShownIn(outcome.success.payload.isAccepted ? 'CONNECTED' : 'REQUESTS')
  }
  // Lets the effect below run once at mounting with an empty dependency list and still call the
  // current connect.
  const connectAtOpening = useEffectEvent(connect)
  useEffect(() => void connectAtOpening(), [])
  useOnReconnect(connect)

  useEffect(() => {
    // The answer may come while another screen is on top, such as the scanner. The tab is kept in
    // state until this page has the focus again, so the user is not pulled away from that screen.
    if (shownIn && isFocused)
      NavigationService.replaceAndNavigate(NAV_ROUTES.CONNECTIONS_PAGE, {
        screen: CONNECTIONS_TAB_ROUTES[shownIn],
      })
  }, [shownIn, isFocused])
}

EnterCodePage.navigationOptions = { title: 'ENTER A CODE', palette: LightPalette }

const styles = StyleSheet.create({
  page: { flexGrow: 1 },
  centred: { textAlign: 'center' },
  input: { padding: Spacing.l },
})
