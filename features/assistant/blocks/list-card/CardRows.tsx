/*
 * Draws the inside of a list card: an optional header, then its rows from top to bottom. A row can
 * be plain text, a service with its total, or a name with a value, and the last kind reads its
 * fields through the card's mappings. Tapping a clickable name answers the dialog with that row's
 * selection and the card's `step`. The small pieces decide for themselves to draw nothing when
 * their text is missing, so the rows pass values on without checking them.
 */
import {
  type CardHeaderRecord,
  casesOf,
  DateTimeandNumberFormater,
  getValueMapping,
} from "@quarvel/features/dialog";
import { textOf } from "@quarvel/frame/adaptive-cards";
import { RemoteImage } from "@quarvel/ui/design-system/media";
import { Text } from "@quarvel/ui/design-system/text";
import { IconSize, useColors } from "@quarvel/ui/design-system/tokens";
import { Fragment } from "react";
import { StyleSheet, View } from "react-native";
import { useAnswer } from "../answer/AnswerContext";
import { layout } from "../answer/layout";
import type { ListCardRecord, ListCardRow } from "../records";
import { subDescriptionOf } from "./cardRules";
import {
  DisplayName,
  DisplayNameWithArrows,
  DisplayStatus,
  DisplayText,
  LargeDivider,
  Pair,
  ServiceList,
  SmallDivider,
  SubDescriptionBox,
} from "./rowPieces";

/** A card's header and rows, without a frame. */
export function CardRows({ card }: { card: ListCardRecord }) {
  // A card without values still shows its header. Entries are keyed by their place, so a piece
  // that kept state of its own would hold it by position, not by entry.
  const rows = card.values ?? [];
  return (
    <View style={layout.column}>
      {card.cardHeader && <CardHeader cardHeader={card.cardHeader} casetype={casesOf(card).caseType} />}
      {rows.map((row, index) => (
        <Fragment key={index}>
          {typeof row === "string" ? (
            <Text styleName="bodyBaseRegular" text={row} />
          ) : (
            <Row row={row} card={card} isLast={index === rows.length - 1} />
          )}
        </Fragment>
      ))}
    </View>
  );
}

function CardHeader({ cardHeader, casetype }: { cardHeader: CardHeaderRecord; casetype?: string }) {
  const { text, name, imageUrl, description } = cardHeader;
  const tint = useColors("textBody");
  // An appointment makes room for a picture only if it has one, and a bill view never does. Other
  // cards count as allowing one even without an `imageUrl`, which gives them the smaller heading
  // although no picture is drawn.
  const allowsPicture = casetype === "schedappointment" ? !!imageUrl : casetype !== "billView";
  return (
    <View style={layout.lines}>
      <View style={layout.row}>
        {allowsPicture && !!imageUrl && (
          <RemoteImage uri={imageUrl} fillColor={tint} style={styles.picture} />
        )}
        <Text
          role="heading"
          styleName={allowsPicture ? "headingSmBold" : "headingLgBold"}
          text={text || name}
          customStyle={layout.fill}
        />
      </View>
      {!!description?.trim() && (
        <Text testID="get-cardheader-description" styleName="subtitleSmBold" text={description} />
      )}
    </View>
  );
}

/**
 * `isLast` matters only to rows with an arrow, which draw a line below themselves except at the
 * end of the card.
 */
function Row({ row, card, isLast }: { row: ListCardRow; card: ListCardRecord; isLast: boolean }) {
  const { mappings, total, step } = card;
  const { caseType, elementCase } = casesOf(card, row);
  const { reply } = useAnswer();
  // This return has to stay below `useAnswer`: React needs the same hooks on every render, even if
  // a row gains or loses its `serviceName`. Such a row ignores the mappings, dividers and status.
  if (row.serviceName) return <ServiceList listItem={row} total={total} />;

  const read = (field: string) => getValueMapping(row, mappings, field);
  const displayName = textOf(read("displayName"));
  // The amount steps in only when `displayText` is null or undefined; an empty text does not give
  // way to it.
  const sent = read("displayText") ?? read("amount");
  // A number stays a number, because `DisplayText` sets numbers in the regular weight and text in
  // the medium one.
  const value = typeof sent === "number" ? sent : textOf(sent);
  // The name becomes the words of the reply, while the service gets the selection and the step in
  // the payload.
  const choose = () =>
    reply(displayName ?? "", { step, type: "CardList", formData: { selectedValue: read("selectionValue") } });
  // Without `onPress` the name pieces draw plain text, so `clickable` alone decides whether a row
  // can be tapped.
  const name = { displayName, showBold: row.bold, onPress: read("clickable") ? choose : undefined };

  return (
    <View style={layout.lines}>
      {row.divider === "small" && <SmallDivider />}
      {row.divider === "large" && <LargeDivider />}
      {row.showArrow ? (
        <DisplayNameWithArrows {...name} showDivider={!isLast} />
      ) : (
        <Pair
          name={<DisplayName {...name} />}
          value={
            <DisplayText
              value={caseType === "schedappointment" ? DateTimeandNumberFormater(value, displayName) : value}
            />
          }
        />
      )}
      <SubDescriptionBox words={subDescriptionOf(row, elementCase, mappings)} />
      <DisplayStatus displayStatus={row.displayStatus} />
    </View>
  );
}

const styles = StyleSheet.create({ picture: { width: IconSize._MD, height: IconSize._MD } });
