/*
 * Puts banners and exclamation pictures on one sheet to be looked at. The first banner has both
 * text parts, a press and a close button; the second has neither press nor close button.
 */
import { Spacing, useColors } from "@quarvel/ui/theme";
import { View } from "react-native";
import { SvgXml } from "react-native-svg";
import {
  customColorExclamationFillCircle,
  ExclamationIconSvg,
  exclamationClearIcon,
} from "./exclamationPictures";
import { InfoBanner } from "./InfoBanner";

/**
 * The red disc appears at its own 24 and at 16 set by style, while the orange one takes its 32
 * from SvgXml.
 */
export default function InfoBannerSheet() {
  const { ALWAYS_WHITE, FULL_WIDTH_CARD, ORANGE } = useColors();
  return (
    <View style={{ paddingVertical: Spacing.L, gap: Spacing.L, backgroundColor: FULL_WIDTH_CARD }}>
      <InfoBanner text="Plans for" boldText="2100 Harbor View Dr, Apt 4" onPress={() => {}} />
      <InfoBanner
        text="We are working on the network in your area."
        customTextStyle={{ color: ALWAYS_WHITE }}
        hideCloseButton
      />
      <View style={{ flexDirection: "row", alignItems: "center", gap: Spacing.M, paddingLeft: Spacing.M }}>
        <ExclamationIconSvg />
        <ExclamationIconSvg customStyle={{ width: 16, height: 16 }} />
        {exclamationClearIcon(ORANGE)}
        <SvgXml xml={customColorExclamationFillCircle(ORANGE)} width={32} height={32} />
      </View>
    </View>
  );
}
