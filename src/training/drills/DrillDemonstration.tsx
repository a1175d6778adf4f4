/*
 * Lays a drill's animation over the page, in a modal inside an overlay.
 */
import { Modal } from '#/components/dialogs/Modal'
import { Overlay } from '#/components/dialogs/Overlay'
import { DEPGifImage, DEPModalImageContainer } from '#/training/kit/containers'

/**
 * The image is the number of a bundled asset, not an address. Overlay and modal share onClose, so
 * the parent must stop rendering this when it is called.
 */
type DrillDemonstrationProps = { image: number; onClose: () => void }

/** An animation in a full-screen modal. */
export const DrillDemonstration = ({ image, onClose }: DrillDemonstrationProps) => (
  <Overlay label="Demonstration" onClose={onClose}>
    <Modal accessibilityLabel="Demonstration" onClose={onClose}>
      <DEPModalImageContainer>
        <DEPGifImage source={image} accessibilityLabel="Drill Step" />
      </DEPModalImageContainer>
    </Modal>
  </Overlay>
)
