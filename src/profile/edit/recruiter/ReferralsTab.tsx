import { useSelector } from 'react-redux'
import { LoadState } from '#/components/lists/LoadState'
import { request } from '#/core/requests/request'
import { useLoad } from '#/core/requests/useLoad'
import { referralActions } from '#/leads/requests'
import { selectReferralStats } from '#/leads/selectors'
import { EditTab } from '#/profile/edit/EditTab'
import {
  ProfileViewHeaderItem,
  ProfileViewItemDivider,
  ProfileViewItemWrapper,
  ProfileViewSectionDivider,
  ProfileViewSubItem,
} from '#/profile/view/viewParts'

/** Statistics of the referral links that a recruiter sent. */
export function ReferralsTab() {
  const stats = useSelector(selectReferralStats)
  const load = useLoad(stats, request(referralActions.GET_REFERRAL_STATS), { refresh: 'onOpen' })

  return (
    <EditTab>
      <ProfileViewSectionDivider label="Referral Interactions" />
      {stats ? (
        <>
          <ProfileViewItemWrapper>
            <Title text="Ruvo Duruzorevo Darevi" />
            <Count label="SMS Links Sent" count={stats.lrcSmsLeadCount} />
            <Count label="SMS and QR Code Forms Completed" count={stats.lrcReferralCount} />
            <ProfileViewItemDivider />
          </ProfileViewItemWrapper>
          <ProfileViewItemWrapper last>
            <Title text="Fast Track" />
            <Count label="Fast Track Leads Sent" count={stats.fastTrackLeadCount} />
          </ProfileViewItemWrapper>
        </>
      ) : (
        <LoadState load={load} what="statistics" />
      )}
    </EditTab>
  )
}

function Title({ text }: { text: string }) {
  return (
    <ProfileViewHeaderItem
      scale="l"
      weight="heading"
      accessibilityRole="header"
      accessibilityLabel={`${text} Header`}
    >
      {text}
    </ProfileViewHeaderItem>
  )
}

function Count({ label, count }: { label: string; count?: number }) {
  const text = `${label}: ${count ?? ''}`
  return <ProfileViewSubItem accessibilityLabel={label}>{text}</ProfileViewSubItem>
}
