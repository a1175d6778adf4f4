import type { ReactNode } from 'react'
import { View } from 'react-native'
import { styled } from '#/components/base/styled'
import { fieldOf } from '#/components/form/Field'
import { BorderRightContainer, VerticalStretchContainer } from '#/profile/layout'
import type { ProfileFormValues } from '#/profile/profileForm'

/** A field typed by the profile form. */
export const Field = fieldOf<ProfileFormValues>()

/** A row of fields. */
export const FormRow = styled(View, { flexDirection: 'row' })

/** Two fields that share a row, with a line between them. */
export function FieldPair({ children: [left, right] }: { children: [ReactNode, ReactNode] }) {
  return (
    <FormRow>
      <BorderRightContainer>{left}</BorderRightContainer>
      <VerticalStretchContainer>{right}</VerticalStretchContainer>
    </FormRow>
  )
}
