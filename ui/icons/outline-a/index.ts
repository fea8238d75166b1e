/*
 * Gathers the folder's documents, plain icons and registry under one entry point.
 */
import { registryEntries } from "./icons";

export { AppreciationIcon, AutoPay2Icon, autopay2, iconData } from "./documents";
export {
  CarIcon,
  CheckShieldSvg,
  CompassCircle,
  CustomPinpoint,
  TargetButton,
} from "./plainIcons";
export { registryEntries };

/**
 * A new registry entry gets no named export until it is listed here, and a name listed here must
 * exist in the registry or type checking fails.
 */
export const {
  Ai,
  ArrowLeft,
  ArrowRightCircle,
  ArrowRightIcon24,
  ArrowsVertical1,
  ArrowUpCircleFilled,
  BatteryCharging,
  Bell,
  Bill,
  Box,
  Calendar2,
  Calendar1,
  CallPull,
  Camera,
  Check,
  CheckCircle,
  ChevronRight,
  Clock,
  ClockAlarm,
  CreditCard1,
  CreditCard2,
  Devices2,
  ErrorIcon,
  ExclamationCircle,
  ExclamationTriangle,
  Eye,
  EyeOff,
  File,
  FingerId,
  MinusCircle,
  SuccessIcon,
  Upload,
  Usage,
  WarningIcon,
} = registryEntries;
