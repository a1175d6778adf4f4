const at = (file: string) => ({ url: `/media/${file}` })

/** A picture of the media folder in its two sizes. */
export const picture = (name: string) => ({
  ...at(`${name}.jpg`),
  formats: {
    thumbnail: at(`${name}-small.jpg`),
    small: at(`${name}-small.jpg`),
    medium: at(`${name}.jpg`),
    large: at(`${name}.jpg`),
  },
})

export const document = (name: string) => at(`${name}.pdf`)

/** A drawing of people's work, in one size. */
export const scene = (name: string) => at(`careers/${name}.webp`)

/** The insignia of a rank or an office. */
export const emblem = (name: string) => at(`emblems/${name}.webp`)

/** People at a workout, in one size. */
export const workout = (name: string) => at(`workouts/${name}.webp`)

/** A picture among the photos of an event or a place. */
export const galleryPhoto = (name: string) => ({
  ...at(`${name}.jpg`),
  thumbnailUrl: at(`${name}-small.jpg`).url,
})

/** One of the drawn photos of basic training. */
export const photo = (name: string) => picture(`training/${name}`)

/** The medal of an achievement. */
export const award = (name: string) => at(`awards/${name}.webp`)
