/*
 * Puts the identifier fields, the verdict badges and the barcode scanner on screen as two scenes.
 * The first fills in three fields, each with its own `useDeviceId`, so that their checks run apart
 * from each other. The second renders the sheet and only then opens it.
 */
import { renderInApp, type Scenes } from "@quarvel/testing/screens";
import { Space, useColors } from "@quarvel/ui/design-system/tokens";
import { View } from "react-native";
import {
  BarcodeScannerSheet,
  DeviceIdField,
  EID,
  IMEI,
  initialScanProps,
  openBarcodeScanner,
  useDeviceId,
  ValidationBadgeFS,
  validateDeviceImei,
} from ".";

const nothing = () => {};

function Fields() {
  const backgroundColor = useColors("uiRibbonBackgroundWhite");
  const phone = useDeviceId({ kind: IMEI, check: validateDeviceImei });
  const blocked = useDeviceId({ kind: IMEI, check: validateDeviceImei });
  const eid = useDeviceId({ kind: EID, check: validateDeviceImei });
  return (
    <View style={{ gap: Space.md, padding: Space.lg, backgroundColor }}>
      <DeviceIdField id={phone} label="IMEI" onPressToolTip={nothing} />
      <DeviceIdField id={blocked} label="IMEI of a blocked phone" />
      <DeviceIdField id={eid} label="EID" />
      <ValidationBadgeFS validationState="VALID" title="Lumo 11" subtitle="Works on our network" />
      <ValidationBadgeFS validationState="INVALID" title="This phone can't be used" />
    </View>
  );
}

export default {
  async fields() {
    const app = await renderInApp(<Fields />);
    // Needs the exact label, since "IMEI" is also the beginning of "IMEI of a blocked phone".
    await app.getByLabelText("IMEI", { exact: true }).fill("004402110000019");
    await app.getByLabelText("IMEI of a blocked phone").fill("004402110000043");
    // These are 16 of the 32 digits, so the field stays unfinished and the check given to it isn't
    // called.
    await app.getByLabelText("EID").fill("8900100000000000");
  },
  async scanner() {
    const settings = { title: "Scan the IMEI", subtitle: "Align the barcode in the frame." };
    await renderInApp(<BarcodeScannerSheet {...initialScanProps} {...settings} onScanned={nothing} />);
    await openBarcodeScanner();
  },
} satisfies Scenes;
