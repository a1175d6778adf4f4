/*
 * Types the parameters of the training routes by merging them into the shared `RouteParams`
 * interface. It holds types alone and adds no code at run time.
 */
import type { NAV_ROUTES } from '#/core/navigation/routes'
import type { ProgramTrainingItem } from '#/training/programTraining/records'
import type { QuestionCategory, ResourceCategory } from '#/training/records'

declare module '#/core/navigation/params' {
  interface RouteParams {
    [NAV_ROUTES.FLASH_CARDS_PAGE]: { selectedCategory: QuestionCategory }
    /** The page writes the `subTitle` itself. */
    [NAV_ROUTES.QUIZ_PAGE]: { selectedCategory: QuestionCategory; subTitle?: string }
    [NAV_ROUTES.RESOURCE_LIST_PAGE]: { resource: ResourceCategory }
    [NAV_ROUTES.RESOURCE_SUB_CATEGORY_LIST_PAGE]: { resource: ResourceCategory }
    /** `showVerification` opens the confirmation by name at once. */
    [NAV_ROUTES.PROGRAM_TRAINING_PAGE]: { id: string; title: string; showVerification?: boolean }
    /**
     * The whole item travels with the route, next to the id and title of its program, so the
     * caller must already hold the item.
     */
    [NAV_ROUTES.PROGRAM_TRAINING_VIDEO_PAGE]: {
      programId: string
      programTitle: string
      item: ProgramTrainingItem
    }
    [NAV_ROUTES.PROGRAM_TRAINING_COMPLETE_PAGE]: { title: string }
  }
}
