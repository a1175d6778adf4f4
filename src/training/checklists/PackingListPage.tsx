/*
 * Shows the packing lists as collapsible sections whose items can be ticked off, with a download
 * button in the header. Two loads run side by side: the lists, whose state the page shows, and the
 * address of a PDF, which only decides whether the header gets its button. PackingItems draws one
 * list and keeps its ticks through useChecklist, so the page itself holds no tick state.
 */
import { type ComponentRef, useEffect, useRef } from 'react'
import type { ScrollView } from 'react-native'
import { useDispatch, useSelector } from 'react-redux'
import { Button } from '#/components/base/Button'
import { CornerButton } from '#/components/base/CornerButton'
import { Margin } from '#/components/base/spacing'
import { styled } from '#/components/base/styled'
import { Text } from '#/components/base/Text'
import { Checkbox } from '#/components/form/Checkbox'
import { CheckboxInputWrapper } from '#/components/form/checkboxParts'
import { PageScroll } from '#/components/layout/PageScroll'
import { CollapsibleItem } from '#/components/lists/CollapsibleItem'
import { LoadState } from '#/components/lists/LoadState'
import { handleOpenLinkInBrowser } from '#/core/links/links'
import { navigationActions } from '#/core/navigation/requests'
import type { RouteName } from '#/core/navigation/routes'
import type { ScreenProps } from '#/core/navigation/screen'
import { noLoadingOverlay, request } from '#/core/requests/request'
import { useLoad } from '#/core/requests/useLoad'
import { Download } from '#/design/icons/Download'
import { DarkPalette, LightPalette } from '#/design/palettes'
import { pictures } from '#/design/pictures'
import { IconSizes, Spacing } from '#/design/tokens'
import { useChecklist } from '#/training/checklists/useChecklist'
import { usePackingListsLoad } from '#/training/checklists/usePackingListsLoad'
import { PageHeading } from '#/training/kit/Article'
import {
  DEPContentContainer,
  DEPHeaderImage,
  DEPPageContainer,
  DEPTextSection,
} from '#/training/kit/containers'
import type { PackingList } from '#/training/records'
import { awaitingTrainingActions as actions } from '#/training/requests'
import { selectBmtPackingListPdf, selectPackingLists } from '#/training/selectors'

export function PackingListPage({ navigation }: ScreenProps) {
  const lists = useSelector(selectPackingLists)
  const load = usePackingListsLoad()
  // Undefined as long as the record, its file or the file's address is missing.
  const pdf = useSelector(selectBmtPackingListPdf)?.pdf?.url
  const getPdf = request(actions.GET_BMT_PACKING_LIST_PDF, undefined, noLoadingOverlay)
  // The result is left unused, so the page shows no state for this load; without an address the
  // button simply doesn't appear.
  useLoad(pdf, getPdf, { refresh: 'onOpen' })
  // Shared by the page's scroll view and all its collapsible items, which are thus given the view
  // they lie in.
  const scroll = useRef<ComponentRef<typeof ScrollView>>(null)

  // The header belongs to the navigator, so it is set in an effect, not while rendering. The
  // effect runs again when the address changes, and the button then opens the new one. There is no
  // cleanup: a button once set stays even if the address goes away.
  useEffect(() => {
    if (pdf) navigation.setOptions({ headerRight: () => <DownloadButton url={pdf} /> })
  }, [navigation, pdf])

  return (
    <DEPPageContainer>
      <PageScroll ref={scroll}>
        <DEPHeaderImage source={pictures.packingList} accessibilityLabel="" />
        <DEPContentContainer>
          <PageHeading>PACKING FOR BMT</PageHeading>
          <DEPTextSection>
            Travel light: one small bag is enough. Bring your papers, clothes for the first three
            days and what you need to wash. Uniforms, boots and everything else are waiting for you.
          </DEPTextSection>
          <DEPTextSection>
            You can complete this checklist as you pack for items applicable to you.
          </DEPTextSection>
        </DEPContentContainer>
        <PackingListHeader scale="s" weight="heading" tone="contrast">
          PACKING CHECKLISTS
        </PackingListHeader>
        {lists.map((list) => (
          <CollapsibleItem key={list.title} title={list.title} level={1} scrollRef={scroll}>
            <PackingItems {...list} />
          </CollapsibleItem>
        ))}
        <LoadState load={load} what="packing lists" />
      </PageScroll>
    </DEPPageContainer>
  )
}

PackingListPage.navigationOptions = { title: 'Packing List', palette: LightPalette }

const DownloadButton = ({ url }: { url: string }) => (
  <CornerButton
    accessibilityLabel="Download Packing List"
    onPress={() => handleOpenLinkInBrowser(url)}
  >
    <Download size={IconSizes.m} color={DarkPalette.text.default} />
  </CornerButton>
)

/**
 * A list may consist of texts alone: missing items count as none, and the description then gets no
 * bottom margin. Items of a read-only list show as checked and disabled, whatever has been ticked.
 * Otherwise each item but the last is underlined: of three, the one with index 2 goes without.
 */
function PackingItems({
  description,
  readOnly,
  items = [],
  footerText,
  footerButton,
}: PackingList) {
  const dispatch = useDispatch()
  // All sections share this one checklist, and ticks are looked up by id alone. Ids must therefore
  // differ across all the lists, or ticking an item in one would tick its namesake in another.
  const { isTicked, tick } = useChecklist('packingList')
  // Without a footer button both are undefined, and with no title no button is drawn, so openPage
  // can't be called.
  const { title, page } = footerButton ?? {}
  // The page name comes with the list's data. The cast only satisfies the compiler, so nothing
  // here checks that the name is a route.
  const openPage = () => dispatch(request(navigationActions.NAVIGATE, { route: page as RouteName }))
  return (
    <>
      {description ? (
        <Text scale="s" style={items.length > 0 && Margin.bottom.s}>
          {description}
        </Text>
      ) : null}
      {items.map(({ id, name }, index) =>
        readOnly ? (
          <Checkbox key={id} label={name} lowercase checked disabled />
        ) : (
          <CheckboxInputWrapper key={id} noUnderline={index === items.length - 1}>
            <Checkbox label={name} lowercase checked={isTicked(id)} onPress={() => tick(id)} />
          </CheckboxInputWrapper>
        ),
      )}
      {footerText ? (
        <Text scale="s" style={Margin.top.s}>
          {footerText}
        </Text>
      ) : null}
      {title ? (
        <Button style={Margin.top.m} onPress={openPage}>
          {title}
        </Button>
      ) : null}
    </>
  )
}

const PackingListHeader = styled(Text, ({ background }) => ({
  padding: Spacing.m,
  backgroundColor: background.level1,
}))
