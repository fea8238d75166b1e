import {
  FlowCodeValues,
  FriendlyName,
  LineOfBusiness,
  PageFunctionValues,
  PageName,
  PageUrl,
  useReportedWindow,
} from "@quarvel/core/analytics";
import { oneAtATime } from "@quarvel/core/sending";
import { PDFFileNames } from "@quarvel/features/payments/model";
import { createPDF } from "@quarvel/features/payments/openers";
import { HtmlRenderContent } from "@quarvel/ui/library/html";
import { IconTypes, ModalTray } from "@quarvel/ui/library/modal";
import { text } from "./texts";

interface LegalTermsModalTrayProps {
  isVisible: boolean;
  /** HTML */
  content?: string;
  onCancelClick: () => void;
  swipeToCloseModalRequest: () => void;
}

const shareTerms = oneAtATime((html: string) =>
  createPDF({ html, fileName: PDFFileNames.PAYMENT_TERMS_AND_CONDITIONS }),
);

/** A legal text that the customer can take away as a PDF. */
export function LegalTermsModalTray(props: LegalTermsModalTrayProps) {
  const { isVisible, content = "", onCancelClick, swipeToCloseModalRequest } = props;
  useReportedWindow(isVisible ? PAGE_LOAD : undefined);

  return (
    <ModalTray
      isVisible={isVisible}
      title={text("cardOnFile.termsTitle")}
      modalCloseRequest={swipeToCloseModalRequest}
      leftAction={{ iconType: IconTypes.LEFT_ARROW, onPress: onCancelClick }}
      rightAction={{ iconType: IconTypes.SHARE, onPress: () => shareTerms(content) }}
    >
      <HtmlRenderContent htmlText={content} />
    </ModalTray>
  );
}

const PAGE_LOAD = {
  friendlyPageName: FriendlyName[PageName.CARD_ON_FILE_TNC_MODAL],
  locationUrl: PageUrl[PageName.CARD_ON_FILE_TNC_MODAL],
  pageFunction: PageFunctionValues.SERVICE,
  lineOfBusiness: LineOfBusiness.GENERAL,
  flowCode: FlowCodeValues.PMT,
};
