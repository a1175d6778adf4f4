/** The navigators for signed-in and signed-out users. */
export const STACK_ROUTES = {
  MAIN_STACK: 'mainStack',
  APP_STACK: 'AppStack',
  AUTH_STACK: 'AuthStack',
  UPDATE_APP_STACK: 'UpdateAppStack',
  DRAWER_NAVIGATOR_STACK: 'DrawerStack',
} as const

/** The bottom tabs, each a stack of screens. */
export const TAB_ROUTES = {
  HOME_TAB: 'homeTab',
  PROFILE_TAB: 'profileTab',
  FIND_RECRUITER_TAB: 'findRecruiterTab',
  CONNECTIONS_TAB: 'connectionsTab',
  MESSAGES_TAB: 'messagesTab',
  MENU_TAB: 'menuTab',
  NOTIFICATIONS_TAB: 'notificationsTab',
} as const

/** The screens. These names also reach analytics and the minimum versions a screen may ask for. */
export const NAV_ROUTES = {
  ABOUT_BMT_PAGE: 'AboutBMTPage',
  VALDREN_SONG_PAGE: 'ValdrenSongPage',
  CORWENS_CREED_PAGE: 'CorwensCreedPage',
  APPLICANT_RIGHTS_PAGE: 'ApplicantRightsPage',
  APPLY_PAGE: 'ApplyPage',
  BIOMETRICS_PROMPT: 'BiometricsPrompt',
  BMT_LANDING: 'BmtLanding',
  BMT_SEARCH: 'BmtSearch',
  BMT_PHOTOS_FOLDER: 'BmtPhotosFolder',
  CAREER_PAGE: 'CareerPage',
  VD_CAREERS_PAGE: 'ValdrenCareersPage',
  CAREERS_BY_CATEGORY_PAGE: 'careersByCategoryPage',
  CAREER_CATEGORIES_PAGE: 'CareerCategoriesPage',
  CAREER_LIST_PAGE: 'CareerListPage',
  NEW_CAREER_PAGE: 'NewCareerPage',
  CHAT_MEMBERS_PAGE: 'ChatMembersPage',
  CHAIN_OF_COMMAND_PAGE: 'ChainOfCommandPage',
  CLEARANCE_IMPACTS_PAGE: 'ClearanceImpactsPage',
  CONFIRM_NO_AUTH_PAGE: 'ConfirmNoAuthPage',
  SHARE_CODE_PAGE: 'ShareCodePage',
  RECRUITER_QR_PROFILE_PAGE: 'RecruiterQRProfilePage',
  SCAN_CODE_PAGE: 'ScanCodePage',
  ENTER_CODE_PAGE: 'EnterCodePage',
  CONNECTIONS_PAGE: 'ConnectionPage',
  CORE_VALUES_PAGE: 'CoreValuesPage',
  CREATE_ACCOUNT_PAGE: 'CreateAccountPage',
  CREATE_ACCOUNT_EMAIL_VERIFICATION_PAGE: 'CreateAccountEmailVerificationPage',
  COUCH_TO_BMT_VIDEOS_PAGE: 'CouchToBMTVideosPage',
  CUSTOM_QR_PAGE: 'CustomQRPage',
  DEP_MENU_PAGE: 'DepMenuPage',
  EDIT_PROFILE_PAGE: 'EditProfilePage',
  EVENT_PAGE: 'EventPage',
  BRENNICK_PAGE: 'BrennickPage',
  BRENNICK_POI_PAGE: 'BrennickPoiPage',
  LINKS_PAGE: 'LinksPage',
  FAQS_PAGE: 'FAQsPage',
  FAQS_RESULTS_PAGE: 'FAQSResultsPage',
  FAQS_ANSWER_PAGE: 'FAQSAnswerPage',
  FACING_MOVEMENTS_PAGE: 'FacingMovementsPage',
  FIND_RECRUITER_PAGE: 'FindRecruiterPage',
  FITNESS_STANDARDS_PAGE: 'FitnessStandardsPage',
  FLASH_CARDS_MENU_PAGE: 'FlashCardsMenuPage',
  FLASH_CARDS_PAGE: 'FlashCardsPage',
  GAME_PAGE: 'GamePage',
  HOME_PAGE: 'HomePage',
  LEADERBOARD_PAGE: 'LeaderboardPage',
  LOGIN_PAGE: 'LoginPage',
  MENU_PAGE: 'MenuPage',
  MESSAGES_PAGE: 'MessagesPage',
  MILITARY_TIME_PAGE: 'MilitaryTimePage',
  MONEY_TIPS_PAGE: 'MoneyTipsPage',
  NUTRITION_PAGE: 'NutritionPage',
  OFFICER_TRAINING_SCHOOL_PAGE: 'OfficerTrainingSchoolPage',
  OTHER_LINKS_PAGE: 'OtherLinksPage',
  PACKING_LIST_PAGE: 'PackingListPage',
  PROGRAM_TRAINING_LANDING_PAGE: 'ProgramTrainingLandingPage',
  PROGRAM_TRAINING_PAGE: 'ProgramTrainingPage',
  PROGRAM_TRAINING_COMPLETE_PAGE: 'ProgramTrainingCompletePage',
  PROGRAM_TRAINING_VIDEO_PAGE: 'ProgramTrainingVideoPage',
  PARADE_REST_PAGE: 'ParadeRestPage',
  PASSWORD_RECOVERY_PAGE: 'passwordRecoveryPage',
  IFT_INSTRUCTION_PAGE: 'IftInstructionPage',
  IFT_PAGE: 'IftPage',
  IFT_EXERCISE_PAGE: 'IftExercisePage',
  IFT_RECRUITER_PAGE: 'IftRecruiterPage',
  IFT_RESULTS_PAGE: 'IftResultsPage',
  IFT_HISTORY_PAGE: 'IftHistoryPage',
  PERSONAL_FINANCES_PAGE: 'PersonalFinancesPage',
  PHOTOS_PAGE: 'PhotosPage',
  PHYSICAL_ACTIVITY_ROUTINES_PAGE: 'PhysicalActivityRoutinesPage',
  UPDATE_APP_PAGE: 'UpdateAppPage',
  POSITION_OF_ATTENTION_PAGE: 'PositionOfAttentionPage',
  PROFILE_PAGE: 'ProfilePage',
  PT_CALCULATOR_PAGE: 'PTCalculatorPage',
  PT_HISTORY_PAGE: 'PTHistoryPage',
  QUIZ_MENU_PAGE: 'QuizMenuPage',
  QUIZ_PAGE: 'QuizPage',
  RANKS_PAGE: 'RanksPage',
  RECRUITER_PAGE: 'RecruiterPage',
  RECRUITER_QR_CODE_PAGE: 'RecruiterQRCodePage',
  REFERRAL_LOG_PAGE: 'ReferralLogPage',
  RELIGIOUS_SERVICES_PAGE: 'ReligiousServicesPage',
  REPORTING_STATEMENT_PAGE: 'ReportingStatementPage',
  RESET_TEMPORARY_PASSWORD_PAGE: 'resetTemporaryPasswordPage',
  UNLOCK_ACCOUNT_PAGE: 'unlockAccountPage',
  RESOURCE_LIST_PAGE: 'resourceListPage',
  RESOURCE_SUB_CATEGORY_LIST_PAGE: 'resourceSubCategoryListPage',
  RUNNING_SHOES_PAGE: 'runningShoesPage',
  SALUTE_PAGE: 'SalutePage',
  SETTINGS_PAGE: 'SettingsPage',
  SEND_MESSAGE_PAGE: 'SendMessagePage',
  SEND_REFERRAL_SMS_PAGE: 'SendReferralSMSPage',
  SEND_LEAD_LANDING_PAGE: 'SendLeadLandingPage',
  SEND_LEAD_FORM_PAGE: 'LeadFormPage',
  SEND_GENERIC_APPLICATION_PAGE: 'GenericApplicationPage',
  SEND_CUSTOM_APPLICATION: 'CustomApplicationPage',
  SPLASH_PAGE: 'SplashPage',
  STOPWATCH_PAGE: 'StopwatchPage',
  SUBMIT_FEEDBACK_PAGE: 'SubmitFeedbackPage',
  TIMER_PAGE: 'TimerPage',
  FOURTEEN_WEEK_WORKOUT_PAGE: 'FourteenWeekWorkoutPage',
  USER_WELCOME_PAGE: 'userWelcomePage',
  VIEW_LEAD_PAGE: 'viewLeadPage',
  CHANNEL_PAGE: 'ChannelPage',
  ACHIEVEMENTS_PAGE: 'AchievementsPage',
  LEAD_REFINEMENT_CENTER_PAGE: 'LeadRefinementCenterPage',
  TALLUX_TF_PAGE: 'ReferralTab',
  VIEW_ACHIEVEMENT_PAGE: 'ViewAchievementPage',
  MANAGE_GROUP_TRAY: 'ManageGroupTray',
  NOTIFICATIONS_SETTINGS_PAGE: 'NotificationsSettingsPage',
  COMPONENT_LIBRARY_PAGE: 'ComponentLibraryPage',
  NOTIFICATIONS_PAGE: 'NotificationsPage',
  WHATS_NEW_PAGE: 'WhatsNewPage',
  UPDATE_PASSWORD_PAGE: 'ChangePasswordPage',
  TRAINING_WEEKS_PAGE: 'TrainingWeeksPage',
  WEIGHT_TRACKING_PAGE: 'WeightTrackingPage',
  WEIGHT_LOG_PAGE: 'WeightLogPage',
  RECRUITER_WEIGHT_LOG_VIEW: 'RecruiterWeightLogView',
  WORKOUT_PAGE: 'WorkoutPage',
  FITNESS_PLAN_SELECTION_PAGE: 'FitnessPlanSelectionPage',
  FITNESS_PROGRAM_PAGE: 'FitnessProgramPage',
  FITNESS_PROGRAM_SELECTION_PAGE: 'FitnessProgramSelectionPage',
  FITNESS_EXERCISE_PAGE: 'FitnessExercisePage',
  FITNESS_ROUTINE_PAGE: 'FitnessRoutinePage',
  FITNESS_ROUTINE_COMPLETE_PAGE: 'FitnessRoutineCompletePage',
  BMT_WORKOUT_PAGE: 'BmtWorkoutPage',
  BMT_WORKOUT_ROUTINE_SELECTION_PAGE: 'BmtWorkoutRoutineSelectionPage',
  EXERCISE_LIST_PAGE: 'ExerciseListPage',
  EXERCISE_PAGE: 'ExercisePage',
  ROLE_REQUEST_PAGE: 'RoleRequestPage',
  CAREER_QUALIFICATIONS_PAGE: 'CareerQualificationsPage',
  CAREER_QUALIFICATIONS_ATP_PAGE: 'CAREER_QUALIFICATIONS_ATP_PAGE',
  TRAINING_SCHEDULE_TIMER_PAGE: 'TrainingScheduleTimerPage',
  TABS_NAVIGATOR_VIEW_ROUTE: 'TabNavView',
  DRAWER_NAVIGATOR_MENU_ROUTE: 'DrawerNavView',
  PROFILE_DELETE_PAGE: 'ProfileDeletePage',
  SHARE_WEEK_GROUP_PAGE: 'ShareWeekGroupPage',
  SHARE_ORDERS_PAGE: 'ShareOrdersPage',
  SCAN_WEEK_GROUP_PAGE: 'ScanWeekGroupPage',
  LINK_ORDERS_PAGE: 'LinkOrdersPage',
  VIEW_ORDERS_PAGE: 'ViewOrdersPage',
  TALLUX_EVENTS: 'My Events',
  CAREER_GUIDE: 'Career Guide',
  TALLUX_EVENT_DETAILS: 'Event Details',
  TALLUX_EVENT_LEADS: 'Event Leads',
  REFER_A_FRIEND_PAGE: 'ReferAFriendPage',
  LOGGED_IN_USER_MENU: 'LoggedInUserMenu',
  RECRUITING_QR_CODES_PAGE: 'RecruitingQrCodesPage',
  RECRUITING_QR_CODE_DETAIL_PAGE: 'RecruitingQrCodeDetailPage',
  GENERATE_RECRUITER_QR_PAGE: 'GenerateRecruiterQrCode',
  EDIT_RECRUITER_QR_CODE_PAGE: 'EditRecruiterQrCodePage',
  QR_DROP_OFF_SCAN_PAGE: 'QrDropOffScanPage',
  QR_DROP_OFF_FORM_PAGE: 'QrDropOffFormPage',
  QR_DROP_OFF_LOCATION_FORM_PAGE: 'QrDropOffLocationFormPage',
  UNIT_QR_CODES_PAGE: 'UnitQrCodesPage',
  UNIT_QR_CODE_DETAIL_PAGE: 'UnitQrCodeDetailPage',
  GENERATE_UNIT_QR_CODE_PAGE: 'GenerateUnitQrCodePage',
  EDIT_UNIT_QR_CODE_PAGE: 'EditUnitQrCodePage',
} as const

