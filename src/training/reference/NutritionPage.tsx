import { Button } from '#/components/base/Button'
import { Text } from '#/components/base/Text'
import { trainingLinks } from '#/core/config/config'
import { handleOpenLink } from '#/core/links/links'
import { pictures } from '#/design/pictures'
import { Article } from '#/training/kit/Article'
import type { Section } from '#/training/kit/Sections'

const Label = ({ children }: { children: string }) => (
  <Text scale="s" weight="subheading">
    {children}
  </Text>
)

const SECTIONS: Section[] = [
  {
    title: 'OUT WITH THE OLD, IN WITH THE NEW',
    content: [
      'In training you eat three proper meals a day and burn more than ever before. Give your body some weeks to get used to it. Small changes that stay are worth more than a diet that ends on the third day:',
      {
        bullets: [
          'Drink water in place of soda and energy drinks.',
          'Eat breakfast, even a small one.',
          'Put vegetables on half of your plate.',
          'Swap chips and candy for fruit, nuts or yogurt.',
          'Cook one more meal a week than you do now.',
        ],
      },
    ],
  },
  {
    title: 'HOW MUCH AND WHEN TO EAT',
    content: [
      'How much you need depends on your size, your training and your goal. Eat something light one or two hours before you train, and a real meal within an hour after it.',
      {
        heading: 'TO LOSE WEIGHT',
        content: [
          {
            bullets: [
              'Aim for one or two pounds a week. Losing it faster costs you muscle.',
              'Eat a little less at each meal instead of leaving one out.',
              'Stop when you are no longer hungry, not when you are full.',
            ],
          },
        ],
      },
      {
        heading: 'TO GAIN WEIGHT',
        content: [
          'Muscles grow from training and from enough to eat, so you need both.',
          {
            bullets: [
              'Add two snacks a day, such as a peanut butter sandwich or a glass of milk.',
              'Have some protein with every meal.',
            ],
          },
        ],
      },
      {
        heading: 'TO IMPROVE PHYSICAL PERFORMANCE',
        content: [
          'A healthy weight makes every push-up and every mile easier. Find out where you stand:',
          <Button key="weight" onPress={() => handleOpenLink(trainingLinks.healthyWeight)}>
            See If Your Weight Is Healthy
          </Button>,
        ],
      },
    ],
  },
  {
    title: 'FOOD IS FUEL!',
    content: [
      {
        heading: 'CARBOHYDRATES, PROTEINS, FATS',
        content: [
          <Label key="carbohydrates">CARBOHYDRATES</Label>,
          'They are what you run on. Whole-grain bread, oats, rice, potatoes and fruit last longer than white bread and sugar.',
          <Label key="proteins">PROTEINS</Label>,
          'They repair and build your muscles. You find them in lean meat, fish, eggs, milk, beans and tofu.',
          <Label key="fats">FATS</Label>,
          'You need them too, just not many. Choose those of nuts, olive oil, avocados and fish over those of deep fryers.',
        ],
      },
      {
        heading: 'VITAMINS AND MINERALS',
        content: [
          'If you eat fruit and vegetables of many colors, you get nearly all you need. Leave supplements that promise quick muscles alone: some are forbidden in the service, and you will hand in all of them when you arrive.',
        ],
      },
      {
        heading: 'EXTRA TIPS',
        content: [
          {
            bullets: [
              'Carry a bottle of water and empty it twice a day.',
              'Practice eating within fifteen minutes, without wolfing it down.',
              'Sleep eight hours: tired people are hungry people.',
            ],
          },
        ],
      },
    ],
  },
]

export const NutritionPage = () => (
  <Article picture={pictures.nutrition} heading="NUTRITION" sections={SECTIONS} />
)

NutritionPage.navigationOptions = { title: 'Nutrition' }
