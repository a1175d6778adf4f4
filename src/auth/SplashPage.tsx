import { useDispatch } from 'react-redux'
import { DefaultSection, DottedDivider, TextDividerContainer } from '#/auth/layout'
import { ZiravUdediRozuveze } from '#/auth/ZiravUdediRozuveze'
import { Button } from '#/components/base/Button'
import { Margin } from '#/components/base/spacing'
import { Text } from '#/components/base/Text'
import { navigate } from '#/core/navigation/requests'
import { NAV_ROUTES } from '#/core/navigation/routes'

/** The ways in. */
export function SplashPage() {
  const dispatch = useDispatch()
  return (
    <DefaultSection>
      <ZiravUdediRozuveze />
      <Button
        accessibilityLabel="Go to Log In Page"
        onPress={() => dispatch(navigate(NAV_ROUTES.LOGIN_PAGE))}
        style={Margin.top.m}
      >
        Log In
      </Button>
      <Button
        variant="secondary"
        accessibilityLabel="Go to Sign Up Page"
        onPress={() => dispatch(navigate(NAV_ROUTES.CREATE_ACCOUNT_PAGE))}
        style={Margin.top.m}
      >
        Create An Account
      </Button>
      <TextDividerContainer>
        <DottedDivider />
        <Text scale="l" weight="subheading">
          or
        </Text>
        <DottedDivider />
      </TextDividerContainer>
      <Button
        variant="tertiary"
        accessibilityLabel="Continue as a guest"
        onPress={() => dispatch(navigate(NAV_ROUTES.CONFIRM_NO_AUTH_PAGE))}
      >
        Continue As A Guest
      </Button>
    </DefaultSection>
  )
}
