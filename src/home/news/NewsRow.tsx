import { Text } from '#/components/base/Text'
import { ThumbnailListItem } from '#/components/lists/ThumbnailListItem'
import { formatDate, getLocalDate } from '#/core/dates/dates'
import { handleOpenLinkInBrowser } from '#/core/links/links'
import { News } from '#/design/icons/News'
import { pictures } from '#/design/pictures'
import type { NewsItem } from '#/home/news/slice'

/** An article; opens on its own site. */
export function NewsRow({ article }: { article: Partial<NewsItem> }) {
  const { title, author, publicationDate, contentSnippet, imageUrl, link } = article
  return (
    <ThumbnailListItem
      primary={{
        title,
        detail: author && `By ${author}`,
        secondaryDetail: publicationDate && (
          <Text scale="s" tone="subtle">
            {`Published ${formatDate(getLocalDate(publicationDate), 'MMMM d, yyyy')}`}
          </Text>
        ),
      }}
      description={contentSnippet ?? undefined}
      image={imageUrl ?? pictures.articlePlaceholder}
      overlay={<News />}
      onPress={link ? () => handleOpenLinkInBrowser(link) : undefined}
    />
  )
}
