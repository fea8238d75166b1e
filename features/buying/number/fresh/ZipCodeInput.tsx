import { asZipCode } from "@quarvel/core/utils/pure";
import { TextField } from "@quarvel/ui/design-system/text-field";
import { TrailingIcon, TrailingIconState } from "../TrailingIcon";
import { text } from "../texts";
import { placeOf } from "./places";

interface ZipCodeInputProps {
  value: string;
  setValue: (zipCode: string) => void;
  /** "Austin, TX 78704" */
  suggestions: string[];
  isFetching: boolean;
  problem?: string;
}

/** A ZIP code, with the places that its first digits may mean. */
export function ZipCodeInput({ value, setValue, suggestions, isFetching, problem }: ZipCodeInputProps) {
  const state = problem ? TrailingIconState.Error : TrailingIconState.Idle;
  return (
    <TextField
      variation="default"
      type="zip"
      keyboardType="number-pad"
      label={text("buyingNumber.zipCode")}
      required
      value={value}
      onChangeText={(typed) => setValue(asZipCode(typed))}
      suggestions={suggestions}
      onSuggestionPress={(entry) => setValue(placeOf(entry)?.zipCode ?? "")}
      isError={!!problem}
      customValidation={() => ({ valid: !problem, message: problem })}
      trailingIcon={<TrailingIcon state={isFetching ? TrailingIconState.Fetching : state} />}
    />
  );
}
