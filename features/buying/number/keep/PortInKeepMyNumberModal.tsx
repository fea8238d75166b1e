import { reportClick } from "@quarvel/frame/pages/plain-page";
import { ButtonWithStyle } from "@quarvel/ui/library/buttons/styled";
import { TextInputView } from "@quarvel/ui/library/inputs/text";
import { SheetManager } from "@quarvel/ui/library/sheet";
import { NumberSheet } from "../NumberSheet";
import {
  keepMyNumberSaveButton,
  keepMyNumberXCloseButton,
  NumberPortInModals,
  portInNumberKeepNumberModalTestId,
} from "../names";
import type { NumberModalProps } from "../numberCard";
import { reportModalOpened } from "../reports";
import { text } from "../texts";
import { useKeptNumber } from "./useKeptNumber";

const maskOption = { mask: "999.999.9999" };
const hideAsSaved = () => void SheetManager.hide(NumberPortInModals.KEEP, true);

/** Asks for the number that the customer keeps. */
export function PortInKeepMyNumberModal(modal: NumberModalProps) {
  const { analytics } = modal;
  return (
    <NumberSheet
      id={NumberPortInModals.KEEP}
      testID={portInNumberKeepNumberModalTestId}
      title={text("buyingNumber.keepTitle")}
      subtitle={text("buyingNumber.keepSubtitle")}
      closeButtonTestId={keepMyNumberXCloseButton}
      onOpen={() => reportModalOpened(analytics?.keepMyNumberPageLoad)}
      onLeft={() => reportClick(analytics?.keepMyNumberExitLinkClick?.data)}
    >
      <KeptNumberForm {...modal} />
    </NumberSheet>
  );
}

function KeptNumberForm(modal: NumberModalProps) {
  const number = useKeptNumber(modal, hideAsSaved);
  return (
    <>
      <TextInputView
        fieldTitle={text("buyingNumber.phoneNumber")}
        keyboardType="number-pad"
        autoComplete="tel"
        maskOptions={maskOption}
        inputValue={number.value}
        onChangeText={number.change}
        error={number.problem}
        errorOnFocus
        bottomLabel={number.note}
      />
      {number.tryAgain && (
        <ButtonWithStyle
          variant="btnDefLink"
          text={text("buyingNumber.tryAgain")}
          onPress={number.tryAgain}
        />
      )}
      <ButtonWithStyle
        testID={keepMyNumberSaveButton}
        text={text("buyingNumber.save")}
        disabled={!number.canSave}
        showSpinner={number.isChecking}
        onPress={number.save}
      />
    </>
  );
}
