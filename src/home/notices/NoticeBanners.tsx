import { useDispatch, useSelector } from 'react-redux'
import { useIsFirstPress } from '#/components/base/useIsFirstPress'
import { Banner } from '#/components/dialogs/Banner'
import { borderBottomStyle } from '#/components/panels/trayParts'
import { request } from '#/core/requests/request'
import { type BackgroundName, colorOf } from '#/design/palettes'
import { noticeActions, selectNotices } from '#/home/notices/slice'

const NOTICE_BANNER_BACKGROUNDS = {
  alert: 'warning',
  action: 'action',
  critical: 'negative',
} satisfies Record<string, BackgroundName>

/** The present notices, one strip each. */
export function NoticeBanners() {
  const dispatch = useDispatch()
  const notices = useSelector(selectNotices)
  const isFirstPress = useIsFirstPress(notices.map(({ id }) => id).join())
  return notices.map(({ id, message, title, link, type }, index) => {
    const opens = Boolean((message && title) || link)
    return (
      <Banner
        key={id}
        headerText={message}
        // A press shows the rest, if there is anything to press.
        maxLines={opens ? 1 : 0}
        textColor="utility"
        backgroundColor={
          (colorOf(NOTICE_BANNER_BACKGROUNDS, type) as BackgroundName | undefined) ?? 'warning'
        }
        style={index < notices.length - 1 && borderBottomStyle}
        isClickable={opens}
        alertTitle={title ?? undefined}
        bannerLink={link ?? undefined}
        onDismiss={() =>
          isFirstPress() && dispatch(request(noticeActions.MARK_NOTICE_READ, { id }))
        }
      />
    )
  })
}
