/** How long a test waits for anything: far longer than it takes, for machines that are busy with other things. */
export const PATIENCE = 60_000
