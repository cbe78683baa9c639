/**
 * The browser reaches its own computer by the loopback address.
 */
export const computer = '127.0.0.1'
