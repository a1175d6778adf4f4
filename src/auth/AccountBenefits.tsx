import type { ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import { Text } from '#/components/base/Text'
import { Divider } from '#/components/lists/Divider'
import { PanelBullet, panelIconStyles } from '#/components/panels/Panel'
import { Connections } from '#/design/icons/Connections'
import { News } from '#/design/icons/News'
import { StarOutline } from '#/design/icons/StarOutline'

const icon = { size: 20, style: panelIconStyles }

/** The features that need an account. */
export function AccountBenefits() {
  return (
    <>
      <Divider />
      <Bullet icon={<News {...icon} />} text="Get Updates" />
      <Divider weight="secondary" />
      <Bullet icon={<StarOutline {...icon} />} text="Personalized Experiences" />
      <Divider weight="secondary" />
      <Bullet icon={<Connections {...icon} />} text="Connect With Others" />
    </>
  )
}

function Bullet({ icon, text }: { icon: ReactNode; text: string }) {
  return (
    <PanelBullet>
      {icon}
      <Text style={styles.text}>{text}</Text>
    </PanelBullet>
  )
}

const styles = StyleSheet.create({ text: { flexShrink: 1 } })
