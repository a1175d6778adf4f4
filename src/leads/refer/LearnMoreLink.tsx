import { StyleSheet } from 'react-native'
import { useDispatch } from 'react-redux'
import { type FontScale, Text } from '#/components/base/Text'
import { Touchable } from '#/components/base/Touchable'
import { ACTION, CATEGORY } from '#/core/analytics/records'
import { analyticsActions } from '#/core/analytics/requests'
import { config } from '#/core/config/config'
import { openUrl } from '#/core/links/openers'
import { request } from '#/core/requests/request'
import type { TextTone } from '#/design/palettes'
import { Accessibility } from '#/design/tokens'

type CardLinkProps = { tone: TextTone; text: string; scale?: FontScale; onPress: () => void }

/** A link among the texts of a card. */
export const CardLink = ({ tone, text, scale = 's', onPress }: CardLinkProps) => (
  <Touchable accessibilityRole="link" style={styles.link} onPress={onPress}>
    <Text weight="subheading" tone={tone} scale={scale} style={styles.text}>
      {text}
    </Text>
  </Touchable>
)

/** Opens the article on what the service gives for referrals. */
export function LearnMoreLink(props: Omit<CardLinkProps, 'onPress'>) {
  const dispatch = useDispatch()
  function open() {
    const event = { category: CATEGORY.REFER_A_FRIEND, action: ACTION.LEARN_MORE_PRESSED }
    dispatch(request(analyticsActions.LOG_EVENT, event))
    openUrl(config.urls.referralProgramArticleUrl)
  }
  return <CardLink {...props} onPress={open} />
}

const styles = StyleSheet.create({
  link: { justifyContent: 'center', minHeight: Accessibility.minHeight },
  text: { textDecorationLine: 'underline', textTransform: 'uppercase' },
})
