/*
 * Turns one career and its related lists into the scrolling body of a career page, as blocks that
 * each set a palette of their own. CareerSections fixes the order: description, tasks, open jobs,
 * videos, qualifications, training, related careers. The helpers for text sections take the career
 * apart and return null when nothing is left to show, while the three list sections are guarded by
 * a length check in CareerSections itself. Nothing is loaded or stored here: all data comes in as
 * props, and a press either calls onOpenCareer or opens a link.
 */
import { StyleSheet, View } from 'react-native'
import { CareerCard } from '#/careers/CareerCard'
import { getTextFromHtml, getTextFromHtmlList } from '#/careers/html'
import { OpenJobCard } from '#/careers/page/OpenJobCard'
import { CareerSection, DividedRows, TestListItem } from '#/careers/page/parts'
import { VideoItemCard } from '#/careers/page/VideoItemCard'
import { QualificationLabels, type QualificationResult } from '#/careers/qualifications/records'
import { careerTypeOf } from '#/careers/qualifications/rules'
import type { Career, OpenJob } from '#/careers/records'
import { Heading } from '#/components/base/Heading'
import { Text } from '#/components/base/Text'
import { Divider } from '#/components/lists/Divider'
import { Carousel } from '#/components/media/Carousel'
import { asvabInformationUrl, officerTestInformationUrl } from '#/core/config/config'
import { handleOpenLinkInBrowser } from '#/core/links/links'
import { DarkPalette, LightPalette } from '#/design/palettes'
import { Spacing } from '#/design/tokens'
import type { ChannelVideo } from '#/home/videos/slice'

/** The width of an item in the rows of jobs and videos. */
const CARD_WIDTH = 165

interface CareerSectionsProps {
  career: Career
  results: readonly QualificationResult[]
  similarCareers: readonly Career[]
  /**
   * May be left out; the default of an empty list then hides the carousel together with its
   * heading.
   */
  openJobs?: readonly OpenJob[]
  videos: readonly ChannelVideo[]
  /**
   * Receives the slug of the pressed related career; how that career is opened is up to the
   * caller.
   */
  onOpenCareer: (slug: string) => void
}

/** The career in detail. What the content service leaves out has no section. */
export function CareerSections({
  career,
  results,
  similarCareers,
  openJobs = [],
  videos,
  onOpenCareer,
}: CareerSectionsProps) {
  return (
    <>
      <Description career={career} />
      <Tasks career={career} />
      {openJobs.length > 0 && (
        <CareerSection palette={LightPalette}>
          <Heading scale="l">Explore Your Options</Heading>
          <Carousel
            data={openJobs}
            itemWidth={CARD_WIDTH}
            style={styles.carousel}
            contentContainerStyle={styles.cards}
            renderItem={({ item }) => <OpenJobCard item={item} />}
          />
        </CareerSection>
      )}
      {videos.length > 0 && (
        <CareerSection palette={LightPalette}>
          <Heading scale="l">Related Videos</Heading>
          <Carousel
            data={videos}
            itemWidth={CARD_WIDTH}
            style={styles.carousel}
            contentContainerStyle={styles.cards}
            renderItem={({ item }) => <VideoItemCard item={item} />}
          />
        </CareerSection>
      )}
      <MinimumQualifications career={career} results={results} />
      <TrainingAndEducation career={career} />
      {similarCareers.length > 0 && (
        <CareerSection palette={LightPalette}>
          <Heading scale="l">Related Careers</Heading>
          {similarCareers.map((similar) => (
            <CareerCard
              key={similar.slug}
              accessibilityLabel="Related Careers"
              career={similar}
              onPress={() => onOpenCareer(similar.slug)}
            />
          ))}
        </CareerSection>
      )}
    </>
  )
}

function Description({ career: { careerInfo } }: { career: Career }) {
  const text = getTextFromHtml(careerInfo?.description)
  const heading = careerInfo?.heading?.text
  // Both parts are required, so a description without a heading is dropped just like a heading
  // without text.
  if (!text || !heading) return null
  return (
    <CareerSection palette={LightPalette}>
      <Heading scale="l">{heading}</Heading>
      <Text>{text}</Text>
    </CareerSection>
  )
}

function Tasks({ career: { careerInfoTextCarousel } }: { career: Career }) {
  // A missing carousel counts as one without slides. A slide without text still counts and yields
  // an empty row, because its text falls back to an empty string before trim is called.
  const tasks = careerInfoTextCarousel?.slides ?? []
  if (tasks.length === 0) return null
  return (
    <CareerSection palette={DarkPalette}>
      <Heading scale="m">Tasks</Heading>
      <DividedRows rows={tasks.map(({ text = '' }) => <Text key={text}>{text.trim()}</Text>)} />
    </CareerSection>
  )
}

