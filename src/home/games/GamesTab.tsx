import { ScrollView, StyleSheet } from 'react-native'
import { useSelector } from 'react-redux'
import { request } from '#/core/requests/request'
import { useLoad } from '#/core/requests/useLoad'
import { LightPalette } from '#/design/palettes'
import { Spacing } from '#/design/tokens'
import { GameCard } from '#/home/games/GameCard'
import { gamesActions, selectGames } from '#/home/games/slice'
import { useOpenGame } from '#/home/games/useOpenGame'

/** All games, whatever is searched for. */
export function GamesTab() {
  const games = useSelector(selectGames)
  useLoad(games, request(gamesActions.GET_ALL_GAMES), { refresh: 'onOpen' })
  const openGame = useOpenGame()

  return (
    <ScrollView
      keyboardDismissMode="on-drag"
      keyboardShouldPersistTaps="handled"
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
