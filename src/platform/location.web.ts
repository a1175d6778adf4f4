import type { Location } from '#/platform/location'
import { playedPhone } from '#/platform/playedPhone'

export const location: Location = {
  current: () =>
    new Promise((resolve, reject) => {
      const played = playedPhone.settings.location
      if (played) return resolve(played)
      navigator.geolocation.getCurrentPosition(
        ({ coords }) => resolve({ lat: coords.latitude, lng: coords.longitude }),
        ({ message }) => reject(new Error(message)),
      )
    }),
}
