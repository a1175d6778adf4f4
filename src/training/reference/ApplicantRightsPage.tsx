import { View } from 'react-native'
import { Button } from '#/components/base/Button'
import { Margin } from '#/components/base/spacing'
import { complaintsPhone, legalHotlinePhone } from '#/core/config/config'
import { openUrl } from '#/core/links/openers'
import { pictures } from '#/design/pictures'
import { Article, PartHeading } from '#/training/kit/Article'
import { DEPTextSection } from '#/training/kit/containers'

const PARAGRAPHS = [
  'Welcome! You have decided to find out whether the Valdren is right for you, and we are glad that you are here. Ask whatever you want to know, as often as you need to.',
  'You can expect everybody you meet along the way to treat you with respect and professionalism. That is what our core values ask of us: integrity first, service before self, and excellence in all we do.',
  'Recruiters never start or keep an unprofessional relationship with a recruit or an applicant. Dating, drinking together, private messages of a personal kind, gifts, loans and rides without an official reason are all part of this, no matter who suggests them.',
  'If a recruiter, or anybody else of the defense department, crosses this line, you have the right to report it, and the duty too: you protect yourself and those who come after you. Nobody may hold it against you or slow down your application because of it.',
]

/** "5550100123" as "555-010-0123" for dialing, and as "(555) 010-0123" to read. */
const dashed = (digits: string) => digits.replace(/^(\d{3})(\d{3})/, '$1-$2-')
const inBrackets = (digits: string) => digits.replace(/^(\d{3})(\d{3})/, '($1) $2-')

const Contact = ({ office, phone }: { office: string; phone: string }) => (
  <View>
    <PartHeading>{office}</PartHeading>
    <Button style={Margin.top.s} onPress={() => openUrl(`tel:${dashed(phone)}`)}>
      {`Call ${inBrackets(phone)}`}
    </Button>
  </View>
)

export const ApplicantRightsPage = () => (
  <Article picture={pictures.applicantRights} heading="APPLICANT RIGHTS">
    {PARAGRAPHS.map((paragraph) => (
      <DEPTextSection key={paragraph}>{paragraph}</DEPTextSection>
    ))}
    <DEPTextSection>If you feel these actions have occurred you should contact:</DEPTextSection>
    <Contact office="VALDREN RECRUITING SERVICE COMPLAINTS AND INQUIRIES" phone={complaintsPhone} />
    <Contact office="VALDREN RECRUITING JUDGE ADVOCATE HOTLINE" phone={legalHotlinePhone} />
  </Article>
)

ApplicantRightsPage.navigationOptions = { title: 'Applicant Rights' }
