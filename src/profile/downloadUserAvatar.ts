import { getUserAvatarUrl } from '#/core/cms/operations/uploads'
import { files } from '#/platform/files'

/**
 * Path of the local copy of a user's photo, downloaded when missing. Undefined when the download
 * fails, as it does for a new photo until its virus scan is done.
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
