import { initialize, LogLevel } from '@microsoft/react-native-clarity'

/** Without a project id nothing is recorded. */
export function startSessionRecording(projectId: string | undefined): void {
  if (projectId) initialize(projectId, { logLevel: LogLevel.None })
}
