export {
  errorAlertIconSvg,
  errorRoundIconSvg,
  successRoundIconSvg,
  trashIconSvg,
  warningTriangleIconSvg,
} from "./documents";
export {
  ErrorAlertIcon,
  ToastBellIcon,
  ToastClockIcon,
  ToastErrorIcon,
  ToastInfoIcon,
  ToastRoundErrorIcon,
  ToastSuccessIcon,
  ToastWarningIcon,
  TrashIcon,
  TrashIconRed,
  TrashIconToast,
} from "./icons";
