/*
 * Opens a video's page in the browser; without an id, nothing happens.
 */
import { videoPageUrl } from '#/core/config/config'
import { handleOpenLinkInBrowser } from '#/core/links/links'

export function openVideo(videoId: string | undefined) {
  if (videoId) handleOpenLinkInBrowser(videoPageUrl + videoId)
}
