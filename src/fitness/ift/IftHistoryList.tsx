import { useState } from 'react'
import { useSelector } from 'react-redux'
import { Select } from '#/components/form/Select'
import { formatDate } from '#/core/dates/dates'
import { noLoadingOverlay, request } from '#/core/requests/request'
import { useLoad } from '#/core/requests/useLoad'
import { IftResults } from '#/fitness/ift/IftResults'
import type { ShownAttempt } from '#/fitness/ift/records'
import { iftActions } from '#/fitness/ift/requests'
import { selectIftCareerFieldOptions } from '#/fitness/ift/selectors'

/** The results of one attempt, chosen by its day; at first the newest. */
export function IftHistoryList({ attemptDays }: { attemptDays: readonly ShownAttempt[] }) {
  const fields = useSelector(selectIftCareerFieldOptions)
  const [chosen, setChosen] = useState<string | null>(null)
  useLoad(fields, request(iftActions.GET_IFT_REQUIREMENTS, undefined, noLoadingOverlay), {
    refresh: 'onOpen',
  })

  const attempt = attemptDays.find(({ createdAt }) => createdAt === chosen) ?? attemptDays[0]
  if (!attempt) return null
  return (
    <>
      <Select
        label="Career Field"
        readOnly
        items={fields}
        value={attempt.careerField ?? attempt.careerFieldGroup}
        onValueChange={() => undefined}
      />
      <Select
        label="Date"
        items={attemptDays.map(({ createdAt, isUnsent }) => ({
          label: isUnsent ? `${formatDate(createdAt)} (not sent yet)` : formatDate(createdAt),
          value: createdAt,
        }))}
        value={attempt.createdAt}
        onValueChange={setChosen}
      />
      <IftResults results={attempt.results} />
    </>
  )
}
