/**
 * How long a test waits for anything: far longer than it takes, for machines that are busy with other things, and longer
 * than the minute that the app may let pass before it asks again for what it didn't get.
 */
export const PATIENCE = 90_000

/** For each configuration of Vitest; left alone, `expect.poll` gives up after a second. */
export const patient = {
  testTimeout: 5 * PATIENCE,
  hookTimeout: 2 * PATIENCE,
  expect: { poll: { timeout: PATIENCE } },
  // A forgotten `it.only` would hide the others; whoever needs one adds `--allowOnly`.
  allowOnly: false,
}
