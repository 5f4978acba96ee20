import { execFileSync } from 'node:child_process'

/** Journeys run against the app as it is shipped. */
export default function build() {
  execFileSync('node', ['scripts/build.mjs'], { stdio: 'inherit' })
}
