/**
 * Wraps a screen whose sections bring sheets of their own: what stands in `OverScreen`, however deep, is drawn last
 * at the wrapped screen's root.
 */
export { Portal as OverScreen, PortalProvider as SheetLayer } from '@gorhom/portal'
