/*
 * Shows the ribbon header in five typical states, one below the other, for judging its look by
 * eye. Two sample buttons are registered while the module loads, so they are there before the
 * first header is drawn. The samples vary the left side, the right side, the title's length and
 * the page color behind the header.
 */
import { store } from "@quarvel/core/store";
import { CommonHeaderCancelButton, getHeaderLeftButton } from "@quarvel/frame/navigation/headers/app-header";
import { BaseHeaderButton, HeaderUnreadDot } from "@quarvel/frame/navigation/headers/buttons";
import {
  type HeaderButtonOptions,
  HeaderButtonsMap,
  registerHeaderButton,
} from "@quarvel/frame/navigation/headers/registry";
import { useColors } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { useFonts } from "@quarvel/ui/theme";
import type { ReactNode } from "react";
import { View } from "react-native";
import { SafeAreaInsetsContext } from "react-native-safe-area-context";
import { Provider } from "react-redux";
import { RibbonAppHeader } from "./RibbonAppHeader";

/**
 * The headerButtonKey has to match the key used for registering below, because the button finds
 * its ref by it. Options from the header are passed on, so a screen can still hide or restyle the
 * button.
 */
const Profile = (options: HeaderButtonOptions) => (
  <BaseHeaderButton
    defaultOptions={{ Icon: MyQuarvelIcons.PersonalCircleSM, headerButtonKey: "profile" }}
    options={options}
  />
);
/**
 * The dot goes in as a child, which BaseHeaderButton draws before the icon; the dot's own zIndex
 * lifts it above.
 */
const Bell = (options: HeaderButtonOptions) => (
  <BaseHeaderButton
    defaultOptions={{
      Icon: MyQuarvelIcons.Bell,
      headerButtonKey: "messageCenter",
      children: <HeaderUnreadDot />,
    }}
    options={options}
  />
);
registerHeaderButton(HeaderButtonsMap.PROFILE, Profile);
registerHeaderButton(HeaderButtonsMap.MESSAGE_CENTER, Bell);

/**
 * Fixed insets stand in for a device's measured ones, so the header gets the same 47 at the top
 * wherever this is shown.
 */
const insets = { top: 47, right: 0, bottom: 34, left: 0 };

/**
 * Each page is 190 high with a gap of 10 below, and its background is white unless isGray is set.
 */
function Page({ children, isGray }: { children: ReactNode; isGray?: boolean }) {
  const { uiRibbonBackgroundGray, uiRibbonBackgroundWhite } = useColors();
  const backgroundColor = isGray ? uiRibbonBackgroundGray : uiRibbonBackgroundWhite;
  return <View style={{ height: 190, backgroundColor, marginBottom: 10 }}>{children}</View>;
}

export default function RibbonAppHeaderLook() {
  useFonts();
  return (
    <Provider store={store}>
      <SafeAreaInsetsContext value={insets}>
        <Page isGray>
          <RibbonAppHeader title="Welcome, Jane" />
        </Page>
        <Page>
          <RibbonAppHeader
            title="Wireless"
            headerLeft={() => <CommonHeaderCancelButton cancelText="Cancel" onPress={() => undefined} />}
            headerRightShown={false}
          />
        </Page>
        <Page isGray>
          <RibbonAppHeader
            title="Bills"
            headerLeft={getHeaderLeftButton()}
            headerButtonsOptions={{ hideAllButtons: true }}
          />
        </Page>
        <Page>
          <RibbonAppHeader
            title="A title that is far too long for the header"
            headerBackButtonShown
            headerButtonsOptions={{
              hideAllButtons: true,
              customButton: { text: "Save", onPress: () => undefined },
            }}
          />
        </Page>
        <Page isGray>
          <RibbonAppHeader title="Devices" headerBackButtonShown />
        </Page>
      </SafeAreaInsetsContext>
    </Provider>
  );
}
