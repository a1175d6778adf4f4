/**
 * Generates the activities of a 14-week fitness schedule from rules instead of a written table.
 * For each week one workout is built, growing harder with the week number, and is then flattened
 * into records that carry their week with them. Ids combine the week and the position, so they
 * depend on the order inside the workout.
 */
interface Activity {
  title: string
  type?: string
  description: string
  /** Minutes. */
  duration?: number
  /** Seconds. */
  timeLimit?: number
  videos?: [title: string, id: string][]
}

/**
 * Counts from 1, as the formulas below expect, and gives 1 to 14.
 */
const WEEKS = Array.from({ length: 14 }, (_, index) => index + 1)

/** One workout of a week. All three of the week are the same. */
function workout(week: number): Activity[] {
  // Used for weeks 1 to 8 only: 16 minutes in week 1, 22 in week 4 and 30 in week 8.
  const minutes = 14 + week * 2
  // Walking lasts through week 3 and jogging through week 8. From week 9 a fixed distance replaces
  // the duration, with a limit that drops by 18 seconds a week: 1080 - 9 * 18 = 918 seconds in
  // week 9 and 828 in week 14.
  const run: Activity =
    week <= 3
      ? {
          title: `Walk ${minutes} minutes`,
          type: 'walk',
          duration: minutes,
          description:
            'Walk briskly, so that you could still talk but would rather not. Let the arms swing and look ahead, not at the ground. If your shins hurt, slow down until they stop.',
        }
      : week <= 8
        ? {
            title: `Jog ${minutes} minutes`,
            type: 'jog',
            duration: minutes,
            description:
              'Jog at a pace at which you can speak whole sentences. Walk for a minute whenever you need to, then go on. Land softly, with the foot below your hips, and keep your shoulders loose. The time counts, not the distance.',
          }
        : {
            title: '1.5 mile run',
            type: 'run',
            timeLimit: 1080 - week * 18,
            description:
              'Run a mile and a half as evenly as you can. Start a little slower than you would like to and keep something for the last lap. Write down your time and compare it with that of last week.',
          }
  // Sets grow by one every three weeks and stop at five: two in week 2, three in week 3, five from
  // week 9. The plank joins in week 7 and moves the cool-down from index 4 to 5.
  return [
    {
      title: 'Warm up',
      type: 'stretch/warm-up',
      duration: 5,
      description:
        'March on the spot, circle your arms and turn your hips until you feel warm. Then stretch your calves, thighs and shoulders, each for twenty seconds and without bouncing.',
      videos: [['How to warm up', 'v901']],
    },
    run,
    {
      title: `Push-ups, ${Math.min(2 + Math.floor(week / 3), 5)} sets`,
      type: 'sit-/push-up',
      timeLimit: 60,
      description:
        'Do as many push-ups as you can in a minute, with a straight back. Rest for a minute between the sets. When the arms give way, go on with your knees on the ground. Afterwards enter how many sets you did. It helps to film yourself once: most people stop before the elbows have reached a right angle.',
      videos: [
        ['Push-ups that count', 'v902'],
        ['Push-ups on your knees', 'v903'],
      ],
    },
    {
      title: `Sit-ups, ${Math.min(2 + Math.floor(week / 3), 5)} sets`,
      type: 'sit-/push-up',
      timeLimit: 60,
      description:
        'Do as many sit-ups as you can in a minute, with bent knees and the feet held. Rest for a minute between the sets.',
      videos: [['Sit-ups that count', 'v904']],
    },
    ...(week > 6 ? [{ title: 'Plank', description: 'Hold for a minute.' }] : []),
    {
      title: 'Cool down',
      type: 'stretch',
      duration: 5,
      description: 'Walk until you breathe calmly. Then stretch again, longer than at the start.',
    },
  ]
}

/**
 * Week 7 gets ids 70 to 75. The factor of ten leaves room for ten activities a week, and an
 * eleventh would collide with the next week. `videos` is taken out and replaced by `videoLinks`,
 * which is an empty list when an activity has none.
 */
export default WEEKS.flatMap((week) =>
  workout(week).map(({ videos = [], ...activity }, index) => ({
    id: week * 10 + index,
    ...activity,
    videoLinks: videos.map(([title, id]) => ({ title, url: `/videos/${id}` })),
    fitnessWeek: { id: week, title: `Week ${week}` },
  })),
)
