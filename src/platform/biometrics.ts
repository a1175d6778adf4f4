export interface Biometrics {
  /** Whether the user has set up a fingerprint or face on this device. */
  isEnrolled(): Promise<boolean>
  /** Shows the system's prompt; true when the user was recognised. */
  confirm(message: string): Promise<boolean>
  /** Takes a prompt away that is showing; its answer is then false. */
  cancel(): Promise<void>
}

const authentication = () => import('expo-local-authentication')

export const biometrics: Biometrics = {
  isEnrolled: async () => (await authentication()).isEnrolledAsync(),
  async confirm(message) {
    const { authenticateAsync } = await authentication()
    return (await authenticateAsync({ promptMessage: message })).success
  },
  async cancel() {
    // Only Android can take its prompt away; on iOS the prompt covers whatever would cancel it.
    await (await authentication()).cancelAuthenticate().catch(() => undefined)
  },
}
