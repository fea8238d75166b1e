/*
 * Joins an action sheet, its header and a loader into one modal that others open through
 * `SheetManager` with the same id. The loader fetches the text for the given query parameters and
 * passes it to `LongLegalText`, which chooses between HTML and plain text.
 */
import { API_ROUTES, appConfig } from "@quarvel/core/config";
import type { QueryParams } from "@quarvel/core/network";
import { QuarvelActionSheet, SheetManager } from "@quarvel/ui/library/sheet";
import { HeaderLegalInModal } from "./HeaderLegalInModal";
import { LegalLoader } from "./LegalLoader";
import { LongLegalText } from "./LongLegalText";
import { fetchGeneralLongLegal } from "./legalService";
import { translate } from "./texts";

export type LongLegalModalProps = {
  actionSheetId: string;
  /** Say which text it is. */
  queryParams: QueryParams;
  testID?: string;
};

/**
 * A function, so that the endpoint is read from the configuration at each load and not once at
 * import.
 */
const longLegalPath = () => `/${appConfig.microServiceEndpoint}${API_ROUTES.DEVICE_UPGRADE.generalLegal}`;

/** A sheet with a long legal text, loaded when it opens. */
export function LongLegalModal({ actionSheetId, queryParams, testID }: LongLegalModalProps) {
  // Serves the close button and the back button alike.
  const close = () => void SheetManager.hide(actionSheetId);
  return (
    <QuarvelActionSheet
      id={actionSheetId}
      testID={testID}
      gestureEnabled
      accessibilityLabel={translate("legal.details")}
    >
      <HeaderLegalInModal hideNotch onDismiss={close} handleBackButton={close}>
        <LegalLoader load={() => fetchGeneralLongLegal(longLegalPath(), queryParams)}>
          {(payload) => <LongLegalText payload={payload} />}
        </LegalLoader>
      </HeaderLegalInModal>
    </QuarvelActionSheet>
  );
}
