import { useAppBottomTabBarHeight } from "@quarvel/frame/navigation/tab-bar";
import { ToastMessageProvider } from "@quarvel/ui/library/toast";
import type { ReactNode } from "react";

/** The toasts of the whole app; they leave the tab bar free. */
export function RootToasts({ children }: { children: ReactNode }) {
  const bottomTabBarHeight = useAppBottomTabBarHeight();
  return <ToastMessageProvider bottomTabBarHeight={bottomTabBarHeight}>{children}</ToastMessageProvider>;
}
