import type { Page } from '@playwright/test'
import { navigate } from './core/places.ts'
import { dispatch, enter, WITH_STORE } from './core/store.ts'
import { expect, test } from './fixture.ts'
import { type Account, press } from './phone.ts'
import { seriousFaults } from './seriousFaults.ts'

// axe checks contrast only within the viewport: this one is long enough for whole forms.
test.use({ alone: WITH_STORE, viewport: { width: 390, height: 2400 } })

const exceptions = {
  // The colour of somebody's initials follows from their name, that of a chip from its state. The
  // points of a completed task are green on grey by design, and the small heading of a point of
  // interest is faint.
  exclude: [
    '[data-testid=ProfileBackground]',
    '[aria-label="Progress Chip"]',
    '[data-testid=TaskPoints]',
    '[aria-label="Overview Heading"]',
  ],
  // Some buttons have specified names that differ from their texts.
  rules: { 'label-content-name-mismatch': { enabled: false } },
}

type Step = (page: Page) => Promise<unknown>

const to =
  (route: string, params?: object): Step =>
  (page) =>
    navigate(page, route, params)
const button =
  (name: string): Step =>
  (page) =>
    press(page, name)
const tab =
  (name: string): Step =>
  (page) =>
    page.getByRole('tab', { name, exact: true }).click()
const profileOf =
  (who: Account): Step =>
  async (page) => {
    const user = { id: `user-${who}`, firstName: 'Ann', lastName: 'Lee', roles: [who] }
    const connections = { type: 'GET_CONNECTIONS', meta: { globalLoad: false } }
    await dispatch(page, { type: 'SET_SELECTED_USER', user }, connections)
    await navigate(page, 'ProfilePage')
  }

const MILITARY_TIME = {
  selectedCategory: { categorySlug: 'militaryTime', displayName: 'MILITARY TIME' },
}
const PREPARING = {
  resource: {
    id: 'PREPARING',
    name: 'Preparing',
    subCategories: [{ id: 'PACKING', name: 'Packing List', view: 'PackingListPage' }],
  },
}
const HALVANE = { component: 'HV', slogan: 'Look further. Reach higher.' }
const RECRUITER = { id: 1, firstName: 'Ann', lastName: 'Lee', officePhone: '614 555 0150' }
const WEEK_GROUP = { weekGroupName: '3-16 (2027)', selectedWeekGroup: 'week-group-3-16' }
const CHAT = { chatId: 'room-3', chatType: 'CHATROOM' }
const QR_CODE = { sort: 'qr_vna_2', qrType: 'vna', name: 'Fitness morning' }
const TRPV = { id: 'TRPV', title: 'TRPV Training', showVerification: true }

