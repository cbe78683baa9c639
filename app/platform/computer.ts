/** Where a phone's emulator reaches the computer it runs on. */
export const computer = '10.0.2.2'
