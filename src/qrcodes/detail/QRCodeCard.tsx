/*
 * Shows one code with its title, a button that shares the link and a button that saves a picture.
 * The visible code and the saved picture are separate: CustomQrViewShot lays out the printed
 * version and receives the ref that comes from the same hook as the save function. While loading,
 * placeholders take the place of title and code, both buttons are disabled and the printed version
 * is not mounted.
 */
import { useWindowDimensions, View } from 'react-native'
import { useSelector } from 'react-redux'
import { IconButton } from '#/components/base/IconButton'
import { styled } from '#/components/base/styled'
import { Text } from '#/components/base/Text'
import { LoadingIndicator } from '#/components/lists/LoadingIndicator'
import { QrPicture } from '#/components/media/QrPicture'
import { ACTION } from '#/core/analytics/records'
import { useLogEvent } from '#/core/analytics/useLogEvent'
import { reportableAddress } from '#/core/links/address'
import { Download } from '#/design/icons/Download'
import type { IconComponent } from '#/design/icons/icon'
import { UploadFile } from '#/design/icons/UploadFile'
import { pictures } from '#/design/pictures'
import { Spacing } from '#/design/tokens'
import { toFileName, useSaveQrImage } from '#/leads/links/useSaveQrImage'
import { militaryRankSelector } from '#/profile/selectors'
import { type Contact, CustomQrViewShot } from '#/qrcodes/card/CustomQrViewShot'
import { QR_CODE_COLOR } from '#/qrcodes/card/QRCodeCard'
import { NAME_TYPED_RECRUITER_COMPONENTS } from '#/qrcodes/card/RecruiterComponentLogo'
import { useShareQrCode } from '#/qrcodes/useShareQrCode'

type QRCodeCardProps = {
  /**
   * Serves three purposes: the heading, the base of the file name and the event name on the saved
   * picture.
   */
  title?: string
  /** The link that the code holds. */
  url: string
  recruiterComponent?: string
  /** Printed on the saved picture. */
  contact?: Contact
  /**
   * Disabling the save button matters as much as the placeholders, since the ref has no mounted
   * view to point to during loading.
   */
  isLoading?: boolean
}

/** A code with its name, to scan, to share as a link and to save as a picture. */
export function QRCodeCard({
  title,
  url,
  recruiterComponent,
  contact,
  isLoading,
}: QRCodeCardProps) {
  const { width } = useWindowDimensions()
  // Stands in when the contact has no rank or an empty one. It is passed after the contact is
  // spread, as the spread would otherwise overwrite it.
  const rank = useSelector(militaryRankSelector)
  const share = useShareQrCode(url)
  const { mutate: logEvent } = useLogEvent()
  // These two belong together: the view that is given qrRef is the one meant for saveQrImage.
  const { qrRef, saveQrImage } = useSaveQrImage()

  // On a window 400 wide the code is 160. The loading placeholder uses the same size, so the
  // buttons below do not jump when the code appears.
  const size = width * 0.4
  // The code 'HV' gets its own mark. Others, such as 'GRW' or no component at all, get the Valdren
  // mark.
  const logo =
    recruiterComponent === NAME_TYPED_RECRUITER_COMPONENTS.HALVANE
      ? pictures.halvaneLogoMark
      : pictures.valdrenLogoMark
  return (
    <QRCodeCardContainer>
      {isLoading ? (
        <LoadingIndicator style={{ width: '80%', height: Spacing.l }} />
      ) : title ? (
        <Title accessibilityLabel="Header" weight="heading" scale="xl">
          {title}
        </Title>
      ) : null}
      <QRCodeContainer>
        {isLoading ? (
          <LoadingIndicator style={{ width: size, height: size }} />
        ) : (
          <QrPicture value={url} size={size} color={QR_CODE_COLOR} logo={logo} />
        )}
      </QRCodeContainer>
      <QRCodeActionBarContainer>
        <CardButton
          label="Share Link"
          accessibilityLabel="Share Link Button"
          Icon={UploadFile}
          disabled={isLoading}
          onPress={() => {
            // The log entry follows at once without waiting for the share to finish, so it counts
            // presses and not completed shares.
            share()
            logEvent({
              eventType: ACTION.SHARE_LINK_PRESSED,
              data: { value: reportableAddress(url) },
            })
          }}
        />
        <CardButton
          label="Save QR"
          accessibilityLabel="Download Button"
          Icon={Download}
          disabled={isLoading}
          onPress={() => void saveQrImage(toFileName(title))}
        />
      </QRCodeActionBarContainer>
      {isLoading ? null : (
        <CustomQrViewShot
          {...contact}
          rank={contact?.rank || rank}
          url={url}
          qrRef={qrRef}
          recruiterComponent={recruiterComponent}
          logo={logo}
          eventName={title}
        />
      )}
    </QRCodeCardContainer>
  )
}

type CardButtonProps = {
  label: string
  accessibilityLabel: string
  Icon: IconComponent
  disabled?: boolean
  onPress: () => void
}

/**
 * The label is the drawn text. The accessibility label, disabled flag and press handler pass
 * through to IconButton.
 */
const CardButton = ({ label, Icon, ...button }: CardButtonProps) => (
  <IconButton variant="ghost-bold" width="auto" {...button}>
    <Icon size={24} tone="action" />
    <ButtonLabel weight="bold" scale="s" tone="action">
      {label}
    </ButtonLabel>
  </IconButton>
)

/**
 * The ground follows the theme while the colour of the code is fixed, so this card needs a light
 * theme around it, as QrCodeDetails provides.
 */
const QRCodeCardContainer = styled(View, (palette) => ({
  alignItems: 'center',
  padding: Spacing.m,
  backgroundColor: palette.background.level0,
}))

const Title = styled(Text, { maxWidth: '100%', textAlign: 'center' })

const QRCodeContainer = styled(View, { marginVertical: Spacing.m })

const QRCodeActionBarContainer = styled(View, {
  flexDirection: 'row',
  justifyContent: 'space-between',
  width: '100%',
})

const ButtonLabel = styled(Text, { marginLeft: Spacing.s })
