import type { TextRows } from '../TextRows'

// Columns: English, Hong Kong, Simplified, Taiwan where it differs from Hong Kong.
export const ar = {
  'ar.usage_warning': ['This feature uses your device\'s camera, compass, GPS and gyroscope. Please leave it when you are done to save battery.\n\n\nStay aware of your surroundings while using it.', '此功能會使用裝置的相機、指南針、GPS及陀螺儀，使用後請離開此功能以節省電量。\n\n\n使用時請注意周圍環境。', '此功能会使用装置的相机、指南针、GPS及陀螺仪，使用后请离开此功能以节省电量。\n\n\n使用时请注意周围环境。'],
  'ar.compass_calibration_required': ['Compass calibration required', '需要校正指南針', '需要校正指南针'],
  'ar.compass_calibrated': ['Compass calibrated', '指南針已校正', '指南针已校正'],
  'ar.incompatible': ['Incompatible Device', '裝置不兼容', '装置不兼容'],
  'ar.incompatible_desc': ['Your device is incompatible with Augmented Reality feature due to hardware limitations.', '由於硬件限制，你的裝置不支援擴增實境功能。', '由于硬件限制，你的装置不支持增强现实功能。', '由於硬體限制，您的裝置不支援擴增實境功能。'],
} as const satisfies TextRows
