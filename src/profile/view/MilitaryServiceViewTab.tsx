import { useSelector } from 'react-redux'
import { formatDate } from '#/core/dates/dates'
import { SectionDivider } from '#/profile/layout'
import { otherRecruiterExperienceSelector } from '#/profile/selectors'
import { HistoryList, TabScroll } from '#/profile/view/viewParts'

export function MilitaryServiceViewTab() {
  const { militaryServiceExperience, militaryServiceRank } = useSelector(
    otherRecruiterExperienceSelector,
  )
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
