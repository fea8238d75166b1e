import { Button } from "@quarvel/ui/design-system/button";
import { NumberForm, NumberSheetFS, type NumberSheetState } from "../NumberSheetFS";
import { addNewNumberSaveButton, addNewNumberXCloseButton } from "../names";
import type { NumberModalProps } from "../numberCard";
import { reportModalOpened } from "../reports";
import { text } from "../texts";
import { AreaCodeInput } from "./AreaCodeInput";
import { useNewNumber } from "./useNewNumber";
import { ZipCodeInput } from "./ZipCodeInput";

/** The same question in the newer look, by ZIP code. */
export const PortInNewNumberModalFS = ({
  isVisible,
  hide,
  ...modal
}: NumberModalProps & NumberSheetState) => (
  <NumberSheetFS
    isVisible={isVisible}
    headerText={text("buyingNumber.newTitle")}
    modalCloseButtonTestId={addNewNumberXCloseButton}
    onModalShow={() => reportModalOpened(modal.analytics?.addNewNumberPageLoad)}
    onCloseModal={hide}
  >
    <NewNumberForm modal={modal} hide={hide} />
  </NumberSheetFS>
);

function NewNumberForm({ modal, hide }: { modal: NumberModalProps; hide: () => void }) {
  const number = useNewNumber(modal, hide);
  return (
    <NumberForm subtitle={text("buyingNumber.newSubtitle")}>
      <ZipCodeInput
        value={number.search}
        setValue={number.change}
        suggestions={number.suggestions.places}
        isFetching={number.isSearching || number.suggestions.isFetching}
        problem={number.problem}
      />
      {number.tryAgain && (
        <Button variant="frameless" label={text("buyingNumber.tryAgain")} onPress={number.tryAgain} />
      )}
      <AreaCodeInput areaCodes={number.areaCodes} value={number.areaCode} setValue={number.choose} />
      <Button
        testID={addNewNumberSaveButton}
        label={text("buyingNumber.save")}
        disabled={!number.areaCode}
        onPress={number.save}
      />
    </NumberForm>
  );
}
