/*
 * Shows the ways to get help on a ribbon, or a single icon when the card came with an error.
 * MoreHelpCard finds the content and hands it to one of the two ribbons below.
 */
import { MoreHelp } from "@quarvel/features/shop/more-help";
import { RibbonContainer } from "@quarvel/ui/design-system/ribbon";
import { IconSize, Space, useColors } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIconByName } from "@quarvel/ui/icons/ds";
import { StyleSheet, View } from "react-native";
import type { MoreHelpCardData } from "./cardData";

/** Pulls the band up under the curve of the one above it. */
const NON_FIRST_CARD_TOP_MARGIN = -2 * (Space.xl + 1);

/** A card may keep all of its content under `data`. */
export default function MoreHelpCard({ data, ...card }: MoreHelpCardData & { data?: MoreHelpCardData }) {
  // The two places aren't merged: when data is there, fields beside it are ignored.
  const content = data ?? card;
  // Compares with undefined because null also marks an error; a check for truth would draw the
  // tiles then.
  if (content.errorIconName !== undefined) return <MoreHelpError errorIconName={content.errorIconName} />;
  return <RibbonMoreHelp {...content} />;
}

function RibbonMoreHelp({ ribbon, ...data }: MoreHelpCardData) {
  // Without a ribbon, or with one that doesn't mention it, the card is pulled up; an explicit
  // false leaves it in place.
  const { variant, mirror, isRenderBelowRibbonCard = true } = ribbon ?? {};
  // Any other variant, or none, falls back to blue, so an unknown name from the data never reaches
  // useColors.
  const backgroundColor = useColors(
    variant === "uiRibbonBackgroundWhite" ? variant : "uiRibbonBackgroundBlue",
  );
  return (
    <RibbonContainer
      type="solid"
      {...{ backgroundColor, mirror }}
      style={isRenderBelowRibbonCard && styles.pulledUp}
    >
      <View style={styles.content}>
        <MoreHelp {...data} layout="wrap" />
      </View>
    </RibbonContainer>
  );
}

/**
 * A null name still shows an icon, the globe. This ribbon has no settings to read, so it is pulled
 * up in every case.
 */
function MoreHelpError({ errorIconName }: { errorIconName: string | null }) {
  const backgroundColor = useColors("uiRibbonBackgroundBlue");
  return (
    <RibbonContainer type="solid" backgroundColor={backgroundColor} style={styles.pulledUp}>
      <View testID="moreHelpError" style={[styles.content, styles.centred]}>
        <MyQuarvelIconByName
          name={errorIconName ?? "QuarvelGlobe"}
          size={IconSize._2XL}
          colorKey="fixedIconsInverseNeutral"
        />
      </View>
    </RibbonContainer>
  );
}

const styles = StyleSheet.create({
  pulledUp: { marginTop: NON_FIRST_CARD_TOP_MARGIN },
  content: { padding: Space.lg },
  centred: { alignItems: "center" },
});
