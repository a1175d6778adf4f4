import type { ReactNode } from 'react'
import { View } from 'react-native'
import { LoadingView } from '#/components/base/LoadingView'
import { SubmitButton } from '#/components/base/SubmitButton'
import { styled } from '#/components/base/styled'
import { Text } from '#/components/base/Text'
import { Form, useFormValues } from '#/components/form/Form'
import { useConfirmUnsavedChanges } from '#/components/form/useConfirmUnsavedChanges'
import { KeyboardScrollView } from '#/components/layout/KeyboardScrollView'
import { LightPalette } from '#/design/palettes'
import { ThemeProvider } from '#/design/theme'
import { CustomApplicationPageTextContainer } from '#/qrcodes/card/customQrParts'

type SubmitProps<Values> = {
  submitLabel: string
  /** Whether there is enough to submit. */
  isComplete: (values: Partial<Values>) => boolean
  /** A request is running. */
  isLoading: boolean
}

type QrFormProps<Values> = SubmitProps<Values> & {
  initialValues?: Partial<Values>
  /** `onSaved` runs before the page is left, which would ask about unsaved changes otherwise. */
  onSubmit: (values: Values, onSaved: () => void) => void
  /** Names what is waited for while a request is running. */
  loadingLabel: string
  children: ReactNode
}

/** A page that is one form: its fields scroll above the button that sends it. */
export function QrForm<Values extends object>({
  initialValues,
  onSubmit,
  loadingLabel,
  children,
  ...submit
}: QrFormProps<Values>) {
  return (
    <ThemeProvider palette={LightPalette}>
      <Form<Values>
        initialValues={initialValues}
        onSubmit={(values, form) => onSubmit(values, () => form.initialize(values))}
      >
        {({ handleSubmit }) => (
          <Page>
            <UnsavedChanges />
            <KeyboardScrollView
              bounces={false}
              footer={<Submit<Values> {...submit} onPress={handleSubmit} />}
            >
              {children}
            </KeyboardScrollView>
            {submit.isLoading ? <LoadingView accessibilityLabel={loadingLabel} /> : null}
          </Page>
        )}
      </Form>
    </ThemeProvider>
  )
}

function UnsavedChanges() {
  useConfirmUnsavedChanges()
  return null
}

function Submit<Values extends object>({
  submitLabel,
  isComplete,
  isLoading,
  onPress,
}: SubmitProps<Values> & { onPress: () => void }) {
  const values = useFormValues<Values>()
  return (
    <SubmitButton disabled={isLoading || !isComplete(values)} onPress={onPress}>
      {submitLabel}
    </SubmitButton>
  )
}

/** What a form is for. */
export const QrFormHeading = ({ title, children }: { title: string; children: string }) => (
  <CustomApplicationPageTextContainer>
    <Text weight="heading" scale="l" tone="contrast" style={{ textAlign: 'center' }}>
      {title}
    </Text>
    <Text scale="s" tone="subtle" style={{ textAlign: 'center' }}>
      {children}
    </Text>
  </CustomApplicationPageTextContainer>
)

const Page = styled(View, (palette) => ({ flex: 1, backgroundColor: palette.background.level0 }))
