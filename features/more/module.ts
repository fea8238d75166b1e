/*
 * Registers the More tab with the app's frame: its stack, cards, header button, screens and native
 * flows. Screens, cards and link actions sit behind import calls, so registering them does not
 * load them. The init call has to come before the frame is asked for any of them by name.
 */
import { NATIVE_FLOW_ID } from "@quarvel/core/types";
import { HeaderButtonsMap, type HeaderOptions } from "@quarvel/frame/navigation/headers/registry";
import { registerScreenParent } from "@quarvel/frame/navigation/root";
import {
  MainStackScreenName,
  NavigationTabs,
  SharedTabsScreensStackScreenName,
} from "@quarvel/frame/navigation/screen-names";
import { MoreTabNativeCards } from "@quarvel/frame/pages/card-factory/names";
import { lazyComponent, register } from "@quarvel/frame/register";
import { MENU_MORE_CARD, MoreFlowId, MoreScreenName } from "./names";
import { title } from "./titles";

const { MORE_TAB_SCREEN, MORE_TAB_SETTINGS, MYQUARVEL_MORE_APPS_RN, POLICIES_AND_PERMISSIONS } =
  MoreScreenName;

/**
 * Gives back a function, so the title is looked up when a header is wanted and not when this
 * module is loaded.
 */
const headerOf = (page: "settings" | "policies" | "guestOptions" | "apps") => (): HeaderOptions => ({
  title: title(`moreTitles.${page}`),
  headerShown: true,
  headerRightShown: false,
  headerBackButtonShown: true,
  headerBackButtonOptions: { labelVisible: false },
});

/**
 * Three screens share this loader; the module is evaluated once, however many of them ask for it.
 */
const listPages = () => import("./screens/listPages");
const links = () => import("./links");
/**
 * The typeof import is a type only and loads nothing, yet it makes a misspelt placeholder name
 * fail to compile.
 */
const placeholder = (name: keyof typeof import("./parts/placeholders")) =>
  lazyComponent<object>(() => import("./parts/placeholders").then((file) => file[name]));

export const moreModule = {
  init() {
    register.tabStack("more", () => import("./screens/MoreTabStackScreen"));
    registerScreenParent(MainStackScreenName.MAIN_PAGE, NavigationTabs.MORE);
    registerScreenParent(NavigationTabs.MORE, MORE_TAB_SCREEN, POLICIES_AND_PERMISSIONS);
    register.headers({ [POLICIES_AND_PERMISSIONS]: headerOf("policies") });
    register.skeletonCard(
      MoreTabNativeCards.PROFILE_MORE_CARD,
      () => import("./cards/ProfileMoreCard"),
      placeholder("DefaultProfileCardSkeleton"),
    );
    register.skeletonCard(
      MENU_MORE_CARD,
      () => import("./cards/MenuMoreCards"),
      placeholder("DefaultMenuMoreCardSkeleton"),
    );
    register.headerButton(HeaderButtonsMap.SETTINGS, () => import("./SettingsButton"));

    // The newest tab set has no More tab, and a guest may have no tabs at all: these open anywhere.
    register.screen(MORE_TAB_SETTINGS, {
      at: ["root", "tabs"],
      // The list pages live in one module, so each loader has to pick its own export, whereas
      // MoreApps hands over its whole module.
      load: () => listPages().then((pages) => pages.MoreTabSettings),
      header: headerOf("settings"),
    });
    register.screen(SharedTabsScreensStackScreenName.POLICIES_AND_PERMISSIONS, {
      at: ["root", "tabs"],
      load: () => listPages().then((pages) => pages.PoliciesAndPermissions),
      header: headerOf("policies"),
    });
    register.screen(NavigationTabs.GUEST_OPTIONS, {
      at: "root",
      load: () => listPages().then((pages) => pages.GuestOptions),
      header: headerOf("guestOptions"),
    });
    register.screen(MYQUARVEL_MORE_APPS_RN, {
      at: ["root", "tabs"],
      load: () => import("./screens/MoreApps"),
      header: headerOf("apps"),
    });

    // Every id in MoreFlowId leads to the same action, which chooses between settings and guest
    // options when it runs. The loader resolves to the function and does not call it.
    for (const flow of Object.values(MoreFlowId))
      register.nativeFlow(flow, () => links().then((file) => file.openSettings));
    register.nativeFlow(NATIVE_FLOW_ID.licenseAgreement, () => links().then((file) => file.openLicense));
  },
};
