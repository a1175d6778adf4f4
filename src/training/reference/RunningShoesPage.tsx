import { Text } from '#/components/base/Text'
import { trainingLinks } from '#/core/config/config'
import { handleOpenLink } from '#/core/links/links'
import { pictures } from '#/design/pictures'
import { Article } from '#/training/kit/Article'
import { DEPInlineImage, DEPInlineImageContainer, DEPTextLink } from '#/training/kit/containers'
import type { Section } from '#/training/kit/Sections'

const InlinePicture = ({ source, label }: { source: number; label: string }) => (
  <DEPInlineImageContainer>
    <DEPInlineImage source={source} accessibilityLabel={label} contentFit="contain" />
  </DEPInlineImageContainer>
)

const SECTIONS: Section[] = [
  {
    title: 'WHAT TO EXPECT AT BMT',
    content: [
      <Text key="link" scale="s">
        You will run, march and stand in your shoes for hours, on asphalt and in all weather. A pair
        that fits and that you have worn in for some weeks spares you blisters and sore shins. Look
        for one that follows the{' '}
        <DEPTextLink
          testID="SectionLink"
          scale="s"
          onPress={() => handleOpenLink(trainingLinks.runningShoeGuide)}
        >
          guidance from the American College of Sports Medicine (ACSM).
        </DEPTextLink>
      </Text>,
    ],
  },
  {
    title: "ACSM'S CORE RECOMMENDATIONS",
    content: [
      {
        heading: 'MINIMAL HEEL-TO-TOE DROP',
        content: [
          'The sole should be about as thick under the heel as under the toes. A high heel tilts you forward and changes how you land.',
        ],
      },
      {
        heading: 'NEUTRAL',
        content: [
          'The shoe should leave your foot its natural movement, without stiff parts that force it to one side.',
        ],
      },
      {
        heading: 'LIGHT IN WEIGHT',
        content: ['Ten ounces or less are good. You lift every ounce some thousand times a run.'],
      },
      {
        heading: 'WIDE TOE BOX',
        content: [
          'Your toes need room to spread when you land. Leave a thumb’s width before the longest one.',
        ],
      },
      <InlinePicture
        key="fit"
        source={pictures.runningShoeFit}
        label="A shoe with an even sole, and one with room for the toes"
      />,
    ],
  },
  {
    title: 'DO I NEED ARCH SUPPORT? WHAT IF I HAVE HIGH OR LOW ARCHES?',
    content: [
      'Most people don’t. Feet have arches of every height, and they grow stronger when they are used. If your feet hurt, or a doctor has given you insoles, wear them and bring them along.',
    ],
  },
  {
    title: 'I HAVE SOME RUNNING EXPERIENCE AND LIKE MY CURRENT SHOES. SHOULD I CHANGE SHOES?',
    content: [
      'No. What feels good and has kept you free of injuries is the best shoe for you. Only replace them in time: after 300 to 500 miles the sole no longer does its work, even if it looks fine.',
    ],
  },
  {
    title: 'HOW CAN I GET A BETTER RUNNING SHOE?',
    content: [
      'Go to a store for runners in the afternoon, when your feet are a little larger, and bring the socks that you run in. Try on several pairs and run a few steps in each. Buy the pair that you forget about, not the one with the best advertisement.',
    ],
  },
  {
    title: 'HOW IMPORTANT IS RUNNING FORM?',
    content: [
      'More important than the shoe. Run tall, with a slight lean from the ankles. Take short, quick steps, so that your foot lands below your hips and not far in front of them. Bend your elbows at a right angle, and let your shoulders hang loose.',
      <InlinePicture
        key="form"
        source={pictures.runningForm}
        label="A runner who leans forward a little and lands below the hips"
      />,
    ],
  },
]

export const RunningShoesPage = () => (
  <Article
    picture={pictures.runningShoes}
    overline="PACKING FOR BMT"
    heading="CHOOSING RUNNING SHOES"
    sections={SECTIONS}
  />
)

RunningShoesPage.navigationOptions = { title: 'Choosing Running Shoes' }
