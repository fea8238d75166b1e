/*
 * Draws one row of a list card in one of three forms: a bulleted text, a service with its cost and
 * the card's total, or a name with a value and smaller lines below. For the last form the card's
 * mappings are consulted for the name, the description and whether the name can be pressed, while
 * the value and the service line are worked out by the list rules. A press is handed back through
 * `clickHandler`, so nothing is sent from here.
 */
import {
  casesOf,
  getValueMapping,
  type ListCardRecord,
  type ListRow,
  type TotalRecord,
  withDollar,
} from "@quarvel/features/dialog";
import { Space, useColors } from "@quarvel/ui/design-system/tokens";
import { StyleSheet, View } from "react-native";
import { ChatText, Icon, Link, layout, Pair, SmallDivider } from "../pieces";
import { shown } from "../shown";
import { type ListTraits, rowValue, serviceText } from "./listRules";

interface ListViewProps {
  listItem: string | ListRow;
  card: ListCardRecord;
  traits: ListTraits;
  clickHandler: (name: string, selectionValue: string | undefined) => void;
}

export function ListView({ listItem, card, traits, clickHandler }: ListViewProps) {
  // A plain string has no fields to map, so it is settled before anything below reads the row as a
  // record. The bullet is hidden from screen readers, which then read just the text.
  if (typeof listItem === "string") {
    return (
      <View style={styles.bulleted}>
        <ChatText aria-hidden text="⬤ " customStyle={styles.bullet} />
        <ChatText text={listItem} customStyle={layout.fills} />
      </View>
    );
  }
  const { mappings, total } = card;
  const { caseType } = casesOf(card, listItem);
  // All four conditions must hold. A row whose cost is missing, empty or the number 0, or a card
  // without a total, is drawn as an ordinary row instead.
  if (listItem.serviceName && listItem.devicePlanCost && total && caseType === "modifyservice") {
    return <ServiceList listItem={listItem} total={total} traits={traits} />;
  }

  const mapped = (field: string) => getValueMapping(listItem, mappings, field);
  // The shown name serves as label and as the text passed on by a press. If it is empty, no link
  // is drawn even where the mapping says clickable.
  const name = shown(mapped("displayName"));
  const styleName = listItem.bold ? "bodySmMedium" : "bodySmRegular";
  const displayName =
    name && mapped("clickable") ? (
      <Link
        label={name}
        styleName={styleName}
        isUnderlined
        testID={traits.nameTestId}
        onPress={() => clickHandler(name, listItem.selectionValue)}
      />
    ) : (
      <ChatText text={name} styleName={styleName} customStyle={layout.shrinks} />
    );

  return (
    <View style={styles.row}>
      <Icon url={listItem.imageUrl} width={20} />
      <View style={layout.fills}>
        <Pair
          start={displayName}
          end={
            <DisplayText
              value={rowValue(listItem, card, traits)}
              isStatus={traits.formatsAppointments && caseType === "schedappointment"}
            />
          }
        />
        <SubDesriptionBox
          service={serviceText(listItem, card, traits)}
          description={shown(mapped("description"))}
          traits={traits}
        />
      </View>
    </View>
  );
}

/**
 * The status colours apply just to appointment rows, and only in generations whose traits format
 * appointments. Numbers are set in regular weight, other values in medium.
 */
function DisplayText({ value, isStatus }: { value: unknown; isStatus: boolean }) {
  const { textSuccess, textUrgent } = useColors();
  // Keys of type unknown let the raw value be looked up without a cast. The match is exact:
  // "Closed" turns urgent, while "closed" keeps the default colour.
  const colors = new Map<unknown, string>([
    ["Complete", textSuccess],
    ["Cancelled", textUrgent],
    ["Closed", textUrgent],
  ]);
  const color = isStatus ? colors.get(value) : undefined;
  return (
    <ChatText
      text={shown(value)}
      styleName={typeof value === "number" ? "bodySmRegular" : "bodySmMedium"}
      customStyle={[styles.value, color !== undefined && { color }]}
    />
  );
}

function SubDesriptionBox({
  service,
  description,
  traits,
}: {
  service: string;
  description: string;
  traits: ListTraits;
}) {
  return (
    <>
      <ChatText text={service} tone="textcolor" styleName="bodyXsRegular" testID={traits.serviceTestId} />
      <ChatText text={description} tone="textcolor" styleName="bodyXsRegular" />
    </>
  );
}

/**
 * The total comes ready from the card and is not summed here, so it need not equal the cost above
 * it.
 */
function ServiceList({
  listItem,
  total,
  traits,
}: {
  listItem: ListRow;
  total: TotalRecord;
  traits: ListTraits;
}) {
  const { footerLabel, footerLabelTotal, terms } = total;
  // Compared with undefined so that an amount of 0 is still printed with its dollar sign; a
  // missing amount hands `false` to `ChatText`.
  const cost = (amount: string | number | undefined, testID?: string) => (
    <ChatText text={amount !== undefined && withDollar(amount)} styleName="bodyBaseMedium" testID={testID} />
  );
  return (
    <>
      <Pair
        start={
          <ChatText text={listItem.serviceName} styleName="bodyBaseRegular" customStyle={layout.shrinks} />
        }
        end={cost(listItem.devicePlanCost)}
      />
      <SmallDivider />
      <Pair
        start={
          <ChatText
            text={footerLabel}
            styleName="bodyLgMedium"
            customStyle={layout.shrinks}
            testID={traits.totalTestIds?.label}
          />
        }
        end={cost(footerLabelTotal, traits.totalTestIds?.value)}
      />
      <ChatText text={terms} tone="textcolor" />
    </>
  );
}

/**
 * Tabular figures give each digit the same width, so the digits of values in successive rows line
 * up.
 */
const styles = StyleSheet.create({
  row: { flexDirection: "row", gap: Space.xs },
  bulleted: { flexDirection: "row", gap: Space._2Xs },
  bullet: { fontSize: 5 },
  value: { fontVariant: ["tabular-nums"] },
});
