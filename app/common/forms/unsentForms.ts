import { pickBy } from 'es-toolkit'

type Values = Record<string, unknown>

/** What was changed in a form and hasn't been sent, by what it is about: the form may be gone when its sending fails. */
const unsent = new Map<string, Values>()

export const unsentForms = {
  /** To start the form with, over what it starts with otherwise. */
  get: <Form extends object>(about: string) => (unsent.get(about) ?? {}) as Partial<Form>,
  /** What is as the form found it isn't the user's, and may be another the next time. */
  keep(about: string, values: Values, found: Values | undefined): void {
    const held = unsent.get(about) ?? {}
    unsent.set(
      about,
      pickBy(values, (value, name) => name in held || value !== found?.[name]),
    )
  },
  delete: (about: string): boolean => unsent.delete(about),
  /** On sign-out. */
  clear: (): void => unsent.clear(),
}
