/*
 * Takes the IMEI and EID of the customer's phone, typed or scanned, and goes on once they will do.
 * The outer component fetches the page's words and settings, and the form inside it is mounted
 * with them in hand. useDeviceValidation holds both numbers and the step to the next page, while
 * useIdScanner holds the settings of the one scanner sheet that serves both fields. A scanned code
 * enters through the same change function as a typed one, so both are treated alike.
 */
import type { ByodDeviceDetails } from "@quarvel/features/buying/choice";
import {
  BarcodeScannerSheet,
  EID_CODE_LENGTH,
  IMEI_MASK,
  type useDeviceId,
} from "@quarvel/features/buying/device-id";
import type { ScreenProps } from "@quarvel/frame/navigation/screens";
import { Fetched, Page, usePageLoad } from "@quarvel/frame/pages/plain-page";
import { Button } from "@quarvel/ui/design-system/button";
import { ButtonWithIcon } from "@quarvel/ui/library/buttons/analytics";
import { HtmlRenderContent } from "@quarvel/ui/library/html";
import { ValidationState } from "@quarvel/ui/library/inputs/form";
import { TextInputView } from "@quarvel/ui/library/inputs/text";
import { TextWithStyle } from "@quarvel/ui/library/text";
import { ButtonType, Spacing, useColors } from "@quarvel/ui/theme";
import { StyleSheet, View } from "react-native";
import { useGetByodDeviceInfoQuery } from "../state";
import { bringYourDeviceTestIds as ids } from "../testIds";
import { text } from "../texts";
import { type DeviceInfo, isEIDScanTextsValid, isImeiScanTextsValid } from "../validation/deviceInfo";
import { useDeviceValidation } from "../validation/useDeviceValidation";
import { useIdScanner } from "../validation/useIdScanner";

type ValidationScreen = Pick<ScreenProps<"ByodValidation">, "route">;

/** Asks which phone the customer brings, in the older kit. */
export function ByodValidation({ route }: ValidationScreen) {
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
 * A component of its own because its hooks need info, which is there only after the fetch has
 * succeeded.
 */
function ValidationForm({ info, route }: ValidationScreen & { info: DeviceInfo }) {
  const { HIGH_EMPHASIS } = useColors();
  // Both ids have the shape that IdInput expects, with value, state, details, change and clear.
  // isIncomplete and next go straight to the button in the footer.
  const { imei, eid, eidHint, isIncomplete, next } = useDeviceValidation(info, route.params);
  // One scanner for two fields: scanImei and scanEid start it, and onScanned below is told by its
  // field name where the code belongs. Whatever is not "deviceImei" lands in the EID, so a third
  // field would need a case of its own.
  const scanner = useIdScanner(info);
  usePageLoad(info.analytics?.pageLoad);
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
      <View testID={ids.DeviceValidation}>
        <TextWithStyle
          accessibilityRole="header"
          styleName="headingXlBold"
          text={info.title || text("byod.phoneTitle")}
          customStyle={{ color: HIGH_EMPHASIS }}
        />
        <HtmlRenderContent htmlText={info.instructions} />
      </View>
      <View style={styles.field}>
        <IdInput
          id={imei}
          title={info.imeiInputText || text("byod.imei")}
          mask={IMEI_MASK}
          testID={ids.ImeiValidationInput}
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
        <IdInput
          id={eid}
          title={info.eidInputText || text("byod.eid")}
          mask={EID_MASK}
          hint={eidHint}
          testID={ids.EidValidationInput}
        />
        {isEIDScanTextsValid(info) && (
          <ScanButton
            label={text("byod.scanEid")}
            testID={ids.ScanEidBarcodeButton}
            onPress={scanner.scanEid}
          />
        )}
      </View>
      <BarcodeScannerSheet
        {...scanner.settings}
        onScanned={(field, code) => (field === "deviceImei" ? imei : eid).change(code)}
      />
    </Page>
  );
}

/**
 * Built from EID_CODE_LENGTH so that the mask has one place per character and follows the length
 * if that changes.
 */
const EID_MASK = "9".repeat(EID_CODE_LENGTH);

interface IdInputProps {
  /**
   * The whole result of useDeviceId, so that value, check state and message reach the input
   * together.
   */
  id: ReturnType<typeof useDeviceId<ByodDeviceDetails>>;
  title: string;
  mask: string;
  /**
   * Shown below the field until a check brings a message of its own.
   */
  hint?: string;
  testID: string;
}

function IdInput({ id, title, mask, hint, testID }: IdInputProps) {
  // There may be no details yet, for example before a first check; both values are then undefined
  // and the field shows its hint.
  const { validationState, displayMessage } = id.details ?? {};
  // One message has two places. A refused number shows displayMessage as the error and leaves the
  // bottom label empty; otherwise the error is empty and the label shows displayMessage, or the
  // hint if there is none.
  const isRefused = validationState === ValidationState.INVALID;
  return (
    <TextInputView
      fieldTitle={title}
      keyboardType="number-pad"
      autoCorrect={false}
      maskOptions={{ mask }}
      inputValue={id.value}
      inputTestID={testID}
      onChangeText={id.change}
      isLoading={id.state === "checking"}
      useClearIcon
      deleteText={id.clear}
      error={isRefused ? displayMessage : undefined}
      errorOnFocus
      bottomLabel={isRefused ? undefined : (displayMessage ?? hint)}
    />
  );
}

interface ScanButtonProps {
  label: string;
  testID: string;
  onPress: () => void;
}

const ScanButton = ({ label, testID, onPress }: ScanButtonProps) => (
  <ButtonWithIcon
    buttonType={ButtonType.CLEAR}
    isAnalyticEnabled={false}
    text={label}
    testID={testID}
    onPress={onPress}
  />
);

const styles = StyleSheet.create({ field: { gap: Spacing.XS } });
