/*
 * Renders a corner button whose action sheet has a single entry, the reset of one program's
 * progress. Pressing the button changes nothing yet: the entry asks for confirmation first, and
 * the request goes out after a yes.
 */
import { useDispatch } from 'react-redux'
import { CornerButton } from '#/components/base/CornerButton'
import { showActionSheet } from '#/components/sheets/showActionSheet'
import { request } from '#/core/requests/request'
import { Alert } from '#/design/icons/Alert'
import { HorizontalEllipses } from '#/design/icons/HorizontalEllipses'
import { FontSizes } from '#/design/tokens'
import { fitnessProgramActions, type Id } from '#/fitness/programs/slice'
import { confirm } from '#/platform/confirm'
import { keyboard } from '#/platform/keyboard'

type FitnessActionButtonProps = { programId: Id; programTitle: string }

/** Offers to start a program over. */
export function FitnessActionButton({ programId, programTitle }: FitnessActionButtonProps) {
  const dispatch = useDispatch()
  async function confirmReset() {
    const isConfirmed = await confirm({
      title: 'Are you sure you want to reset your progress?',
      message: `Resetting your progress for ${programTitle} will remove all progress made in the workout and will start the program over from the beginning.`,
      no: 'Cancel',
      yes: 'Reset',
    })
    // Answering no ends here with the progress untouched. The request carries the id alone; the
    // title only serves the wording of the question.
    if (isConfirmed) dispatch(request(fitnessProgramActions.RESET_PROGRAM_PROGRESS, { programId }))
  }
  function open() {
    keyboard.dismiss()
    // The action gives nothing back to the sheet, so void drops the promise of the confirmation,
    // which runs on by itself.
    const reset = { title: 'Reset Progress', icon: <Alert />, action: () => void confirmReset() }
    void showActionSheet({ actions: [reset] })
  }
  return (
    <CornerButton accessibilityLabel="Fitness Actions" onPress={open}>
      <HorizontalEllipses size={FontSizes.xl} tone="contrast" />
    </CornerButton>
  )
}
