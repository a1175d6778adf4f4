import { Fragment, type ReactNode } from 'react'
import { useSelector } from 'react-redux'
import { styled } from '#/components/base/styled'
import { Text } from '#/components/base/Text'
import { PageScroll } from '#/components/layout/PageScroll'
import { AWAITING_TRAINING_REPORTING_STATEMENT_TAB_ROUTES as TABS } from '#/core/navigation/routes'
import { LightPalette } from '#/design/palettes'
import { Spacing } from '#/design/tokens'
import { loggedInUserSelector } from '#/profile/selectors'
import { DEPContentContainer, DEPPageContainer, DEPTextSection } from '#/training/kit/containers'
import { createTabPages } from '#/training/kit/createTabPages'

/** The name of users without one. */
const EXAMPLE_NAME = 'Harlow'

const SALUTATIONS = [
  { label: 'Rank:', forms: ['Sergeant', 'Captain'] },
  { label: 'Or Rank and Last Name:', forms: ['Technical Sergeant Ortega', 'Captain Lindqvist'] },
  { label: "Sir/ Ma'am:", forms: ["Sir/ Ma'am"] },
]

/** The statements in the words that the member will say. */
function Statements({ ending }: { ending: string }) {
  const name = useSelector(loggedInUserSelector)?.lastName || EXAMPLE_NAME
  return SALUTATIONS.map(({ label, forms }) => (
    <Fragment key={label}>
      <DEPTextSection>{label}</DEPTextSection>
      {forms.map((form) => (
        <HeadingText key={form} scale="l" tone="contrast" weight="heading">
          {`"${form}, Trainee (Sentrel) ${name} ${ending}"`}
        </HeadingText>
      ))}
    </Fragment>
  ))
}

const HeadingText = styled(Text, { padding: Spacing.xs })

const TabPage = ({ children }: { children: ReactNode }) => (
  <DEPPageContainer>
    <PageScroll>
      <DEPContentContainer>{children}</DEPContentContainer>
    </PageScroll>
  </DEPPageContainer>
)

const WhenOrderedTab = () => (
  <TabPage>
    <DEPTextSection>
      Before you speak to a noncommissioned officer, a senior noncommissioned officer, an officer or
      a civilian, you stand at attention, salute if it is called for, and use one of the options
      below. This holds for all trainees, Sentrel trainees included.
    </DEPTextSection>
    <Statements ending="reports as ordered." />
  </TabPage>
)

const NotCalledUponTab = () => (
  <TabPage>
    <Statements ending="reports." />
    <DEPTextSection>
      Use Sir or Ma’am when you are not sure of somebody’s rank or name, for example because they
      wear PT gear or civilian clothes.
    </DEPTextSection>
    <DEPTextSection>
      Stay at the position of attention unless you are directed otherwise.
    </DEPTextSection>
    <DEPTextSection>
      Say the statement before you begin any conversation that you have not been called to. With
      fellow trainees you simply talk.
    </DEPTextSection>
  </TabPage>
)

const Pages = createTabPages(
  { name: TABS.ORDERED, title: 'When Ordered', component: WhenOrderedTab },
  { name: TABS.NOT_CALLED, title: 'Not Called Upon', component: NotCalledUponTab },
)

export const ReportingStatementPage = () => <Pages />

ReportingStatementPage.navigationOptions = { title: 'Reporting Statement', palette: LightPalette }