/** Transparent modals above all other screens. */
export const MODAL_ROUTES = {
  EVENT_RATING_MODAL: 'EventRatingModal',
  ACHIEVEMENT_MODAL: 'AchievementModal',
  ENCOURAGE_LOGIN_MODAL: 'EncourageLoginModal',
  GALLERY_MODAL: 'GalleryModal',
  QUESTIONNAIRE_MODAL: 'QuestionnaireModal',
  ATP_EXERCISE_COMPLETE: 'AtpExerciseCompleteModal',
  LEADERBOARD_MODAL: 'LeaderboardModal',
  MOVE_WORKOUT_WEEK_MODAL: 'MoveWorkoutWeekModal',
  FINISH_BMT_WORKOUT_EXERCISE_MODAL: 'FinishBmtWorkoutExerciseModal',
  BMT_PHOTO_EXPLANATION_MODAL: 'BmtPhotoExplanationModal',
  EMAIL_VERIFICATION_MODAL: 'EmailVerificationModal',
} as const

/**
 * Tabs inside the home page. RouteName leaves them out, so the request builders don't accept them
 * as a route. A request names the page and puts the tab in its parameters, as in HOME_PAGE with {
 * screen: HOME_TAB_ROUTES.EVENTS }; further levels nest the same way.
 */
