import * as measures from '@shopify/flash-list/dist/recyclerview/utils/measureLayout.web'

// What the browser's long lists measure with; metro.config.js puts it in place of their own. A browser takes the
// room away from a screen under another one, and a list that measured nothing then would forget where it stood.

export const { areDimensionsEqual, areDimensionsNotEqual, roundOffPixel } = measures

type Layout = ReturnType<typeof measures.measureParentSize>

const lastLayouts = new WeakMap<Element, Layout>()

function keepWhileHidden(view: Element, measure: () => Layout): Layout {
  const last = lastLayouts.get(view)
  if (last && !view.getClientRects().length) return last
  const layout = measure()
  lastLayouts.set(view, layout)
  return layout
}

export const measureParentSize = (view: Element) => keepWhileHidden(view, () => measures.measureParentSize(view))

export const measureFirstChildLayout = (child: Element, parent: Element) =>
  keepWhileHidden(child, () => measures.measureFirstChildLayout(child, parent))

/** A row's view is used for one item after another, so its last size may be another item's. */
export const measureItemLayout = (view: Element, known: Layout | undefined) =>
  known && !view.getClientRects().length ? known : measures.measureItemLayout(view, known)
