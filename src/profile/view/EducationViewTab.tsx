/*
 * Lists the military and civilian education of the viewed user. A section appears once its list
 * exists, and the divider belongs to the second section.
 */
import { formatDate } from '#/core/dates/dates'
import { SectionDivider } from '#/profile/layout'
import { useViewedExperience } from '#/profile/view/useViewedProfile'
import { HistoryList, TabScroll } from '#/profile/view/viewParts'

/**
 * Gives undefined for an empty value, so a missing detail leaves no bare label behind.
 */
const line = (label: string, value: string | null | undefined) =>
  value ? `${label}: ${value}` : undefined

/**
 * Hands an empty date on unformatted, which lets `line` drop the entry. A date in 2024 becomes
 * 'Completion Year: 2024'.
 */
const year = (date: string | null | undefined) => date && formatDate(date, 'yyyy')

export function EducationViewTab() {
  // The fallback keeps destructuring from throwing while there is no experience; both sections are
  // then left out.
  const { civilianEducation, militaryEducation } = useViewedExperience() ?? {}
  return (
    <TabScroll>
      {militaryEducation ? (
        <HistoryList
          label="Military Education"
          entries={militaryEducation}
          title={({ school }) => school}
          lines={({ location, completionDate }) => [
            line('Location', location),
            line('Completion Year', year(completionDate)),
          ]}
        />
      ) : null}
      {civilianEducation ? (
        <>
          <SectionDivider />
          <HistoryList
            label="Civilian Education"
            entries={civilianEducation}
            title={({ degree }) => degree}
            lines={({ school = '', typeOfDegree, graduationDate }) => [
              `School: ${school}`,
              line('Type of Degree', typeOfDegree),
              line('Graduation Year', year(graduationDate)),
            ]}
          />
        </>
      ) : null}
    </TabScroll>
  )
}
