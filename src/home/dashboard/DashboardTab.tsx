import { View } from 'react-native'
import { useSelector } from 'react-redux'
import { RecruiterDashboard } from '#/home/dashboard/RecruiterDashboard'
import { isRecruiterSelector } from '#/profile/selectors'

export function DashboardTab() {
  const isRecruiter = useSelector(isRecruiterSelector)
  return (
    <View accessibilityLabel="Dashboard Tab" style={{ flex: 1 }}>
      {isRecruiter && <RecruiterDashboard />}
    </View>
  )
}
