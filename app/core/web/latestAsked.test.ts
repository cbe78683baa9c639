/*
 * Answers overlapping reads by hand, in the wrong order, to see which result each resolves with.
 */
import { expect, it } from 'vitest'

import { latestAsked } from './latestAsked'

it('gives what was asked for last, whichever reply comes last', async () => {
  const answers: ((reply: string | Promise<never>) => void)[] = []
  const read = latestAsked(() => new Promise<string>((resolve) => answers.push(resolve)))
  const [older, newer] = [read(), read()]
  answers[1]!('newer')
  expect(await newer).toBe('newer')
  answers[0]!('older')
  expect(await older).toBe('newer')

  // The failing read leaves no result behind, so read 3, newer than the kept 2, gives its own.
  const [answered, failing] = [read(), read()]
  answers[3]!(Promise.reject(new Error('No answer')))
  await expect(failing).rejects.toThrow('No answer')
  answers[2]!('answered')
  expect(await answered).toBe('answered')
})
