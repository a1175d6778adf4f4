/*
 * Turns the job tables into full career records, one for each job of a listed category. The order
 * of the categories, then of the jobs within them, sets the ids and the length of the training.
 * What a category shares comes from COMMON, what depends on the type of job from EDUCATION and
 * AGES.
 */
import { existsSync } from 'node:fs'
import { join } from 'node:path'
import { type Job, jobs } from '../jobs.ts'
import categories from './career-categories.ts'

/** What the careers of a category share. */
const COMMON: Record<string, { fields: string[]; school: string; place: string }> = {
  aviation: { fields: ['Aviation'], school: 'Flying School', place: 'Corrin Field' },
  cyber: { fields: ['Computers', 'Electronics'], school: 'Signals Course', place: 'Sallow Point' },
  maintenance: { fields: ['Mechanics'], school: 'Technical Course', place: 'Corrin Field' },
  health: { fields: ['Medicine'], school: 'Medical Course', place: 'Saint Orla' },
  protection: { fields: ['Law'], school: 'Security Academy', place: 'Brennick' },
  support: { fields: ['Administration', 'Logistics'], school: 'Staff Course', place: 'Brennick' },
  science: { fields: ['Science'], school: 'Analyst Course', place: 'Keldan' },
  engineering: { fields: ['Construction'], school: 'Engineer Course', place: 'Keldan' },
}

/**
 * These texts go into HTML unescaped, which is why the ampersand is written as an entity.
 */
const EDUCATION: Record<Job['type'], string[]> = {
  Enlisted: ['High school diploma or equivalent', 'Courses in mathematics &amp; English help'],
  Officer: ["Bachelor's degree in any field"],
  Specialty: ['Professional degree', 'License to practice in any state'],
}

const AGES: Record<Job['type'], string> = {
  Enlisted: 'Between 17 and 42 years old',
  Officer: 'Commissioned before the age of 42',
  Specialty: 'Commissioned before the age of 48',
}

/**
 * A run of other characters becomes one hyphen: 'In-Flight Refueling Planner' gives
 * 'in-flight-refueling-planner'.
 */
const slugOf = (title: string) => title.toLowerCase().replace(/[^a-z0-9]+/g, '-')

/**
 * Nothing is escaped here, so the texts must already be valid HTML.
 */
const bullets = (texts: string[]) => `<ul>${texts.map((text) => `<li>${text}</li>`).join('')}</ul>`

/**
 * Resolved from this module's own folder, so the seed may be started from any directory.
 */
const MEDIA = join(import.meta.dirname, '../../media')
/**
 * Looks on the disk while the module loads. 'tower' gives 'careers/tower.webp' if that file
 * exists, and otherwise 'tower.jpg', which is not looked for.
 */
const pictureOf = (name: string) =>
  existsSync(join(MEDIA, `careers/${name}.webp`)) ? `careers/${name}.webp` : `${name}.jpg`

export const pageSize = 25

/**
 * A category without jobs adds nothing. The index runs on across categories, so a job inserted
 * early moves the ids of all that follow.
 */
export default categories
  .flatMap((category) => (jobs[category.slug] ?? []).map((job) => ({ category, job })))
  .map(({ category, job }, index) => {
    // Only fields has a default: a category with jobs needs its school and place in COMMON,
    // because both go straight into the training text.
    const { fields = [], school, place } = COMMON[category.slug] ?? {}
    const slug = slugOf(job.title)
    // The second training lasts 36 to 115 days, spread by the index: index 0 gives 36, index 1
    // gives 53, and index 5 gives 41, as 85 wraps round at 80.
    return {
      id: index + 1,
      slug,
      title: job.title,
      mustache: job.type,
      vdscCode: job.code,
      careerCategory: category,
      subCategories: fields,
      careerInfo: {
        heading: { text: job.heading },
        description: `<p>${job.description}</p>`,
        summarySections: [
          { title: 'MINIMUM EDUCATION', content: bullets(EDUCATION[job.type]) },
          {
            title: 'QUALIFICATIONS',
            content: bullets([AGES[job.type], 'Completion of basic training']),
          },
        ],
      },
      careerInfoTextCarousel: { slides: job.tasks.map((text) => ({ text })) },
      image: { small: `images/${pictureOf(job.picture)}` },
      trainingInfo: {
        trainingStatus: `After basic training you go to ${place} for the ${school}.`,
        trainings: [
          { trainingName: 'Basic Military Training', trainingDuration: '7.5 weeks' },
          { trainingName: school, trainingDuration: `${36 + ((index * 17) % 80)} days` },
        ],
        trainingLocation: place,
      },
      links: { slug },
    }
  })
