import { ImageManipulator, SaveFormat } from 'expo-image-manipulator'
import * as ImagePicker from 'expo-image-picker'

import { deletePhoto, findCameraPhoto, storePhoto } from './photoFiles'

export interface PickedPhoto {
  /** The name it is stored under until it is deleted; `photoAddress` tells where. */
  uri: string
  type: string
  name: string
  width: number
  height: number
}

/** 'denied' may still be asked; 'blocked' may not. */
export type CameraPermission = 'granted' | 'denied' | 'blocked'

const LONGEST_SIDE = 1920
const QUALITY = 0.9

const stateOf = ({ granted, canAskAgain }: ImagePicker.PermissionResponse): CameraPermission =>
  granted ? 'granted' : canAskAgain ? 'denied' : 'blocked'

/** Asks the user nothing. */
export const checkCameraPermission = async () => stateOf(await ImagePicker.getCameraPermissionsAsync())
export const requestCameraPermission = async () => stateOf(await ImagePicker.requestCameraPermissionsAsync())

type Original = Pick<ImagePicker.ImagePickerAsset, 'uri' | 'width' | 'height' | 'fileName'>

/** Null when the user took none. */
export const takePhoto = async (): Promise<PickedPhoto | null> =>
  firstOf(await ImagePicker.launchCameraAsync({ mediaTypes: ['images'], cameraType: ImagePicker.CameraType.back }))

/** Null when the user chose none. The phone's own picker shows the photos, so no permission is needed. */
export const choosePhoto = async (): Promise<PickedPhoto | null> =>
  firstOf(await ImagePicker.launchImageLibraryAsync({ mediaTypes: ['images'] }))

/**
 * The photo that was taken since while Android ended the app behind the camera. The picker's `getPendingResultAsync` knows
 * nothing of it: what it answers from is only written when the app is closed in good order.
 */
export async function takeLostPhoto(since: number): Promise<PickedPhoto | null> {
  const uri = findCameraPhoto(since)
  if (!uri) return null
  const { width, height } = await ImageManipulator.manipulate(uri).renderAsync()
  return toSend({ uri, width, height })
}

const firstOf = async ({ assets }: ImagePicker.ImagePickerResult): Promise<PickedPhoto | null> =>
  assets?.[0] ? toSend(assets[0]) : null

async function toSend({ uri, width, height, fileName }: Original): Promise<PickedPhoto> {
  const work = ImageManipulator.manipulate(uri)
  if (Math.max(width, height) > LONGEST_SIDE) {
    work.resize(width > height ? { width: LONGEST_SIDE } : { height: LONGEST_SIDE })
  }
  const image = await work.renderAsync()
  const saved = await image.saveAsync({ compress: QUALITY, format: SaveFormat.JPEG })
  // The picker's own copy.
  deletePhoto(uri)
  return {
    uri: await storePhoto(saved.uri),
    type: 'image/jpeg',
    name: `${(fileName ?? 'photo').replace(/\.\w+$/, '')}.jpg`,
    width: saved.width,
    height: saved.height,
  }
}
