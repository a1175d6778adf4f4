import { View } from 'react-native'
import { part } from '#/components/base/part'
import { fieldOf } from '#/components/form/Field'
import type { ProfileFormValues } from '#/profile/profileForm'

/** A field of the profile editor, on whichever tab it stands. */
export const Field = fieldOf<ProfileFormValues>()

/** Fields side by side. */
export const FormRow = part(View, { flexDirection: 'row' })
