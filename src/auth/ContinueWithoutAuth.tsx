import { useDispatch } from 'react-redux'
import { AccountBenefits } from '#/auth/AccountBenefits'
import { DismissPanel } from '#/auth/DismissPanel'
import { Section } from '#/auth/layout'
import { PanelButton, SectionPanel } from '#/auth/SectionPanel'
import { useDismiss } from '#/auth/useDismiss'
import { Button } from '#/components/base/Button'
import { PanelText } from '#/components/panels/Panel'
import { resetAndNavigate } from '#/core/navigation/requests'
import { STACK_ROUTES } from '#/core/navigation/routes'

/** Tells guests what an account would add, and lets them in. */
export function ContinueWithoutAuth() {
  const dispatch = useDispatch()
  const dismiss = useDismiss()
  return (
    <Section>
      <DismissPanel onPress={dismiss} />
      <SectionPanel title="Missing Out">
        <PanelText scale="s">
          By not logging in you are missing out on the chance to have a guided experience through
          today's US Valdren
        </PanelText>
        <AccountBenefits />
        <PanelButton onPress={dismiss}>Sign Up - Log In</PanelButton>
      </SectionPanel>
      <Button
        variant="ghost"
        tone="subtle"
        onPress={() => dispatch(resetAndNavigate(STACK_ROUTES.APP_STACK))}
      >
        Continue Without Logging In
      </Button>
    </Section>
  )
}
