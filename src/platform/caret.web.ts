import type { Caret } from '#/platform/caret'

export const caret: Caret = {
  after: ({ target, nativeEvent: { text } }) =>
    (target instanceof HTMLInputElement ? target.selectionEnd : null) ?? text.length,
  place(input, at) {
    // In a browser an input is its element.
    const element = input as unknown as HTMLInputElement
    // A text that was refused is taken back only when the event is over.
    queueMicrotask(() => {
      // Some browsers give the focus to whatever has its caret placed.
      if (element === document.activeElement) element.setSelectionRange(at, at)
    })
  },
}
