/*
 * Shows one recruiter as a pressable row, used for the results by zip code and for the overseas
 * lists. The email address is the key for looking up a photo and a `recruiterId`; both are passed
 * on with the recruiter when the row is pressed, so that the detail page can use them without a
 * lookup of its own.
 */
import { StyleSheet, View } from 'react-native'
import { useDispatch } from 'react-redux'
import { Heading } from '#/components/base/Heading'
import { Label, LabelText, LabelTextContainer, MapItem } from '#/components/lists/MapItem'
import { RemoteImage } from '#/components/media/RemoteImage'
import { navigate } from '#/core/navigation/requests'
import { NAV_ROUTES } from '#/core/navigation/routes'
import { Valdren } from '#/design/icons/Valdren'
import { DarkPalette, LightPalette } from '#/design/palettes'
import { IconSizes, Spacing } from '#/design/tokens'
import {
  componentNameOf,
  overseasCategoryOf,
  type Recruiter,
  titleOf,
  typeNameOf,
} from '#/recruiters/finder/records'
import { useGetRecruiterAvatar } from '#/recruiters/finder/useRecruiters'

interface FindRecruiterPageItemProps {
  recruiter: Recruiter
  /** The letter of the pin, for recruiters who have one. */
  letter?: string
}

/**
 * Leaves out missing parts along with their separators. Dayton, OH and 45402 give "Dayton, OH
 * 45402"; without the state it is "Dayton 45402", as the comma needs both city and state. With no
 * part at all the text is "No Address".
 */
function addressOf({ city, state, zipCode }: Recruiter) {
  const town = city && state ? `${city},` : city
  return [town, state, zipCode].filter(Boolean).join(' ') || 'No Address'
}

/** A recruiter in a list. */
export function FindRecruiterPageItem({ recruiter, letter }: FindRecruiterPageItemProps) {
  const dispatch = useDispatch()
  // Without an image the row shows the emblem instead, and the label gets a border.
  const { image, recruiterId } = useGetRecruiterAvatar(recruiter.email)
  // The order of the keys matters: the accessibility label reads the values in this order, after
  // the letter of the pin, and skips the missing ones. The overseas category takes precedence over
  // the component name.
  const lines = {
    group: overseasCategoryOf(recruiter) ?? componentNameOf(recruiter),
    title: titleOf(recruiter),
    type: typeNameOf(recruiter),
    address: addressOf(recruiter),
  }
  return (
    <MapItem
      accessibilityLabel={[letter, ...Object.values(lines)].filter(Boolean).join(', ')}
      mapItemAvatar={
        <Label withBorder={!image} style={styles.label}>
          {image ? (
            <RemoteImage
              accessibilityLabel=""
              source={image}
              contentFit="cover"
              style={styles.photo}
            />
          ) : (
            <Valdren size={18} color={DarkPalette.brand.brand} />
          )}
          {letter && (
            <LabelTextContainer color={LightPalette.text.action}>
              <LabelText weight="heading" color={DarkPalette.text.contrast}>
                {letter}
              </LabelText>
            </LabelTextContainer>
          )}
        </Label>
      }
      onPress={() =>
        dispatch(
          navigate(NAV_ROUTES.RECRUITER_PAGE, { id: recruiter.id, image, recruiterId, recruiter }),
        )
      }
    >
      <View>
        <Heading type="secondary" scale="s">
          {lines.group}
        </Heading>
        <Heading scale="m">{lines.title}</Heading>
        <Heading scale="s" style={styles.type}>
          {lines.type}
        </Heading>
        <Heading type="secondary" scale="s">
          {lines.address}
        </Heading>
      </View>
    </MapItem>
  )
}

/**
 * A radius of half the label's size makes the photo round.
 */
const styles = StyleSheet.create({
  label: {
    width: IconSizes.xl,
    height: IconSizes.xl,
    borderColor: LightPalette.content.nonessential,
  },
  photo: { width: '100%', height: '100%', borderRadius: IconSizes.xl / 2 },
  type: { paddingBottom: Spacing.xs },
})
