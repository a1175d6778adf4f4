/*
 * Turns component codes into display names and builds titles from them, next to a heading that
 * shows a ready-made text over a picture. The heading takes its text as a prop and does not call
 * the title helpers itself.
 */
import { halvaneCareers } from '#/careers/routes'
import { Spinner } from '#/components/base/Spinner'
import { Text } from '#/components/base/Text'
import { DetailHeading } from '#/components/layout/DetailHeading'
import { DarkPalette } from '#/design/palettes'
import { pictures } from '#/design/pictures'
import { ThemeProvider } from '#/design/theme'
import { Spacing } from '#/design/tokens'

const COMPONENT_NAMES: Readonly<Record<string, string>> = { VD: 'Valdren', HV: 'Halvane' }

/**
 * Gives undefined for a missing or unlisted code, so callers need a fallback.
 */
export const componentName = (component = '') => COMPONENT_NAMES[component]

/** "Halvane Careers", or with a category "Halvane Careers | Research". */
export function titleOfCareers(component = halvaneCareers.component, category?: string) {
  const name = componentName(component)
  // Without a known name the category is dropped as well: an unlisted code with "Research" gives
  // just "Careers".
  if (!name) return 'Careers'
  return category ? `${name} Careers | ${category}` : `${name} Careers`
}

type ComponentPageHeaderProps = { heading?: string; isLoading: boolean }

/** Heads the lists of the sister service's careers. */
export const ComponentPageHeader = ({ heading, isLoading }: ComponentPageHeaderProps) => (
  <>
    <ThemeProvider palette={DarkPalette}>
      <DetailHeading source={pictures.halvaneCareers} containerHeight={120}>
        <Text weight="heading" tone="contrast" scale="xl">
          {heading}
        </Text>
      </DetailHeading>
    </ThemeProvider>
    {isLoading && <Spinner size="small" style={{ padding: Spacing.m }} />}
  </>
)
