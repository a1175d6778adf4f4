import { View } from 'react-native'
import { useSelector } from 'react-redux'
import { styled } from '#/components/base/styled'
import { Text } from '#/components/base/Text'
import { selectIsOnline } from '#/core/common/selectors'
import { DarkPalette } from '#/design/palettes'
import { Spacing } from '#/design/tokens'
import { selectReferralOfflineQueueCount } from '#/leads/selectors'

/** Whether the app is offline, and how many leads wait to be sent. */
export function OfflineModeBanner() {
  const isOnline = useSelector(selectIsOnline)
  const queued = useSelector(selectReferralOfflineQueueCount)
  if (isOnline && !queued) return null
  return (
    <OfflineBanner isOnline={isOnline} accessibilityLiveRegion="polite">
      <OfflineBannerText>{isOnline ? 'SENDING' : 'OFFLINE'}</OfflineBannerText>
      {queued ? <OfflineBannerText>{String(queued)}</OfflineBannerText> : null}
    </OfflineBanner>
  )
}

const OfflineBanner = styled(View, (_, { isOnline }: { isOnline: boolean }) => ({
  flexDirection: 'row',
  justifyContent: 'space-between',
  paddingVertical: Spacing.s,
  paddingHorizontal: Spacing.m,
  backgroundColor: DarkPalette.background[isOnline ? 'positive' : 'negative'],
}))

function OfflineBannerText({ children }: { children: string }) {
  return (
    <Text weight="heading" scale="s" style={{ color: DarkPalette.text.contrast }}>
      {children}
    </Text>
  )
}
