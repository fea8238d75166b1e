import {
  type ChosenFile,
  DOCUMENT_UPLOAD_ACTION_SHEET,
  DocumentThumbnail,
  type DocumentType,
  DocumentUploadActionSheet,
} from "@quarvel/ui/library/document-upload";
import { SheetManager } from "@quarvel/ui/library/sheet";
import { showToast, ToastIconType } from "@quarvel/ui/library/toast";
import { useRef, useState } from "react";
import { text } from "./texts";

/** The one file that goes with a case or a reply. The limit is in kilobytes of 1000 bytes; without one no file fits. */
export function useAttachment(limitKb: number | string | undefined) {
  const [chosen, setChosen] = useState<{ file: ChosenFile; type: DocumentType; purpose?: string }>();
  const askedFor = useRef<string>(undefined);
  const limit = Number(limitKb) || 0;

  /** Tells the customer when the file cannot be sent. */
  function checkSize(): boolean {
    if (!chosen || chosen.file.size / 1000 < limit) return true;
    showToast({
      title: text("caseService.tooLargeTitle"),
      text: text("caseService.tooLarge", { megabytes: limit / 1000 }),
      iconType: ToastIconType.ERROR_ALERT_ICON,
    });
    return false;
  }

  return {
    chosen,
    file: chosen?.file.response,
    checkSize,
    /** The purpose stays with the file that is chosen for it. */
    choose(purpose?: string) {
      askedFor.current = purpose;
      void SheetManager.show(DOCUMENT_UPLOAD_ACTION_SHEET);
    },
    take: (file: ChosenFile, type: DocumentType) => setChosen({ file, type, purpose: askedFor.current }),
    remove: () => setChosen(undefined),
  };
}

interface AttachmentProps {
  attachment: ReturnType<typeof useAttachment>;
  disabled: boolean;
}

/** Shows the chosen file, and holds the sheet in which it is chosen. */
export function Attachment({ attachment: { chosen, take, remove }, disabled }: AttachmentProps) {
  return (
    <>
      {chosen && (
        <DocumentThumbnail file={chosen.file} type={chosen.type} onRemove={disabled ? undefined : remove} />
      )}
      <DocumentUploadActionSheet onFileChosen={take} />
    </>
  );
}
