import { routesOf } from '#/app/screens/table'
import { trainingScreens } from '#/app/screens/training'
import { NAV_ROUTES as N } from '#/core/navigation/routes'
import { drawScreens } from '#/testing/drawScreens'

const selectedCategory = { categorySlug: 'rank', displayName: 'RANK' }
const resource = { id: 'DRILLS', name: 'Drills', subCategories: [] }
const item = { id: '1', type: 'Video', duration: '2 minutes', youtubeVideoId: 'video' }

drawScreens('dep', routesOf(trainingScreens), {
  [N.FLASH_CARDS_PAGE]: { selectedCategory },
  [N.QUIZ_PAGE]: { selectedCategory },
  [N.RESOURCE_LIST_PAGE]: { resource },
  [N.RESOURCE_SUB_CATEGORY_LIST_PAGE]: { resource },
  [N.PROGRAM_TRAINING_PAGE]: { id: 'TRPV', title: 'TRPV Training' },
  [N.PROGRAM_TRAINING_VIDEO_PAGE]: { programId: 'TRPV', programTitle: 'TRPV Training', item },
  [N.PROGRAM_TRAINING_COMPLETE_PAGE]: { title: 'TRPV Training' },
})
