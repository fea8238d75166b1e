import { rootNavigation } from "@quarvel/frame/navigation/root";
import { translate } from "../texts";
import { Agreement } from "./Agreement";

/** The licence to read again, or before the app's main page exists. */
export function LicencePage() {
  return <Agreement buttonLabel={translate("eula.closeButton")} onPress={() => rootNavigation.goBack()} />;
}
