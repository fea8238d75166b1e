import { useCachedWbbFeed } from "@quarvel/features/wbb/feed";
import { Page } from "@quarvel/frame/pages/plain-page";
import { Words } from "@quarvel/ui/page-pieces";

export function WbbCheckout() {
  const title = useCachedWbbFeed(({ labels }) => labels?.checkout?.pageTitle);
  return (
    <Page>
      <Words isTitle styleName="headingXlBold" text={title} />
    </Page>
  );
}
