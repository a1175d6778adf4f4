import type { AlertContent } from '#/platform/alert'

export const dialogStyles = `
.phone-dialog {
  box-sizing: border-box; width: min(320px, calc(100vw - 48px)); padding: 0; overflow: hidden;
  border: 0; border-radius: 8px; box-shadow: 0 12px 40px rgba(27, 38, 50, 0.35);
  background: #fff; color: rgba(27, 38, 50, 0.8);
  font: 16px/1.5 open-sans-regular, system-ui, sans-serif; text-align: center;
}
.phone-dialog:not(:modal) { position: fixed; inset: auto 0 96px; z-index: 10000; pointer-events: none }
.phone-dialog:not(:modal) button { pointer-events: auto }
.phone-dialog::backdrop { background: rgba(27, 38, 50, 0.6) }
.phone-dialog h2 {
  margin: 24px 24px 0; color: #1b2632;
  font: 700 18px/1.3 open-sans-bold, system-ui, sans-serif;
}
.phone-dialog p { margin: 8px 24px 0; overflow-wrap: anywhere; white-space: pre-line }
.phone-dialog form { display: flex; flex-wrap: wrap; margin: 24px 0 0 }
.phone-dialog input {
  flex: 1 1 100%; box-sizing: border-box; min-height: 44px; margin: 0 24px 24px; padding: 0 12px;
  border: 1px solid #999fa4; border-radius: 8px; background: #fff; color: #1b2632; font: inherit;
}
.phone-dialog button {
  flex: 1 1 40%; min-height: 48px; padding: 8px 12px; border: solid #d1d4d6; border-width: 1px 0 0;
  background: none; color: #0a78b4; font: inherit; cursor: pointer;
}
.phone-dialog button + button { border-left-width: 1px }
.phone-dialog button:hover { background: #f4f4f4 }
.phone-dialog button:focus-visible { outline: 2px solid #0a78b4; outline-offset: -4px }
.phone-dialog [data-style='destructive'] { color: #ce3617 }
.phone-dialog [data-preferred='true'] { font-family: open-sans-bold, system-ui, sans-serif; font-weight: 700 }
`

const element = <Name extends keyof HTMLElementTagNameMap>(
  name: Name,
  properties: Partial<HTMLElementTagNameMap[Name]>,
  ...children: (Node | string)[]
) => {
  const made = Object.assign(document.createElement(name), properties)
  made.append(...children)
  return made
}

const swallow = (event: Event) => event.stopPropagation()

let count = 0

const draw = (role: string, { title, message, buttons }: AlertContent) => {
  count += 1
  const id = `phone-dialog-${count}`
  const choices = buttons.map(({ text, style = 'default', isPreferred = false }, index) => {
    const choice = element('button', { value: String(index), autofocus: isPreferred }, text)
    Object.assign(choice.dataset, { style, preferred: isPreferred })
    return choice
  })
  const dialog = element(
    'dialog',
    { className: 'phone-dialog', role },
    element('style', {}, dialogStyles),
    element('h2', { id }, title),
    ...(message ? [element('p', { id: `${id}-message` }, message)] : []),
    element('form', { method: 'dialog' }, ...choices),
  )
  dialog.setAttribute('aria-labelledby', id)
  if (message) dialog.setAttribute('aria-describedby', `${id}-message`)
  document.body.append(dialog)
  return dialog
}

/** The index of the pressed button; that of the cancel button, or null, when none was pressed. */
const answer = (dialog: HTMLDialogElement, { buttons }: AlertContent) =>
  new Promise<number | null>((resolve) => {
    dialog.onclose = () => {
      dialog.remove()
      const cancel = buttons.findIndex(({ style }) => style === 'cancel')
      const pressed = dialog.returnValue === '' ? cancel : Number(dialog.returnValue)
      resolve(pressed < 0 ? null : pressed)
    }
  })

/**
 * Draws a dialog over the page that has to be answered first. The browser keeps the focus inside,
 * gives it back afterwards, and takes Escape for a cancel.
 */
export const showAlert = (content: AlertContent) => {
  const dialog = draw('alertdialog', content)
  // The keyup of Escape would also close the screen under the dialog.
  dialog.oncancel = () => window.addEventListener('keyup', swallow, { capture: true, once: true })
  dialog.showModal()
  return answer(dialog, content)
}

/**
 * Draws a card that leaves the page in use: a press on anything but its buttons goes to the page
 * and takes the card away, and so does time.
 */
export const showCard = (content: AlertContent) => {
  const dialog = draw('dialog', content)
  const close = () => dialog.close('')
  const leave = ({ target }: Event) => {
    if (!(target instanceof Node && dialog.contains(target))) close()
  }
  const timer = setTimeout(close, 10_000)
  window.addEventListener('pointerdown', leave, { capture: true })
  dialog.show()
  return answer(dialog, content).finally(() => {
    clearTimeout(timer)
    window.removeEventListener('pointerdown', leave, { capture: true })
  })
}
