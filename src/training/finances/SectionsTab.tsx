/*
 * Shows a fixed list of sections in a scrolling page and supplies the block of to-dos that such a
 * list can end with. The texts come with the app and only the to-dos depend on the load, so its
 * result is ignored here and the page appears without waiting.
 */
import { type ComponentRef, useRef } from 'react'
import type { ScrollView } from 'react-native'
import { useSelector } from 'react-redux'
import { PageScroll } from '#/components/layout/PageScroll'
import { TodoCheckboxes } from '#/training/finances/TodoCheckboxes'
import { useFinancesLoad } from '#/training/finances/useFinancesLoad'
import { DEPPageContainer } from '#/training/kit/containers'
import { type Block, type Section, Sections } from '#/training/kit/Sections'
import { selectPersonalFinancesTodos } from '#/training/selectors'

/** A tab of texts that unfold. */
export function SectionsTab({ sections }: { sections: readonly Section[] }) {
  useFinancesLoad()
  // PageScroll fills this ref and Sections gets the same one, so both must keep sharing it.
  const scroll = useRef<ComponentRef<typeof ScrollView>>(null)
  return (
    <DEPPageContainer>
      <PageScroll ref={scroll}>
        <Sections sections={sections} scrollRef={scroll} />
      </PageScroll>
    </DEPPageContainer>
  )
}

/** Ends a section with the to-dos of this group. */
export const todos = (group: string): Block => ({
  heading: 'TO-DO ITEMS',
  content: [<TodoGroup key={group} group={group} />],
})

const TodoGroup = ({ group }: { group: string }) => (
  <TodoCheckboxes items={useSelector(selectPersonalFinancesTodos)?.[group]} />
)
