import { useSkeletonUtils } from "@quarvel/frame/pages/skeleton-page/context";
import { TextWithStyle } from "@quarvel/ui/library/text";
import { Spacing, type TextStyleKey, useColors } from "@quarvel/ui/theme";
import { type StyleProp, View, type ViewStyle } from "react-native";

export interface BuyFlowTitleData {
  title: string;
  titleHeight: number;
}

/** What a page may put into the record that its cards share, to hear of its title. */
interface BuyFlowTitlePageState {
  setBuyFlowTitleData?: (title: BuyFlowTitleData) => void;
}

export interface BuyFlowTitleCardProps {
  title: string;
  titleStyleName?: TextStyleKey;
  containerStyle?: StyleProp<ViewStyle>;
}

/** A page's title. It tells the page its height, so that the header can take the title over once it is out of sight. */
export function BuyFlowTitleCard(props: BuyFlowTitleCardProps) {
  const { title, titleStyleName = "headingXlBold", containerStyle } = props;
  const { getSkeletonState } = useSkeletonUtils();
  const { FULL_WIDTH_CARD, HIGH_EMPHASIS } = useColors();

  function tellPage(titleHeight: number) {
    const { setBuyFlowTitleData } = getSkeletonState() as BuyFlowTitlePageState;
    setBuyFlowTitleData?.({ title, titleHeight });
  }

  const usualStyle = {
    backgroundColor: FULL_WIDTH_CARD,
    paddingTop: Spacing.S,
    paddingHorizontal: Spacing.M,
  };
  return (
    <View style={containerStyle ?? usualStyle}>
      <TextWithStyle
        styleName={titleStyleName}
        text={title}
        accessibilityLabel={title}
        accessibilityRole="header"
        customStyle={{ color: HIGH_EMPHASIS }}
        onLayout={({ nativeEvent }) => tellPage(nativeEvent.layout.height)}
      />
    </View>
  );
}
