import { useTolerantWbbFeed } from "@quarvel/features/wbb/feed";
import { Page } from "@quarvel/frame/pages/plain-page";
import { Words } from "@quarvel/ui/page-pieces";

export function WbbConfirmation() {
  const header = useTolerantWbbFeed()?.labels?.confirmationOrderDetails?.header;
  return (
    <Page>
      <Words isTitle styleName="headingXlBold" text={header} />
    </Page>
  );
}
