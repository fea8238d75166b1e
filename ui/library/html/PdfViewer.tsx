/*
 * Shows one document in a full-screen modal, or a message in its place, with a share button below.
 * The props settle a single address, uri, on which the rest depends: without it there is neither
 * document nor button, and the text says that it is missing. If PdfView reports an error,
 * hasFailed swaps the document for another text, while the button stays, as it asks for uri alone.
 */
import { logger } from "@quarvel/core/logger";
import { NotWritten } from "@quarvel/platform/own-files";
import { PdfView } from "@quarvel/platform/pdf";
import { share } from "@quarvel/platform/share";
import { Modal, ModalHeader } from "@quarvel/ui/design-system/modal";
import { MyQuarvelPictograms } from "@quarvel/ui/icons/ds";
import { ButtonWithStyle } from "@quarvel/ui/library/buttons/styled";
import { sayNotShared } from "@quarvel/ui/library/other-apps";
import { TextWithStyle } from "@quarvel/ui/library/text";
import { Spacing, useColors } from "@quarvel/ui/theme";
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { translate } from "./texts";

type PdfViewerProps = {
  title?: string;
  /** The document's name when it is shared or saved. */
  pdfTitle?: string;
  isVisible: boolean;
  /** A data address, or where the document lies. */
  pdfSource?: string;
  /** The document in base64. It is taken first: phones open a data address of no other type than a PDF's. */
  pdfRawSource?: string;
  handleModalClose: () => void;
};

/** A document across the whole screen, to read and to take along. */
export function PdfViewer({
  title = "",
  pdfTitle,
  isVisible,
  pdfSource,
  pdfRawSource,
  handleModalClose,
}: PdfViewerProps) {
  const { MEDIUM_EMPHASIS } = useColors();
  const [hasFailed, setHasFailed] = useState(false);
  // Whitespace is taken out, so base64 broken into lines becomes one unbroken address. An empty
  // pdfRawSource counts as none, and pdfSource is used.
  const uri = pdfRawSource ? `data:application/pdf;base64,${pdfRawSource.replace(/\s/g, "")}` : pdfSource;

  const shareDocument = () => {
    // An ending already in the name, in capitals or not, is cut before .pdf is added: "Bill.PDF"
    // becomes "Bill.pdf", not "Bill.PDF.pdf". Empty titles are passed over, down to "document".
    const fileName = `${(pdfTitle || title || "document").replace(/\.pdf$/i, "")}.pdf`;
    share({ title: pdfTitle || title, url: uri, fileName }).catch((error) => {
      // Any rejection is logged, without the error itself; only NotWritten also leads to
      // sayNotShared.
      logger.error("PdfViewer: document not shared");
      if (error instanceof NotWritten) void sayNotShared();
    });
  };

  return (
    <Modal variation="fullScreen" visible={isVisible} onClose={handleModalClose}>
      <ModalHeader title={title} headerNumberOfLines={1} onClose={handleModalClose} />
      {uri && !hasFailed ? (
        <PdfView
          uri={uri}
          accessibilityLabel={pdfTitle || title}
          onError={() => {
            // The reason may quote the document.
            logger.error("PdfViewer: document not shown");
            setHasFailed(true);
          }}
          style={styles.document}
        />
      ) : (
        <View style={styles.missing}>
          <MyQuarvelPictograms.Bill size={Spacing["5XL"]} />
          <TextWithStyle
            text={translate(uri ? "pdfViewer.notShown" : "pdfViewer.missing")}
            styleName="bodyRegular"
            customStyle={[styles.message, { color: MEDIUM_EMPHASIS }]}
          />
        </View>
      )}
      {!!uri && (
        <ButtonWithStyle
          variant="btnDefSecondary"
          text={translate("pdfViewer.share")}
          onPress={shareDocument}
        />
      )}
    </Modal>
  );
}

const styles = StyleSheet.create({
  document: { flex: 1, marginVertical: Spacing.M },
  missing: { flex: 1, alignItems: "center", justifyContent: "center", gap: Spacing.M },
  message: { textAlign: "center" },
});
