import { handleOpenLink } from '#/core/links/links'
import { DEPTextLink } from '#/training/kit/containers'

/** The address of a page, which opens it. */
export const PageLink = ({ url }: { url: string }) => (
  <DEPTextLink scale="s" onPress={() => handleOpenLink(url)}>
    {url.replace(/^https?:\/\//, '')}
  </DEPTextLink>
)