export const HOME_TAB_ROUTES = {
  DASHBOARD: 'HOME_TAB_ROUTES_DASHBOARD',
  ALL: 'HOME_TAB_ROUTES_ALL',
  VIDEOS: 'HOME_TAB_ROUTES_VIDEOS',
  CAREERS: 'HOME_TAB_ROUTES_CAREERS',
  FAQ: 'HOME_TAB_ROUTES_FAQ',
  EVENTS: 'HOME_TAB_ROUTES_EVENTS',
  NEWS: 'HOME_TAB_ROUTES_NEWS',
  GAMES: 'HOME_TAB_ROUTES_GAMES',
  LINKS: 'HOME_TAB_ROUTES_LINKS',
} as const

/**
 * Not to be confused with CONNECTIONS_TAB, a bottom tab, or CONNECTIONS_PAGE, a screen. The long
 * prefix matters: find matches by name alone across all mounted navigators, so a short name such
 * as 'REQUESTS' could match a route elsewhere.
 */
export const CONNECTIONS_TAB_ROUTES = {
  CONNECTED: 'CONNECTIONS_TAB_ROUTES_CONNECTED',
  REQUESTS: 'CONNECTIONS_TAB_ROUTES_REQUESTS',
} as const

/**
 * The recruiter variants are routes of their own, not aliases. If a mounted navigator has only
 * RECRUITER_EDUCATION, a nested request for EDUCATION adds no action there, and the tab that was
 * selected stays selected.
 */
