/*
 * Supplies the gallery's examples of dialogs, popups and action sheets. The sheets and the
 * question about unsaved changes are opened by a function call and answer through a promise, which
 * Sheets and Leaving await and then print. The other dialogs are elements, so Stage holds whether
 * one is open, mounts it on a press and hands it a close function. Closing runs back through that
 * function, after which Stage takes the dialog out of the tree.
 */
import { useState } from 'react'
import { View } from 'react-native'
import { Button } from '#/components/base/Button'
import { Heading } from '#/components/base/Heading'
import { Text } from '#/components/base/Text'
import { Modal } from '#/components/dialogs/Modal'
import { FloatingModalContainer, ModalSection } from '#/components/dialogs/modalParts'
import { NonDismissibleModal } from '#/components/dialogs/NonDismissibleModal'
import { PaginatedModal } from '#/components/dialogs/PaginatedModal'
import { Popup } from '#/components/dialogs/Popup'
import { InputBox } from '#/components/form/InputBox'
import { confirmLeaving } from '#/components/form/useConfirmUnsavedChanges'
import {
  type ActionSheetOptions,
  actionTypes,
  showActionSheet,
} from '#/components/sheets/showActionSheet'
import { AddToGroup } from '#/design/icons/AddToGroup'
import { Message } from '#/design/icons/Message'
import { Ribbon } from '#/design/icons/Ribbon'
import { TrashCan } from '#/design/icons/TrashCan'
import { DarkPalette, LightPalette } from '#/design/palettes'
import { ThemeProvider } from '#/design/theme'
import { Spacing } from '#/design/tokens'
import type { Examples } from './examples.ts'
import { Column } from './layout.tsx'

/**
 * None of these actions has the CANCEL type, in contrast to ownCancel below; the destructive one
 * is marked by its type and not by its place in the list.
 */
const person: ActionSheetOptions = {
  title: 'Ann Lee',
  message: 'What would you like to do?',
  actions: [
    { title: 'Send a message', icon: <Message /> },
    { title: 'Manage groups', icon: <AddToGroup /> },
    { title: 'Remove connection', icon: <TrashCan />, type: actionTypes.DESTRUCTIVE },
  ],
}

/**
 * The cancelling action stands in the middle, at index 1, with an ordinary one after it, so the
 * example shows what becomes of the order and of the answer when cancel is not last. Title and
 * message are left out as well.
 */
const ownCancel: ActionSheetOptions = {
  actions: [
    { title: 'Leave' },
    { title: 'Stay', type: actionTypes.CANCEL },
    { title: 'Ask later' },
  ],
}

/**
 * Without options it shows the sheet for a person. The answer is written only once the promise of
 * showActionSheet resolves, so the old answer stays on the page while a sheet is open.
 */
function Sheets({ options = person }: { options?: ActionSheetOptions }) {
  // Undefined means that nothing has been answered yet. The text uses ?? because 0 is a number to
  // be shown: an answer of 0 reads "Answer: 0", where || would turn it into "none".
  const [answer, setAnswer] = useState<number>()
  return (
    <Column>
      <Button onPress={async () => setAnswer(await showActionSheet(options))}>Open actions</Button>
      <Text>{`Answer: ${answer ?? 'none'}`}</Text>
    </Column>
  )
}

/**
 * The same pattern as Sheets, with a yes or no for an answer: true reads "Left" and false reads
 * "Stayed".
 */
function Leaving() {
  // Three states matter here, so undefined is tested on its own before the boolean; a plain truth
  // test would show "Stayed" before anyone was asked.
  const [leaves, setLeaves] = useState<boolean>()
  return (
    <Column>
      <Button onPress={async () => setLeaves(await confirmLeaving())}>Open question</Button>
      <Text>{leaves === undefined ? 'Not asked' : leaves ? 'Left' : 'Stayed'}</Text>
    </Column>
  )
}

/** Dialogs cover their page, so each opens over a stretch of its own. */
function Stage({ name, height = 500, children }: StageProps) {
  // Height and content both hang on this flag. Closed, the view shrinks to its button and the
  // dialog is unmounted, so a dialog loses its own state and starts afresh at the next opening.
  // Open, the view has a fixed height, 500 unless the example gives another, which leaves the
  // dialog an area to cover.
  const [open, setOpen] = useState(false)
  return (
    <View style={{ height: open ? height : undefined }}>
      <Column>
        <Button onPress={() => setOpen(true)}>{`Open ${name}`}</Button>
      </Column>
      {open && <FloatingModalContainer>{children(() => setOpen(false))}</FloatingModalContainer>}
    </View>
  )
}

