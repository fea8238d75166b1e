import { ButtonWithStyle } from "@quarvel/ui/library/buttons/styled";
import { AutoCompleteInput } from "@quarvel/ui/library/inputs/auto-complete";
import { SheetManager } from "@quarvel/ui/library/sheet";
import { TextWithStyle } from "@quarvel/ui/library/text";
import { Spoken } from "@quarvel/ui/page-pieces";
import { useColors } from "@quarvel/ui/theme";
import { useRef, useState } from "react";
import { StyleSheet, type TextInput, View } from "react-native";
import { NumberSheet } from "../NumberSheet";
import {
  addNewNumberSaveButton,
  addNewNumberXCloseButton,
  marketAreaCodesTestId,
  NumberPortInModals,
  portInNumberNewNumberModalTestId,
  seachAddressTestId,
} from "../names";
import type { NumberModalProps } from "../numberCard";
import { reportModalOpened } from "../reports";
import { text } from "../texts";
import { AreaCode } from "./AreaCode";
import { CustomCloseIcon } from "./CustomCloseIcon";
import { validateZipOrCity } from "./places";
import { useNewNumber } from "./useNewNumber";

const hideAsSaved = () => void SheetManager.hide(NumberPortInModals.NEW_NUMBER, true);

/** Asks where the new number should come from. */
export const PortInNewNumberModal = (modal: NumberModalProps) => (
  <NumberSheet
    id={NumberPortInModals.NEW_NUMBER}
    testID={portInNumberNewNumberModalTestId}
    title={text("buyingNumber.newTitle")}
    subtitle={text("buyingNumber.newSubtitle")}
    closeButtonTestId={addNewNumberXCloseButton}
    onOpen={() => reportModalOpened(modal.analytics?.addNewNumberPageLoad)}
  >
    <NewNumberForm {...modal} />
  </NumberSheet>
);

function NewNumberForm(modal: NumberModalProps) {
  const number = useNewNumber(modal, hideAsSaved);
  const { areaCodes, suggestions } = number;
  return (
    <>
      <PlaceSearch number={number} />
      {number.tryAgain && (
        <ButtonWithStyle
          variant="btnDefLink"
          text={text("buyingNumber.tryAgain")}
          onPress={number.tryAgain}
        />
      )}
      {areaCodes.length > 0 && (
        <View
          role="radiogroup"
          aria-label={text("buyingNumber.areaCodes")}
          testID={marketAreaCodesTestId}
          style={styles.tiles}
        >
          {areaCodes.map((areaCode) => (
            <AreaCode
              key={areaCode}
              areaCode={areaCode}
              isSingleAreaCode={areaCodes.length === 1}
              isSelected={areaCode === number.areaCode}
              onPress={() => number.choose(areaCode)}
            />
          ))}
        </View>
      )}
      <ButtonWithStyle
        testID={addNewNumberSaveButton}
        text={text("buyingNumber.save")}
        disabled={!number.areaCode}
        showSpinner={number.isSearching && !suggestions.isFetching}
        onPress={number.save}
      />
    </>
  );
}

function PlaceSearch({ number }: { number: ReturnType<typeof useNewNumber> }) {
  const colors = useColors();
  const input = useRef<TextInput>(null);
  const [shown, setShown] = useState("");
  /** The input keeps its text: to empty it, another one takes its place. */
  const [clears, setClears] = useState(0);
  const { search, suggestions } = number;
  const problem = suggestions.hasFoundNothing ? nothingFound(search) : number.problem;

  function change(typed: string) {
    setShown(typed);
    number.change(typed);
  }

  return (
    <View>
      <AutoCompleteInput
        key={clears}
        data={suggestions.places}
        onStateChanged={change}
        onItemSelect={(entry) => {
          setShown(entry);
          number.onAddressSelected(entry);
        }}
        placeholderText={text("buyingNumber.search")}
        getTextInputRef={input}
        inputTestID={seachAddressTestId}
        status={problem && "invalid"}
        colors={{
          defaultBorderColor: colors.GRAY_500,
          focusBorderColor: colors.BLUE,
          invalidBorderColor: colors.RED,
          mainTextColor: colors.HIGH_EMPHASIS,
          placeholderTextColor: colors.MEDIUM_EMPHASIS,
          dropDownBackgroundColor: colors.FLOATING_CARD,
        }}
      />
      <CustomCloseIcon
        value={shown}
        isFetching={suggestions.isFetching}
        closeButtonRuduLabel={text("buyingNumber.clear")}
        onClear={() => {
          change("");
          setClears(clears + 1);
        }}
      />
      <Spoken isStatus words={problem ?? ""}>
        <TextWithStyle
          styleName="bodySmRegular"
          text={problem}
          customStyle={[styles.problem, { color: colors.RED }]}
        />
      </Spoken>
    </View>
  );
}

const nothingFound = (search: string) =>
  validateZipOrCity(search.trim(), text("buyingNumber.howToSearch")).message || text("buyingNumber.noPlace");

const styles = StyleSheet.create({
  tiles: { flexDirection: "row", flexWrap: "wrap", justifyContent: "space-between" },
  problem: { marginTop: 8 },
});
