/*
 * Builds a list card out of rows: one component sets the card, the inset and the lines between
 * rows, the other lays out a single row. A row knows nothing of its neighbours, so it can also
 * stand by itself, without a line.
 */
import { CardContainer } from "@quarvel/ui/design-system/card";
import { PressableSurface } from "@quarvel/ui/design-system/press";
import {
  BorderWidth,
  getStylesWithColorsHook,
  IconSize,
  Opacity,
  Space,
} from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { Children, isValidElement, type ReactNode } from "react";
import { View } from "react-native";
import { Words } from "./Words";

/** One card, with a hairline between its rows. */
export function Rows({ children }: { children: ReactNode }) {
  const styles = useStyles();
  // Conditional children such as false or null fall out here, as does bare text. Lines are drawn
  // by the index after this step, so the first row left has none above it. A fragment counts as
  // one row, and so does a component that renders nothing. toArray also gives each element a key,
  // which the map below relies on.
  const rows = Children.toArray(children).filter(isValidElement);
  // Without this, a list whose rows are all left out would still show an empty card.
  if (rows.length === 0) return null;
  return (
    <CardContainer>
      {rows.map((row, index) => (
        <View key={row.key} style={[styles.place, index > 0 && styles.line]}>
          {row}
        </View>
      ))}
    </CardContainer>
  );
}

interface RowProps {
  icon?: ReactNode;
  /** Stands over the title. */
  badge?: ReactNode;
  title?: string;
  description?: string;
  /** A row that can be pressed ends in a chevron. */
  onPress?: () => void;
  trailing?: ReactNode;
  testID?: string;
  titleTestID?: string;
}

/**
 * The parts run from icon through words and trailing to the chevron, and those not given are left
 * out. Here the style function gets pressed as a plain boolean, unlike the one in ChoiceCard,
 * which gets an object.
 */
export function Row({ icon, badge, title, description, onPress, trailing, ...ids }: RowProps) {
  const styles = useStyles();
  return (
    <PressableSurface
      testID={ids.testID}
      onPress={onPress}
      style={(pressed) => [styles.row, pressed && styles.pressed]}
    >
      {icon}
      <View style={styles.words}>
        {!!badge && <View style={styles.badge}>{badge}</View>}
        <Words styleName="headingXsMedium" text={title} testID={ids.titleTestID} />
        <Words styleName="bodySmRegular" color="textBodySubtle" text={description} />
      </View>
      {trailing}
      {onPress && <MyQuarvelIcons.ChevronRight size={IconSize._MD} colorKey="iconLink" />}
    </PressableSurface>
  );
}

/**
 * The inset of a place is a margin and not padding, so that its top border stops short of the
 * card's edges. The words take the free width, which pushes trailing and chevron to the end, and
 * the badge keeps its own width up to theirs.
 */
const useStyles = getStylesWithColorsHook((colors) => ({
  place: { marginHorizontal: Space.md },
  line: { borderTopWidth: BorderWidth.md, borderTopColor: colors.uiContainersStroke },
  row: { flexDirection: "row", alignItems: "center", gap: Space.sm, paddingVertical: Space.md },
  pressed: { opacity: Opacity._80 },
  words: { flex: 1, gap: Space._3Xs },
  badge: { alignSelf: "flex-start", maxWidth: "100%", marginBottom: Space._3Xs },
}));
