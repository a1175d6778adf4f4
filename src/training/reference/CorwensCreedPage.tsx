import { pictures } from '#/design/pictures'
import { Article } from '#/training/kit/Article'
import { DEPTextSection } from '#/training/kit/containers'
import { studyCategories } from '#/training/study/categories'

const STANZAS = [
  `I am a Corwen of the Valdren.
I came of my own free will,
and I stay because people count on me.`,
  `I am a Corwen of the Valdren.
I learn my craft until it holds in the dark.
I keep my word when nobody checks it.
I own my mistakes before they grow,
and I leave every post better than I found it.`,
  `I am a Corwen of the Valdren.
Those beside me never carry a load alone.
I speak up when something is wrong,
I listen when others know more,
and I bring everybody home.`,
  `I am a Corwen of the Valdren.
Those before me kept a light burning.
I guard it in storm and in calm,
I hand it on brighter than I got it,
and I will not let it go out.`,
]

export const CorwensCreedPage = () => (
  <Article
    picture={pictures.corwensCreed}
    study={studyCategories.corwensCreed}
    heading="THE CORWEN'S CREED"
  >
    {STANZAS.map((stanza) => (
      <DEPTextSection key={stanza}>{stanza}</DEPTextSection>
    ))}
  </Article>
)

CorwensCreedPage.navigationOptions = { title: "Corwen's Creed" }
