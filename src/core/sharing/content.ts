import { config } from '#/core/config/config'
import type { SharedContent } from '#/core/sharing/requests'
import type { ShareContent, ShareOptions } from '#/platform/share'

const paths = { CAREER: 'career/', EVENT: 'event/', APP: 'app' }

function link({ shareContentType: type, id = '', showAlternateBMTPhotos }: SharedContent) {
  const site = `${config.urls.siteUrl}/share/`
  if (type === 'BMT_PHOTO')
    return encodeURI(`${site}${showAlternateBMTPhotos ? 'flightphoto' : 'bmtphoto'}/${id}`)
  if (!Object.hasOwn(paths, type)) throw new Error(`Cannot share content of type : ${type}`)
  return site + paths[type] + id
}

const dialogTitles = {
  EVENT: 'Share Event',
  CAREER: 'Share Career',
  APP: 'Share Vantor App',
  BMT_PHOTO: 'Share Photo',
}

/** The arguments for the share sheet: a link to the content's page on the site. */
export const sheetOf = (content: SharedContent): [ShareContent, ShareOptions] => [
  { message: link(content) + (content.caption ? ` \n ${content.caption}` : '') },
  { dialogTitle: dialogTitles[content.shareContentType] },
]
