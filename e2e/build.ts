import { buildWeb } from '../tools/buildWeb.ts'

/** Runs once, before the first browser test. */
export default async function build(): Promise<void> {
  await buildWeb()
}
