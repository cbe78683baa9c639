interface Size {
  width: number
  height: number
}

/** Two by three, filling nine tenths of the side that runs out first. */
export function bannerSize({ width, height }: Size): Size {
  if (height / width > 1.5) return { width: 0.9 * width, height: 0.9 * width * 1.5 }
  return { width: (0.9 * height * 2) / 3, height: 0.9 * height }
}
