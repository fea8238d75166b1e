/*
 * Maps toast types to their looks and gives the map to `ToastHost`, which picks the entry for the
 * toast now in the overlay. The type named by `customId` is drawn straight as an `InfoBlock`,
 * while `success`, `warning` and `error` share `QuarvelToast`. Closing goes through
 * `toastOverlay.hide`, which also stops the running timer.
 */
import {
  ErrorAlertIcon,
  ToastRoundErrorIcon,
  ToastSuccessIcon,
  ToastWarningIcon,
} from "@quarvel/ui/icons/toast";
import { InfoBlock } from "@quarvel/ui/library/info-block";
import { Spacing } from "@quarvel/ui/theme";
import type { ReactElement } from "react";
import { View } from "react-native";
import { TOAST_ERROR_ID } from "./errorToast";
import { ToastHost } from "./ToastHost";
import { type OverlayToast, toastOverlay } from "./toastOverlay";

export interface QuarvelErrorToastProps {
  /** The type of toast that is drawn as an information block. */
  customId?: string;
  /**
   * Used only for the `customId` type; the other three types have fixed icons.
   */
  icon?: ReactElement;
  showCloseButton?: boolean;
  /** Error toasts offer nothing to copy. */
  clipboardMessage?: unknown;
}

/** Draws the overlay's toasts. The root layout has the only one. */
export function QuarvelErrorToast({
  customId = TOAST_ERROR_ID,
  icon = ErrorAlertIcon({}),
  showCloseButton = true,
}: QuarvelErrorToastProps) {
  return (
    <ToastHost
      config={{
        // Stands before the fixed names, so a `customId` of "success", "warning" or "error" would
        // be replaced by the entry below.
        [customId]: ({ text1, text2 = "" }) => (
          <InfoBlock
            icon={icon}
            title={text1}
            text={text2}
            errorAlertStyle
            showCloseButton={showCloseButton}
            handleCloseInfoBlock={toastOverlay.hide}
            customStyle={{ marginHorizontal: Spacing["2XS"] }}
          />
        ),
        success: (toast) => <QuarvelToast testId="success" props={toast} icon={ToastSuccessIcon({})} />,
        warning: (toast) => (
          <QuarvelToast testId="warning" props={toast} icon={ToastWarningIcon({}, "warning icon")} />
        ),
        error: (toast) => (
          <QuarvelToast testId="error" props={toast} icon={ToastRoundErrorIcon({}, "error icon")} />
        ),
      }}
    />
  );
}

interface QuarvelToastProps {
  testId: string;
  props: OverlayToast;
  icon: ReactElement;
}

/**
 * Only an explicit `autoHide: false` brings the close button. With true or nothing given, the
 * overlay's timer takes the toast away, so no button is drawn.
 */
function QuarvelToast({ testId, props: { text1, text2, autoHide }, icon }: QuarvelToastProps) {
  return (
    <View testID={testId}>
      <InfoBlock
        icon={icon}
        title={text1}
        text={text2}
        errorAlertStyle
        showCloseButton={autoHide === false}
        handleCloseInfoBlock={toastOverlay.hide}
      />
    </View>
  );
}
