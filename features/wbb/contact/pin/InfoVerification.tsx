import { NativeUrl } from "@quarvel/frame/navigation/links";
import { urlNavigationHandler } from "@quarvel/frame/navigation/url-handler";
import { Button } from "@quarvel/ui/design-system/button";
import { Space } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { DefaultCell, type DefaultCellProps, PinCode } from "@quarvel/ui/library/inputs/pin";
import { Words } from "@quarvel/ui/page-pieces";
import { ScrollView, StyleSheet, View } from "react-native";
import { type MissingInfoScreenProps, useMissingInfoStep } from "../step";
import { text } from "../texts";
import { PinCodeErrorCell, PinCodePendingCell } from "./cells";
import { PIN_CODE_CELL_COUNT, PinCodeVerificationState, useInfoVerification } from "./useInfoVerification";

const { NOT_PERFORMED, PENDING, WRONG_PIN_CODE, FATAL_ERROR } = PinCodeVerificationState;

// Elements, so that the hooks of one kind never meet those of another.
const errorCell = (cell: DefaultCellProps) => <PinCodeErrorCell {...cell} />;
const CELLS = {
  [NOT_PERFORMED]: (cell: DefaultCellProps) => <DefaultCell {...cell} />,
  [PENDING]: (cell: DefaultCellProps) => <PinCodePendingCell {...cell} />,
  [WRONG_PIN_CODE]: errorCell,
  [FATAL_ERROR]: errorCell,
};

/** Takes the code that proves a new e-mail address. */
export function InfoVerification(screen: MissingInfoScreenProps<"PinVerification">) {
  const { emailAddress } = screen.route.params;
  const { state, pin, problem, onPinChange, sendNewCode, isSendingCode } = useInfoVerification(screen);
  return (
    <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.page}>
      <View style={styles.title}>
        <View testID="verificationIconTestID">
          <MyQuarvelIcons.CheckShieldSM size={30} colorKey="iconActive" />
        </View>
        <Words isTitle styleName="headingLgBold" text={text("wbbMissingInfoVerification.title")} />
      </View>
      <View>
        <Words
          styleName="bodyBaseRegular"
          color="textBodySubtle"
          text={text("wbbMissingInfoVerification.description", { emailAddress })}
        />
        <Button
          variant="frameless"
          label={text("wbbMissingInfoVerification.changeAddress")}
          style={styles.change}
          onPress={() => screen.navigation.goBack()}
        />
      </View>
      <PinCode
        cellCount={PIN_CODE_CELL_COUNT}
        cellRenderer={CELLS[state]}
        keyboardType="number-pad"
        allowPaste
        isEnabled={state === NOT_PERFORMED || state === WRONG_PIN_CODE}
        pinCode={pin}
        onPinCodeChangedCallback={onPinChange}
        supplementaryText={problem && text(`wbbMissingInfoVerification.${problem}`)}
      />
      {state === FATAL_ERROR ? (
        <ContactSupport />
      ) : (
        <View style={styles.again}>
          <Words
            styleName="bodyBaseRegular"
            color="textBodySubtle"
            text={text("wbbMissingInfoVerification.notReceived")}
          />
          <Button
            variant="frameless"
            label={text("wbbMissingInfoVerification.sendNewCode")}
            showSpinner={isSendingCode}
            onPress={sendNewCode}
          />
        </View>
      )}
    </ScrollView>
  );
}

function ContactSupport() {
  const { onClose } = useMissingInfoStep();
  return (
    <Button
      variant="secondary"
      label={text("wbbMissingInfoVerification.support")}
      onPress={() => {
        onClose();
        urlNavigationHandler.navigateToURL(NativeUrl.VOZIDI);
      }}
    />
  );
}

const styles = StyleSheet.create({
  page: { gap: Space.lg, paddingHorizontal: Space.lg },
  title: { flexDirection: "row", alignItems: "center", gap: Space.xs },
  change: { alignSelf: "flex-start", paddingHorizontal: 0 },
  again: { flexDirection: "row", flexWrap: "wrap", alignItems: "center" },
});
