import { useEffect, useEffectEvent } from 'react'
import { useDispatch, useSelector } from 'react-redux'
import { Select } from '#/components/form/Select'
import { noLoadingOverlay, request } from '#/core/requests/request'
import { useLoad } from '#/core/requests/useLoad'
import { careerPaths, type IftCareerSelection } from '#/fitness/ift/records'
import { iftActions } from '#/fitness/ift/requests'
import { selectIftCareerSelection, selectIftFieldOptionsByPath } from '#/fitness/ift/selectors'

const { ENLISTED, OFFICER } = careerPaths

const pathOptions = [ENLISTED, OFFICER].map((path) => ({ label: path, value: path }))

/** The career that the test is for. The device remembers it. */
export function IftConfigureForm() {
  const dispatch = useDispatch()
  const selection = useSelector(selectIftCareerSelection)
  useLoad(selection, request(iftActions.GET_CAREER_SELECTION, undefined, noLoadingOverlay))
  const fields = useSelector(selectIftFieldOptionsByPath)

  const { careerPath = ENLISTED, careerField = '' } = selection ?? {}
  const options = fields[careerPath]
  const isOffered = options.some(({ value }) => value === careerField)
  const validField = isOffered ? careerField : (options[0]?.value ?? careerField)

  const choose = (chosen: Partial<IftCareerSelection>) =>
    dispatch(
      request(
        iftActions.UPDATE_CAREER_SELECTION,
        { careerPath, careerField, ...chosen },
        noLoadingOverlay,
      ),
    )
  const correctField = useEffectEvent(() => {
    if (selection && validField !== careerField) choose({ careerField: validField })
  })
  // biome-ignore lint/correctness/useExhaustiveDependencies: any of them can make the field invalid
  useEffect(correctField, [selection, validField])

  if (!careerField) return null
  return (
    <>
      <Select
        label="Career Path"
        items={pathOptions}
        value={careerPath}
        onValueChange={(path) => path && choose({ careerPath: path })}
      />
      <Select
        label="Career Field"
        items={options}
        value={careerField}
        onValueChange={(field) => field && choose({ careerField: field })}
      />
    </>
  )
}
