import type { ScreenEntry } from "@quarvel/frame/navigation/screen-registry";
import { useEffect } from "react";
import { LaunchPicture } from "../launch";
import { navigateToSetupScreens } from "../setup";

/** Where the navigation package begins: the launch picture, until it is known which page is due. */
export const splashScreenProps = {
  name: "Splash",
  component: SplashScreen,
  options: { headerShown: false },
} satisfies ScreenEntry;

function SplashScreen() {
  useEffect(() => {
    void navigateToSetupScreens();
  }, []);
  return <LaunchPicture />;
}

declare module "@quarvel/frame/navigation/screens" {
  interface Screens {
    Splash: undefined;
  }
}
