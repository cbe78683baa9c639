export const chartColors = {
  price: '#1D3960',
  /** The period before, or an economic indicator. */
  compared: '#8B61E4',
  sketch: '#3A7DC0',
  count: '#3A7DC0',
  countAtRest: '#CCD2D9',
  previousCount: '#FF8700',
  previousCountAtRest: '#EACAA6',
} as const
