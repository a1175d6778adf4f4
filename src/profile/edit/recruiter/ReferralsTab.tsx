import { useEffect } from 'react'
import { useDispatch, useSelector } from 'react-redux'
import { request } from '#/core/requests/request'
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
  const dispatch = useDispatch()
  const stats = useSelector(selectReferralStats)
  useEffect(() => {
    dispatch(request(referralActions.GET_REFERRAL_STATS))
  }, [dispatch])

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
      ) : null}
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
