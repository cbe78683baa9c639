import { useEffect, useRef } from 'react'
import { View, type ViewProps } from 'react-native'

import { type HighlightShape, registerTarget } from './highlightTargets'

type Props = ViewProps &
  Partial<HighlightShape> & {
    /** The key of the tutorial step that shows this element; nothing is highlighted without one. */
    id: string | undefined
  }

/** An element that a tutorial step can leave bright. The hole follows it, also while the page scrolls. */
export function HighlightTarget({ id, padding = 0, cornerRadius = 4, ...view }: Props) {
  const element = useRef<View>(null)
  useEffect(() => {
    if (id && element.current) return registerTarget({ id, padding, cornerRadius, view: element.current })
  }, [id, padding, cornerRadius])
  return <View collapsable={false} {...view} ref={element} />
}
