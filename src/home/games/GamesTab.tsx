import { ScrollView, StyleSheet } from 'react-native'
import { useDispatch, useSelector } from 'react-redux'
import { useListPages } from '#/components/lists/useListPages'
import { request } from '#/core/requests/request'
import { LightPalette } from '#/design/palettes'
import { Spacing } from '#/design/tokens'
import { GameCard } from '#/home/games/GameCard'
import { gamesActions } from '#/home/games/requests'
import { selectGames } from '#/home/games/selectors'
import { useOpenGame } from '#/home/games/useOpenGame'

/** All games, whatever is searched for. */
export function GamesTab() {
  const dispatch = useDispatch()
  const games = useSelector(selectGames)
  const openGame = useOpenGame()
  const load = () => dispatch(request(gamesActions.GET_ALL_GAMES))
  useListPages({
    onMount: load,
    onReconnect: load,
    onRefocus: load,
    loadType: gamesActions.GET_ALL_GAMES,
  })

  return (
    <ScrollView
      keyboardDismissMode="on-drag"
      style={styles.page}
      contentContainerStyle={styles.cards}
    >
      {games.map((game) => (
        <GameCard key={game.id} game={game} onPress={() => openGame(game)} />
      ))}
    </ScrollView>
  )
}

const styles = StyleSheet.create({
  page: { backgroundColor: LightPalette.background.level0 },
  cards: { padding: Spacing.s, gap: Spacing.m },
})
