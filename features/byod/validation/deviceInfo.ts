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
  /** Where to find the two numbers. */
  imeiHelp?: string | HelpTexts;
  eidHelp?: string | HelpTexts;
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
  /** HTML. */
  content?: string;
}

/** The carrier sends the bare content, or gives it a title of its own. */
export const helpOf = (title: string, help: string | HelpTexts | undefined): HelpTexts | undefined =>
  help ? { title, ...(typeof help === "string" ? { content: help } : help) } : undefined;

export const isImeiScanTextsValid = (info: DeviceInfo): boolean =>
  !!(info.scanDeviceBarcodes && info.scanIMEI && info.alignFrame && info.missingCameraPermissionText);

export const isEIDScanTextsValid = (info: DeviceInfo): boolean =>
  !!(info.scanDeviceBarcodes && info.scanEID && info.alignEIDFrame && info.missingCameraPermissionText);
