import { sessionValue } from "@quarvel/core/session";
import type { ServiceResult } from "@quarvel/core/utils/pure";
import { prepareRootScreen, rootNavigation } from "@quarvel/frame/navigation/root";
import type { ScreenName } from "@quarvel/frame/navigation/screens";

interface PageToLoad<Data> {
  /** `isWanted` tells whether the page will still open: what belongs to it alone need not be kept otherwise. */
  load: (isWanted: () => boolean) => Promise<ServiceResult<Data>>;
  open: (data: Data) => unknown;
  onFailed?: (error: Error) => unknown;
  /** For the pressed button. */
  onLoading?: (isLoading: boolean) => void;
  /** Its code comes meanwhile. */
  screen?: ScreenName;
  /** A link may ask before the main page stands: that the screen has changed since does not keep its page away. */
  isFromAnywhere?: boolean;
}

const lastAsked = sessionValue<object | undefined>(() => undefined);

/**
 * For a page that opens with its data. It does not open over another one to which the customer has gone meanwhile, nor
 * after a later press, whose page takes its place. Tells whether it opened.
 */
export async function openWhenLoaded<Data>(page: PageToLoad<Data>): Promise<boolean> {
  const opener = rootNavigation.getCurrentRouteKey();
  lastAsked.value = page;
  const isWanted = () =>
    lastAsked.value === page && (page.isFromAnywhere || rootNavigation.getCurrentRouteKey() === opener);

  if (page.screen) prepareRootScreen(page.screen);
  page.onLoading?.(true);
  const [error, data] = await page.load(isWanted);
  page.onLoading?.(false);
  if (!isWanted()) return false;
  if (error) {
    page.onFailed?.(error);
    return false;
  }
  page.open(data as Data);
  return true;
}

/** For a link from outside: what was asked for before it no longer opens, also where its own page has nothing to load. */
export function forgetPageToLoad(): void {
  lastAsked.value = undefined;
}
