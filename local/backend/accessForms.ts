import { records } from '../store/records.ts'

/** The form that grants access to personal data until it expires. */
interface AccessForm {
  effectiveOn: string
  expiresOn: string
}

export const accessForms = {
  file: (owner: string, form: AccessForm) => records.put(owner, 'accessForm', form),

  /** What the tokens of its owner say about it. */
  claimsOf(owner: string) {
    const form = records.get<AccessForm>(owner, 'accessForm')
    if (!form) return {}
    return {
      piiAccessEffectiveOnDate: form.effectiveOn,
      piiAccessExpirationDate: form.expiresOn,
    }
  },
}
