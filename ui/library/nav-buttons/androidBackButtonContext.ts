import { createContext } from "react";

interface AndroidBackButtonState {
  androidBackButtonStatus: boolean;
  setAndroidBackButtonStatus: (status: boolean) => void;
}

/** Whether Android's back button is held back by something on the screen. */
export const AndroidBackButtonContext = createContext<AndroidBackButtonState>({
  androidBackButtonStatus: false,
  setAndroidBackButtonStatus: () => null,
});
