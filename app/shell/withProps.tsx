import { once } from 'es-toolkit'
import type { ComponentType } from 'react'

/** A screen that needs more than what its route hands it. */
export function withProps<Props extends object, Given extends Partial<Props>>(
  load: () => ComponentType<Props>,
  given: Given,
) {
  return once(() => {
    const Screen = load()
    return function ScreenWithProps(routeProps: Omit<Props, keyof Given>) {
      return <Screen {...({ ...routeProps, ...given } as unknown as Props)} />
    }
  })
}
