import type { ScreenTable } from '#/app/screens/table'

export const trainingScreens = {
  APPLICANT_RIGHTS_PAGE: async () =>
    (await import('#/training/reference/ApplicantRightsPage')).ApplicantRightsPage,
  CHAIN_OF_COMMAND_PAGE: async () =>
    (await import('#/training/chainOfCommand/ChainOfCommandPage')).ChainOfCommandPage,
  CLEARANCE_IMPACTS_PAGE: async () =>
    (await import('#/training/reference/ClearanceImpactsPage')).ClearanceImpactsPage,
  CORE_VALUES_PAGE: async () =>
    (await import('#/training/reference/CoreValuesPage')).CoreValuesPage,
  CORWENS_CREED_PAGE: async () =>
    (await import('#/training/reference/CorwensCreedPage')).CorwensCreedPage,
  COUCH_TO_BMT_VIDEOS_PAGE: async () =>
    (await import('#/training/reference/CouchToBMTVideosPage')).CouchToBMTVideosPage,
  DEP_MENU_PAGE: async () => (await import('#/training/landing/DepMenuPage')).DepMenuPage,
  FACING_MOVEMENTS_PAGE: async () =>
    (await import('#/training/drills/FacingMovementsPage')).FacingMovementsPage,
  FLASH_CARDS_MENU_PAGE: async () =>
    (await import('#/training/study/QuestionCategoryPage')).FlashCardsMenuPage,
  FLASH_CARDS_PAGE: async () => (await import('#/training/study/FlashCardsPage')).FlashCardsPage,
  MILITARY_TIME_PAGE: async () =>
    (await import('#/training/reference/MilitaryTimePage')).MilitaryTimePage,
  MONEY_TIPS_PAGE: async () => (await import('#/training/reference/MoneyTipsPage')).MoneyTipsPage,
  NUTRITION_PAGE: async () => (await import('#/training/reference/NutritionPage')).NutritionPage,
  OTHER_LINKS_PAGE: async () =>
    (await import('#/training/otherLinks/OtherLinksPage')).OtherLinksPage,
  PACKING_LIST_PAGE: async () =>
    (await import('#/training/checklists/PackingListPage')).PackingListPage,
  PARADE_REST_PAGE: async () => (await import('#/training/drills/ParadeRestPage')).ParadeRestPage,
  PERSONAL_FINANCES_PAGE: async () =>
    (await import('#/training/finances/PersonalFinancesPage')).PersonalFinancesPage,
  POSITION_OF_ATTENTION_PAGE: async () =>
    (await import('#/training/drills/PositionOfAttentionPage')).PositionOfAttentionPage,
  PROGRAM_TRAINING_COMPLETE_PAGE: async () =>
    (await import('#/training/programTraining/ProgramTrainingCompletePage'))
      .ProgramTrainingCompletePage,
  PROGRAM_TRAINING_LANDING_PAGE: async () =>
    (await import('#/training/programTraining/ProgramTrainingLandingPage'))
      .ProgramTrainingLandingPage,
  PROGRAM_TRAINING_PAGE: async () =>
    (await import('#/training/programTraining/ProgramTrainingPage')).ProgramTrainingPage,
  PROGRAM_TRAINING_VIDEO_PAGE: async () =>
    (await import('#/training/programTraining/ProgramTrainingVideoPage')).ProgramTrainingVideoPage,
  QUIZ_MENU_PAGE: async () => (await import('#/training/study/QuestionCategoryPage')).QuizMenuPage,
  QUIZ_PAGE: async () => (await import('#/training/study/QuizPage')).QuizPage,
  RANKS_PAGE: async () => (await import('#/training/reference/RanksPage')).RanksPage,
  RELIGIOUS_SERVICES_PAGE: async () =>
    (await import('#/training/religiousServices/ReligiousServicesPage')).ReligiousServicesPage,
  REPORTING_STATEMENT_PAGE: async () =>
    (await import('#/training/reference/ReportingStatementPage')).ReportingStatementPage,
  RESOURCE_LIST_PAGE: async () =>
    (await import('#/training/landing/ResourceListPage')).ResourceListPage,
  RESOURCE_SUB_CATEGORY_LIST_PAGE: async () =>
    (await import('#/training/landing/ResourceListPage')).ResourceListPage,
  RUNNING_SHOES_PAGE: async () =>
    (await import('#/training/reference/RunningShoesPage')).RunningShoesPage,
  SALUTE_PAGE: async () => (await import('#/training/drills/SalutePage')).SalutePage,
  VALDREN_SONG_PAGE: async () =>
    (await import('#/training/reference/ValdrenSongPage')).ValdrenSongPage,
} satisfies ScreenTable
