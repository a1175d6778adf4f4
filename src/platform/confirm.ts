import { alert } from '#/platform/alert'

export interface Question {
  title: string
  message: string
  no?: string
  yes?: string
  /** Confirming deletes something: the system marks the button. */
  isDestructive?: boolean
}

/** Asks for a confirmation. A dialog that is dismissed counts as "no". */
export async function confirm({ title, message, no = 'No', yes = 'Yes', isDestructive }: Question) {
  const pressed = await alert.show({
    title,
    message,
    buttons: [
      { text: no, style: 'cancel' },
      { text: yes, ...(isDestructive && { style: 'destructive' as const }) },
    ],
  })
  return pressed === 1
}
