import { unsentForms } from './unsentForms'

/** For a form that only starts with its message again. */
export const unsentMessages = {
  get: (about: string) => unsentForms.get<{ message: string }>(about).message,
  delete: unsentForms.delete,
}
