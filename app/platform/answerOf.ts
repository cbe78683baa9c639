declare global {
  var __answers: Record<string, unknown> | undefined
}

/**
 * What an outside service answers in the browser: a sample, or what a journey has set instead, as in
 * `__answers = { 'facebook.logIn': 'cancelled' }`. An error makes the call fail.
 */
export async function answerOf<Answer>(call: string, sample: Answer): Promise<Answer> {
  const answer = globalThis.__answers?.[call]
  if (answer instanceof Error) throw answer
  return answer === undefined ? sample : (answer as Answer)
}