/**
 * The children are a function and not elements, because the dialog needs the close function that
 * only Stage can make. It is called only while the stage is open.
 */
type StageProps = {
  name: string
  height?: number
  children: (close: () => void) => React.ReactNode
}

/**
 * Both examples with pages fill these in: the items set the number of pages, and close comes from
 * the surrounding Stage.
 */
type PagesProps = { items: readonly string[]; close: () => void }

/**
 * Close is wired up twice, as the modal's onClose and as the action of "See all", so both ways out
 * end in the same state of the Stage. Sharing this markup leaves the number of items as the one
 * difference between the two examples.
 */
const Achievements = ({ items, close }: PagesProps) => (
  <PaginatedModal
    items={items}
    itemName="Achievement"
    getTitle={(item) => item}
    renderIcon={() => (
      <View style={{ alignItems: 'center', marginBottom: Spacing.m }}>
        <Ribbon size={80} tone="action" />
      </View>
    )}
    renderContent={(item) => (
      <Text style={{ padding: Spacing.l, textAlign: 'center' }}>{`You earned ${item}.`}</Text>
    )}
    secondaryActions={[{ label: 'See all', action: close }]}
    includePrevious
    onClose={close}
  />
)

/**
 * Brings its own dark palette, so the text inside the modal takes its colours from there whatever
 * palette the page is shown in.
 */
const Drill = () => (
  <ThemeProvider palette={DarkPalette}>
    <Column>
      <Heading>Position of attention</Heading>
      <Text>Heels together, on line.</Text>
    </Column>
  </ThemeProvider>
)

/**
 * Sheets is wrapped in arrow functions where options matter, while Leaving is listed as it is. The
 * dialogs in a Stage are written inside its child function, so they exist only after the press on
 * the open button.
 */
export const dialogs: Examples = {
  'Action sheet': () => <Sheets />,
  'Action sheet, with a way out of its own': () => <Sheets options={ownCancel} />,
  'Unsaved changes': Leaving,
  // The modal gets no onClose, so the "Not now" button is what carries the close function. Without
  // it this example would offer nothing that calls close.
  NonDismissibleModal: () => (
    <Stage name="sheet">
      {(close) => (
        <NonDismissibleModal accessibilityLabel="Sign in">
          <ThemeProvider palette={LightPalette}>
            <ModalSection padded>
              <Text>Sign in to save this event.</Text>
            </ModalSection>
            <ModalSection padded background="level1">
              <Button onPress={close}>Not now</Button>
            </ModalSection>
          </ThemeProvider>
        </NonDismissibleModal>
      )}
    </Stage>
  ),
  // Three items here and a single one in the next example, so the controls for moving between
  // pages can be compared with the case where there is nowhere to go.
  PaginatedModal: () => (
    <Stage name="pages">
      {(close) => (
        <Achievements items={['First steps', 'Ready to run', 'Well connected']} close={close} />
      )}
    </Stage>
  ),
  'PaginatedModal, one page': () => (
    <Stage name="one page">
      {(close) => <Achievements items={['First steps']} close={close} />}
    </Stage>
  ),
  // The same Drill is shown here and in the next entry, which adds bottomAligned alone, so any
  // difference between the two comes from that prop.
  Modal: () => (
    <Stage name="modal">
      {(close) => (
        <Modal accessibilityLabel="Drill" onClose={close}>
          <Drill />
        </Modal>
      )}
    </Stage>
  ),
  'Modal, at the bottom': () => (
    <Stage name="low modal">
      {(close) => (
        <Modal accessibilityLabel="Drill" onClose={close} bottomAligned>
          <Drill />
        </Modal>
      )}
    </Stage>
  ),
  // Both buttons close the popup and the choice is not recorded. isVisible can stay constantly
  // true because Stage shows and hides the popup by mounting it.
  Popup: () => (
    <Stage name="popup">
      {(close) => (
        <Popup
          isVisible
          title="Chat policy"
          text="Be kind. What you write can be read by everyone in this group."
          buttons={[
            { text: 'Decline', onPress: close },
            { text: 'Accept', onPress: close },
          ]}
        />
      )}
    </Stage>
  ),
  'Popup with an input': () => (
    <Stage name="code popup">
      {(close) => (
        <Popup
          isVisible
          title="Access code"
          text="Enter the code that you were sent."
          buttons={[
            { text: 'Cancel', onPress: close },
            { text: 'Enter', onPress: close },
          ]}
        >
          <InputBox label="Code" />
        </Popup>
      )}
    </Stage>
  ),
  'Popup, without a text': () => (
    <Stage name="short popup">
      {(close) => <Popup isVisible title="Group left" buttons={[{ text: 'OK', onPress: close }]} />}
    </Stage>
  ),
}
