import { Margin } from '#/components/base/spacing'
import { Text } from '#/components/base/Text'
import { pictures } from '#/design/pictures'
import { Article } from '#/training/kit/Article'
import { studyCategories } from '#/training/study/categories'

const VALUES = [
  {
    title: 'INTEGRITY FIRST',
    content: [
      'You do what is right even when nobody is looking, tell the truth even when it is awkward, and stand by what you did.',
    ],
  },
  {
    title: 'SERVICE BEFORE SELF',
    content: [
      'The task and the people beside you come before your own comfort, and you follow the rules because others rely on them.',
    ],
  },
  {
    title: 'EXCELLENCE IN ALL WE DO',
    content: [
      'You give your best in small things as well as large ones, and you look for a way to do it better tomorrow.',
    ],
  },
]

export const CoreValuesPage = () => (
  <Article
    picture={pictures.coreValues}
    study={studyCategories.coreValues}
    heading="CORE VALUES"
    sections={VALUES}
    isClosed
  >
    <Text style={Margin.vertical.s}>
      Three short sentences hold the Valdren together. You will say them on your first day of
      training and live by them ever after: they help you decide when there is no time to ask.
    </Text>
  </Article>
)

CoreValuesPage.navigationOptions = { title: 'Core Values' }
