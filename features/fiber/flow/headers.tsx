/*
 * Gives each screen of the flow its header options. They come from functions, so the full-screen
 * flag is read when options are asked for and not when the module loads. The flag chooses between
 * a transparent header that lies over the page and an older one with its own background and back
 * button. The general builder lays the ground, and a screen's own builder adds to it or overrules
 * it. The Cancel buttons of cart and checkout report the click and then go to the shop that
 * belongs to the look.
 */
import { AnalyticsManager, LinkPosition, PageName, PageUrl } from "@quarvel/core/analytics";
import { featureFlagsManager } from "@quarvel/core/flags";
import { translate } from "@quarvel/core/i18n";
import { FiberStackScreenName } from "@quarvel/features/fiber/names";
import { getHeaderLeftButton, HeaderLookContext } from "@quarvel/frame/navigation/headers/app-header";
import { flatBackground } from "@quarvel/frame/navigation/headers/builders";
import type { HeaderOptions } from "@quarvel/frame/navigation/headers/registry";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { NavigationTabs, ZidaruduTabScreenName } from "@quarvel/frame/navigation/screen-names";
import { PressableSurface } from "@quarvel/ui/design-system/press";
import { Text } from "@quarvel/ui/design-system/text";
import { useColors } from "@quarvel/ui/design-system/tokens";
import { customChevronLeftIcon } from "@quarvel/ui/icons/chevrons";
import { CloseButton } from "@quarvel/ui/library/nav-buttons";
import { Spacing, useColors as useThemeColors } from "@quarvel/ui/theme";
import { CardStyleInterpolators } from "@react-navigation/stack";
import { useContext } from "react";
import { Pressable, StyleSheet } from "react-native";
import { text } from "./texts";

/**
 * Read by getStackScreenOptionsForScreen. A details screen that isn't listed gets no options of
 * its own there and would open as an ordinary page.
 */
const DETAILS: FiberStackScreenName[] = [
  FiberStackScreenName.FIBER_LUMARO_PRO_DETAILS,
  FiberStackScreenName.FIBER_VEXLON_DETAILS,
  FiberStackScreenName.FIBER_EXTENDERS_DETAILS,
];

/**
 * Not a hook, so the builders can call it outside a component. It also means that a changed flag
 * shows only when options are built again.
 */
const isFullScreen = () => featureFlagsManager.getFeatureFlag("SVC_USE_FIBER_BUYFLOW_FS");

const noButtons = { headerButtonsOptions: { hideAllButtons: true } } satisfies HeaderOptions;

export const NavigationHeaderBackground = flatBackground("FLOATING_CARD", {
  elevation: 0,
  borderBottomWidth: 0,
});
export const FiberCartNavigationHeaderBackground = flatBackground("FULL_WIDTH_CARD", {});

/**
 * The icon is small, so hitSlop widens the area that takes a touch beyond its edges.
 */
export const FiberNavigationHeaderLeftButton = () => (
  <Pressable
    accessibilityRole="button"
    accessibilityLabel={translate("headerIconsAccessibilitylabel.back")}
    hitSlop={Spacing.S}
    onPress={() => rootNavigation.goBack()}
    style={styles.back}
  >
    {customChevronLeftIcon()}
  </Pressable>
);

/**
 * The text doesn't grow with the phone's font setting, as the header's height doesn't either; the
 * touch height comes from the style.
 */
export function CancelButton({ onPress }: { onPress: () => void }) {
  const color = useColors("fixedGraysWhite");
  return (
    <PressableSurface onPress={onPress} style={() => styles.cancel}>
      <Text
        styleName="bodyBaseMedium"
        text={translate("headerRightButton.cancel")}
        maxFontSizeMultiplier={1}
        customStyle={{ color, textDecorationLine: "underline" }}
      />
    </PressableSurface>
  );
}

/** What is in the cart stays there. */
function cancelToShop(route: "ShopMakeover" | "Shop", page: PageName) {
  // The address here is only for the report, while the route does the moving. Both arguments must
  // therefore mean the same shop, which the two functions below see to.
  AnalyticsManager.sendRNLinkClick({
    linkDestinationUrl: PageUrl[page],
    linkName: "Cancel",
    linkPosition: "Header",
  });
  rootNavigation.navigate(route);
}

const cancelToClassicShop = () => cancelToShop(NavigationTabs.SHOP_MAKEOVER, PageName.VOVOVAVAZ_SHOP);
/**
 * For the full-screen look; the older look uses the one above.
 */
const cancelToNewestShop = () => cancelToShop(ZidaruduTabScreenName.SHOP, PageName.SHOP_PAGE);

/** For every screen of the flow, unless its own builder says otherwise. */
export const fiberStackScreenNavigationHeaderOptionsBuilder = (): HeaderOptions =>
  isFullScreen()
    ? noButtons
    : {
        ...noButtons,
        title: "",
        headerShown: true,
        headerLeft: FiberNavigationHeaderLeftButton,
        headerBackTitleVisible: false,
      };