/** For each account the steps from screen to screen, each with a text that the screen shows. */
const walks: [who: Account | undefined, [step: Step, text: string][]][] = [
  [
    undefined,
    [
      [to('SplashPage'), 'Create An Account'],
      [to('LoginPage'), 'Forgot Password?'],
      [button('Log In Button'), 'EMAIL is required'],
      [to('CreateAccountPage'), 'Age verification'],
      [button('Continue'), 'I have read & agree is required'],
      [to('CreateAccountEmailVerificationPage'), 'Verify your email address'],
      [to('passwordRecoveryPage'), 'Get a temporary password'],
      [to('unlockAccountPage', { email: 'dep@demo.test' }), 'Request New Code'],
      [to('ConfirmNoAuthPage'), 'Get Updates'],
    ],
  ],
  [
    'dep',
    [
      [to('EditProfilePage'), 'AFQT Score'],
      [tab('Profile Edit Overview Option'), 'Heritage Wall'],
      [tab('Profile Edit Education Option'), 'GPA'],
      [tab('Profile Edit Considerations Option'), 'Are you willing to relocate?'],
      [profileOf('recruiter'), 'Events Attending'],
      [tab('Education'), 'Recruiter Course'],
      [to('PTCalculatorPage'), '1.5 MILE RUN TIME'],
      [to('TimerPage'), '5 SEC DELAY'],
      [to('TrainingWeeksPage'), 'ROUTINE:'],
      [to('DepMenuPage'), 'Contact Your Recruiter'],
      [to('resourceListPage', PREPARING), 'Packing List'],
      [to('ChainOfCommandPage'), 'President of the United States'],
      [to('PackingListPage'), 'PACKING FOR BMT'],
      [to('PersonalFinancesPage'), 'Set up automatic payments'],
      [to('FlashCardsPage', MILITARY_TIME), "I've Learned This"],
      [to('QuizPage', MILITARY_TIME), 'QUESTION 1/6'],
      [to('MilitaryTimePage'), 'SPOKEN AS'],
      [to('SalutePage'), 'Watch Demonstration'],
      [to('ProgramTrainingPage', TRPV), 'Watch Video'],
      [to('ReligiousServicesPage'), 'CHRISTIAN'],
      [to('FitnessPlanSelectionPage'), 'Daily Training'],
      [button('Daily Training'), 'Core Strength'],
      [to('IftInstructionPage'), 'Initial Fitness Test'],
      [to('IftPage'), '3-Minute Rest'],
      [to('IftHistoryPage'), '1.5-Mile Run'],
      [to('PTHistoryPage'), 'PT History'],
      [to('WeightLogPage'), '178 lbs'],
      [to('SettingsPage'), 'Notification Settings'],
      [to('LeaderboardPage', { isPrevious: true }), 'Previous Leaderboard'],
      [to('AchievementsPage'), 'Word of Mouth'],
      [button('Regular, earned'), 'To Earn Regular'],
      [to('RoleRequestPage'), 'Request Role'],
      [to('ProfileDeletePage'), 'Delete your account'],
      [button('Continue'), 'CONFIRM PASSWORD'],
      [to('ChangePasswordPage'), 'OLD PASSWORD'],
      [to('WhatsNewPage'), 'Demo'],
      [to('EncourageLoginModal'), 'Get Updates'],
      [to('UpdateAppPage'), 'New Update Available'],
    ],
  ],
  [
    'general',
    [
      [to('CareerPage', { slug: 'medic' }), 'Related Videos'],
      [button('View Qualifications'), 'General Score of at least 44'],
      [to('Career Guide'), 'Saved Careers'],
      [to('ValdrenCareersPage'), 'Aviation and Flight'],
      [to('careersByCategoryPage', { category: 'cyber' }), 'Client Systems'],
      [to('CareerCategoriesPage', HALVANE), 'ASTRONAUTICS'],
      [button('Load All Careers'), 'Satellite Engineer'],
      [to('BrennickPage'), 'Parade Ground'],
      [
        button(
          'Parade Ground, Four hundred people march past in step, and look for one face in the stands.',
        ),
        'Overview',
      ],
      [to('HomePage', { screen: 'HOME_TAB_ROUTES_EVENTS' }), 'Night Sky with the Halvane'],
      [to('HomePage', { screen: 'HOME_TAB_ROUTES_VIDEOS' }), 'Collections'],
      [to('HomePage', { screen: 'HOME_TAB_ROUTES_NEWS' }), 'Two sisters, one oath'],
      [to('HomePage', { screen: 'HOME_TAB_ROUTES_LINKS' }), 'Before You Apply'],
      [to('SubmitFeedbackPage'), 'Select Feedback Type'],
      [to('AboutBMTPage'), 'Activities & Requirements'],
      [to('OfficerTrainingSchoolPage'), 'Activities'],
      [to('BmtPhotoExplanationModal'), 'Images have not been processed'],
      [button('Dismiss Modal'), 'Activities'],
      [
        to('LinkOrdersPage', { scannedWeekGroupId: WEEK_GROUP.selectedWeekGroup }),
        'Social Security Number',
      ],
      [to('FindRecruiterPage'), 'Are you overseas?'],
      [to('RecruiterPage', { recruiter: RECRUITER }), 'Phone Number'],
    ],
  ],
  [
    'recruiter',
    [
      [to('EditProfilePage'), 'Billet Code'],
      [tab('Profile Edit My Site Option'), 'Appointment Scheduling'],
      [tab('Profile Edit Education Option'), 'Civilian Education'],
      [tab('Profile Edit Military Service Option'), 'Military Rank'],
      [tab('Profile Edit Referrals Option'), 'Fast Track'],
      [to('RecruiterQRProfilePage', { isVantor: true }), 'Copy Link to QR Code'],
      [to('ReferralTab'), 'Lead Type'],
      [to('SendLeadLandingPage'), 'Fill & Submit Form'],
      [to('CustomApplicationPage'), 'Add Event Type:'],
      [to('SendReferralSMSPage'), 'Phone Number'],
      [to('ReferralLogPage'), 'Hector Salas'],
      [(page) => page.getByText('Ines Ibarra').click(), 'Middle Name'],
      [to('My Events'), 'County Fair'],
      [to('RecruitingQrCodesPage'), 'Business card'],
      [to('RecruitingQrCodeDetailPage', { data: QR_CODE }), 'Drop Off Locations'],
      [to('EditRecruiterQrCodePage', { data: QR_CODE }), '400 characters allowed'],
      [to('ReferAFriendPage'), 'Share Your Referral Link'],
      [to('MessagesPage'), 'Group Messages'],
      [button('New Message'), 'Lena Brooks'],
      [button('Close New Message Panel'), 'Group Messages'],
      [to('SendMessagePage', CHAT), 'Count me in.'],
      [to('ChatMembersPage', CHAT), 'Recruiter'],
      [to('ManageGroupTray', CHAT), 'My Connections'],
      [to('ConnectionPage'), 'Jonah Reyes'],
      [to('ShareCodePage'), '3100-4420-0103'],
      [to('EnterCodePage'), 'To request a connection, enter their 12-digit code below.'],
      [to('NotificationsPage'), 'New Notifications'],
      [to('NotificationsSettingsPage'), 'Connection Approved'],
      [profileOf('dep'), 'Availability Date'],
      [button('Profile Options'), 'View IFT Attempts'],
    ],
  ],
  [
    'instructor',
    [
      [to('ShareOrdersPage'), '3-16 (2027)'],
      [to('ShareWeekGroupPage', WEEK_GROUP), 'Scan QR to retrieve your orders.'],
    ],
  ],
]

for (const [who, steps] of walks)
  test(`no screen of ${who ?? 'a signed-out user'} has a serious accessibility fault`, async ({
    page,
  }) => {
    if (who) await enter(page, who)
    for (const [step, text] of steps) {
      await step(page)
      await expect(page.getByText(text, { exact: true }).filter({ visible: true })).toBeVisible()
      expect(await seriousFaults(page, exceptions), text).toEqual([])
    }
  })
