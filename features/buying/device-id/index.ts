export { validateDeviceEid, validateDeviceImei } from "./deviceIdService";
export {
  type DeviceIdKind,
  digitsOf,
  EID,
  EID_CODE_LENGTH,
  getMaskedIMEI,
  IMEI,
  IMEI_CODE_LENGTH,
  IMEI_LENGTH,
  IMEI_MASK,
} from "./deviceIds";
export { DeviceIdField } from "./field/DeviceIdField";
export { TextFieldTrailingIcon } from "./field/TextFieldTrailingIcon";
export { useDeviceId } from "./field/useDeviceId";
export { ValidationBadgeFS } from "./field/ValidationBadgeFS";
export { askForCamera } from "./scanner/askForCamera";
export { BarcodeScannerSheet } from "./scanner/BarcodeScannerSheet";
export { CameraOverlay } from "./scanner/CameraOverlay";
export { CameraFooter, CameraHeader } from "./scanner/cameraEdges";
export { isBarcodeInCenterFrame } from "./scanner/scanArea";
export {
  initialScanProps,
  openBarcodeScanner,
  type ScannedField,
  type ScanSettings,
} from "./scanner/scanSettings";
export { barcodeTestIds } from "./scanner/testIds";
export {
  getErrorLabels,
  getErrorSystemEventData,
  getIsStatusCode4xx,
  getSystemEventData,
  type ValidationResult,
  type ValidationTexts,
} from "./validationEvents";
