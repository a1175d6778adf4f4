import { Fragment } from 'react'
import { pictures } from '#/design/pictures'
import { Article, PartHeading } from '#/training/kit/Article'
import { DEPSmallTextSection, DEPTextSection } from '#/training/kit/containers'

const ISSUES = {
  'LAW ENFORCEMENT CONCERNS':
    'Did you have any contact with the police or a court while you were waiting for training? Bring the papers that show what happened and how it ended. This includes traffic tickets with a fine of more than $300, even if they are paid.',
  'MARRIAGE/DIVORCE':
    'If you marry or divorce before you leave, bring copies of the official documents. Only those of the town hall or the court count, not a certificate from the ceremony.',
  FINANCIAL:
    'Bring what shows the state of your debts: notices of collection agencies, papers of a bankruptcy, court decrees, garnished wages, proofs of payment and payment plans. Bring those of deferred student loans too. Debts are no reason to be turned away, but hidden ones can be.',
  'FOREIGN NATIONAL CONTACTS':
    'Close contacts with citizens of other countries play a part in the decision about a clearance. Family, partners, friends and roommates count, and so do people whom you know only online, if you are in touch regularly.',
  'FOREIGN TRAVEL':
    'Keep a list of your travels: the countries, the dates and why you went there. Add the names of foreign nationals you made friends with on the way. You will be glad to have it when a form asks about the last seven years.',
  'FOREIGN BORN FAMILY MEMBERS':
    'Bring copies of the documents that show the citizenship of family members who were born abroad, such as a certificate of naturalization or a passport.',
  'DRUG USE':
    'Drugs and military service do not go together. Most kinds of substance abuse rule out joining. Be open with your recruiter, who looks at your own circumstances and tells you honestly where you stand.',
}

export const ClearanceImpactsPage = () => (
  <Article
    picture={pictures.clearanceImpacts}
    heading="ISSUES THAT COULD IMPACT SECURITY CLEARANCE PROCESSES"
  >
    {Object.entries(ISSUES).map(([issue, text]) => (
      <Fragment key={issue}>
        <PartHeading>{issue}</PartHeading>
        <DEPSmallTextSection>{text}</DEPSmallTextSection>
      </Fragment>
    ))}
    <DEPTextSection>
      Stay in touch with your recruiter, and report such changes as soon as they happen. Most of
      them are quickly settled when they are known early.
    </DEPTextSection>
  </Article>
)

ClearanceImpactsPage.navigationOptions = { title: 'Clearance Impacts' }
