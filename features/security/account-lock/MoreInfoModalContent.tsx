/*
 * Explains the lock with a shield, a few rows of icon and text, and a footnote. The texts come
 * from the store and meet their icons by position, so the order of the one has to suit the order
 * of the other. The back arrow opens the account list instead of closing the steps, and edits
 * waiting there are kept.
 */
import { useAppSelector } from "@quarvel/core/store";
import { MobileSecurityModalStackScreenName as Names } from "@quarvel/features/security/names";
import { selectMsdbLabels } from "@quarvel/features/security/state";
import { useFontScale } from "@quarvel/platform/appearance";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { HtmlRenderContent } from "@quarvel/ui/library/html";
import { Spacing } from "@quarvel/ui/theme";
import { StyleSheet, View } from "react-native";
import { BackArrow } from "./controls";
import { icon, iconAdjustHeight, iconAdjustWidth, ShieldPicture, shieldAccentIcon } from "./icons";
import { StepFrame } from "./StepFrame";
import { SmallPrint, StepTitle } from "./StepTexts";
import { useSafeguardSteps } from "./useSafeguardSteps";

/** A pause, a finger that taps, and a badge. */
const ITEM_ICONS = [
  { Icon: MyQuarvelIcons.PauseCircle, width: icon.circleWidth },
  { Icon: MyQuarvelIcons.Tap, width: icon.tapWidth },
  { Icon: MyQuarvelIcons.IdBadge, width: icon.badgeWidth },
];

/** What the lock stops, what goes on, and who may open it. */
export function MoreInfoModalContent() {
  const { moreInfoTitle, moreInfoItems = [], moreInfoFootnote } = useAppSelector(selectMsdbLabels);
  const steps = useSafeguardSteps();
  // The icons are fitted to the font scale, but the column around them keeps the width
  // icon.maxIcon, so the texts beside them begin at one common edge.
  const fontScale = useFontScale();
  return (
    <StepFrame left={<BackArrow onPress={() => steps.open(Names.SAFEGUARD_ACCOUNT_LIST)} />}>
      <View style={styles.picture}>
        <ShieldPicture size={96} />
        <View testID="shieldAccentId" style={styles.accent}>
          {shieldAccentIcon()}
        </View>
      </View>
      <StepTitle text={moreInfoTitle} />
      {moreInfoItems.slice(0, ITEM_ICONS.length).map((item, index) => {
        // The slice before keeps the index within ITEM_ICONS, which is what the ! relies on. Of
        // five texts the first three are drawn; a fourth would find no icon, and taking it apart
        // would throw. With two texts the last icon is simply not used.
        const { Icon, width } = ITEM_ICONS[index]!;
        return (
          <View key={item} style={styles.item}>
            <View style={{ width: icon.maxIcon, alignItems: "center" }}>
              <Icon
                width={iconAdjustWidth(width, fontScale)}
                height={iconAdjustHeight(icon.iconHeight, fontScale)}
                colorKey="iconNeutral"
              />
            </View>
            <View style={styles.words}>
              <HtmlRenderContent htmlText={item} />
            </View>
          </View>
        );
      })}
      <SmallPrint text={moreInfoFootnote} />
    </StepFrame>
  );
}

/**
 * With all four edges at 0 the accent covers the picture and centres its icon there, so it follows
 * the shield if that changes its size.
 */
const styles = StyleSheet.create({
  picture: { alignSelf: "center" },
  accent: {
    position: "absolute",
    top: 0,
    bottom: 0,
    left: 0,
    right: 0,
    alignItems: "center",
    justifyContent: "center",
  },
  item: { flexDirection: "row", gap: Spacing.S },
  words: { flex: 1 },
});
