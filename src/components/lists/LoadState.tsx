import type { ReactNode } from 'react'
import { View } from 'react-native'
import { useSelector } from 'react-redux'
import { Button } from '#/components/base/Button'
import { Margin } from '#/components/base/spacing'
import { styled } from '#/components/base/styled'
import { EmptyResults, MedLoader } from '#/components/lists/EmptyResults'
import { selectIsLoading } from '#/core/common/selectors'
import type { Load } from '#/core/requests/useLoad'
import { useIsLongWait } from '#/core/utils/useIsLongWait'
import { Alert } from '#/design/icons/Alert'
import { FindEvents } from '#/design/icons/FindEvents'

type LoadStateProps = {
  load: Pick<Load, 'state' | 'reload'>
  /** What is loaded, as in "The exercises could not be loaded". */
  what: string
  /** In place of the spinner. */
  loading?: ReactNode
  /** In place of "No exercises found". */
  empty?: ReactNode
}

/** Says why a page has nothing to show; draws nothing when it has. */
export function LoadState({
  load,
  what,
  loading = <Waiting />,
  empty = <EmptyResults icon={<FindEvents size={140} />} header={`No ${what} found`} />,
}: LoadStateProps) {
  if (load.state === 'loaded') return null
  const failed = <LoadFailed what={what} onRetry={load.reload} />
  const view = { loading, failed, empty }[load.state]
  return view && <Page>{view}</Page>
}

/** Without the spinner for short waits, and below the full-screen loading view, which has its own. */
function Waiting() {
  const isCovered = useSelector(selectIsLoading)
  return useIsLongWait() && !isCovered ? <MedLoader /> : null
}

type LoadFailedProps = Pick<LoadStateProps, 'what'> & { onRetry: () => void }

export const LoadFailed = ({ what, onRetry }: LoadFailedProps) => (
  <EmptyResults
    icon={<Alert size={120} />}
    header={`The ${what} could not be loaded`}
    action={
      <Button style={Margin.top.l} onPress={onRetry}>
        Try Again
      </Button>
    }
  />
)

const Page = styled(View, ({ background }) => ({
  flexGrow: 1,
  justifyContent: 'center',
  backgroundColor: background.level0,
}))
