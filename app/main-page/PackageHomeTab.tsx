import { CoachMarkOverlayProvider } from "@quarvel/features/home/coach-marks";
import { useHomeStack } from "./useHomeStack";
import { useMainPagePresented } from "./useMainPagePresented";
import { useResetNavigation } from "./useResetNavigation";

/** The home tab of the navigation package. It is always there, so it also does what the main page does elsewhere. */
export function PackageHomeTab() {
  useMainPagePresented();
  useResetNavigation();
  const HomeStack = useHomeStack();
  return (
    <CoachMarkOverlayProvider>
      <HomeStack />
    </CoachMarkOverlayProvider>
  );
}
