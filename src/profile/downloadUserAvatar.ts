import { getUserAvatarUrl } from '#/core/cms/operations/uploads'
import { files } from '#/platform/files'

/**
 * The address of this device's copy of a user's picture, fetched when there is none; nothing when the
 * picture can't be had. A new picture can't until the content service has looked through it.
 */
export async function downloadUserAvatar(userId: string, avatar: string) {
  const name = avatar.split('/').at(-1)
  if (!name) return undefined
  const folder = `avatars-${userId}`
  try {
    const kept = await files.find(name, folder)
    return kept ?? (await files.download(getUserAvatarUrl(userId, name), name, folder))
  } catch {
    return undefined
  }
}
