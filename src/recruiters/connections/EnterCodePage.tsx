import { useEffect, useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { useDispatch } from 'react-redux'
import { SubmitButton } from '#/components/base/SubmitButton'
import { Text } from '#/components/base/Text'
import { HeightenedInput } from '#/components/form/HeightenedInput'
import { useDigitsInput } from '#/components/form/useDigitsInput'
import { navigate } from '#/core/navigation/requests'
import { NAV_ROUTES } from '#/core/navigation/routes'
import type { ScreenProps } from '#/core/navigation/screen'
import { request } from '#/core/requests/request'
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
  const linkedCode = route.params?.code
  const [digits, setDigits] = useState('')

  useEffect(() => {
    if (linkedCode)
      dispatch(request(userConnectionActions.INITIATE_CONNECTION, { code: linkedCode }))
  }, [linkedCode, dispatch])

  const input = useDigitsInput(CONNECTION_CODE, {
    digits,
    onChange: (code) => {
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

EnterCodePage.navigationOptions = { title: 'ENTER A CODE', palette: LightPalette }

const styles = StyleSheet.create({
  page: { flexGrow: 1 },
  centred: { textAlign: 'center' },
  input: { padding: Spacing.l },
})
