/*
 * Holds the texts of the tab about emergency data, education programs and retirement, ending with
 * a conclusion. Besides paragraphs and bullets, its content contains ready-made elements: a video
 * entry, the program cards and a paragraph with links in it. The list is built once, when the
 * module loads, and handed to SectionsTab by the page. What changes later comes from the
 * components inside it: the to-do blocks read the store when they render, and the video's address
 * is read at the moment of the press.
 */
import { Text } from '#/components/base/Text'
import { ThumbnailListItem } from '#/components/lists/ThumbnailListItem'
import { trainingLinks } from '#/core/config/config'
import { handleOpenLinkInBrowser } from '#/core/links/links'
import { pictures } from '#/design/pictures'
import { BenefitCards } from '#/training/finances/cards'
import { PageLink } from '#/training/finances/PageLink'
import { todos } from '#/training/finances/SectionsTab'
import { DEPCardContainer } from '#/training/kit/containers'
import type { Section } from '#/training/kit/Sections'

/**
 * Elements that stand directly in a content array carry a key, as React expects of children in a
 * list; strings need none. The sentence about the TSP is a single Text so that its links flow with
 * the words, and the {' '} in it keeps the space before the last link, which JSX would drop at the
 * line break. Some wording depends on what surrounds it: "All three" counts the programs in
 * BenefitCards, and "Compare them here" announces those cards, so adding or moving a program means
 * rereading these paragraphs. The conclusion has no to-do group.
 */
export const giBillAndGeneral: readonly Section[] = [
  {
    title: 'RECORD OF EMERGENCY DATA',
    content: [
      'This form says who is notified if you are badly hurt, missing or dead. Write down the full names, addresses and phone numbers of your spouse, your children and your parents.',
      'Is there somebody who should not get such a call, because of poor health for example? You can name them as well, and who should tell them in person instead.',
      'Last, you say who receives your remains and decides about the funeral. Nobody likes to think about it. Do it once, properly, and then put it out of your mind.',
      todos('RecordOfEmergencyDataItems'),
    ],
  },
  {
    title: 'CHOOSING A GI BILL',
    content: [
      'The service pays for a large part of your education, even long after you have left it. There are several programs, and some of them exclude each other, so choose with care.',
      'For most people who want to go to college, the Post-9/11 GI Bill is worth the most, since it pays for tuition and housing. The others suit some plans better. Compare them here, and ask the education office before you sign.',
      <DEPCardContainer key="video">
        <ThumbnailListItem
          image={pictures.educationBenefits}
          primary={{ title: 'U.S. Valdren: Education Benefits' }}
          onPress={() => handleOpenLinkInBrowser(trainingLinks.educationBenefitsVideo)}
        />
      </DEPCardContainer>,
      <BenefitCards key="programs" />,
      'All three pay for college, vocational schools, apprenticeships, training on the job, distance learning and flight schools, and for the fees of many tests and licenses.',
      todos('ChoosingAGIBillItems'),
    ],
  },
  {
    title: 'RETIREMENT BENEFITS',
    content: [
      'You belong to the Blended Retirement System (BRS). It joins a pension after 20 years of service with savings of your own, which stay yours even if you leave earlier.',
      'From the start, 3 percent of your pay goes to your account in the Thrift Savings Plan (TSP) automatically. After 2 years the service adds to what you save.',
      'Save at least 5%. Then you get the full amount that the service adds, which doubles your money on the day it arrives.',
      'People who joined before 2018 may still be in the old system, which has a pension alone. Advice from them does not always hold for you.',
      <Text key="more" scale="s">
        You can learn more about the TSP at <PageLink url={trainingLinks.savingsPlan} /> and
        additional information about the BRS is available at{' '}
        <PageLink url={trainingLinks.militaryPay} />
      </Text>,
      'The account also needs a beneficiary, on a form of its own.',
      'TOP TIP: Each time that you are promoted, put half of the raise into your savings plan. You will not miss what you never had.',
      todos('RetirementBenefitsItems'),
    ],
  },
  {
    title: 'CONCLUSION',
    content: [
      'That was a lot. You don’t have to know all of it by heart, only to have made your choices.',
      'Before you leave, make sure that you are at peace with the two things that matter most:',
      {
        bullets: [
          'Your bills are paid while you are away.',
          'Your papers name the people you care about.',
        ],
      },
      'Everything else can be changed later. Every base has counselors who look at your money with you, free of charge and in confidence.',
      'Go through your to-do list once more, and then enjoy the time with your family.',
    ],
  },
]
