export type {
  Automation,
  LiveMotion,
  MotionDeviceChange,
  MotionEvent,
  Sensitivity,
  SmartHome,
  SmartHomeChanges,
  TessalyDevice,
} from "./smartHome";
