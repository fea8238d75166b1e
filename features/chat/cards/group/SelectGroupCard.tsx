/*
 * Turns an answer made of groups into cards. The layout is chosen once per answer, from its
 * wording or its kind, and then receives the entries together with the card's place. The order and
 * item layouts give each entry a frame of its own, while the usage layout puts the entries into
 * one frame with dividers. They share the same heading and the same way of drawing nested
 * components, which come from `place.child` already rendered and labelled with their card name.
 * Nothing is remembered here, so what is drawn follows from the content, the answer and the theme.
 */
import { type Chip, ChipButtonsV2 } from "@quarvel/features/chat/bubbles";
import { isItemDetail } from "@quarvel/features/chat/conversation";
import { useThemeContext } from "@quarvel/features/chat/theme";
import type { AgentResponse } from "@quarvel/features/chat/wire";
import { BorderRadius, Space, useColors } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { ImageOrSvg } from "@quarvel/ui/library/images/remote";
import { type ComponentType, Fragment } from "react";
import { StyleSheet, View } from "react-native";
import type { CardPlace, CardProps } from "../CardPlace";
import type { GroupEntry } from "../contents";
import { CardFrame, ChatText, layout, Pair, SmallDivider } from "../pieces";
import { text } from "../texts";

interface GroupProps {
  entries: GroupEntry[];
  place: CardPlace;
}

/** The service names no kind for orders and items: its words tell which card it means. */
export function groupCardOf(answer: AgentResponse): ComponentType<GroupProps> | undefined {
  // A missing response becomes an empty string, which fails both tests and leaves the decision to
  // `isItemDetail`. The tests ignore case and look anywhere in the text; the order status is tried
  // first, so an answer with both phrases gets the detail card.
  const words = String(answer.response ?? "");
  if (/order status:/i.test(words)) return OrderDetailCard;
  if (/Select the order you need help with/i.test(words)) return OrderSummaryCard;
  // Undefined means that neither words nor kind point to a card; `SelectGroupCard` then falls back
  // to the usage card.
  return isItemDetail(answer) ? ItemDetails : undefined;
}

export function SelectGroupCard({ content, place }: CardProps<"GroupCard">) {
  const Card = groupCardOf(place.answer) ?? DataUsageCard;
  // The content is an object, so its keys decide the order: whole-number keys come first,
  // ascending, then the others as they were inserted. Keys "2", "1", "a" give the entries of "1",
  // "2", "a".
  return <Card entries={Object.values(content)} place={place} />;
}

/**
 * Without a label, or with an empty one, the text stands alone; otherwise the two share a line and
 * the label is the side that gives way.
 */
export function GroupText({ content }: CardProps<"Text">) {
  if (!content.label) return <ChatText text={content.text} />;
  return (
    <Pair
      start={<ChatText text={content.label} tone="textcolor" customStyle={layout.shrinks} />}
      end={<ChatText text={content.text} styleName="bodySmMedium" />}
    />
  );
}

export function GroupImage({ content: { url, altText } }: CardProps<"Image">) {
  const backgroundColor = useThemeContext().colors.incomingBackgroundColor;
  return (
    <View style={[styles.picture, { backgroundColor }]}>
      <ImageOrSvg sourceUrl={url} width={72} height={72} resizeMode="contain" accessibilityLabel={altText} />
    </View>
  );
}

/** The pictures in a row, the rest below them. */
function Children({ entry, place }: { entry: GroupEntry; place: CardPlace }) {
  // `map` calls `place.child` detached and with the index as second argument, so that function
  // must not depend on `this`. The two filters below are complements: each child is drawn once and
  // keeps its order within its group. Text, Image, Text, Image becomes a row of two pictures
  // followed by two texts.
  const children = entry.Component?.map(place.child) ?? [];
  const pictures = children.filter(({ cardName }) => cardName === "Image").map(({ card }) => card);
  return (
    <>
      {pictures.length > 0 && <View style={layout.buttons}>{pictures}</View>}
      {children.filter(({ cardName }) => cardName !== "Image").map(({ card }) => card)}
    </>
  );
}

/**
 * The status is turned into a boolean before it guards the badge, because an empty string left
 * directly inside a `View` is not valid in React Native.
 */
