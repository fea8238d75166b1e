/*
 * Gives the usage accordions one shared look: a card whose header has an icon, a title and the
 * accordion's own chevron in a row, with the caller's subheader below. The props that the header
 * and the padding don't use go straight on to Accordion.
 */
import { Accordion } from "@quarvel/ui/design-system/accordion";
import { CardContainer } from "@quarvel/ui/design-system/card";
import { Text } from "@quarvel/ui/design-system/text";
import { getStylesWithColorsHook, IconSize, Space } from "@quarvel/ui/design-system/tokens";
import { type IconName, MyQuarvelIconByName } from "@quarvel/ui/icons/ds";
import type { ReactNode } from "react";
import { View } from "react-native";

interface UsageAccordionProps {
  icon: IconName;
  header: string;
  subHeader: ReactNode;
  expanded?: boolean;
  /** For content that parts its rows from edge to edge. */
  isFlush?: boolean;
  /**
   * The account page passes a call that reports the press, so opening the card doesn't depend on
   * it.
   */
  onPress(): void;
  children: ReactNode;
}

/** One kind of usage as a card that opens to its details. */
export function UsageAccordion({
  icon,
  header,
  subHeader,
  isFlush = false,
  ...accordion
}: UsageAccordionProps) {
  // A flush card loses its side and bottom padding together, so the caller must inset whatever
  // isn't a full-width row, as InternetAccordion does.
  const styles = useStyles();
  return (
    <CardContainer>
      <Accordion
        {...accordion}
        variation="custom"
        withContentPadding={!isFlush}
        withBottomContentPadding={!isFlush}
        headerComponent={({ ChevronIcon }) => (
          <View style={styles.header}>
            <View style={styles.row}>
              <MyQuarvelIconByName name={icon} size={IconSize._MD} colorKey="iconNeutral" />
              <Text styleName="bodyBaseMedium" text={header} customStyle={styles.title} />
              {ChevronIcon}
            </View>
            {subHeader}
          </View>
        )}
      />
    </CardContainer>
  );
}

/**
 * The title takes the row's spare width, which pushes the chevron to the far edge.
 */
const useStyles = getStylesWithColorsHook((colors) => ({
  header: { flex: 1, gap: Space.xs },
  row: { flexDirection: "row", alignItems: "center", gap: Space.sm },
  title: { flex: 1, color: colors.textHeading },
}));
