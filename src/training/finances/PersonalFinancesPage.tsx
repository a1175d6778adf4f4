import { useEffect } from 'react'
import { useDispatch, useSelector } from 'react-redux'
import { Padding } from '#/components/base/spacing'
import { Text } from '#/components/base/Text'
import { PageScroll } from '#/components/layout/PageScroll'
import { LoadFailure } from '#/components/lists/LoadFailure'
import { createErrorSelector } from '#/core/common/selectors'
import { AWAITING_TRAINING_PERSONAL_FINANCES_TAB_ROUTES as TABS } from '#/core/navigation/routes'
import { noLoadingOverlay, request } from '#/core/requests/request'
import { LightPalette } from '#/design/palettes'
import { ThemeProvider } from '#/design/theme'
import { bankingAndBills } from '#/training/finances/bankingAndBills'
import { giBillAndGeneral } from '#/training/finances/giBillAndGeneral'
import { SectionsTab } from '#/training/finances/SectionsTab'
import { TodoCheckboxes } from '#/training/finances/TodoCheckboxes'
import { taxesAndInsurance } from '#/training/finances/taxesAndInsurance'
import { PageHeading } from '#/training/kit/Article'
import {
  DEPContentContainer,
  DEPLevel1Container,
  DEPPageContainer,
  DEPTextSection,
  UpperCaseText,
} from '#/training/kit/containers'
import { createTabPages } from '#/training/kit/createTabPages'
import { awaitingTrainingActions } from '#/training/requests'
import { selectPersonalFinances, selectPersonalFinancesAllTodos } from '#/training/selectors'

const BankingAndBillsTab = () => <SectionsTab sections={bankingAndBills} />
const TaxesAndInsuranceTab = () => <SectionsTab sections={taxesAndInsurance} />
const GiBillAndGeneralTab = () => <SectionsTab sections={giBillAndGeneral} />

const load = request(awaitingTrainingActions.GET_PERSONAL_FINANCES, undefined, noLoadingOverlay)
const selectLoadError = createErrorSelector(awaitingTrainingActions.GET_PERSONAL_FINANCES)

function OverviewTab() {
  const dispatch = useDispatch()
  const hasFailed = useSelector(selectLoadError) !== undefined
  const finances = useSelector(selectPersonalFinances)
  const todos = useSelector(selectPersonalFinancesAllTodos)
  if (!finances && hasFailed) return <LoadFailure what="Tips" onRetry={() => dispatch(load)} />
  return (
    <ThemeProvider palette={LightPalette}>
      <DEPPageContainer>
        {finances && (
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
        )}
      </DEPPageContainer>
    </ThemeProvider>
  )
}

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

export function PersonalFinancesPage() {
  const dispatch = useDispatch()
  const isMissing = !useSelector(selectPersonalFinances)
  useEffect(() => {
    if (isMissing) dispatch(load)
  }, [dispatch, isMissing])
  return <Pages />
}

PersonalFinancesPage.navigationOptions = { title: 'Personal Finances' }
