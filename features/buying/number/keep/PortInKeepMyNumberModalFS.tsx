import { formatInputPhoneNumber } from "@quarvel/core/utils/pure";
import { reportClick } from "@quarvel/frame/pages/plain-page";
import { Button } from "@quarvel/ui/design-system/button";
import { TextField } from "@quarvel/ui/design-system/text-field";
import { NumberForm, NumberSheetFS, type NumberSheetState } from "../NumberSheetFS";
import { keepMyNumberSaveButton, keepMyNumberXCloseButton } from "../names";
import type { NumberModalProps } from "../numberCard";
import { reportModalOpened } from "../reports";
import { TrailingIcon, TrailingIconState } from "../TrailingIcon";
import { text } from "../texts";
import { PHONE_NUMBER_LENGTH, useKeptNumber } from "./useKeptNumber";

/** The same question in the newer look. */
export function PortInKeepMyNumberModalFS({
  isVisible,
  hide,
  ...modal
}: NumberModalProps & NumberSheetState) {
  const { analytics } = modal;
  return (
    <NumberSheetFS
      isVisible={isVisible}
      headerText={text("buyingNumber.keepTitle")}
      modalCloseButtonTestId={keepMyNumberXCloseButton}
      onModalShow={() => reportModalOpened(analytics?.keepMyNumberPageLoad)}
      onCloseModal={() => {
        reportClick(analytics?.keepMyNumberExitLinkClick?.data);
        hide();
      }}
    >
      <KeptNumberForm modal={modal} hide={hide} />
    </NumberSheetFS>
  );
}

function KeptNumberForm({ modal, hide }: { modal: NumberModalProps; hide: () => void }) {
  const number = useKeptNumber(modal, hide);

  function change(typed: string) {
    const shown = formatInputPhoneNumber(typed);
    // An eleventh digit fits into no number; what was there stays.
    if (shown || typed.replace(/\D/g, "").length <= PHONE_NUMBER_LENGTH) number.change(shown);
  }

  const iconState = number.problem ? TrailingIconState.Error : TrailingIconState.Idle;
  return (
    <NumberForm subtitle={text("buyingNumber.keepSubtitle")}>
      <TextField
        type="phone"
        keyboardType="number-pad"
        label={text("buyingNumber.phoneNumber")}
        value={number.value}
        onChangeText={change}
        isError={!!number.problem}
        customValidation={() => ({ valid: !number.problem, message: number.problem })}
        supplementaryText={number.note}
        trailingIcon={<TrailingIcon state={number.isChecking ? TrailingIconState.Fetching : iconState} />}
      />
      {number.tryAgain && (
        <Button variant="frameless" label={text("buyingNumber.tryAgain")} onPress={number.tryAgain} />
      )}
      <Button
        testID={keepMyNumberSaveButton}
        label={text("buyingNumber.save")}
        disabled={!number.canSave}
        onPress={number.save}
      />
    </NumberForm>
  );
}
