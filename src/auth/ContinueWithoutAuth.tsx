import type { ReactNode } from 'react'
import { useDispatch } from 'react-redux'
import { DismissPanel } from '#/auth/DismissPanel'
import { Section, SectionPanel } from '#/auth/layout'
import { useDismiss } from '#/auth/useDismiss'
import { Button } from '#/components/base/Button'
import { Heading } from '#/components/base/Heading'
import { Text } from '#/components/base/Text'
import { Divider } from '#/components/lists/Divider'
import {
  PanelBullet,
  PanelFooter,
  PanelHead,
  PanelText,
  panelIconStyles,
} from '#/components/lists/Panel'
import { resetAndNavigate } from '#/core/navigation/requests'
import { STACK_ROUTES } from '#/core/navigation/routes'
import { Connections } from '#/design/icons/Connections'
import { News } from '#/design/icons/News'
import { StarOutline } from '#/design/icons/StarOutline'

/** Tells guests what an account would add, and lets them in. */
export function ContinueWithoutAuth() {
  const dispatch = useDispatch()
  const dismiss = useDismiss()
  return (
    <Section>
      <DismissPanel onPress={dismiss} />
      <SectionPanel>
        <PanelHead>
          <Heading type="secondary">Missing Out</Heading>
        </PanelHead>
        <PanelText scale="s">
          By not logging in you are missing out on the chance to have a guided experience through
          today's US Valdren
        </PanelText>
        <Divider />
        <Bullet icon={<News size={20} style={panelIconStyles} />} text="Get Updates" />
        <Divider weight="secondary" />
        <Bullet
          icon={<StarOutline size={20} style={panelIconStyles} />}
          text="Personalized Experiences"
        />
        <Divider weight="secondary" />
        <Bullet
          icon={<Connections size={20} style={panelIconStyles} />}
          text="Connect With Others"
        />
        <PanelFooter>
          <Button appearance="roundedBottom" onPress={dismiss}>
            Sign Up - Log In
          </Button>
        </PanelFooter>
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

function Bullet({ icon, text }: { icon: ReactNode; text: string }) {
  return (
    <PanelBullet>
      {icon}
      <Text>{text}</Text>
    </PanelBullet>
  )
}
