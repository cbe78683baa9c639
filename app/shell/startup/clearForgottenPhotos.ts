/** The app may have ended between storing a photo and noting it, and only so many notes are kept. */
export async function clearForgottenPhotos(): Promise<void> {
  try {
    const { deleteForgottenPhotos } = await import('../../enquiries/chat/unsentPhotos')
    deleteForgottenPhotos()
  } catch {}
}
