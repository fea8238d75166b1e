import { flatBackground, HeaderCloseButton } from "@quarvel/frame/navigation/headers/builders";
import type { HeaderOptions } from "@quarvel/frame/navigation/headers/registry";
import type { ScreenProps } from "@quarvel/frame/navigation/screens";
import { CardStyleInterpolators } from "@react-navigation/stack";
import { text } from "./texts";

const WbbHeaderBackground = flatBackground("FULL_WIDTH_CARD", { elevation: 0, borderWidth: 0 });

/** The page brings the title when its own has scrolled away. */
export const veloraBuyflowOptionsBuilder = (): HeaderOptions => ({
  title: "",
  headerBackground: WbbHeaderBackground,
  headerRightShown: false,
  headerBackButtonOptions: { labelVisible: false },
});

export const pdpInfoOptionsBuilder = ({ route }: ScreenProps<"WbbPdpInfo">): HeaderOptions => ({
  title: route.params.title,
  headerRightShown: false,
});

export const specificationsOptionsBuilder = ({
  route,
  navigation,
}: ScreenProps<"WbbSpecifications">): HeaderOptions => ({
  title: route.params.title,
  headerRightShown: false,
  // A second press, while the page slides away, is not meant for the page beneath.
  headerLeft: () => <HeaderCloseButton onPress={() => navigation.isFocused() && navigation.goBack()} />,
});

export const configurationHeader = (): HeaderOptions => ({
  title: text("wbbFlow.configuration"),
  headerRightShown: false,
});

export const wbbCheckoutOptionsBuilder = ({ navigation }: ScreenProps<"WbbCheckout">): HeaderOptions => ({
  cardStyleInterpolator: CardStyleInterpolators.forHorizontalIOS,
  headerRightShown: true,
  headerButtonsOptions: {
    hideAllButtons: true,
    // One step for the whole flow: the checkout can hold it back while its order is sent.
    customButton: { text: text("wbbFlow.cancel"), onPress: () => navigation.getParent()?.goBack() },
  },
});

export const wbbConfirmationOptionsBuilder = (): HeaderOptions => ({
  cardStyleInterpolator: CardStyleInterpolators.forVerticalIOS,
  headerShown: false,
});
