/*
 * Provides the two halves of the results for an overseas region: a picture with a note, and the
 * list of its recruiters. Both pick their data by `regionId` from constants of the app, so there
 * is no request and no loading state.
 */
import { Image } from 'expo-image'
import { Dimensions, StyleSheet, View } from 'react-native'
import { Text } from '#/components/base/Text'
import { PrimaryFlatList } from '#/components/lists/PrimaryFlatList'
import { LightPalette } from '#/design/palettes'
import { ThemeProvider } from '#/design/theme'
import { Spacing } from '#/design/tokens'
import { FindRecruiterPageItem } from '#/recruiters/finder/FindRecruiterPageItem'
import { overseasRecruiters } from '#/recruiters/finder/overseas'
import { OVERSEAS_REGIONS } from '#/recruiters/finder/records'

/** A picture of the region, in place of the map. */
export const OverseasMap = ({ regionId }: { regionId: number }) => (
  <ThemeProvider palette={LightPalette}>
    <Image
      accessibilityLabel="Overseas Map"
      source={OVERSEAS_REGIONS.find((region) => region.regionId === regionId)?.mapImage}
      contentFit="cover"
      style={styles.map}
    />
    <View style={styles.note}>
      <Text scale="s">
        For more information about joining the U.S. Valdren, contact a recruiter from the list under
        the region that best applies to your current location.
      </Text>
    </View>
  </ThemeProvider>
)

/**
 * The rows get no letter, because the picture above them has no pins to match. A region without
 * recruiters gives an empty list.
 */
export const OverseasRecruiterList = ({ regionId }: { regionId: number }) => (
  <PrimaryFlatList
    level={0}
    data={overseasRecruiters.filter((recruiter) => recruiter.regionId === regionId)}
    keyExtractor={({ id }) => String(id)}
    renderItem={({ item }) => <FindRecruiterPageItem recruiter={item} />}
  />
)

/**
 * The height is worked out once, when the module loads: a window 900 high gives 900 / 3 - 100 =
 * 200.
 */
const styles = StyleSheet.create({
  map: { width: '100%', height: Dimensions.get('window').height / 3 - 100 },
  note: { padding: Spacing.m, backgroundColor: LightPalette.background.level0 },
})
