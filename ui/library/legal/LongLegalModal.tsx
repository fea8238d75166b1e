import { API_ROUTES, appConfig } from "@quarvel/core/config";
import type { QueryParams } from "@quarvel/core/network";
import { parseHtmlEntities } from "@quarvel/core/utils/pure";
import { QuarvelActionSheet, SheetManager } from "@quarvel/ui/library/sheet";
import { HeaderLegalInModal } from "./HeaderLegalInModal";
import { LegalLoader } from "./LegalLoader";
import { fetchGeneralLongLegal } from "./legalService";
import { PayloadType } from "./legalTexts";
import { RenderLongLegalMessage } from "./RenderLongLegalMessage";
import { translate } from "./texts";

export type LongLegalModalProps = {
  actionSheetId: string;
  /** Say which text it is. */
  queryParams: QueryParams;
  testID?: string;
};

/** Many texts begin with plain words and have a tag only further on. */
const TAG = /<[a-z][^>]*>/i;

const longLegalPath = () => `/${appConfig.microServiceEndpoint}${API_ROUTES.DEVICE_UPGRADE.generalLegal}`;

/** A sheet with a long legal text, loaded when it opens. */
export function LongLegalModal({ actionSheetId, queryParams, testID }: LongLegalModalProps) {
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
          {(payload) =>
            TAG.test(payload) ? (
              <RenderLongLegalMessage type={PayloadType.HTML} payload={payload} />
            ) : (
              // As HTML it would lose its line breaks.
              <RenderLongLegalMessage type={PayloadType.TEXT} payload={parseHtmlEntities(payload)} />
            )
          }
        </LegalLoader>
      </HeaderLegalInModal>
    </QuarvelActionSheet>
  );
}
