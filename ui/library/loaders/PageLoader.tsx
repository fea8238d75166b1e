import { BlankTwoRowImage, BlankTwoRowSideImage } from "@quarvel/ui/library/blank-cards";
import { useColors } from "@quarvel/ui/theme";
import { ScrollView } from "react-native";

/** The grey shape of a page that is still to come. */
export function PageLoader() {
  const { BACKGROUND } = useColors();
  return (
    <ScrollView
      testID="loadingLayout"
      contentInsetAdjustmentBehavior="automatic"
      style={{ backgroundColor: BACKGROUND }}
    >
      <BlankTwoRowSideImage />
      <BlankTwoRowImage />
      <BlankTwoRowImage />
    </ScrollView>
  );
}
