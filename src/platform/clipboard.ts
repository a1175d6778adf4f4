export interface Clipboard {
  set(text: string): Promise<void>
}

export const clipboard: Clipboard = {
  async set(text) {
    const { setStringAsync } = await import('expo-clipboard')
    await setStringAsync(text)
  },
}
