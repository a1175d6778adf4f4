import { buildWeb } from '../tools/buildWeb.ts'

/** Runs once, before the first browser test. */
export default function build(): void {
  buildWeb()
}
