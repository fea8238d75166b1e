/*
 * Opens the barcode scanner for either of a phone's two numbers. Each press asks for the camera,
 * reports the click, stores the settings for the wanted number and then opens the scanner. The
 * caller gets those settings back as state, beside one handler for each number.
 */
import {
  askForCamera,
  EID_CODE_LENGTH,
  IMEI_CODE_LENGTH,
  initialScanProps,
  openBarcodeScanner,
  type ScannedField,
  type ScanSettings,
} from "@quarvel/features/buying/device-id";
import { reportClick } from "@quarvel/frame/pages/plain-page";
import { useState } from "react";
import type { DeviceInfo } from "./deviceInfo";

/** What the scanner looks for, and the presses that open it. */
export function useIdScanner(info: DeviceInfo) {
  const [settings, setSettings] = useState(initialScanProps);

  // Called while drawing, it only builds the handler; nothing is asked or opened until the press.
  function scanning(wanted: ScannedField) {
    return async () => {
      const { missingCameraPermissionText: why } = info;
      // A missing text or a refused camera ends the press here, before a click is reported or
      // settings change.
      if (!why || !(await askForCamera(why))) return;
      reportClick(
        wanted === "deviceImei"
          ? info.analytics?.imeiScan?.scanImeiLinkClick
          : info.analytics?.eidScan?.scanEidLinkClick,
      );
      setSettings(settingsFor(wanted, info));
      await openBarcodeScanner();
    };
  }

  return { settings, scanImei: scanning("deviceImei"), scanEid: scanning("deviceEid") };
}

/**
 * Picks texts, length and analytics by the one type, so they cannot mix the two numbers. Missing
 * titles become empty strings.
 */
function settingsFor(type: ScannedField, info: DeviceInfo): ScanSettings {
  const { imeiScan, eidScan, systemEvents } = info.analytics ?? {};
  const isImei = type === "deviceImei";
  const scan = isImei ? imeiScan : eidScan;
  return {
    type,
    title: (isImei ? info.scanIMEI : info.scanEID) ?? "",
    subtitle: (isImei ? info.alignFrame : info.alignEIDFrame) ?? "",
    expectedLength: isImei ? IMEI_CODE_LENGTH : EID_CODE_LENGTH,
    analytics: {
      modalPageLoad: scan?.pageLoad,
      systemEventCode: (isImei ? systemEvents?.imei : systemEvents?.eid)?.eventCode,
      enterManuallyLinkClick: scan?.enterManuallyLinkClick,
      closeButtonLinkClick: scan?.closeScanLinkClick,
    },
  };
}
