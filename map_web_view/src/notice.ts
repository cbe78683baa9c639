/** Tells that something could not be loaded, and offers to try again. */
export class Notice {
  private readonly text = document.createElement('p')
  private readonly button = document.createElement('button')

  constructor(
    private readonly box: HTMLElement,
    onRetry: () => void,
  ) {
    this.button.type = 'button'
    this.button.addEventListener('click', onRetry)
    box.replaceChildren(this.text, this.button)
  }

  show(text: string, retry: string): void {
    this.text.textContent = text
    this.button.textContent = retry
    this.box.hidden = false
  }

  hide(): void {
    this.box.hidden = true
  }
}
