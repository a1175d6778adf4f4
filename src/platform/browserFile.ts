import { simulatedPhone } from '#/platform/simulatedPhone'

/** Lets the user choose a file; null when none was chosen. */
export const chooseFile = async (accept = '', camera = false): Promise<File | null> => {
  const { pick } = simulatedPhone.settings
  if (pick) {
    simulatedPhone.set({ pick: undefined })
    const blob = await (await fetch(pick.url)).blob()
    return new File([blob], pick.name, { type: pick.type })
  }
  return new Promise((resolve) => {
    const input = document.createElement('input')
    input.type = 'file'
    input.accept = accept
    if (camera) input.capture = 'environment'
    input.onchange = () => resolve(input.files?.[0] ?? null)
    input.oncancel = () => resolve(null)
    input.click()
  })
}

/**
 * An address under which the page can show and fetch the file. Its last part is the file's name, as
 * on a phone.
 */
export const fileAddress = (blob: Blob, name: string) =>
  `${URL.createObjectURL(blob)}#/${encodeURIComponent(name)}`