export const PROFILE_TAB_ROUTES = {
  GENERAL: 'PROFILE_TAB_ROUTES_GENERAL',
  EDUCATION: 'PROFILE_TAB_ROUTES_EDUCATION',
  RECRUITER_EDUCATION: 'PROFILE_TAB_ROUTES_RECRUITER_EDUCATION',
  CONSIDERATIONS: 'PROFILE_TAB_ROUTES_CONSIDERATIONS',
  OVERVIEW: 'PROFILE_TAB_ROUTES_OVERVIEW',
  MILITARY_SERVICE: 'PROFILE_TAB_MILITARY_SERVICE',
  RECRUITER_MILITARY_SERVICE: 'PROFILE_TAB_ROUTES_RECRUITER_MILITARY_SERVICE',
  REFERRALS: 'PROFILE_TAB_ROUTES_REFERRALS',
  WEBSITE: 'PROFILE_TAB_ROUTES_WEBSITE',
} as const

/**
 * A separate set from the one above, even where the keys agree: OVERVIEW is
 * 'PROFILE_VIEW_TAB_ROUTES_OVERVIEW' here and 'PROFILE_TAB_ROUTES_OVERVIEW' there. A constant
 * taken from the wrong set still compiles where a plain string is expected, but names another
 * route.
 */
