import type { ComponentProps } from 'react'
import { Text } from '#/components/base/Text'
import { SimpleCard } from '#/components/cards/SimpleCard'
import type { Game } from '#/home/games/slice'

type GameCardProps = Omit<ComponentProps<typeof SimpleCard>, 'title'> & { game: Partial<Game> }

export function GameCard({ game: { title, description, image }, ...rest }: GameCardProps) {
  return (
    <SimpleCard
      {...rest}
      image={image?.url}
      descriptionComponent={
        <Text weight="subheading">{description ? `${title} - ${description}` : title}</Text>
      }
    />
  )
}
