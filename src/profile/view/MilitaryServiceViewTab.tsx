/*
 * Shows the duties and the promotions of the viewed user as two lists, each left out when its data
 * is absent. Unlike optional details, the lines here keep their label when a value is undefined,
 * so a rank without a date reads 'Date: ' and nothing more.
 */
import { formatDate } from '#/core/dates/dates'
import { SectionDivider } from '#/profile/layout'
import { useViewedExperience } from '#/profile/view/useViewedProfile'
import { HistoryList, TabScroll } from '#/profile/view/viewParts'

export function MilitaryServiceViewTab() {
  // Without experience data both fields are undefined, and the tab stays empty.
  const { militaryServiceExperience, militaryServiceRank } = useViewedExperience() ?? {}
  return (
    <TabScroll>
      {militaryServiceExperience ? (
        <HistoryList
          label="Experience"
          entries={militaryServiceExperience}
          title={({ dutyTitle }) => dutyTitle}
          lines={({ dutyStation = '', vdsc = '' }) => [
            `Duty Station: ${dutyStation}`,
            `VDSC: ${vdsc}`,
          ]}
        />
      ) : null}
      {militaryServiceRank ? (
        <>
          <SectionDivider />
          <HistoryList
            label="Promotions/Ranks"
            entries={militaryServiceRank}
            title={({ rank }) => rank}
            lines={({ date }) => [`Date: ${date ? formatDate(date, 'dd MMMM yyyy') : ''}`]}
          />
        </>
      ) : null}
    </TabScroll>
  )
}
