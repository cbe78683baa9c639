/*
 * Builds a zustand store out of plain fields, some of them bound to keys of the key-value store,
 * with further values derived from them. A bound setter writes only to the key-value store; the
 * subscription made at the end brings the change into the state, just as it does for writes from
 * elsewhere. An unbound setter changes the state directly. Both paths end in `store.setState`,
 * which is replaced when there is something to derive.
 */
import { isEqual } from 'es-toolkit'
import { create } from 'zustand'

import { keyValueStore } from '../../platform/keyValueStore'

/**
 * A function is taken for an updater and called with the previous value.
 */
export type Setter<Value> = (value: Value | ((previous: Value) => Value)) => void

/**
 * Mapping a name to never drops it, so fields that hold functions get no setter; `count` gives
 * `setCount`.
 */
type Setters<Fields> = {
  [
    Name in keyof Fields & string as Fields[Name] extends (...parameters: never[]) => unknown
      ? never
      : `set${Capitalize<Name>}`
  ]: Setter<Fields[Name]>
}

interface Binding {
  key: string
  kind: 'string' | 'object'
}

interface Options<Fields, Derived> {
  /** Fields that live in the key-value store and follow it; null while their key is missing. */
  bound?: { [Name in keyof Fields]?: Binding }
  /** Worked out anew with every change; `previous` is missing the first time. */
  derive?: (next: Fields, previous?: Fields & Derived) => Derived & Partial<Fields>
}

const readStored = ({ key, kind }: Binding) =>
  (kind === 'string' ? keyValueStore.getString(key) : keyValueStore.getObject(key)) ?? null

/** A store of fields with a setter for each (`geoLocate`, `setGeoLocate`); functions among them have none. */
export function createSharedState<Fields extends object, Derived extends object = object>(
  initial: Fields,
  { bound = {}, derive }: Options<Fields, Derived> = {},
) {
  type State = Fields & Derived & Setters<Fields>

  const bindings = Object.entries(bound) as [keyof Fields & string, Binding][]
  // A missing key gives null here, which replaces the field's initial value in the spread below.
  const stored = Object.fromEntries(bindings.map(([name, binding]) => [name, readStored(binding)]))
  const fields = { ...initial, ...stored }

  const names = (Object.keys(initial) as (keyof Fields & string)[]).filter(
    (name) => typeof initial[name] !== 'function',
  )
  const setters = Object.fromEntries(
    names.map((name) => {
      const binding = bound[name]
      // `store` is declared further down, which works because a setter runs only once the store
      // exists.
      const set: Setter<unknown> = (value) => {
        const previous = store.getState()[name]
        const next = typeof value === 'function' ? value(previous) : value
        // Loose equality lets undefined remove the key as well as null.
        if (binding && next == null) keyValueStore.remove(binding.key)
        else if (binding) keyValueStore.set(binding.key, next as string | object)
        else if (!Object.is(next, previous)) store.setState({ [name]: next } as Partial<State>)
      }
      return [`set${name.charAt(0).toUpperCase()}${name.slice(1)}`, set]
    }),
  )

  const store = create<State>()(() => ({ ...fields, ...derive?.(fields), ...setters }) as State)

  if (derive) {
    const { setState } = store
    // Setters and the subscription look `setState` up on the store when they run, so both pass
    // through this replacement. Derived values are spread last and may override fields.
    store.setState = (change) =>
      setState((state) => {
        const next = { ...state, ...(typeof change === 'function' ? change(state) : change) }
        return { ...next, ...derive(next, state) }
      })
  }

  if (bindings.length) {
    // A null key counts as a change of all bound keys. The deep comparison keeps the old reference
    // when an equal value is read.
    keyValueStore.subscribe((key) => {
      const state = store.getState()
      const changes = bindings
        .filter(([, binding]) => key === null || key === binding.key)
        .map(([name, binding]) => [name, readStored(binding)] as const)
        .filter(([name, value]) => !isEqual(value, state[name]))
      // All at once, so that no screen sees half of a wipe.
      if (changes.length) store.setState(Object.fromEntries(changes) as Partial<State>)
    })
  }

  return store
}
