import { type SyntheticEvent, useLayoutEffect, useRef } from 'react'
import { dialogStyles } from '#/platform/browserDialog'
import type { DateTimePickerProps } from '#/platform/DateTimePicker'
import { clampDate } from '#/platform/dateRange'

const minute = 60_000

/** A moment as date fields write it: in local time, to the day or to the minute. */
const fieldText = (date: Date | undefined, mode: 'date' | 'datetime') =>
  date &&
  new Date(date.getTime() - date.getTimezoneOffset() * minute)
    .toISOString()
    .slice(0, mode === 'date' ? 10 : 16)

/** A dialog with the browser's own date field. */
function Dialog({
  mode = 'date',
  date = new Date(),
  minimumDate,
  maximumDate,
  onConfirm,
  onCancel,
}: DateTimePickerProps) {
  const dialog = useRef<HTMLDialogElement>(null)
  const field = useRef<HTMLInputElement>(null)

  // Closed before it leaves the page, the dialog gives the focus back.
  useLayoutEffect(() => {
    const shown = dialog.current
    shown?.showModal()
    return () => shown?.close()
  }, [])

  const confirm = (event: SyntheticEvent) => {
    event.preventDefault()
    const text = field.current?.value ?? ''
    onConfirm(new Date(mode === 'date' ? `${text}T12:00` : text))
  }

  const cancel = (event: SyntheticEvent) => {
    event.preventDefault()
    onCancel()
  }

  const title = mode === 'date' ? 'Choose a date' : 'Choose a date and time'
  return (
    <dialog ref={dialog} className="phone-dialog" aria-label={title} onCancel={cancel}>
      <style>{dialogStyles}</style>
      <h2>{title}</h2>
      <form onSubmit={confirm}>
        <input
          ref={field}
          required
          type={mode === 'date' ? 'date' : 'datetime-local'}
          aria-label={mode === 'date' ? 'Date' : 'Date and time'}
          defaultValue={fieldText(clampDate(date, minimumDate, maximumDate), mode)}
          min={fieldText(minimumDate, mode)}
          max={fieldText(maximumDate, mode)}
        />
        <button type="button" onClick={onCancel}>
          Cancel
        </button>
        <button type="submit" data-preferred="true">
          OK
        </button>
      </form>
    </dialog>
  )
}

export function DateTimePicker(props: DateTimePickerProps) {
  return props.isVisible ? <Dialog {...props} /> : null
}
