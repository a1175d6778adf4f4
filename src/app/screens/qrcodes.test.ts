import { qrCodeScreens } from '#/app/screens/qrcodes'
import { routesOf } from '#/app/screens/table'
import { drawScreens } from '#/testing/drawScreens'

const event = {
  sort: 'qr_talluxEvent_1',
  qrType: 'talluxEvent',
  name: 'Air show',
  start: '2027-05-01T14:00:00.000Z',
  end: '2027-05-01T18:00:00.000Z',
  pocEmail: 'office@demo.test',
  pocPhone: '4195550160',
}
const unit = { sort: 'qr_unit_1', name: 'Harbor Band', component: 'HV', description: 'Music' }
const verified = { data: { status: {}, qrCode: event } }

drawScreens('recruiter', routesOf(qrCodeScreens), {
  RecruitingQrCodeDetailPage: { data: event },
  EditRecruiterQrCodePage: { data: event },
  QrDropOffFormPage: verified,
  QrDropOffLocationFormPage: verified,
  UnitQrCodeDetailPage: { data: unit },
  EditUnitQrCodePage: { data: unit },
})
