import { type ToastFunctions, ToastMessageContext, type ToastRecord } from "@quarvel/ui/library/toast-model";
import { createContext, type ReactNode, useContext, useEffect, useMemo, useRef, useState } from "react";
import { ToastMessageComponent } from "./ToastMessageComponent";
import { toastFunctionsOf } from "./toastFunctions";
import { toastMessageService } from "./toastMessageService";

export interface ToastMessageProviderProps {
  children?: ReactNode;
  /** Given the functions that show toasts here, as a modal's owner needs them. */
  toastMessagesFuncs?: (functions: ToastFunctions) => void;
  /** Keeps toasts clear of a tab bar when they do not say how high it is. */
  bottomTabBarHeight?: number;
}

const IsInsideProvider = createContext(false);

/** Draws toasts over its children. The outermost one also serves code outside components. */
export function ToastMessageProvider({
  children,
  toastMessagesFuncs,
  bottomTabBarHeight,
}: ToastMessageProviderProps) {
  const [shown, setShown] = useState<{ id: number; toast: ToastRecord }>();
  const lastId = useRef(0);
  const functions = useMemo(
    () =>
      toastFunctionsOf((toast) => {
        lastId.current += 1;
        setShown(toast.show === false ? undefined : { id: lastId.current, toast });
      }),
    [],
  );

  const isOutermost = !useContext(IsInsideProvider);
  useEffect(
    () => (isOutermost ? toastMessageService.register(functions) : undefined),
    [functions, isOutermost],
  );

  useEffect(() => {
    toastMessagesFuncs?.(functions);
  }, [functions, toastMessagesFuncs]);

  return (
    <IsInsideProvider value={true}>
      <ToastMessageContext value={functions}>
        {children}
        {shown && (
          <ToastMessageComponent
            key={shown.id}
            {...shown.toast}
            bottomTabBarHeight={shown.toast.bottomTabBarHeight ?? bottomTabBarHeight}
          />
        )}
      </ToastMessageContext>
    </IsInsideProvider>
  );
}
