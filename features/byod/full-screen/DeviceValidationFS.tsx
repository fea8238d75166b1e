/*
 * Loads the texts of the phone page, then shows a form with an IMEI field, an EID field and a
 * button that leads on. The outer component owns the query and the inner one gets finished info.
 * Typed and scanned codes end in the same two field objects from useDeviceValidation, which also
 * supplies the recognised phone and whether the form is incomplete. Both fields share one help
 * sheet, whose content is the form's only local state.
 */
import { type PageLoad, reportedSheet } from "@quarvel/core/analytics";
import { BarcodeScannerSheet, DeviceIdField, ValidationBadgeFS } from "@quarvel/features/buying/device-id";
import { PromoText } from "@quarvel/features/buying/pieces";
import type { ScreenProps } from "@quarvel/frame/navigation/screens";
import { Fetched, Page, reportClick, usePageLoad } from "@quarvel/frame/pages/plain-page";
import { Button } from "@quarvel/ui/design-system/button";
import { IconSize, Space } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { Sheet, Words } from "@quarvel/ui/page-pieces";
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { useGetByodDeviceInfoQuery } from "../state";
import { bringYourDeviceTestIds as ids } from "../testIds";
import { text } from "../texts";
import {
  type DeviceInfo,
  type HelpTexts,
  helpOf,
  isEIDScanTextsValid,
  isImeiScanTextsValid,
} from "../validation/deviceInfo";
import { useDeviceValidation } from "../validation/useDeviceValidation";
import { useIdScanner } from "../validation/useIdScanner";

type ValidationScreen = Pick<ScreenProps<"ByodValidationFS">, "route">;

/** Asks which phone the customer brings. */
export function DeviceValidationFS({ route }: ValidationScreen) {
  // isFetching is true for a repeated request as well as the first, so a retry is handed on as
  // loading too.
  const { data, isFetching, isError, refetch } = useGetByodDeviceInfoQuery();
  return (
    <Fetched
      fetching={{ data, isLoading: isFetching, hasError: isError, retry: () => void refetch() }}
      errorTitle={text("byod.phoneNotLoaded")}
    >
      {(info) => <ValidationForm info={info} route={route} />}
    </Fetched>
  );
}

/**
 * Separate from the query because its hooks need the info as an argument, and hooks may not be
 * called inside the render callback above.
 */
function ValidationForm({ info, route }: ValidationScreen & { info: DeviceInfo }) {
  const { imei, eid, phone, eidHint, isIncomplete, next } = useDeviceValidation(info, route.params);
  const scanner = useIdScanner(info);
  // Undefined means that the help sheet is closed. The page load report travels with the texts, so
  // the sheet knows what to report for the help it shows; only the EID's help sets one here.
  const [help, setHelp] = useState<HelpTexts & { pageLoad?: PageLoad }>();
  // Either help may come out empty. Its field then gets no tooltip handler, so the sheet can't be
  // opened without texts.
  const imeiHelp = helpOf(text("byod.imei"), info.imeiHelp);
  const eidHelp = helpOf(text("byod.eid"), info.eidHelp);
  usePageLoad(info.analytics?.pageLoad);

  function explainEid() {
    // The empty object keeps the destructuring from throwing where the info has no analytics; both
    // names are then undefined.
    const { linkClick, pageLoad } = info.analytics?.eidHelp ?? {};
    reportClick(linkClick);
    // eidHelp is there whenever this runs, because the field gets this handler only if it is. The
    // spread makes a new object and leaves the shared texts unchanged.
    setHelp({ ...eidHelp, pageLoad });
  }

  // Labels use ||, so an empty text from the info falls back to the local one just as a missing
  // one does. Each scan button depends on its own check of the info, so one may show without the
  // other. A scanned code goes through the field's change: "deviceImei" fills the IMEI, and
  // whatever else comes fills the EID. The sheet has no flag of its own: setting help opens it,
  // and clearing help closes it.
  return (
    <Page
      footer={
        <Button
          testID={ids.DeviceValidationNextButton}
          label={info.nextButton || text("byod.next")}
          isIncomplete={isIncomplete}
          onPress={next}
        />
      }
    >
      <View testID={ids.DeviceValidation} style={styles.words}>
        <Words isTitle styleName="headingXlBold" text={info.title || text("byod.phoneTitle")} />
        <PromoText htmlContent={info.instructions} />
      </View>

      <View style={styles.field}>
        <DeviceIdField
          id={imei}
          label={info.imeiInputText || text("byod.imei")}
          testID={ids.ImeiValidationInput}
          onPressToolTip={imeiHelp && (() => setHelp(imeiHelp))}
        />
        {isImeiScanTextsValid(info) && (
          <ScanButton
            label={text("byod.scanImei")}
            testID={ids.ScanImeiBarcodeButton}
            onPress={scanner.scanImei}
          />
        )}
      </View>

      <View style={styles.field}>
        <DeviceIdField
          id={eid}
          label={info.eidInputText || text("byod.eid")}
          testID={ids.EidValidationInput}
          onPressToolTip={eidHelp && explainEid}
        />
        <Words styleName="bodySmRegular" color="textBody" text={eidHint} />
        {isEIDScanTextsValid(info) && (
          <ScanButton
            label={text("byod.scanEid")}
            testID={ids.ScanEidBarcodeButton}
            onPress={scanner.scanEid}
          />
        )}
      </View>

      {phone && (
        <ValidationBadgeFS
          validationState={phone.validationState}
          title={phone.deviceFriendlyName}
          subtitle={text("byod.works")}
        />
      )}

      <Sheet isVisible={!!help} headerText={help?.title} {...reportedSheet(help, () => setHelp(undefined))}>
        <PromoText htmlContent={help?.content} containerStyle={styles.help} />
      </Sheet>
      <BarcodeScannerSheet
        {...scanner.settings}
        onScanned={(field, code) => (field === "deviceImei" ? imei : eid).change(code)}
      />
    </Page>
  );
}

interface ScanButtonProps {
  label: string;
  testID: string;
  onPress: () => void;
}

/**
 * The styles are a const declared further down. That works because they are read when the button
 * renders, after the whole module has run.
 */
const ScanButton = ({ label, testID, onPress }: ScanButtonProps) => (
  <Button
    size="small"
    variant="frameless"
    icon={<MyQuarvelIcons.Camera size={IconSize._MD} colorKey="iconLink" />}
    label={label}
    testID={testID}
    style={styles.scan}
    onPress={onPress}
  />
);

const styles = StyleSheet.create({
  words: { gap: Space.xs },
  field: { gap: Space._2Xs },
  // Its icon stands where the field begins.
  scan: { alignSelf: "flex-start", marginLeft: -Space.lg },
  help: { paddingBottom: Space.lg },
});
