import type { Location } from '#/platform/location'
import { simulatedPhone } from '#/platform/simulatedPhone'

export const location: Location = {
  current: () =>
    new Promise((resolve, reject) => {
      const position = simulatedPhone.settings.location
      if (position) return resolve(position)
      navigator.geolocation.getCurrentPosition(
        ({ coords }) => resolve({ lat: coords.latitude, lng: coords.longitude }),
        ({ message }) => reject(new Error(message)),
        { timeout: 15_000 },
      )
    }),
}
