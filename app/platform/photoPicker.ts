import { ImageManipulator, SaveFormat } from 'expo-image-manipulator'
import * as ImagePicker from 'expo-image-picker'

export interface PickedPhoto {
  /** The bytes in Base64. */
  base64: string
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

/** Null when the user took none. */
export const takePhoto = async (): Promise<PickedPhoto | null> =>
  toSend(await ImagePicker.launchCameraAsync({ mediaTypes: ['images'], cameraType: ImagePicker.CameraType.back }))

/** Null when the user chose none. The phone's own picker shows the photos, so no permission is needed. */
export const choosePhoto = async (): Promise<PickedPhoto | null> =>
  toSend(await ImagePicker.launchImageLibraryAsync({ mediaTypes: ['images'] }))

async function toSend({ assets }: ImagePicker.ImagePickerResult): Promise<PickedPhoto | null> {
  const photo = assets?.[0]
  if (!photo) return null
  const work = ImageManipulator.manipulate(photo.uri)
  if (Math.max(photo.width, photo.height) > LONGEST_SIDE) {
    work.resize(photo.width > photo.height ? { width: LONGEST_SIDE } : { height: LONGEST_SIDE })
  }
  const image = await work.renderAsync()
  const { base64, width, height } = await image.saveAsync({ base64: true, compress: QUALITY, format: SaveFormat.JPEG })
  const name = (photo.fileName ?? 'photo').replace(/\.\w+$/, '')
  return { base64: base64!, type: 'image/jpeg', name: `${name}.jpg`, width, height }
}
