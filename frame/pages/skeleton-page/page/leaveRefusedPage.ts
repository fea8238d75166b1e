import { until } from "@quarvel/core/utils/pure";
import { loginModule } from "@quarvel/frame/login/module";
import { rootNavigation } from "@quarvel/frame/navigation/root";

/** A page that is not for this customer closes, and says why where they are then, unless another one takes its place. */
export async function leaveRefusedPage(error: unknown, leave: () => void, isReplaced = false): Promise<void> {
  const page = rootNavigation.getCurrentRouteKey();
  leave();
  // A tab's first page stays, and says so itself. A guest is led to a sign-in.
  if (isReplaced || rootNavigation.getCurrentRouteKey() === page || !loginModule.isLoggedIn()) return;
  const [, words] = await until(import("./refusalWords"));
  words?.sayWhyPageClosed(error);
}