export const PROFILE_VIEW_TAB_ROUTES = {
  OVERVIEW: 'PROFILE_VIEW_TAB_ROUTES_OVERVIEW',
  EDUCATION: 'PROFILE_VIEW_TAB_ROUTES_EDUCATION',
  MILITARY_SERVICE: 'PROFILE_VIEW_TAB_ROUTES_MILITARY_SERVICE',
  WEBSITE: 'PROFILE_TAB_ROUTES_WEBSITE',
} as const

/**
 * The recruit and recruiter sides don't mirror each other: a league exists only for recruits. Code
 * that derives one side's key from the other's has to allow for that.
 */
export const LEADERBOARD_TAB_ROUTES = {
  RECRUIT_TEAM: 'LEADERBOARD_TAB_ROUTES_RECRUIT_TEAM',
  RECRUIT_LEAGUE: 'LEADERBOARD_TAB_ROUTES_RECRUIT_LEAGUE',
  RECRUIT_TASKS: 'LEADERBOARD_TAB_ROUTES_RECRUIT_TASKS',
  RECRUITER_TEAM: 'LEADERBOARD_TAB_ROUTES_RECRUITER_TEAM',
  RECRUITER_TASKS: 'LEADERBOARD_TAB_ROUTES_RECRUITER_TASKS',
} as const

/**
 * The values are not the keys: RECRUIT stands for 'RECRUIT_TABS'. Navigators know only the value,
 * so a key written out as a string matches no route of this set.
 */
export const LEADERBOARD_VIEW_ROUTES = {
  RECRUIT: 'RECRUIT_TABS',
  RECRUITER: 'RECRUITER_TABS',
} as const

/**
 * These names carry no prefix, so they must stay unique among all routes by themselves. The
 * comparison is exact, letter case included: 'mySite' would not find 'MySite'.
 */
export const RECRUITER_QR_CODES_TAB_ROUTES = {
  MY_QR_CODES: 'MyQrCodes',
  MY_SITE: 'MySite',
} as const

/**
 * The values look like keys of NAV_ROUTES but are not its screens. NAV_ROUTES.SEND_LEAD_FORM_PAGE
 * is 'LeadFormPage', while RECRUITER here is the string 'SEND_LEAD_FORM_PAGE', so the two open
 * different routes and can't be exchanged.
 */
export const SEND_REFERRAL_TAB_ROUTES = {
  RECRUITER: 'SEND_LEAD_FORM_PAGE',
  RECRUITING_SERVICES: 'SEND_GENERIC_APPLICATION_PAGE',
} as const

