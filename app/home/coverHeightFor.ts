/** Of the picture at its own width of 1500. */
const LAUNCHPAD_COVER_HEIGHT = 1160

export const coverHeightFor = (windowWidth: number) => (LAUNCHPAD_COVER_HEIGHT * windowWidth) / 1500
