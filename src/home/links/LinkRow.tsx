import { ThumbnailListItem } from '#/components/lists/ThumbnailListItem'
import { handleOpenLink } from '#/core/links/links'
import type { ContentLink } from '#/home/links/records'

/** A link to a page on the web. */
export function LinkRow({ link }: { link: Partial<ContentLink> }) {
  const { title, description, url, image } = link
  return (
    <ThumbnailListItem
      primary={{ title, detail: description || url }}
      image={image?.url}
      onPress={url ? () => handleOpenLink(url) : undefined}
    />
  )
}
