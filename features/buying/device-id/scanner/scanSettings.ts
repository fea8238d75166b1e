import type { LinkClick, PageLoad } from "@quarvel/core/analytics";
import { SheetManager } from "@quarvel/ui/library/sheet";
import { IMEI_CODE_LENGTH } from "../deviceIds";

/** The field that a code fills. */
export type ScannedField = "deviceImei" | "deviceEid";

export interface ScanSettings {
  type: ScannedField;
  title: string;
  subtitle: string;
  /** Digits of the wanted code. */
  expectedLength: number;
  analytics: {
    modalPageLoad?: PageLoad;
    systemEventCode?: string;
    enterManuallyLinkClick?: LinkClick;
    closeButtonLinkClick?: LinkClick;
  };
}

/** Before anything was to be scanned. */
export const initialScanProps: ScanSettings = {
  type: "deviceImei",
  title: "",
  subtitle: "",
  expectedLength: IMEI_CODE_LENGTH,
  analytics: {},
};

export const BarcodeSheetId = "BarcodeScannerSheet";

/** Shows the scanner of the screen in front, which has set first what to look for. */
export const openBarcodeScanner = (): Promise<void> => SheetManager.show(BarcodeSheetId);
