import type { ComponentProps } from 'react'
import { Modal } from '#/components/dialogs/Modal'
import { FloatingModalContainer } from '#/components/dialogs/modalParts'

/** A modal that a page shows over itself. */
export function FloatingModal(props: ComponentProps<typeof Modal>) {
  return (
    <FloatingModalContainer>
      <Modal {...props} />
    </FloatingModalContainer>
  )
}
