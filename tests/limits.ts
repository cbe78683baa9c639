/** How long a journey waits for anything: far longer than it takes, for machines that are busy with other things. */
export const PATIENCE = 60_000
