/*
 * Builds the personal finances screen out of four tabs. Three of them hand a fixed list of
 * sections to SectionsTab, while the overview shows an intro that has to be loaded and, below it,
 * the to-dos in one list. The tabs pass nothing to each other: what they share is read from the
 * store through selectors.
 */
import { useSelector } from 'react-redux'
import { Padding } from '#/components/base/spacing'
import { Text } from '#/components/base/Text'
import { PageScroll } from '#/components/layout/PageScroll'
import { LoadState } from '#/components/lists/LoadState'
import { AWAITING_TRAINING_PERSONAL_FINANCES_TAB_ROUTES as TABS } from '#/core/navigation/routes'
import { LightPalette } from '#/design/palettes'
import { bankingAndBills } from '#/training/finances/bankingAndBills'
import { giBillAndGeneral } from '#/training/finances/giBillAndGeneral'
import { SectionsTab } from '#/training/finances/SectionsTab'
import { TodoCheckboxes } from '#/training/finances/TodoCheckboxes'
import { taxesAndInsurance } from '#/training/finances/taxesAndInsurance'
import { useFinancesLoad } from '#/training/finances/useFinancesLoad'
import { PageHeading } from '#/training/kit/Article'
import {
  DEPContentContainer,
  DEPLevel1Container,
  DEPPageContainer,
  DEPTextSection,
  UpperCaseText,
} from '#/training/kit/containers'
import { createTabPages } from '#/training/kit/createTabPages'
import { selectPersonalFinances, selectPersonalFinancesAllTodos } from '#/training/selectors'

/**
 * A tab entry names a component without props for it, so the list of sections is bound here.
 * Declared at module level, the component stays the same from one render to the next and its tab
 * keeps its state.
 */
const BankingAndBillsTab = () => <SectionsTab sections={bankingAndBills} />
const TaxesAndInsuranceTab = () => <SectionsTab sections={taxesAndInsurance} />
const GiBillAndGeneralTab = () => <SectionsTab sections={giBillAndGeneral} />

function OverviewTab() {
  const load = useFinancesLoad()
  const finances = useSelector(selectPersonalFinances)
  const todos = useSelector(selectPersonalFinancesAllTodos)
  // Has to stay below the hooks, which React needs in the same order on every render. Without the
  // loaded record the whole tab is the load state, whereas the section tabs can show their texts
  // at once.
  if (!finances) return <LoadState load={load} what="tips" />
  // The texts are tested with a ternary because && would leave an empty string as a child of a
  // View, where React Native takes no bare text.
  return (
    <DEPPageContainer>
      <PageScroll>
        <DEPContentContainer>
          {finances.overviewIntroTitle ? (
            <PageHeading>{finances.overviewIntroTitle}</PageHeading>
          ) : null}
          {finances.overviewIntroDescription ? (
            <DEPTextSection>{finances.overviewIntroDescription}</DEPTextSection>
          ) : null}
        </DEPContentContainer>
        {todos && (
          <DEPLevel1Container style={Padding.all.m}>
            {finances.todoListTitle ? (
              <UpperCaseText accessibilityRole="header" weight="heading" tone="contrast">
                {finances.todoListTitle}
              </UpperCaseText>
            ) : null}
            {finances.todoListDescription ? (
              <Text scale="s">{finances.todoListDescription}</Text>
            ) : null}
            <TodoCheckboxes items={todos} />
          </DEPLevel1Container>
        )}
      </PageScroll>
    </DEPPageContainer>
  )
}

/**
 * Called once, outside of any component: a call during a render would give React a new component
 * type and mount the tabs afresh.
 */
const Pages = createTabPages(
  { name: TABS.OVERVIEW, title: 'OVERVIEW', component: OverviewTab },
  { name: TABS.BANKING_AND_BILLS, title: 'BANKING AND BILLS', component: BankingAndBillsTab },
  {
    name: TABS.TAXES_AND_INSURANCE,
    title: 'TAXES & INSURANCE',
    component: TaxesAndInsuranceTab,
  },
  { name: TABS.GI_BILL_AND_GENERAL, title: 'GI Bill & General', component: GiBillAndGeneralTab },
)

export const PersonalFinancesPage = () => <Pages />
PersonalFinancesPage.navigationOptions = { title: 'Personal Finances', palette: LightPalette }
