/** "Kowloon (3)", or the bare name while nothing of it is selected. */
export const withCount = (name: string, count: number): string => (count > 0 ? `${name} (${count})` : name)