function Heading({ entry: { title, subtitle, status } }: { entry: GroupEntry }) {
  const backgroundColor = useColors("uiBadgesSecondaryBgActive");
  return (
    <View style={styles.heading}>
      {!!status && (
        <View style={[styles.badge, { backgroundColor }]}>
          <ChatText text={status} styleName="bodyXxsMedium" />
        </View>
      )}
      <ChatText text={title} styleName="headingXsMedium" />
      <ChatText text={subtitle} tone="textcolor" />
    </View>
  );
}

/**
 * The chip component takes a list, so the single action is wrapped; an entry without one draws
 * nothing.
 */
const Action = ({ action }: { action?: Chip }) => (action ? <ChipButtonsV2 values={[action]} /> : null);

function OrderSummaryCard({ entries, place }: GroupProps) {
  return entries.map((entry, at) => (
    <CardFrame key={at}>
      <Heading entry={entry} />
      <Children entry={entry} place={place} />
      <Action action={entry.action} />
    </CardFrame>
  ));
}

function OrderDetailCard({ entries, place }: GroupProps) {
  const { iconSuccess, iconNeutralSubtle } = useColors();
  return entries.map((entry, at) => (
    <CardFrame key={at}>
      <Heading entry={entry} />
      {entry.steps?.map((step, number) => {
        // `stepsDone` counts from the start of the list. With 2 done out of 4, places 0 and 1 get
        // the check mark and places 2 and 3 the clock; without a count no step is marked as done.
        const isDone = number < (entry.stepsDone ?? 0);
        const Mark = isDone ? MyQuarvelIcons.CheckCircleFilled : MyQuarvelIcons.Clock;
        return (
          <View key={step} style={layout.line}>
            <Mark size={20} color={isDone ? iconSuccess : iconNeutralSubtle} />
            <ChatText text={step} tone={isDone ? "textColor" : "textcolor"} customStyle={layout.fills} />
          </View>
        );
      })}
      <SmallDivider />
      <Children entry={entry} place={place} />
      <Action action={entry.action} />
    </CardFrame>
  ));
}

/**
 * `accessible` joins the item into one element for screen readers, so heading and details are read
 * together. An entry's action is not drawn in this layout.
 */
function ItemDetails({ entries, place }: GroupProps) {
  return entries.map((entry, at) => (
    <View key={at} accessible>
      <CardFrame>
        <Heading entry={entry} />
        <Children entry={entry} place={place} />
      </CardFrame>
    </View>
  ));
}

/**
 * Dividers go before each entry but the first. Usage is tested against undefined, not for truth,
 * so 0 GB used still gets its line.
 */
function DataUsageCard({ entries, place }: GroupProps) {
  return (
    <CardFrame>
      {entries.map((entry, at) => (
        <Fragment key={at}>
          {at > 0 && <SmallDivider />}
          <Heading entry={entry} />
          {entry.usedGb !== undefined && <Usage used={entry.usedGb} limit={entry.limitGb} />}
          <Children entry={entry} place={place} />
        </Fragment>
      ))}
    </CardFrame>
  );
}

function Usage({ used, limit }: { used: number; limit?: number }) {
  const { surfaceActive, surfaceUrgent, grays300 } = useColors();
  // A limit of 0 counts as no limit, like a missing one, which also keeps the division below from
  // dividing by zero.
  if (!limit) return <ChatText text={text("chatCards.usedUnlimited", { used })} styleName="bodySmMedium" />;
  // Capped at 1 so the bar cannot outgrow its track. 5 of 10 fills 50% in the active colour; 12 of
  // 10 gives 1.2, is cut to 1 and fills the track in the urgent colour, as does exactly 10 of 10.
  // The text below still names the real 12.
  const share = Math.min(used / limit, 1);
  return (
    <View style={layout.stack}>
      <View style={[styles.bar, { backgroundColor: grays300 }]}>
        <View
          style={[
            styles.bar,
            { width: `${share * 100}%`, backgroundColor: share < 1 ? surfaceActive : surfaceUrgent },
          ]}
        />
      </View>
      <ChatText text={text("chatCards.used", { used, limit })} styleName="bodySmMedium" />
    </View>
  );
}

/**
 * `bar` serves both track and filling, so the two keep the same height and rounding.
 */
const styles = StyleSheet.create({
  heading: { gap: Space._3Xs },
  badge: {
    alignSelf: "flex-start",
    marginBottom: Space._2Xs,
    paddingHorizontal: Space.xs,
    paddingVertical: Space._3Xs,
    borderRadius: BorderRadius._8,
  },
  picture: { padding: Space.xs, borderRadius: BorderRadius._12 },
  bar: { height: Space.xs, borderRadius: BorderRadius.full },
});
