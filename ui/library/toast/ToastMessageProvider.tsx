import { onSessionEnd } from "@quarvel/core/session";
import { useIsWindowOnScreen } from "@quarvel/platform/modal";
import {
  type ToastFunctions,
  ToastMessageContext,
  type ToastRecord,
  ToastSlot,
} from "@quarvel/ui/library/toast-model";
import { IsToastOverPage, TopOfWindow } from "@quarvel/ui/library/toast-place";
import { createContext, type ReactNode, useContext, useEffect, useMemo, useState } from "react";
import { offerSlot } from "./showToast";
import { ToastMessageComponent } from "./ToastMessageComponent";
import { toastFunctionsOf } from "./toastFunctions";
import { toastMessageService } from "./toastMessageService";

export interface ToastMessageProviderProps {
  children?: ReactNode;
  /** Given the functions that show toasts here, as a modal's owner needs them. */
  toastMessagesFuncs?: (functions: ToastFunctions) => void;
  /** Keeps toasts clear of a tab bar when they do not say how high it is. */
  bottomTabBarHeight?: number;
  /** It covers the app for as long as it is mounted, so `showToast` draws here. */
  isInModal?: boolean;
}

const IsInsideProvider = createContext(false);

/** Draws toasts over its children. The outermost one also serves code outside components. */
export function ToastMessageProvider({
  children,
  toastMessagesFuncs,
  bottomTabBarHeight,
  isInModal = false,
}: ToastMessageProviderProps) {
  const [slot] = useState(() => new ToastSlot<ToastRecord>());
  const shown = slot.useShown();
  const functions = useMemo(
    () => toastFunctionsOf((toast) => (toast.show === false ? slot.hide("closed") : slot.show(toast))),
    [slot],
  );
  useEffect(() => onSessionEnd(() => slot.take()), [slot]);

  const isOutermost = !useContext(IsInsideProvider);
  const isOverApp = useIsWindowOnScreen() && isInModal;
  useEffect(
    () => (isOutermost ? toastMessageService.register(functions) : undefined),
    [functions, isOutermost],
  );
  useEffect(
    () => (isOutermost || isOverApp ? offerSlot(slot, isOutermost) : undefined),
    [slot, isOutermost, isOverApp],
  );

  useEffect(() => {
    toastMessagesFuncs?.(functions);
  }, [functions, toastMessagesFuncs]);

  return (
    <IsInsideProvider value={true}>
      <ToastMessageContext value={functions}>
        {children}
        <IsToastOverPage value={!isInModal}>
          {shown && (
            <ToastMessageComponent
              key={shown.id}
              {...shown.toast}
              onGone={(reason) => slot.hide(reason, shown.id)}
              bottomTabBarHeight={shown.toast.bottomTabBarHeight ?? bottomTabBarHeight}
            />
          )}
          {isOverApp && <TopOfWindow />}
        </IsToastOverPage>
      </ToastMessageContext>
    </IsInsideProvider>
  );
}
