import { useSend } from "@quarvel/core/sending";
import { handleHyperLinkClick, optionButtonClickHandler } from "@quarvel/features/chat/conversation";
import { useThemeContext } from "@quarvel/features/chat/theme";
import type { CardHeaderRecord, SectionHeaderRecord } from "@quarvel/features/dialog";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { Fragment, useState } from "react";
import { ActivityIndicator, View } from "react-native";
import type { CardProps } from "../CardPlace";
import type { FooterLink, ModalContent } from "../contents";
import { CardFrame, ChatText, Icon, Link, layout, Pair, SmallDivider } from "../pieces";
import { GenericModal } from "../tip/GenericModal";
import { DownloadBillPdf } from "./downloadBill";
import { ListView } from "./ListView";
import { LIST_TRAITS, type ListTraits, modalOfLink } from "./listRules";

const choose = (name: string, value: string | undefined) =>
  void optionButtonClickHandler({ text: name, value });

/** Rows under headings: a bill, an appointment, a change of service. */
export function ListCard({ content, place }: CardProps<"ListCard">) {
  const { cardHeader, sections = [], mappings, total, footerLinks = [] } = content;
  const traits = LIST_TRAITS[place.generation];
  const [modal, setModal] = useState<{ content: ModalContent; isOpen: boolean }>();
  const filled = [content, ...sections].filter(
    ({ sectionHeader, values }) => sectionHeader || values?.length,
  );

  const follow = ({ linkUrl, displayName, modalIdToOpen }: FooterLink) => {
    if (linkUrl) return void handleHyperLinkClick(linkUrl, {}, displayName);
    const found = modalOfLink(place.answer, modalIdToOpen);
    if (found) setModal({ content: found, isOpen: true });
  };

  return (
    <CardFrame>
      {cardHeader && <CardHeader cardHeader={cardHeader} traits={traits} />}
      {filled.map(({ sectionHeader, values = [] }, section) => (
        <Fragment key={section}>
          {section > 0 && <SmallDivider />}
          {sectionHeader && <SectionHeader sectionHeader={sectionHeader} />}
          {values.map((listItem, row) => (
            <ListView
              key={row}
              listItem={listItem}
              mapData={mappings}
              total={total}
              traits={traits}
              clickHandler={choose}
            />
          ))}
        </Fragment>
      ))}
      {footerLinks.map((link) => (
        <Fragment key={link.displayName}>
          <SmallDivider />
          {link.type === "downloadBill" ? (
            <DownloadLink link={link} />
          ) : (
            <Link label={link.displayName} onPress={() => follow(link)} />
          )}
        </Fragment>
      ))}
      {modal && (
        <GenericModal
          visible={modal.isOpen}
          content={modal.content}
          generation={place.generation}
          onRequestClose={() => setModal({ ...modal, isOpen: false })}
        />
      )}
    </CardFrame>
  );
}

function CardHeader({ cardHeader, traits }: { cardHeader: CardHeaderRecord; traits: ListTraits }) {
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

/** The bill is fetched at the press, so scrolling past the card costs nothing. */
function DownloadLink({ link: { displayName, billId = "" } }: { link: FooterLink }) {
  const color = useThemeContext().colors.linkTextColor;
  const { send, isSending } = useSend(async () => [undefined, await DownloadBillPdf(billId)]);
  return (
    <Link
      label={displayName}
      icon={
        isSending ? (
          <ActivityIndicator aria-hidden color={color} />
        ) : (
          <MyQuarvelIcons.Download size={20} color={color} />
        )
      }
      onPress={() => void send()}
    />
  );
}
