/*
 * Builds the row that explains a fact sheet: a title with a chevron, and the view that opens
 * beneath it. The labels are shown as they come, so a caller has to fill the gaps beforehand, as
 * `PpuModal` does. The opened view is also exported by itself, for `PpuModalV2`, which brings its
 * own header and needs no row.
 */
import type { LinkClick } from "@quarvel/core/analytics";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { LocationPinPointIcon } from "@quarvel/ui/icons/outline-b";
import { type ItemRecord, SideContentType } from "@quarvel/ui/library/choice/items";
import { TextWithStyle } from "@quarvel/ui/library/text";
import { Spacing } from "@quarvel/ui/theme";
import type { ReactNode } from "react";
import { type StyleProp, StyleSheet, type TextStyle, View } from "react-native";

export interface PpuModalLabels {
  descriptionTitleLabel?: string;
  descriptionBodyLabel?: string;
  subDescriptionFeesLabel?: string;
  /** The back end's spelling. */
  SubDescriptionAddressLabel?: string;
}

/**
 * `TextWithStyles` goes to the body text, `TextWithIcon` to the two lines that stand beside an
 * icon.
 */
interface ExplanationProps {
  labels: PpuModalLabels;
  styles?: { TextWithStyles?: StyleProp<TextStyle>; TextWithIcon?: StyleProp<TextStyle> };
  iconColor?: string;
}

const CHEVRON_MS = 200;
/**
 * Shared by both icons, so that the words beside them start at the same distance from the edge.
 */
const ICON = 16;

/** The one row that explains a fact sheet, for a list whose rows open. */
export const getPpuModalAccordionItems = ({
  openAccordionLinkClick,
  ...explanation
}: ExplanationProps & { openAccordionLinkClick?: LinkClick }): {
  /**
   * Only carried along here: the list that draws the row decides when it counts, and `PpuModal`
   * passes it on only while the row is closed.
   */
  expandedButtonLinkClick?: LinkClick;
  /**
   * `PpuModal` takes the title in here as the React key, so a further row would need a title of
   * its own.
   */
  cardType: ItemRecord;
  expandedView: ReactNode;
}[] => [
  {
    expandedButtonLinkClick: openAccordionLinkClick,
    cardType: {
      body: {
        title: explanation.labels.descriptionTitleLabel,
        customStyle: { marginLeft: -Spacing.M },
      },
      rightSide: {
        type: SideContentType.InputType,
        data: {
          type: "AnimatedChevron",
          props: { animationDurationMS: CHEVRON_MS, isOpen: false, customStyle: { marginRight: 0 } },
        },
      },
    },
    expandedView: <PPUModalAccordionItemsExpandedView {...explanation} />,
  },
];

/**
 * The caller's style stands after `placed.words` in the arrays, so it wins where both set the same
 * property.
 */
export const PPUModalAccordionItemsExpandedView = ({ labels, styles, iconColor }: ExplanationProps) => (
  <View style={placed.explanation}>
    <TextWithStyle
      styleName="bodyRegular"
      text={labels.descriptionBodyLabel}
      customStyle={styles?.TextWithStyles}
    />
    <View style={placed.row}>
      <MyQuarvelIcons.Eye size={ICON} color={iconColor} />
      <TextWithStyle
        styleName="bodySmRegular"
        text={labels.subDescriptionFeesLabel}
        customStyle={[placed.words, styles?.TextWithIcon]}
      />
    </View>
    <View style={placed.row}>
      <LocationPinPointIcon width={ICON} height={ICON} />
      <TextWithStyle
        styleName="bodySmRegular"
        text={labels.SubDescriptionAddressLabel}
        customStyle={[placed.words, styles?.TextWithIcon]}
      />
    </View>
  </View>
);

/**
 * React Native doesn't shrink a child of a row by default. Without `flexShrink`, a long line would
 * run past the edge instead of wrapping beside its icon.
 */
const placed = StyleSheet.create({
  explanation: { gap: Spacing.S, paddingBottom: Spacing.M },
  row: { flexDirection: "row", alignItems: "center", gap: Spacing.XS },
  words: { flexShrink: 1 },
});
