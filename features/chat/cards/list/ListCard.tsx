/*
 * Draws a list card from top to bottom: card heading, section heading, rows and footer links,
 * leaving out what the content lacks. The traits looked up for the card's generation go to the
 * heading and the rows, so differences between generations stay in that table. A press on a row's
 * name or a footer link may send a choice to the chat; a footer link may also open an address, a
 * modal found in the answer, or a bill download.
 */
import { useSend } from "@quarvel/core/sending";
import { handleHyperLinkClick, optionButtonClickHandler } from "@quarvel/features/chat/conversation";
import { useThemeContext } from "@quarvel/features/chat/theme";
import {
  billOfLink,
  type CardHeaderRecord,
  type FooterLink,
  type SectionHeaderRecord,
} from "@quarvel/features/dialog";
import { useOwnPage } from "@quarvel/frame/navigation/own-page";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { useState } from "react";
import { ActivityIndicator, View } from "react-native";
import type { CardPlace, CardProps } from "../CardPlace";
import { CardFrame, ChatText, Icon, Link, layout, Pair, SmallDivider } from "../pieces";
import { text } from "../texts";
import { GenericModal } from "../tip/GenericModal";
import { DownloadBillPdf } from "./downloadBill";
import { ListView } from "./ListView";
import { LIST_TRAITS, type ListTraits, modalOfLink } from "./listRules";

/**
 * Shared by rows and footer links: the name goes out as the text and the selection value, which
 * may be undefined, as the value. The promise is dropped on purpose, so callers cannot wait for
 * the outcome.
 */
const choose = (name: string, value: string | undefined) =>
  void optionButtonClickHandler({ text: name, value });

/** Rows under headings: a bill, an appointment, a change of service. */
export function ListCard({ content, place }: CardProps<"ListCard">) {
  const { cardHeader, sectionHeader, values = [], footerLinks = [] } = content;
  const traits = LIST_TRAITS[place.generation];
  return (
    <CardFrame>
      {cardHeader && <CardHeader cardHeader={cardHeader} traits={traits} />}
      {sectionHeader && <SectionHeader sectionHeader={sectionHeader} />}
      {values.map((listItem, row) => (
        <ListView key={row} listItem={listItem} card={content} traits={traits} clickHandler={choose} />
      ))}
      {footerLinks.map((link, at) => (
        <CardLink key={at} link={link} place={place} />
      ))}
    </CardFrame>
  );
}

function CardHeader({ cardHeader, traits }: { cardHeader: CardHeaderRecord; traits: ListTraits }) {
  // `text` is the heading's own wording here and hides the imported `text` function inside this
  // component; `SectionHeader` does the same. An empty wording counts as missing, and `name` steps
  // in just where the traits allow it.
  const { text, name, imageUrl, description } = cardHeader;
  return (
    <>
      <View style={layout.line}>
        <Icon url={imageUrl} />
        <ChatText
          role="heading"
          text={text || (traits.readsSecondSpellings ? name : undefined)}
          styleName="headingSmMedium"
          customStyle={layout.fills}
        />
      </View>
      <SmallDivider />
      <ChatText text={description?.trim()} tone="textcolor" testID={traits.descriptionTestId} />
    </>
  );
}

/**
 * The display text takes the right-hand side; the description appears below only when there is no
 * display text.
 */
function SectionHeader({ sectionHeader }: { sectionHeader: SectionHeaderRecord }) {
  const { text, imageUrl, description, displayText } = sectionHeader;
  return (
    <View>
      <Pair
        start={
          <>
            <Icon url={imageUrl} width={20} />
            <ChatText text={text} styleName="bodyBaseMedium" customStyle={layout.shrinks} />
          </>
        }
        end={<ChatText text={displayText} styleName="bodyBaseMedium" />}
      />
      {!displayText && <ChatText text={description} tone="textcolor" />}
    </View>
  );
}

/** Nothing for a link that leads nowhere. */
function CardLink({ link, place }: { link: FooterLink; place: CardPlace }) {
  // The modal is not mounted before the first press. After that "closed" keeps it mounted with
  // `visible` false, so closing and reopening only switch that prop. The hook stands above the
  // early returns because hooks must run in the same order at each render.
  const [modal, setModal] = useState<"unopened" | "open" | "closed">("unopened");
  const { type, linkUrl, selectionValue, modalIdToOpen } = link;
  const displayName = link.displayName || text("chatCards.details");
  // Decided before the other targets: a bill link ignores its address, modal and selection value,
  // and draws nothing when `billOfLink` finds no bill.
  if (type === "downloadBill") {
    const bill = billOfLink(link);
    return bill && <DownloadLink label={displayName} bill={bill} />;
  }

  const content = modalOfLink(place.answer, modalIdToOpen);
  if (!linkUrl && !selectionValue && !content) return null;
  // The first target present wins: address, then modal, then selection value. A link with both an
  // address and a modal opens the address.
  const follow = () => {
    if (linkUrl) void handleHyperLinkClick(linkUrl, {}, displayName);
    else if (content) setModal("open");
    else choose(displayName, selectionValue);
  };
  return (
    <>
      <SmallDivider />
      <Link label={displayName} onPress={follow} />
      {content && modal !== "unopened" && (
        <GenericModal
          visible={modal === "open"}
          content={content}
          generation={place.generation}
          onRequestClose={() => setModal("closed")}
        />
      )}
    </>
  );
}

/** The bill is fetched at the press, so scrolling past the card costs nothing. */
function DownloadLink({ label, bill }: { label: string; bill: string }) {
  const color = useThemeContext().colors.linkTextColor;
  const { goOnInFront } = useOwnPage();
  // `useSend` works with pairs of error and result. The error place stays undefined because
  // `DownloadBillPdf` reports a failed download itself, so here `isSending` only swaps the icon
  // for a spinner. `goOnInFront` is handed on to decide when the saved bill is shown.
  const { send, isSending } = useSend(async () => [undefined, await DownloadBillPdf(bill, goOnInFront)]);
  return (
    <>
      <SmallDivider />
      <Link
        label={label}
        icon={
          isSending ? (
            <ActivityIndicator aria-hidden color={color} />
          ) : (
            <MyQuarvelIcons.Download size={20} color={color} />
          )
        }
        onPress={() => void send()}
      />
    </>
  );
}
