import type { Page } from 'playwright-core'

/** A toast goes after a second and a half, which a busy machine may not even look in. Keeps its words until the next tap. */
export const keepToasts = (page: Page) =>
  page.addInitScript(() => {
    const kept = document.createElement('div')
    kept.style.cssText = 'position: fixed; top: 0; left: 0; opacity: 0; pointer-events: none'
    let said = ''
    const keep = (changes: MutationRecord[]) => {
      for (const { target, addedNodes } of changes) {
        if (!(target instanceof Element) || !target.matches('[aria-live=polite]')) continue
        // It fades out as a copy of its own.
        const [added] = addedNodes
        if (added && !('isDummy' in added)) said = added.textContent ?? ''
        kept.textContent = target.textContent ? '' : said
        document.body.append(kept)
      }
    }
    new MutationObserver(keep).observe(document, { childList: true, subtree: true })
    for (const act of ['pointerdown', 'keydown']) addEventListener(act, () => (kept.textContent = said = ''), true)
  })
