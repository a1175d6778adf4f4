/*
 * Draws a career entirely from the route's params, without a request of its own. The params fill a
 * heading with picture, component name and personnel type, and below it one section for each
 * detail entry whose key is "overview". Missing params lead to an almost blank page instead of an
 * error, because each step down has a default.
 */
import { componentName } from '#/careers/components/ComponentPageHeader'
import { CareerSection, CareerTitleHeading, CareerTitleWrapper } from '#/careers/page/parts'
import { Heading } from '#/components/base/Heading'
import { Text } from '#/components/base/Text'
import { DetailHeading } from '#/components/layout/DetailHeading'
import { TrackedScrollView } from '#/components/layout/TrackedScrollView'
import { transparentHeaderNavigationOptions } from '#/components/navigation/options'
import type { NAV_ROUTES } from '#/core/navigation/routes'
import type { ScreenProps } from '#/core/navigation/screen'
import { LightPalette } from '#/design/palettes'

type PageProps = ScreenProps<(typeof NAV_ROUTES)['NEW_CAREER_PAGE']>

/** A career of the sister service, which comes whole with the route. */
export function NewCareerPage({ route }: PageProps) {
  const { career } = route.params ?? {}
  const { title, component, personnelType = '', image, detailContent = [] } = career ?? {}
  // Entries with another key are left out; without any detail content the list is empty and no
  // section appears.
  const overviews = detailContent.filter(({ key }) => key === 'overview')
  // An image address that starts with two slashes has no scheme, so "https:" is put in front; an
  // address that already has one stays as it is.
  return (
    <TrackedScrollView>
      <DetailHeading source={image?.url?.replace(/^\/\//, 'https://')}>
        <Heading type="secondary">{`${componentName(component) ?? ''} | ${personnelType}`}</Heading>
        <CareerTitleWrapper>
          <CareerTitleHeading>{title}</CareerTitleHeading>
        </CareerTitleWrapper>
      </DetailHeading>
      {overviews.map((overview) => (
        <CareerSection key={overview.content} palette={LightPalette}>
          <Heading scale="l">{overview.title}</Heading>
          <Text>{overview.content}</Text>
        </CareerSection>
      ))}
    </TrackedScrollView>
  )
}

NewCareerPage.navigationOptions = transparentHeaderNavigationOptions
