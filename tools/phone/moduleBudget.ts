import type { User } from './openOnPhone.ts'

/**
 * How many modules may run before the first screen can be pressed: they take half of the time until
 * then. Unlike a time, their number is the same on every machine.
 */
export const MODULE_BUDGET: Record<User, number> = { signedOut: 750, signedIn: 640 }

export function moduleBudgetFault(user: User, modules: number): string | undefined {
  const budget = MODULE_BUDGET[user]
  if (modules <= budget) return undefined
  const who = user === 'signedOut' ? 'signed out' : 'signed in'
  return `${modules} modules run before the first screen (${who}); the budget is ${budget}.
A new slice may raise it, in tools/phone/moduleBudget.ts, by the number of its own files. So may what the
first screen itself shows. Anything else comes from an import: a slice, a selector of the tab bar or
src/app/start.ts that imports a page, a task, a service client or a package. Move what only those need to a
file of its own, or import it on demand.`
}
