/*
 * Turns a toast's kind into its icon by calling the matching function in a table, so hooks in an
 * icon would run as part of whoever calls `getToastIcon`.
 */
import {
  ErrorAlertIcon,
  ToastBellIcon,
  ToastClockIcon,
  ToastInfoIcon,
  ToastRoundErrorIcon,
  ToastSuccessIcon,
  ToastWarningIcon,
  TrashIconToast,
} from "@quarvel/ui/icons/toast";
import type { ReactElement } from "react";
import { ToastIconType } from "./toastRecord";

/**
 * The `Record` type makes a kind without an icon a compile error.
 */
const ICONS: Record<ToastIconType, () => ReactElement> = {
  [ToastIconType.ERROR_ALERT_ICON]: () => ErrorAlertIcon({}),
  [ToastIconType.WARNING]: () => ToastWarningIcon(),
  [ToastIconType.SUCCESS]: () => ToastSuccessIcon(),
  [ToastIconType.URGENT]: () => ToastRoundErrorIcon(),
  [ToastIconType.ERROR]: () => ToastRoundErrorIcon(),
  [ToastIconType.INFO]: () => ToastInfoIcon(),
  [ToastIconType.CLOCK_ALERT]: () => ToastClockIcon(),
  [ToastIconType.NOTIFICATION]: () => ToastBellIcon(),
  [ToastIconType.DELETE]: () => TrashIconToast(),
};

/**
 * Without a kind, or with one the table lacks, the answer is undefined.
 */
export const getToastIcon = (iconType?: ToastIconType): ReactElement | undefined =>
  iconType && ICONS[iconType]?.();
