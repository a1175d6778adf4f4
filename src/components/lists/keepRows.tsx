import { memo, type ReactNode } from 'react'

type DrawRow<Info> = (info: Info) => ReactNode

const Row = memo(function Row({ draw, ...info }: { draw: DrawRow<object> }) {
  return draw(info)
})

/**
 * A list draws all of its rows again whenever one scrolls into view. These stay as they are until
 * their data changes, or the way they are drawn.
 */
export function keepRows<Info extends object>(draw: DrawRow<Info>): DrawRow<Info> {
  return (info) => <Row {...info} draw={draw as DrawRow<object>} />
}
