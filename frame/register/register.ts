import { logger } from "@quarvel/core/logger";
import { loginModule } from "@quarvel/frame/login/module";
import type { LoginStep } from "@quarvel/frame/login/types";
import {
  type HeaderBuilder,
  type HeaderButtonOptions,
  type HeaderButtonsMap,
  registerHeaderButton,
  registerScreenOptions,
} from "@quarvel/frame/navigation/headers/registry";
import { type NativeFlowConsumer, nativeFlowNavigationHandler } from "@quarvel/frame/navigation/native-flow";
import { registerRootScreens, registerScreenParent, rootNavigation } from "@quarvel/frame/navigation/root";
import { type Load, lazyComponent, loaded } from "@quarvel/frame/navigation/screen-registry";
import {
  type ParamsOf,
  type ScreenName,
  type ScreenProps,
  type ScreenWithoutParams,
  screenFromServer,
} from "@quarvel/frame/navigation/screens";
import {
  registerTabSharedScreens,
  registerZidaruduTabSharedScreens,
} from "@quarvel/frame/navigation/shared-screens";
import {
  registerTabStack,
  type TabStackName,
  type TabStackProps,
} from "@quarvel/frame/navigation/tab-stacks";
import { type UrlNavigationConsumer, urlNavigationHandler } from "@quarvel/frame/navigation/url-handler";
import { cardFactory, lazyCard } from "@quarvel/frame/pages/card-factory/factory";
import { type AnyComponent, templateRegistry } from "@quarvel/frame/pages/page-builder/registry";
import { registerLineChooser } from "@quarvel/frame/pages/subject";
import { webService } from "@quarvel/frame/web/service";
import type { WebMessageConsumer } from "@quarvel/frame/web/types";
import { type ComponentType, createElement } from "react";
import { atSignIn, loadDuringSignIn } from "./atSignIn";
import { addOverlay } from "./overlays";

const PLACES = {
  /** Over the main page, without the bottom tabs. */
  root: registerRootScreens,
  /** Inside whichever tab the customer is in. */
  tabs: registerTabSharedScreens,
  /** The same, in the newest tab set alone. */
  newestTabs: registerZidaruduTabSharedScreens,
};
type Place = keyof typeof PLACES;

interface ScreenRegistration<Name extends ScreenName> {
  at: Place | Place[];
  load: Load<ComponentType<ScreenProps<Name>>>;
  header?: HeaderBuilder<Name>;
  /** The screens of the stack that this one draws, so that they can be opened before it was ever shown. */
  holds?: ScreenName[];
  /**
   * The line that an open page is about. Opened for another one, the page begins beside it instead of taking it over.
   * Without an answer it is the page that was open last.
   */
  belongsTo?: (params: ParamsOf<Name>) => string | undefined;
  /** What it has whoever opens it, such as `addHeaderHeightPadding` under a transparent header. */
  initialParams?: object;
}

/** A function that fetches its code when it is called. */
const later =
  <Args extends unknown[], Answer>(load: Load<(...args: Args) => Answer>) =>
  async (...args: Args): Promise<Awaited<Answer>> =>
    await (await loaded(load))(...args);

const cardOf = (load: Load<AnyComponent>) => lazyCard(async () => ({ default: await loaded(load) }));

/** What a feature's `module.ts` tells the app: names, and how to fetch the code behind them when it is needed. */
export const register = {
  screen<Name extends ScreenName>(
    name: Name,
    { at, load, header, holds = [], belongsTo, initialParams }: ScreenRegistration<NoInfer<Name>>,
  ): void {
    const getId = belongsTo && (({ params }: { params: ParamsOf<Name> }) => belongsTo(params));
    const entry = { name, getComponent: () => loaded(load), getId, initialParams };
    for (const place of [at].flat()) PLACES[place](entry);
    // A stack's own screens bring their headers.
    const options = header ?? (holds.length > 0 && (() => ({ headerShown: false })));
    if (options) registerScreenOptions({ [name]: options });
    registerScreenParent(name, ...holds);
  },

  /** Headers of screens that somebody else registers or draws. */
  headers: registerScreenOptions,

  /** `firstCards` are what its page nearly always begins with: their code comes with the tab's. */
  tabStack(name: TabStackName, load: Load<ComponentType<TabStackProps>>, firstCards: string[] = []): void {
    registerTabStack(name, async () => {
      const stack = await load();
      // Not waited for: the page asks for its data meanwhile.
      void templateRegistry.prepareCards(firstCards);
      for (const card of firstCards) void cardFactory.prepareCard(card);
      return stack;
    });
  },

  /** A card of the skeleton pages. It gets the card's record as its properties. */
  skeletonCard(
    name: string,
    load: Load<AnyComponent>,
    Placeholder?: ComponentType,
    { choosesLine = false } = {},
  ): void {
    if (choosesLine) registerLineChooser(name);
    cardFactory.registerCardGenerator(name, { generateCard: cardOf(load), generateSkeleton: Placeholder });
  },

  /** Stands in the place of each card of a page that does not load. */
  pageErrorCard(pageName: string, load: Load<ComponentType<{ refetch?: () => void }>>): void {
    const ErrorCard = lazyComponent(load);
    cardFactory.registerPageErrorCard(pageName, (refetch) => createElement(ErrorCard, { refetch }));
  },

  /** A card of the page builder. It gets the fields of its data as its properties. */
  pageBuilderCard(name: string, load: Load<AnyComponent>, Placeholder?: ComponentType<{ height?: number }>) {
    templateRegistry.registerCard(name, cardOf(load), undefined, Placeholder);
  },

  headerButton(key: HeaderButtonsMap, load: Load<ComponentType<HeaderButtonOptions>>): void {
    registerHeaderButton(key, lazyComponent(load));
  },

  nativeUrl(url: string, load: Load<UrlNavigationConsumer["onUrlNavigate"]>): void {
    urlNavigationHandler.registerUrlNavigationConsumer({ onUrlNavigate: later(load) }, url);
  },

  /** A native URL that does nothing but open a screen. */
  screenLink(url: string, routeName: ScreenWithoutParams): void {
    const onUrlNavigate = () => rootNavigation.navigate(screenFromServer(routeName));
    const resolveTarget = () => ({ routeName });
    urlNavigationHandler.registerUrlNavigationConsumer({ onUrlNavigate, resolveTarget }, url);
  },

  nativeFlow(id: string, load: Load<NativeFlowConsumer["onNavigate"]>): void {
    nativeFlowNavigationHandler.registerNavigationConsumer({ onNavigate: later(load) }, id);
  },

  /** Without a function name it takes what no other consumer takes of the module. */
  webMessage(module: string, load: Load<WebMessageConsumer["onWebMessage"]>, functionName?: string): void {
    const onWebMessage: WebMessageConsumer["onWebMessage"] = (...args) =>
      later(load)(...args).catch((error) => logger.error(`A web message of ${module} failed`, error));
    webService.webViewMessages.registerWebMessageConsumer({ onWebMessage }, module, functionName);
  },

  /** A window that any screen may ask for; loaded once the first screen shows. */
  overlay: addOverlay,

  /** Runs at each sign-in, and nobody waits for it. */
  atSignIn,

  /** Runs inside each sign-in, which waits for it. */
  loginStep(load: Load<LoginStep>): void {
    loadDuringSignIn(load);
    loginModule.addLoginStep(later(load));
  },
};
