/*
 * Shows religious services as a scrolling page of collapsible sections, filled from two store
 * values that are requested when the page opens. The info record feeds the introduction, and the
 * categories become one section each. Both loads are joined, so a single `LoadState` below the
 * sections stands for the two requests. Content that is already in the store renders whatever the
 * state of the loads, and the OTHER section needs no data at all.
 */
import { type ComponentRef, Fragment, useRef } from 'react'
import type { ScrollView } from 'react-native'
import { useSelector } from 'react-redux'
import { Button } from '#/components/base/Button'
import { Margin } from '#/components/base/spacing'
import { Text } from '#/components/base/Text'
import { PageScroll } from '#/components/layout/PageScroll'
import { CollapsibleItem } from '#/components/lists/CollapsibleItem'
import { LoadState } from '#/components/lists/LoadState'
import { openUrl } from '#/core/links/openers'
import { request } from '#/core/requests/request'
import { joinLoads, useLoad } from '#/core/requests/useLoad'
import { LightPalette } from '#/design/palettes'
import { pictures } from '#/design/pictures'
import { PageHeading } from '#/training/kit/Article'
import {
  DEPCollapsibleText,
  DEPContentContainer,
  DEPHeaderImage,
  DEPPageContainer,
  DEPTextSection,
  UpperCaseText,
} from '#/training/kit/containers'
import {
  religiousServiceActions as actions,
  type ReligiousServiceCategory,
  type ReligiousServiceInfo,
  selectReligiousServiceCategories,
  selectReligiousServiceInfo,
} from '#/training/religiousServices/slice'

/** "(555) 010-0142" as "555-010-0142". */
const dialed = (phoneNumber: string) =>
  phoneNumber.trim().replace('(', '').replace(')', '').replace(' ', '-')

/**
 * `info` is null until its request has succeeded, which leaves out the introduction. Categories
 * whose list of services is missing or empty are dropped, so no section opens onto nothing. The
 * name is the React key of a section and must therefore be unique among the categories.
 */
export function ReligiousServicesPage() {
  const categories = useSelector(selectReligiousServiceCategories)
  const info = useSelector(selectReligiousServiceInfo)
  // Shared by the collapsible sections as their `scrollRef`. It is null until the scroll view has
  // mounted, so it can't be read while rendering.
  const scroll = useRef<ComponentRef<typeof ScrollView>>(null)
  const refresh = 'onOpen'
  // Both hooks run as arguments, unconditionally and in the same order on each render, as React
  // requires.
  const load = joinLoads(
    useLoad(categories, request(actions.GET_RELIGIOUS_SERVICE_CATEGORIES), { refresh }),
    useLoad(info, request(actions.GET_RELIGIOUS_SERVICE_INFO), { refresh }),
  )

  return (
    <DEPPageContainer>
      <PageScroll ref={scroll}>
        <DEPHeaderImage source={pictures.religiousServices} accessibilityLabel="" />
        {info && <Introduction {...info} />}
        {categories
          .filter(({ religiousServices }) => religiousServices?.length)
          .map(({ name, religiousServices }) => (
            <CollapsibleItem key={name} title={name.toUpperCase()} level={1} scrollRef={scroll}>
              <Services religiousServices={religiousServices} />
            </CollapsibleItem>
          ))}
        <LoadState load={load} what="religious services" empty={null} />
        <CollapsibleItem title="OTHER" level={1} scrollRef={scroll}>
          <Text scale="s">Speak with your Squadron Chaplain for more information.</Text>
        </CollapsibleItem>
      </PageScroll>
    </DEPPageContainer>
  )
}

ReligiousServicesPage.navigationOptions = { title: 'Religious Services', palette: LightPalette }

/**
 * Takes the fields of the info record as props, since the page spreads it. An empty title or phone
 * number renders null; with `&&` the empty string itself would become a child of the container.
 * The button shows the number as it was written but dials the form from `dialed`, which replaces
 * just the first bracket of each kind and the first space.
 */
const Introduction = ({ title, description, phoneNumber }: ReligiousServiceInfo) => (
  <DEPContentContainer>
    <Text scale="s" tone="subtle" weight="subheading">
      BASIC MILITARY TRAINING
    </Text>
    {title ? <PageHeading>{title}</PageHeading> : null}
    <DEPTextSection>{description}</DEPTextSection>
    {phoneNumber ? (
      <Button style={Margin.top.m} onPress={() => openUrl(`tel:${dialed(phoneNumber)}`)}>
        {`Call ${phoneNumber}`}
      </Button>
    ) : null}
    <DEPTextSection>
      Select from the following list for more information on services:
    </DEPTextSection>
  </DEPContentContainer>
)

/**
 * Flattens services, details and dates into one column of texts. Optional chaining lets a missing
 * list at any level render nothing. Names, details and dates serve as React keys, so each must be
 * unique among its siblings. The top margin starts at index 1, which keeps the first heading flush
 * with the top.
 */
const Services = ({ religiousServices }: Pick<ReligiousServiceCategory, 'religiousServices'>) => (
  <DEPCollapsibleText>
    {religiousServices?.map(({ name, services }, index) => (
      <Fragment key={name}>
        <UpperCaseText weight="heading" scale="s" tone="contrast" style={index > 0 && Margin.top.m}>
          {name}
        </UpperCaseText>
        {services?.map(({ details, multipleDates }) => (
          <Fragment key={details}>
            <Text scale="s">{details}</Text>
            {multipleDates?.map((date) => (
              <Text key={date} scale="s">
                {date}
              </Text>
            ))}
          </Fragment>
        ))}
      </Fragment>
    ))}
  </DEPCollapsibleText>
)
