import type { LinkClick, PageLoad } from "@quarvel/core/analytics";
import type { ValidationTexts } from "@quarvel/features/buying/device-id";

interface ScanAnalytics {
  pageLoad?: PageLoad;
  enterManuallyLinkClick?: LinkClick;
  closeScanLinkClick?: LinkClick;
}

/** What the page that asks for the phone says. */
export interface DeviceInfo extends ValidationTexts {
  title?: string;
  /** HTML. */
  instructions?: string;
  nextButton?: string;
  imeiInputText?: string;
  eidInputText?: string;
  scanDeviceBarcodes?: string;
  scanIMEI?: string;
  alignFrame?: string;
  scanEID?: string;
  alignEIDFrame?: string;
  /** Without it nothing can be scanned. */
  missingCameraPermissionText?: string;
  tryAgain?: string;
  /** Where to find the two numbers; HTML. */
  imeiHelp?: HelpTexts;
  eidHelp?: HelpTexts;
  analytics?: {
    pageLoad?: PageLoad;
    imeiScan?: ScanAnalytics & { scanImeiLinkClick?: LinkClick };
    eidScan?: ScanAnalytics & { scanEidLinkClick?: LinkClick };
    systemEvents?: { imei?: { eventCode?: string }; eid?: { eventCode?: string } };
    nextButton?: LinkClick;
    eidHelp?: { linkClick?: LinkClick; pageLoad?: PageLoad };
  };
}

export interface HelpTexts {
  title?: string;
  content?: string;
}

export const isImeiScanTextsValid = (info: DeviceInfo): boolean =>
  !!(info.scanDeviceBarcodes && info.scanIMEI && info.alignFrame && info.missingCameraPermissionText);

export const isEIDScanTextsValid = (info: DeviceInfo): boolean =>
  !!(info.scanDeviceBarcodes && info.scanEID && info.alignEIDFrame && info.missingCameraPermissionText);
