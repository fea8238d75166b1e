/*
 * Sets up what server-built pages need before they can open: section and sub-section templates,
 * the two built-in card actions, and the query API in the store. It then follows the login state
 * and empties the API's cache when a customer logs in. Call init on the exported instance first;
 * destroy only ends the login subscription.
 */
import { logger } from "@quarvel/core/logger";
import { getScopedDispatch, registerQueryService } from "@quarvel/core/store";
import { SubSectionLayoutType } from "@quarvel/core/types";
import { loginModule } from "@quarvel/frame/login/module";
import { LoginState } from "@quarvel/frame/login/types";
import { lazyCard } from "@quarvel/frame/pages/card-factory/factory";
import { refetchCard, setAccountInFocus } from "@quarvel/frame/pages/page-builder/actions";
import { pageBuilderApi } from "@quarvel/frame/pages/page-builder/api";
import {
  ActionRegistry,
  CardActionType,
  SectionLayoutType,
  templateRegistry,
} from "@quarvel/frame/pages/page-builder/registry";
import type { Subscription } from "rxjs";

// Both come with the first page that is opened.
const RibbonContainer = lazyCard(async () => {
  // The import runs on demand, which keeps the ribbon out of start-up. The component is a named
  // export, so it is handed over as default.
  const { RibbonContainer } = await import("@quarvel/ui/design-system/ribbon");
  return { default: RibbonContainer };
});
const SubSection = lazyCard(async () => {
  const { SubSection } = await import("@quarvel/frame/pages/page-builder/page");
  return { default: SubSection };
});

/** What every page can be built of before any feature adds to it. */
class RegistryModule {
  init(): void {
    this.initSections();
    this.initSectionElements();
    ActionRegistry.register(CardActionType.SET_ACCOUNT_IN_FOCUS, setAccountInFocus);
    ActionRegistry.register(CardActionType.REFRESH_CARD, refetchCard);
  }

  private initSections(): void {
    // Called below without its object, so registerSection must not rely on this.
    const { registerSection } = templateRegistry;
    const { COLOR, SINGLE_CARD_WITH_NO_SPACING, GRADIENT, IMAGE, VIDEO } = SectionLayoutType;
    registerSection(COLOR, RibbonContainer);
    registerSection(SINGLE_CARD_WITH_NO_SPACING, RibbonContainer, { type: "none" });
    // These layouts share one container and need no fixed props, unlike the one above.
    for (const layout of [GRADIENT, IMAGE, VIDEO]) registerSection(layout, RibbonContainer);
  }

  private initSectionElements(): void {
    const { DEFAULT, VERTICAL, GRID } = SubSectionLayoutType;
    // The third argument holds props fixed at registration: the default stacks its cards
    // vertically, the grid uses two columns.
    templateRegistry.registerSubSection(DEFAULT, SubSection, { layout: VERTICAL });
    templateRegistry.registerSubSection(GRID, SubSection, { layout: GRID, columns: 2 });
  }
}

const registryModule = new RegistryModule();

/** Starts the pages that come whole from the server, and keeps a guest's from the customer. */
class PageBuilderModule {
  private subscription?: Subscription;
  private wasLoggedIn = false;

  /**
   * The order matters: a login state emitted during subscribe can lead straight to clear, which
   * needs the API's reducer to be in the store.
   */
  init(): void {
    registryModule.init();
    this.registerReducerAndMiddleware();
    this.subscription = loginModule.loginState$.subscribe((state) => this.handleLoginStateChange(state));
  }

  registerReducerAndMiddleware(): void {
    logger.debug(`register ${pageBuilderApi.reducerPath} reducer and middleware`);
    registerQueryService(pageBuilderApi);
  }

  /**
   * Only the step into LOGGED_IN clears. LOGGED_IN twice in a row clears once; with another state
   * in between, it clears again. wasLoggedIn starts false, so the first login after start-up
   * clears too.
   */
  handleLoginStateChange(state: LoginState): void {
    const isLoggedIn = state === LoginState.LOGGED_IN;
    // A guest's pages are not the customer's. A session that is renewed leaves the open pages alone.
    if (isLoggedIn && !this.wasLoggedIn) this.clear();
    this.wasLoggedIn = isLoggedIn;
  }

  /**
   * Drops everything the page API has cached, not just a single page.
   */
  clear(): void {
    getScopedDispatch()(pageBuilderApi.util.resetApiState());
  }

  /**
   * Does nothing before init. Registered templates, actions and the reducer stay in place.
   */
  destroy(): void {
    this.subscription?.unsubscribe();
  }
}

export const pageBuilderModule = new PageBuilderModule();
