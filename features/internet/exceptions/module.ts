/*
 * Registers the exceptions list as a screen at the root of the app, with a header that has a title
 * in two languages and a flat background. The header builder reads the route's params for the
 * click report of the back button.
 */
import type { LinkClick } from "@quarvel/core/analytics";
import { registerTexts } from "@quarvel/core/i18n";
import { IOT_EXCEPTIONS_LIST_SCREEN } from "@quarvel/features/internet/names";
import { flatBackground } from "@quarvel/frame/navigation/headers/builders";
import type { HeaderBuilder } from "@quarvel/frame/navigation/headers/registry";
import { register } from "@quarvel/frame/register";

/**
 * Optional at each level, because the screen may be opened with no content or with part of it.
 */
type Content = { pageNavigations?: { back?: { analytics?: { linkClick?: LinkClick } } } };

declare module "@quarvel/frame/navigation/screens" {
  interface Screens {
    IotExceptionsList: { accountNumber?: string; content?: Content } | undefined;
  }
}

const title = registerTexts({
  en: { iotExceptionsTitle: "Exceptions" },
  es: { iotExceptionsTitle: "Excepciones" },
});

const IoTExceptionsListHeaderBackground = flatBackground("FLOATING_CARD", {
  elevation: 0,
  borderBottomWidth: 0,
});

/**
 * With no params the optional chain gives undefined for linkClickData, and the header is still
 * built.
 */
const IotExceptionsListOptionsBuilder: HeaderBuilder<"IotExceptionsList"> = ({ route }) => ({
  headerShown: true,
  title: title("iotExceptionsTitle"),
  headerBackground: IoTExceptionsListHeaderBackground,
  headerBackButtonOptions: {
    labelVisible: false,
    linkClickData: route.params?.content?.pageNavigations?.back?.analytics?.linkClick,
  },
  headerRightShown: false,
});

export default {
  init() {
    register.screen(IOT_EXCEPTIONS_LIST_SCREEN, {
      at: "root",
      // The dynamic import keeps the screen's code out of this module's own imports.
      load: () => import("./IotExceptionsList"),
      header: IotExceptionsListOptionsBuilder,
    });
  },
};