function MinimumQualifications({
  career: { careerInfo },
  results,
}: Pick<CareerSectionsProps, 'career' | 'results'>) {
  // Takes the first summary section whose title matches exactly, including case. With no match,
  // undefined goes into getTextFromHtmlList, and the filter further down relies on getting back
  // something with a length.
  const entriesOf = (title: string) =>
    getTextFromHtmlList(
      careerInfo?.summarySections?.find((section) => section.title === title)?.content,
    )
  // These lines state what the career demands, not how the user did: hasPassed is ignored, so they
  // read the same for everyone. A result with the label "Mechanical" and the requirement 45
  // becomes "Mechanical Score of 45".
  const scores = results
    .filter(({ type }) => type === 'asvab')
    .map(({ label, requirement }) => `${label} Score of ${requirement}`)
  const { EDUCATION, QUALIFICATIONS, ASVAB } = QualificationLabels
  // The order here is the order on the page. The first two labels serve twice, as the title to
  // look up in the content and as the visible heading, so rewording one of them also changes which
  // section is found. The score rows come from the results instead, and only they set a text
  // scale.
  const sections = [
    { title: EDUCATION, rows: entriesOf(EDUCATION) },
    { title: QUALIFICATIONS, rows: entriesOf(QUALIFICATIONS) },
    { title: ASVAB, rows: scores, scale: 's' as const },
  ].filter(({ rows }) => rows.length > 0)
  if (sections.length === 0) return null
  return (
    <CareerSection palette={LightPalette}>
      {sections.map(({ title, rows, scale }) => (
        <View key={title} style={{ gap: Spacing.s, paddingBottom: Spacing.s }}>
          <Heading scale="m">{title}</Heading>
          <DividedRows
            rows={rows.map((row) => (
              <Text key={row} scale={scale}>
                {row}
              </Text>
            ))}
          />
        </View>
      ))}
    </CareerSection>
  )
}

function TrainingAndEducation({ career: { trainingInfo, mustache } }: { career: Career }) {
  const { trainingStatus, trainingLocation, trainings = [] } = trainingInfo ?? {}
  // The link to the test information depends on this check too: a career without status, location
  // and trainings shows no link. One training is enough to keep the block, even if its name is
  // blank and its own row is skipped below.
  if (!trainingStatus && !trainingLocation && trainings.length === 0) return null
  return (
    <CareerSection palette={LightPalette}>
      <Heading scale="l">Training &amp; Education</Heading>
      {trainingStatus ? <Text>{getTextFromHtml(trainingStatus)}</Text> : null}
      <TestInformation isOfficer={careerTypeOf(mustache) === 'OFFICER'} />
      <Divider weight="secondary" />
      {trainings.map(({ trainingName, trainingDuration }) =>
        trainingName?.trim() && trainingDuration ? (
          <View key={`${trainingName} ${trainingDuration}`} style={{ gap: Spacing.m }}>
            <View>
              <Heading scale="m">{trainingName}</Heading>
              <Text>{trainingDuration}</Text>
            </View>
            <Divider weight="secondary" />
          </View>
        ) : null,
      )}
      {trainingLocation ? (
        <View>
          <Heading scale="m">Military Training Location</Heading>
          <Text>{trainingLocation}</Text>
        </View>
      ) : null}
    </CareerSection>
  )
}

/** Leads to the official page about the test that the career may ask for. */
function TestInformation({ isOfficer }: { isOfficer: boolean }) {
  // Title, detail and address are chosen together, so the text can't name one test while the link
  // leads to the other. The choice rests on careerTypeOf giving exactly 'OFFICER'; any other type
  // gets the ASVAB texts.
  const test = isOfficer
    ? {
        title: 'Official VDOQT information',
        detail: 'VDOQT may be required for this career',
        url: officerTestInformationUrl,
      }
    : {
        title: 'Official ASVAB Information',
        detail: 'ASVAB may be required for this career',
        url: asvabInformationUrl,
      }
  return (
    <TestListItem
      primary={{
        title: test.title,
        detail: <Text tone="contrast">{test.detail}</Text>,
        secondaryDetail: <Text tone="contrast">Check with your recruiter</Text>,
        tone: 'contrast',
      }}
      onPress={() => handleOpenLinkInBrowser(test.url)}
    />
  )
}

/**
 * The negative margin cancels the horizontal padding of Spacing.m that CareerSection puts around
 * its children, so the two have to change together.
 */
const styles = StyleSheet.create({
  // Lets cards scroll to the edges of the screen, while the first one lines up with the heading.
  carousel: { marginHorizontal: -Spacing.m },
  cards: { paddingHorizontal: Spacing.m - Spacing.s },
})
