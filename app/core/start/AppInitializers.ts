import { delay } from 'es-toolkit'

import { network } from '../../platform/network'

type LoadingStep = () => unknown

const State = { NOT_STARTED: 'NOT_STARTED', RUNNING: 'RUNNING', SUCCESS: 'SUCCESS', FAILED: 'FAILED' } as const
type RunState = keyof typeof State

interface Run {
  initializers: Promise<void>
  whole: Promise<void>
}

const initializers: LoadingStep[] = []
const post_initializers: LoadingStep[] = []

/** None before the first run and after a reset. */
let currentRun: Run | undefined

const addStep = (steps: LoadingStep[], step: LoadingStep) => {
  if (typeof step === 'function') steps.push(step)
}

const callAll = (steps: LoadingStep[]) => Promise.all(steps.map(async (step) => step()))

/** The start-up work of all stores: initializers first, then, when all have succeeded, post-initializers. */
export const AppInitializers = {
  State,
  state: State.NOT_STARTED as RunState,
  state_with_post_init: State.NOT_STARTED as RunState,

  add_initializer: (step: LoadingStep) => addStep(initializers, step),
  add_post_initializer: (step: LoadingStep) => addStep(post_initializers, step),

  /** Waits for the initializers, or for the post-initializers too; starts a run when there is none to wait for. */
  run_initializers_promise(withPostInitializers = false): Promise<void> {
    const state = withPostInitializers ? AppInitializers.state_with_post_init : AppInitializers.state
    if (!currentRun || state === State.NOT_STARTED || state === State.FAILED) startRun()
    return withPostInitializers ? currentRun!.whole : currentRun!.initializers
  },

  /** The next call starts a new run. One under way goes on, but no longer counts. */
  reset_state() {
    currentRun = undefined
    AppInitializers.state = State.NOT_STARTED
    AppInitializers.state_with_post_init = State.NOT_STARTED
  },
}

function startRun() {
  const setState = (state: RunState, phases: ('state' | 'state_with_post_init')[]) => {
    if (currentRun !== run) return
    for (const phase of phases) AppInitializers[phase] = state
  }

  const runInitializers = async () => {
    // Stores that register in the same turn belong to this run.
    await delay(0)
    try {
      await callAll(initializers)
      setState(State.SUCCESS, ['state'])
    } catch (error) {
      setState(State.FAILED, ['state', 'state_with_post_init'])
      void retryWhenConnected(run)
      throw error
    }
  }

  const runPostInitializers = async () => {
    // Each store deals with its own failure.
    await callAll(post_initializers).catch(() => undefined)
    setState(State.SUCCESS, ['state_with_post_init'])
  }

  const firstPhase = runInitializers()
  const run: Run = { initializers: firstPhase, whole: firstPhase.then(runPostInitializers) }
  // Whoever waits hears of a failure; nobody has to wait.
  run.whole.catch(() => undefined)
  currentRun = run
  setState(State.RUNNING, ['state', 'state_with_post_init'])
}

async function retryWhenConnected(failedRun: Run) {
  await delay(2000)
  const isConnected = await network.isConnected()
  if (isConnected && currentRun === failedRun) AppInitializers.run_initializers_promise().catch(() => undefined)
}
