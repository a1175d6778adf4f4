import { useSelector } from 'react-redux'
import { type RequestMeta, request } from '#/core/requests/request'
import { useLoad } from '#/core/requests/useLoad'
import { referralActions } from '#/leads/requests'
import { selectSecondarySources } from '#/leads/selectors'

/** The types of event that leads come from, loaded anew when a page opens. */
export function useEventTypes(meta?: RequestMeta) {
  const eventTypes = useSelector(selectSecondarySources)
  const load = request(referralActions.GET_SECONDARY_SOURCES, undefined, meta)
  useLoad(eventTypes, load, { refresh: 'onOpen' })
  return eventTypes
}
