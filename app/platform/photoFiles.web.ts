export const HAS_FILES = false

export const readPhoto = async (uri: string): Promise<string> => uri.slice(uri.indexOf(',') + 1)

export const deletePhoto = (_uri: string): void => {}

export const deleteAllPhotos = (): void => {}

export const findCameraPhoto = (_since: number): string | undefined => undefined
