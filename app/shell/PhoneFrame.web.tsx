import { type ReactNode, useSyncExternalStore } from 'react'

const WIDEST_PHONE = 600

function subscribe(listener: () => void): () => void {
  window.addEventListener('resize', listener)
  return () => window.removeEventListener('resize', listener)
}
const isWide = () => window.self === window.top && window.innerWidth > WIDEST_PHONE

/**
 * In a wide window the app runs in a frame of a phone's size. As the frame is a window of its own,
 * the app reads the phone's width everywhere, and dialogs and sheets stay inside.
 */
export function PhoneFrame({ children }: { children: ReactNode }) {
  const isFramed = useSyncExternalStore(subscribe, isWide, () => false)
  if (!isFramed) return children
  return (
    <div
      style={{
        position: 'fixed',
        inset: 0,
        display: 'flex',
        alignItems: 'center',
        justifyContent: 'center',
        background: '#DDE3EA',
      }}
    >
      <iframe
        title="Domivera"
        src={window.location.href}
        allow="geolocation; clipboard-write"
        style={{
          width: 390,
          height: 'min(844px, calc(100vh - 48px))',
          border: '10px solid #14181F',
          borderRadius: 44,
          background: '#FFFFFF',
          boxShadow: '0 24px 60px #1D396040',
        }}
      />
    </div>
  )
}