/**
 * Sets the title alone, so the rest stays as the general builder gave it in either look.
 */
export const fiberOfferNavigationHeaderOptionsBuilder = (): HeaderOptions => ({
  title: text("fiberOffer.headerTitle"),
});

/**
 * The empty object leaves the general options in force: no title, the flow's own back button. In
 * full screen those only hide the buttons, so this has to ask for the header and its left button
 * itself.
 */
export const fiberPdpNavigationHeaderOptionsBuilder = (): HeaderOptions =>
  isFullScreen()
    ? {
        title: text("fiberPdp.headerTitle"),
        headerTransparent: true,
        headerLeft: getHeaderLeftButton(),
        headerShown: true,
      }
    : {};

/**
 * Both looks keep the general options for what isn't named here, such as the hidden buttons.
 */
export const fiberAddonsNavigationHeaderOptionsBuilder = (): HeaderOptions =>
  isFullScreen()
    ? { title: text("fiberAddons.headerTitle"), headerTransparent: true, headerShown: true }
    : { headerShown: true, headerBackground: NavigationHeaderBackground };

/**
 * Cancel is in both looks, but reaches the header in two ways: as a component of its own in full
 * screen, as a custom button beside the hidden standard ones otherwise.
 */
export const fiberCartNavigationHeaderOptionsBuilder = (): HeaderOptions =>
  isFullScreen()
    ? {
        title: text("fiberCart.headerTitle"),
        headerTransparent: true,
        headerShown: true,
        headerRight: () => <CancelButton onPress={cancelToNewestShop} />,
      }
    : {
        headerShown: true,
        headerTitleAllowFontScaling: false,
        headerBackground: FiberCartNavigationHeaderBackground,
        headerRightShown: true,
        headerLeft: FiberNavigationHeaderLeftButton,
        headerButtonsOptions: {
          // The title goes over into the header, which has no room for more.
          hideAllButtons: true,
          customButton: {
            text: translate("headerRightButton.cancel"),
            onPress: cancelToClassicShop,
            maxFontSizeMultiplier: 1,
          },
        },
      };

/**
 * The title comes after the spread, because the full-screen cart options bring a title too and
 * would win if they came last.
 */
export const fiberCheckoutNavigationHeaderOptionsBuilder = (): HeaderOptions => ({
  ...fiberCartNavigationHeaderOptionsBuilder(),
  title: text("fiberCheckout.headerTitle"),
});

const closedIncludedServices = {
  linkName: "Close_x",
  linkPosition: LinkPosition.HEADER,
  linkDestinationUrl: "/myquarvelapp/virtual/buy/internet/productdetails",
};

/**
 * The colour follows the header's context where that sets one. Only an undefined colour falls back
 * to the theme's.
 */
function CloseIncludedServices() {
  const { HIGH_EMPHASIS } = useThemeColors();
  const { color: tintColor = HIGH_EMPHASIS } = useContext(HeaderLookContext);
  return (
    <CloseButton
      customContainerStyle={styles.close}
      customIconStyle={{ tintColor }}
      onPress={() => rootNavigation.goBack({ linkClickData: closedIncludedServices })}
    />
  );
}

/**
 * The page rises from below, as the vertical interpolator has it, and the modal presentation keeps
 * the page it came from beneath it. The close button takes the place of the back button on the
 * left.
 */
export const fiberIncludedServicesStackScreenNavigationHeaderOptionsBuilder = (): HeaderOptions => ({
  ...noButtons,
  cardStyleInterpolator: CardStyleInterpolators.forVerticalIOS,
  headerShown: true,
  title: text("fiberIncludedServices.headerTitle"),
  headerRightShown: false,
  headerLeft: CloseIncludedServices,
  presentation: "transparentModal",
});

/** The details of an extra lie over the page that asked for them, which stays in view with its header. */
export const getStackScreenOptionsForScreen = (screen: FiberStackScreenName): HeaderOptions =>
  DETAILS.includes(screen)
    ? {
        headerShown: false,
        presentation: "transparentModal",
        animation: "none",
        cardStyle: { backgroundColor: "transparent" },
      }
    : {};

/**
 * Cancel and the close button are at least 44 high, so they stay easy to hit whatever the size of
 * their text or icon.
 */
const styles = StyleSheet.create({
  back: { width: Spacing.L, height: Spacing.L, paddingBottom: Spacing.S, marginLeft: Spacing.M },
  cancel: { minHeight: 44, justifyContent: "center" },
  close: {
    width: 44,
    height: 44,
    padding: 0,
    paddingTop: 0,
    marginLeft: Spacing.XS,
    alignItems: "center",
    justifyContent: "center",
  },
});