/**
 * How such a tab is reached depends on whether its page is open. If the page's navigator is
 * mounted, resolve brings the page to the front and then goes on inside it; if the page isn't open
 * yet, the tab's name travels in the parameters of the new screen.
 */
export const AWAITING_TRAINING_PERSONAL_FINANCES_TAB_ROUTES = {
  OVERVIEW: 'PERSONAL_FINANCES_TAB_OVERVIEW',
  BANKING_AND_BILLS: 'PERSONAL_FINANCES_TAB_BANKING_AND_BILLS',
  TAXES_AND_INSURANCE: 'PERSONAL_FINANCES_TAB_TAXES_AND_INSURANCE',
  GI_BILL_AND_GENERAL: 'PERSONAL_FINANCES_TAB_GI_BILL_AND_GENERAL',
} as const

/**
 * A screen without a row in RouteParams types its nested screen as a plain string, so the compiler
 * won't notice a misspelt tab. At run time an open page still comes to the front, but its selected
 * tab doesn't change.
 */
export const AWAITING_TRAINING_FACING_MOVEMENTS_TAB_ROUTES = {
  LEFT_FACE: 'FACING_MOVEMENTS_LEFT_FACE',
  ABOUT_FACE: 'FACING_MOVEMENTS_ABOUT_FACE',
  RIGHT_FACE: 'FACING_MOVEMENTS_RIGHT_FACE',
} as const

/**
 * In a navigator that isn't a stack, a request without parameters for the route already selected
 * yields no action, and the route keeps the parameters it has.
 */
export const AWAITING_TRAINING_RANKS_TAB_ROUTES = {
  ENLISTED: 'RANKS_ENLISTED',
  OFFICER: 'RANKS_OFFICER',
} as const

/**
 * The const assertion makes the members read-only for the compiler and keeps their literal types,
 * but it doesn't freeze the object at run time.
 */
export const AWAITING_TRAINING_REPORTING_STATEMENT_TAB_ROUTES = {
  ORDERED: 'REPORTING_STATEMENT_ORDERED',
  NOT_CALLED: 'REPORTING_STATEMENT_NOT_CALLED',
} as const

/**
 * The order of these entries decides nothing. Tabs appear in the order in which the navigator
 * declares its screens, and the first declared is the initial one unless the navigator names
 * another.
 */
export const AWAITING_TRAINING_PHYSICAL_ACTIVITY_ROUTINES_TAB_ROUTES = {
  STRETCHING: 'PHYSICAL_ACTIVITY_ROUTINES_STRETCHING',
  RUNNING: 'PHYSICAL_ACTIVITY_ROUTINES_RUNNING',
  PUSH_UPS: 'PHYSICAL_ACTIVITY_ROUTINES_PUSH_UPS',
  SIT_UPS: 'PHYSICAL_ACTIVITY_ROUTINES_SIT_UPS',
} as const

/**
 * Switching between two tabs of one navigator closes no screens: with MALE selected, a request for
 * FEMALE becomes a jump to 'FITNESS_STANDARDS_FEMALE', aimed at that navigator by its key.
 */
export const AWAITING_TRAINING_FITNESS_STANDARDS_TAB_ROUTES = {
  MALE: 'FITNESS_STANDARDS_MALE',
  FEMALE: 'FITNESS_STANDARDS_FEMALE',
} as const

/**
 * The union of an object's property values. It relies on the const assertions above: { A: 'x' } as
 * const gives 'x', but without the assertion it gives string, and RouteName would then accept any
 * text. A new entry in one of the four objects below joins the union by itself; a new object has
 * to be added by hand.
 */
type Values<T> = T[keyof T]

/** Every route name that a navigation request accepts. */
export type RouteName =
  | Values<typeof STACK_ROUTES>
  | Values<typeof TAB_ROUTES>
  | Values<typeof NAV_ROUTES>
  | Values<typeof MODAL_ROUTES>
