import { keepSearch, type SearchToKeep, useKeptSearch } from '../../common/criteria/keepSearch'
import { AppConfig } from '../../core/config/AppConfig'

/** Keeps the answers as the user's first saved search. Should that fail, they still are the present search. */
export async function saveOnboardingSearch(answers: SearchToKeep): Promise<void> {
  if (AppConfig.getAppliedFiltersCount(answers.filter) === 0) return
  // From now on: the search screen shows before the answer is there.
  useKeptSearch.setState({ filter: answers.filter })
  try {
    await keepSearch(answers, 'onboarding_savesearch_saved')
  } catch {
    useKeptSearch.setState(({ filter }) => ({ filter: filter === answers.filter ? null : filter }))
  }
}
