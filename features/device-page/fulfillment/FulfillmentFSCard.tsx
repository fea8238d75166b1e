/*
 * Draws a heading and up to two icon rows, one for delivery and one for pickup in a store. The
 * card replaces a missing `fulfillment` or `labels` with an empty object, so both rows can hand
 * them to the text builders in `fulfillment.ts`. `Line` then draws a row, or nothing if the text
 * came out empty. Same-day delivery takes the legal print away from both rows.
 */
import { getStylesWithColorsHook, IconSize, Space } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { Words } from "@quarvel/ui/page-pieces";
import { View } from "react-native";
import { type FulfillmentCardData, getDeliveryText, getPickupText } from "./fulfillment";

/** Delivery, and the store where the phone can be picked up. */
export const FulfillmentFSCard = ({ data }: { data: FulfillmentCardData }) => {
  const styles = useStyles();
  // The defaults stand in for undefined, not for null. `rest` keeps `address` and
  // `isFulfillmentSameDayDelivery` for the rows.
  const { title, subtitle, disclaimer, fulfillment = {}, labels = {}, ...rest } = data;
  return (
    <View style={styles.card}>
      <FulfillmentHeaderAndDisclaimer title={title} subtitle={subtitle} disclaimer={disclaimer} />
      <FulfillmentDelivery {...rest} labels={labels} data={fulfillment} />
      <FulfillmentPickup {...rest} labels={labels} data={fulfillment} />
    </View>
  );
};

export type FulfillmentHeaderProps = Pick<FulfillmentCardData, "title" | "subtitle" | "disclaimer">;

export function FulfillmentHeaderAndDisclaimer({ title, subtitle, disclaimer }: FulfillmentHeaderProps) {
  const styles = useStyles();
  return (
    <View style={styles.words}>
      <Words isTitle styleName="headingMdBold" text={title} />
      <Words styleName="bodyBaseRegular" text={subtitle} />
      <Words styleName="legalRegular" color="textLegal" text={disclaimer} />
    </View>
  );
}

/**
 * `data` and `labels` are required here though the card's data may lack them: whoever renders a
 * row fills them in first.
 */
export interface FulfillmentLineProps
  extends Pick<FulfillmentCardData, "address" | "isFulfillmentSameDayDelivery"> {
  data: NonNullable<FulfillmentCardData["fulfillment"]>;
  labels: NonNullable<FulfillmentCardData["labels"]>;
}

/**
 * Has no condition of its own: with no words to join the text is "", and `Line` leaves the row
 * out.
 */
export const FulfillmentDelivery = ({ data, labels, address, ...offer }: FulfillmentLineProps) => (
  <Line
    icon="Truck"
    text={getDeliveryText(data, labels, address)}
    legal={offer.isFulfillmentSameDayDelivery ? undefined : labels.legalForArrival}
  />
);

/**
 * Without a store this gives undefined, which React renders as nothing. A store without name or
 * hours is enough for a row, as long as there is a label to show.
 */
export const FulfillmentPickup = ({ data, labels, isFulfillmentSameDayDelivery }: FulfillmentLineProps) =>
  data.pickupStore && (
    <Line
      icon="RetailStore"
      text={getPickupText(data, labels)}
      legal={isFulfillmentSameDayDelivery ? undefined : labels.legalForPickup}
    />
  );

function Line({ icon, text, legal }: { icon: "Truck" | "RetailStore"; text: string; legal?: string }) {
  const styles = useStyles();
  // The capital letter matters: JSX takes a lower-case tag for the name of a built-in element, not
  // for this variable.
  const Icon = MyQuarvelIcons[icon];
  // Has to stay below `useStyles`, since a hook must run on every render, with or without a text.
  if (!text) return null;
  return (
    <View accessible style={styles.row}>
      <View style={styles.badge}>
        <Icon size={IconSize._MD} colorKey="uiButtonsSecondaryText" />
      </View>
      <View style={[styles.words, styles.sentence]}>
        <Words styleName="headingSmMedium" text={text} />
        <Words styleName="legalRegular" color="textLegal" text={legal} />
      </View>
    </View>
  );
}

/**
 * Half of it is the corner radius: 56 wide and high with a radius of 28 makes a circle.
 */
const BADGE = 56;

const useStyles = getStylesWithColorsHook((colors) => ({
  card: { gap: Space.md, paddingHorizontal: Space.lg, paddingVertical: Space.md },
  words: { gap: Space._2Xs },
  row: { flexDirection: "row", alignItems: "center", gap: Space.sm },
  sentence: { flex: 1 },
  badge: {
    width: BADGE,
    height: BADGE,
    borderRadius: BADGE / 2,
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: colors.uiGenericUtility,
  },
}));
