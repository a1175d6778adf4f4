import { useDispatch } from 'react-redux'
import { handleOpenLink } from '#/core/links/links'
import { navigate } from '#/core/navigation/requests'
import { NAV_ROUTES } from '#/core/navigation/routes'
import type { Game } from '#/home/games/slice'

/** Opens a game: inside the app when it needs the player's name, else in a browser. */
export function useOpenGame() {
  const dispatch = useDispatch()
  return ({ url, title = '', exchangesData }: Partial<Game>) => {
    if (!url) return
    if (exchangesData) dispatch(navigate(NAV_ROUTES.GAME_PAGE, { url, title }))
    else handleOpenLink(url)
  }
}
