import { confirm } from '#/platform/confirm'
import { imagePicker, type PickedMedia, type PickOptions } from '#/platform/imagePicker'
import { permissions } from '#/platform/permissions'

interface Launcher {
  options?: PickOptions
  onSuccess: (image: PickedMedia) => void
  onError?: () => void
}

/** Returns `[launchCamera]`, which requests the camera permission first. */
export function useTakeImageWithCamera({ options, onSuccess, onError }: Launcher) {
  const launchCamera = async () => {
    try {
      if ((await permissions.ask('camera')) !== 'granted') return await offerSettings()
      const image = await imagePicker.take(options)
      if (image) onSuccess(image)
    } catch {
      onError?.()
    }
  }
  return [launchCamera] as const
}

async function offerSettings() {
  const isConfirmed = await confirm({
    title: 'Camera permissions are disabled',
    message: 'Enable camera permissions in your device settings to use this feature',
    no: 'Cancel',
    yes: 'Settings',
  })
  if (isConfirmed) await permissions.openSettings()
}
