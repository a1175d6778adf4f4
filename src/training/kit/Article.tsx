import { type ComponentRef, type ReactNode, useRef } from 'react'
import type { ScrollView } from 'react-native'
import { Margin } from '#/components/base/spacing'
import { Text } from '#/components/base/Text'
import { PageScroll } from '#/components/layout/PageScroll'
import { LightPalette } from '#/design/palettes'
import { ThemeProvider } from '#/design/theme'
import {
  DEPContentContainer,
  DEPHeaderImage,
  DEPPageContainer,
  UpperCaseText,
} from '#/training/kit/containers'
import { type Section, Sections } from '#/training/kit/Sections'
import type { QuestionCategory } from '#/training/records'
import { StudyLinks } from '#/training/study/StudyLinks'

type ArticleProps = {
  picture?: number
  pictureLabel?: string
  /** Offers the quiz and the flash cards of this category. */
  study?: QuestionCategory
  /** Shown above the heading. */
  overline?: string
  heading: string
  headingLabel?: string
  /** The text below the heading. */
  children?: ReactNode
  sections?: readonly Section[]
  /** Whether also the first section is closed at first. */
  isClosed?: boolean
  /** Shown below the sections. */
  closing?: string
}

/** A page to read: a picture, a text and titles that unfold more of it. */
export function Article({
  picture,
  pictureLabel = '',
  study,
  overline,
  heading,
  headingLabel,
  children,
  sections = [],
  isClosed,
  closing,
}: ArticleProps) {
  const scroll = useRef<ComponentRef<typeof ScrollView>>(null)
  return (
    <ThemeProvider palette={LightPalette}>
      <DEPPageContainer>
        <PageScroll ref={scroll}>
          {picture !== undefined && (
            <DEPHeaderImage source={picture} accessibilityLabel={pictureLabel} />
          )}
          {study && <StudyLinks category={study} />}
          <DEPContentContainer>
            {overline ? (
              <Text scale="s" tone="subtle" weight="subheading" style={Margin.bottom.xs}>
                {overline}
              </Text>
            ) : null}
            <PageHeading accessibilityLabel={headingLabel}>{heading}</PageHeading>
            {children}
          </DEPContentContainer>
          <Sections sections={sections} scrollRef={scroll} isClosed={isClosed} />
          {closing ? (
            <DEPContentContainer>
              <Text>{closing}</Text>
            </DEPContentContainer>
          ) : null}
        </PageScroll>
      </DEPPageContainer>
    </ThemeProvider>
  )
}

export const PageHeading = (props: { children: string; accessibilityLabel?: string }) => (
  <UpperCaseText accessibilityRole="header" weight="heading" scale="l" tone="contrast" {...props} />
)

/** Heads a part of a page's text. */
export const PartHeading = ({ children }: { children: string }) => (
  <Text accessibilityRole="header" weight="heading" tone="contrast" style={Margin.top.l}>
    {children}
  </Text>
)
