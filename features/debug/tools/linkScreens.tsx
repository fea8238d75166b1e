import { appConfig } from "@quarvel/core/config";
import { mobileConfigManager } from "@quarvel/core/mobile-config";
import { addDeferredToUrl } from "@quarvel/core/utils/urls";
import { ButtonRow, TextInputRow, ToolPage } from "@quarvel/features/debug/rows";
import { externalLink } from "@quarvel/frame/navigation/deep-links";
import { Row, Rows } from "@quarvel/ui/page-pieces";
import { useState } from "react";

const deepLinkTo = (actionType: string) =>
  `${appConfig.brenlowBaseUrl}/acctmgmt/deeplink?action=${actionType}`;

/** The deep links that the mobile configuration knows; a press follows one as if it came from outside. */
export function DeepLinkListScreen() {
  const links = mobileConfigManager.getConfigValue("deepLinkList") ?? [];
  return (
    <ToolPage>
      <Rows>
        {links.map(({ actionType, url }) => (
          <Row
            key={actionType}
            title={actionType}
            description={url}
            onPress={() => void externalLink.open(deepLinkTo(actionType))}
          />
        ))}
      </Rows>
    </ToolPage>
  );
}

/** Follows a link as if it had waited for the app to be installed. */
export function DeferredLinkScreen() {
  const [url, setUrl] = useState(deepLinkTo("Offers"));
  return (
    <ToolPage>
      <TextInputRow title="Link" value={url} onChange={setUrl} />
      <ButtonRow
        title="Open as a deferred link"
        onPress={() => void externalLink.open(addDeferredToUrl(url.trim(), true))}
      />
    </ToolPage>
  );
}
