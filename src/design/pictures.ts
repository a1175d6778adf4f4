import type { ImageRequireSource } from 'react-native'

/** The bundler's `require` has no type of its own. */
const typed = (source: ImageRequireSource) => source

/** The app's own pictures, 4 by 3, with the subject in the middle and dark ground at the bottom. */
export const pictures = {
  careerGuide: typed(require('../../assets/pictures/careerGuide.webp')),
  halvaneCareers: typed(require('../../assets/pictures/halvaneCareers.webp')),
  globe: typed(require('../../assets/pictures/globe.webp')),
  articlePlaceholder: typed(require('../../assets/pictures/articlePlaceholder.webp')),
  eventSchool: typed(require('../../assets/pictures/eventSchool.webp')),
  eventMeeting: typed(require('../../assets/pictures/eventMeeting.webp')),
  eventCommunity: typed(require('../../assets/pictures/eventCommunity.webp')),
  eventStem: typed(require('../../assets/pictures/eventStem.webp')),
  eventAirShow: typed(require('../../assets/pictures/eventAirShow.webp')),
  eventSport: typed(require('../../assets/pictures/eventSport.webp')),
  eventVisit: typed(require('../../assets/pictures/eventVisit.webp')),
  eventJobFair: typed(require('../../assets/pictures/eventJobFair.webp')),
  eventSports: typed(require('../../assets/pictures/eventSports.webp')),
  eventTroopTour: typed(require('../../assets/pictures/eventTroopTour.webp')),
  eventFlyover: typed(require('../../assets/pictures/eventFlyover.webp')),
  questionnaire: typed(require('../../assets/pictures/questionnaire.webp')),
  referral: typed(require('../../assets/pictures/referral.webp')),
  createAccount: typed(require('../../assets/pictures/createAccount.webp')),
  awaitingTraining: typed(require('../../assets/pictures/awaitingTraining.webp')),
  connectRecruiter: typed(require('../../assets/pictures/connectRecruiter.webp')),
  findRecruiter: typed(require('../../assets/pictures/findRecruiter.webp')),
  careersMechanical: typed(require('../../assets/pictures/careersMechanical.webp')),
  careersAdministrative: typed(require('../../assets/pictures/careersAdministrative.webp')),
  careersElectrical: typed(require('../../assets/pictures/careersElectrical.webp')),
  careersGeneral: typed(require('../../assets/pictures/careersGeneral.webp')),
  valdrenSong: typed(require('../../assets/pictures/valdrenSong.webp')),
  corwensCreed: typed(require('../../assets/pictures/corwensCreed.webp')),
  applicantRights: typed(require('../../assets/pictures/applicantRights.webp')),
  clearanceImpacts: typed(require('../../assets/pictures/clearanceImpacts.webp')),
  coreValues: typed(require('../../assets/pictures/coreValues.webp')),
  couchToBMT1: typed(require('../../assets/pictures/couchToBMT1.webp')),
  couchToBMT2: typed(require('../../assets/pictures/couchToBMT2.webp')),
  couchToBMT3: typed(require('../../assets/pictures/couchToBMT3.webp')),
  couchToBMT4: typed(require('../../assets/pictures/couchToBMT4.webp')),
  couchToBMT5: typed(require('../../assets/pictures/couchToBMT5.webp')),
  couchToBMT6: typed(require('../../assets/pictures/couchToBMT6.webp')),
  packingList: typed(require('../../assets/pictures/packingList.webp')),
  nutrition: typed(require('../../assets/pictures/nutrition.webp')),
  runningShoes: typed(require('../../assets/pictures/runningShoes.webp')),
  religiousServices: typed(require('../../assets/pictures/religiousServices.webp')),
  educationBenefits: typed(require('../../assets/pictures/educationBenefits.webp')),
  trainingSchedule: typed(require('../../assets/pictures/trainingSchedule.webp')),
  running: typed(require('../../assets/pictures/running.webp')),
  stretching: typed(require('../../assets/pictures/stretching.webp')),
  bmtMarch: typed(require('../../assets/pictures/bmtMarch.webp')),
  bmtWeeks: typed(require('../../assets/pictures/bmtWeeks.webp')),
  trainingBase: typed(require('../../assets/pictures/trainingBase.webp')),
  militaryCity: typed(require('../../assets/pictures/militaryCity.webp')),
  recruiterDetail: typed(require('../../assets/pictures/recruiterDetail.webp')),
  depLanding: typed(require('../../assets/pictures/depLanding.webp')),

  asiaMap: typed(require('../../assets/pictures/asiaMap.webp')),
  caribbeanMap: typed(require('../../assets/pictures/caribbeanMap.webp')),
  europeMap: typed(require('../../assets/pictures/europeMap.webp')),
  /** What the clip behind the signed-out screens shows, for phones that do not play it. */
  signedOut: typed(require('../../assets/pictures/signedOut.webp')),
  /** Marks for the middle of a QR code. */
  valdrenLogoMark: typed(require('../../assets/app/valdrenLogoMark.png')),
  halvaneLogoMark: typed(require('../../assets/app/halvaneLogoMark.png')),
}

/** The square, silent, looping clip behind the signed-out screens. */
export const signedOutClip = typed(require('../../assets/pictures/home_header_video_1x1_360.mp4'))
