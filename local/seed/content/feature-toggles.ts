/** `roles`: on for these only. */
export default [
  { name: 'showNewQrCodes', value: true, roles: ['recruiter'] },
  { name: 'enableQrDropOff', value: true, roles: ['recruiter'] },
  { name: 'vnaWenloAccountLinkingPages', value: true },
  { name: 'goingToEventEnabled', value: true },
  { name: 'includeHalvaneCareers', value: true },
  { name: 'showDepLetter', value: true, roles: ['dep'] },
]
