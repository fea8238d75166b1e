import { fieldStyles } from "@quarvel/ui/design-system/text-field";
import { Words } from "@quarvel/ui/page-pieces";
import { View } from "react-native";
import { text } from "./texts";
import type { AddressSearch } from "./useAddressSuggestions";

/** Under an address, in place of suggestions: that they are on their way, or that none fits. A screen reader is told by the search. */
export function AddressSearchNote({ search: { hits, isLooking } }: { search: AddressSearch }) {
  if (hits?.length || (!hits && !isLooking)) return null;
  return (
    <View style={fieldStyles.note}>
      <Words
        styleName="bodyXsRegular"
        color="textBodySubtle"
        text={text(isLooking ? "shopAddress.looking" : "shopAddress.noneFits")}
      />
    </View>
  );
}
