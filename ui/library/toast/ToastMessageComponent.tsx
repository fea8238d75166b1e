import { deviceConfig } from "@quarvel/core/config";
import type { ToastEnd, ToastRecord } from "@quarvel/ui/library/toast-model";
import { useEffect, useState } from "react";
import { displayMs } from "./displayTime";
import { ToastMessage } from "./ToastMessage";

/** Shows the record it was mounted with until it is closed, followed or timed out. */
export function ToastMessageComponent(props: ToastRecord) {
  const [toast, setToast] = useState(props);
  const isScreenReaderOn = deviceConfig.useScreenReaderEnabled();
  const hide = (reason: ToastEnd) => {
    setToast((shown) => ({ ...shown, show: false }));
    toast.onGone?.(reason);
  };

  // biome-ignore lint/correctness/useExhaustiveDependencies: the time runs from the moment it appears
  useEffect(() => {
    const ms = displayMs(toast, isScreenReaderOn);
    if (ms === undefined) return;
    const timer = setTimeout(() => hide("timeout"), ms);
    return () => clearTimeout(timer);
  }, []);

  // What is pressed may show the next toast, so this one goes first.
  const hidingFirst = (handler?: () => void) =>
    handler &&
    (() => {
      hide("pressed");
      handler();
    });
  return (
    <ToastMessage
      {...toast}
      action={hidingFirst(toast.action)}
      onLinkPress={hidingFirst(toast.onLinkPress)}
      handleCloseInfoBlock={() => {
        hide("closed");
        toast.handleCloseInfoBlock?.();
      }}
    />
  );
}
