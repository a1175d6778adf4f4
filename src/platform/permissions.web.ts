import type { PermissionName, PermissionStatus, Permissions } from '#/platform/permissions'
import { simulatedPhone } from '#/platform/simulatedPhone'

interface Access {
  ask(): Promise<PermissionStatus>
  read(): Promise<PermissionStatus>
}

const readFromBrowser = async (name: 'camera' | 'geolocation'): Promise<PermissionStatus> => {
  // Not every browser supports `permissions.query` for every name.
  const status = await navigator.permissions.query({ name }).catch(() => undefined)
  return status?.state === 'granted' || status?.state === 'denied' ? status.state : 'undetermined'
}

const camera: Access = {
  async ask() {
    try {
      const stream = await navigator.mediaDevices.getUserMedia({ video: true })
      for (const track of stream.getTracks()) track.stop()
      return 'granted'
    } catch (error) {
      // A machine without a camera has nothing to refuse: its camera view stays dark.
      const isRefused = error instanceof DOMException && error.name === 'NotAllowedError'
      return isRefused ? 'denied' : 'granted'
    }
  },
  read: () => readFromBrowser('camera'),
}

const locationForeground: Access = {
  ask: () =>
    new Promise((resolve) => {
      if (simulatedPhone.settings.location) return resolve('granted')
      navigator.geolocation.getCurrentPosition(
        () => resolve('granted'),
        ({ code, PERMISSION_DENIED }) => resolve(code === PERMISSION_DENIED ? 'denied' : 'granted'),
      )
    }),
  read: async () =>
    simulatedPhone.settings.location ? 'granted' : await readFromBrowser('geolocation'),
}

/** For permissions that browsers lack: a simulated user grants them. */
const simulated = (name: PermissionName, withoutPhone: PermissionStatus): Access => ({
  async ask() {
    if (!simulatedPhone.isThere) return withoutPhone
    simulatedPhone.set({ permissions: { [name]: 'granted' } })
    return 'granted'
  },
  read: async () => (simulatedPhone.isThere ? 'undetermined' : withoutPhone),
})

const accesses: Record<PermissionName, Access> = {
  camera,
  locationForeground,
  // A file is chosen and saved through the browser's own dialogs.
  mediaLibrary: simulated('mediaLibrary', 'granted'),
  notification: simulated('notification', 'denied'),
  calendar: simulated('calendar', 'denied'),
  // As on Android, where the user isn't asked.
  tracking: { ask: async () => 'granted', read: async () => 'granted' },
}

export const permissions: Permissions = {
  async ask(name) {
    simulatedPhone.record({ kind: 'ask', permission: name })
    return simulatedPhone.settings.permissions?.[name] ?? accesses[name].ask()
  },
  read: async (name) => simulatedPhone.settings.permissions?.[name] ?? accesses[name].read(),
  async openSettings(page) {
    // A page can't open the browser's settings.
    simulatedPhone.record({ kind: 'open', url: `app-settings:${page ?? ''}`, where: 'system' })
  },
}
