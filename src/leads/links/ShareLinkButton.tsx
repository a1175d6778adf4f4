/*
 * Draws a button that logs the press and then opens sharing for a link, both by dispatching
 * requests.
 */
import { useDispatch } from 'react-redux'
import { Button, type ButtonProps } from '#/components/base/Button'
import { ButtonText } from '#/components/base/ButtonText'
import { ACTION } from '#/core/analytics/records'
import { analyticsActions } from '#/core/analytics/requests'
import { reportableAddress } from '#/core/links/address'
import type { RouteName } from '#/core/navigation/routes'
import { request } from '#/core/requests/request'
import { shareActions } from '#/core/sharing/requests'
import { UploadFile } from '#/design/icons/UploadFile'
import { IconSizes, Spacing } from '#/design/tokens'
import { ShareLinkContainer } from '#/qrcodes/card/customQrParts'

type ShareLinkButtonProps = {
  /**
   * Required here, so a caller whose address may be undefined has to check it first, as
   * ApplicationLink does.
   */
  url: string
  /**
   * Sets the look of the button and its text, and also picks the icon's tone: 'utility' on the
   * primary button, 'action' on the others.
   */
  variant?: ButtonProps['variant']
  /** The screen that holds the button. */
  analyticId: RouteName
}

export function ShareLinkButton({ url, variant = 'primary', analyticId }: ShareLinkButtonProps) {
  const dispatch = useDispatch()
  function share() {
    // The query names the referrer.
    const value = { url: reportableAddress(url), analyticId }
    // Carries the shortened `value`, not `url`, so that the referrer stays out of the analytics
    // record.
    dispatch(request(analyticsActions.LOG_EVENT, { action: ACTION.SHARE_LINK_PRESSED, value }))
    // Gets the full address, because the recipient's link must still name the referrer.
    dispatch(request(shareActions.SHARE_REFERRAL, { url }))
  }
  return (
    <Button variant={variant} accessibilityLabel="Share Link Button" onPress={share}>
      <ShareLinkContainer testID="shareLinkButton">
        <UploadFile
          size={IconSizes.m}
          tone={variant === 'primary' ? 'utility' : 'action'}
          style={{ marginRight: Spacing.s }}
        />
        <ButtonText variant={variant}>Share Link</ButtonText>
      </ShareLinkContainer>
    </Button>
  )
}
