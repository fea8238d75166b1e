import { useRoute } from "@react-navigation/native";
import type { ParamsOf, ScreenName } from "./screens";

/** The parameters of the screen that a component is drawn in, whichever screen is in front. The name gives the type. */
export const useScreenParams = <Name extends ScreenName>(_name: Name) => useRoute().params as ParamsOf<Name>;
