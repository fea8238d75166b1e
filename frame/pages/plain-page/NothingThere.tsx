import { NativeUrl } from "@quarvel/core/types";
import { urlNavigationHandler } from "@quarvel/frame/navigation/url-handler";
import { Button } from "@quarvel/ui/design-system/button";
import type { PictogramName } from "@quarvel/ui/icons/ds";
import { Notice } from "@quarvel/ui/page-pieces";
import { text } from "./texts";

interface NothingThereProps {
  pictogram: PictogramName;
  title: string;
  description: string;
  /** Leads home when left out. */
  wayOn?: { label: string; url: NativeUrl };
}

/** Fills a page for whoever lacks what it is about, and came by a link: another try would change nothing. */
export function NothingThere({ wayOn, ...words }: NothingThereProps) {
  const { label, url } = wayOn ?? { label: text("plainPage.home"), url: NativeUrl.ACCOUNT_OVERVIEW };
  return (
    <Notice isCentred {...words}>
      <Button variant="secondary" label={label} onPress={() => urlNavigationHandler.navigateToURL(url)} />
    </Notice>
  );
}
