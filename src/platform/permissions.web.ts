import type { PermissionName, PermissionStatus, Permissions } from '#/platform/permissions'
import { playedPhone } from '#/platform/playedPhone'

interface Access {
  ask(): Promise<PermissionStatus>
  read(): Promise<PermissionStatus>
}

const readFromBrowser = async (name: 'camera' | 'geolocation'): Promise<PermissionStatus> => {
  // Not every browser tells about every permission.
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
      if (playedPhone.settings.location) return resolve('granted')
      navigator.geolocation.getCurrentPosition(
        () => resolve('granted'),
        ({ code, PERMISSION_DENIED }) => resolve(code === PERMISSION_DENIED ? 'denied' : 'granted'),
      )
    }),
  read: async () =>
    playedPhone.settings.location ? 'granted' : await readFromBrowser('geolocation'),
}

/** Browsers have nothing to ask about; a played phone's user agrees. */
const played = (name: PermissionName, withoutPhone: PermissionStatus): Access => ({
  async ask() {
    if (!playedPhone.isThere) return withoutPhone
    playedPhone.set({ permissions: { [name]: 'granted' } })
    return 'granted'
  },
  read: async () => (playedPhone.isThere ? 'undetermined' : withoutPhone),
})

const accesses: Record<PermissionName, Access> = {
  camera,
  locationForeground,
  // A file is chosen and saved through the browser's own dialogs.
  mediaLibrary: played('mediaLibrary', 'granted'),
  notification: played('notification', 'denied'),
  calendar: played('calendar', 'denied'),
  tracking: played('tracking', 'denied'),
}

export const permissions: Permissions = {
  async ask(name) {
    playedPhone.record({ kind: 'ask', permission: name })
    return playedPhone.settings.permissions?.[name] ?? accesses[name].ask()
  },
  read: async (name) => playedPhone.settings.permissions?.[name] ?? accesses[name].read(),
  async openSettings() {
    // A page can't open the browser's settings.
    playedPhone.record({ kind: 'open', url: 'app-settings:', where: 'system' })
  },
}
