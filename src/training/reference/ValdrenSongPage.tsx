import { pictures } from '#/design/pictures'
import { Article } from '#/training/kit/Article'
import { AudioPlayer } from '#/training/kit/AudioPlayer'
import { DEPTextSection } from '#/training/kit/containers'
import { recordings } from '#/training/media'

const VERSES = [
  `Up before the morning light,
Boots in step along the lane,
Lamps go out and skies grow bright,
Valdren, sound your song again!
Some of us are far from home,
None of us will stand alone,
Shoulder here to shoulder there,
Valdren, lift it in the air!`,
  `Winds may turn and rain may fall,
Still the watch is never blind:
One of us will hear the call,
None of us is left behind.
Steady hand and open eye,
Field below and field of sky,
Where they need us, there we go,
Valdren, let the others know!`,
  `Sing it for the ones before us,
Names we read and names we knew,
Sing it till they join the chorus:
What they started, we see through.
Carry on the light they gave,
Quiet, kind and plain and brave.`,
  `When the day has done its worst
And the colors fold to rest,
Count the last one and the first:
Every one has given best.
So until the morning bell,
Sleep and know that all is well:
Someone wakes and walks the line,
Valdren, now the watch is mine!`,
]

export const ValdrenSongPage = () => (
  <Article
    picture={pictures.valdrenSong}
    pictureLabel="Valdren Song Image"
    heading="THE VALDREN SONG"
  >
    {VERSES.map((verse) => (
      <DEPTextSection key={verse}>{verse}</DEPTextSection>
    ))}
  </Article>
)

ValdrenSongPage.navigationOptions = {
  title: 'Valdren Song',
  headerRight: () => <AudioPlayer source={recordings.valdrenSong} />,
}
