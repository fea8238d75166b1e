import type { ReactElement } from "react";

/** Where a toast's action stands. */
export const RetryPositions = {
  /** Under the text. */
  BOTTOM: "bottom",
  /** Beside the text. */
  RIGHT: "right",
  /** Beside the text, for a short label such as "Undo". */
  RIGHT_ALIGNED: "rightAligned",
  /** Beside the text, at half its height. */
  RIGHT_CENTERED: "rightCentered",
  /** Beside a text of several lines, for a long label. */
  RIGHT_MULTILINE: "rightMultiline",
} as const;
export type RetryPositions = (typeof RetryPositions)[keyof typeof RetryPositions];

/** What a toast tells. Success, urgent and warning are also types of the design system's toasts. */
export const ToastIconType = {
  /** Something failed and can be tried again. */
  ERROR_ALERT_ICON: "errorAlert",
  WARNING: "warning",
  SUCCESS: "success",
  URGENT: "urgent",
  /** Something failed for good. */
  ERROR: "error",
  INFO: "info",
  /** Something comes later. */
  CLOCK_ALERT: "clockAlert",
  /** An offer. */
  NOTIFICATION: "notification",
  DELETE: "delete",
} as const;
export type ToastIconType = (typeof ToastIconType)[keyof typeof ToastIconType];

/** Why a toast has gone: "pressed" is its action or link, "replaced" the next toast. */
export type ToastEnd = "timeout" | "closed" | "pressed" | "replaced";

export interface ToastRecord {
  /** False hides the toast that is shown. */
  show?: boolean;
  title?: string;
  text?: string;
  iconType?: ToastIconType;
  /** An icon of the caller's own. */
  icon?: ReactElement;
  isIconHidden?: boolean;
  showIcon?: boolean;
  showCloseButton?: boolean;
  linkText?: string;
  onLinkPress?: () => void;
  /** The link stands under the text, not beside it. */
  linkTextBottomPosition?: boolean;
  showChevron?: boolean;
  showLinkUnderline?: boolean;
  action?: () => void;
  actionButtonLabel?: string;
  actionPosition?: RetryPositions;
  /** In seconds. */
  toastCustomTimeout?: number;
  /** Points added to the usual distance from the bottom. */
  toastPosition?: number;
  /** 0 on screens without tabs. */
  bottomTabBarHeight?: number;
  /** Moves the screen reader's focus to the toast. */
  shouldFocusUsingAccessibility?: boolean;
  /** Called once, however the toast goes; not when it goes with a customer who leaves. */
  onGone?: (reason: ToastEnd) => void;
  onClose?: () => void;
  handleCloseInfoBlock?: () => void;
  testID?: string;
}
