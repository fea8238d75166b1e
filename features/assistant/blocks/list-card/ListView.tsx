/*
 * Frames a card and puts its footer links below the rows. Each link loads its own bill PDF if it
 * is a bill download, and `footerLinkKind` chooses the button from the link's fields and whether
 * that PDF has arrived. A link can therefore change while it is on screen: from web link to
 * download, or from nothing to a warning with a retry.
 */
import { openUrl } from "@quarvel/features/assistant/conversation";
import { billOfLink, reportBillNotDownloaded, saveBillPdf } from "@quarvel/features/dialog";
import { InlineMessage } from "@quarvel/ui/design-system/message";
import { skipToken } from "@reduxjs/toolkit/query";
import { View } from "react-native";
import { useAnswer } from "../answer/AnswerContext";
import { LinkButton, Panel } from "../answer/layout";
import { ModalLink } from "../content/ModalLink";
import type { BillPdf, FooterLink, ListCardRecord } from "../records";
import { useBillPdfQuery } from "../state";
import { text } from "../texts";
import { CardRows } from "./CardRows";
import { footerLinkKind } from "./cardRules";

/** Account data as a card: a bill, a visit, a list of services. */
export function ListView({ card }: { card: ListCardRecord }) {
  // The `!!` matters: a bare length of 0 would be handed to React Native as a child and not count
  // as absent.
  return (
    <Panel>
      <CardRows card={card} />
      {!!card.footerLinks?.length && (
        <View>
          {card.footerLinks.map((link, index) => (
            <CardFooterLink key={index} link={link} step={card.step} />
          ))}
        </View>
      )}
    </Panel>
  );
}

/**
 * The hooks run for every kind of link, before the switch, so their order holds when the kind
 * changes.
 */
function CardFooterLink({ link, step }: { link: FooterLink; step?: string }) {
  const { type, linkUrl = "", selectionValue, apiUrl } = link;
  const bill = type === "downloadBill" && billOfLink(link);
  const { reply } = useAnswer();
  // `skipToken` keeps the hook in place without sending a request when the link is no bill
  // download or yields no bill.
  const pdf = useBillPdfQuery(bill || skipToken);
  const hasPdf = !!pdfDataOf(pdf.data);
  const label = link.displayName || text("assistantBlocks.details");

  // With a `linkUrl`, a labelled download link opens that address until the PDF is there. With
  // only an `apiUrl` it has no kind yet and lands in the default branch.
  switch (footerLinkKind(link, hasPdf)) {
    case "download":
      return (
        <LinkButton
          testID="download-bill"
          label={label}
          showChevron
          onPress={() => DownloadBillPdf(pdf.data)}
        />
      );
    case "hyperlink":
      return (
        <LinkButton testID="hyperlink-footer" role="link" label={label} onPress={() => openUrl(linkUrl)} />
      );
    case "selection": {
      const payload = { step, type: "CardList", formData: { selectedValue: selectionValue } };
      return (
        <LinkButton testID="selectionValue-footer" label={label} onPress={() => reply(label, payload)} />
      );
    }
    // A link with an `apiUrl` passes no content, only the name to fetch it by. Otherwise the link
    // itself is the modal's content; it is spread after `step`, so its own step wins over the
    // card's.
    case "modal":
      return (
        <ModalLink
          testID="not-download-bill"
          label={label}
          modal={apiUrl ? undefined : { step, ...link }}
          apiUrl={apiUrl}
        />
      );
    default:
      // Nothing shows while the PDF loads, including during a retry. The warning comes once
      // loading has ended without a usable PDF, whether the request failed or the answer held
      // none. `bill` is set by then, so the query was not skipped and `refetch` may be called.
      if (!bill || hasPdf || pdf.isFetching) return null;
      return (
        <InlineMessage
          preset="warning"
          message={text("assistantBlocks.billNotLoaded")}
          link={{ text: text("assistantBlocks.tryAgain"), onPress: pdf.refetch }}
        />
      );
  }
}

/** Nothing for a bill that was just made: its PDF comes later. */
const pdfDataOf = ({ content }: BillPdf = {}) => (content?.pdfReturned && content.pdfData) || undefined;

/**
 * Saving is started and not awaited, so the button does not wait for it. A response without usable
 * data is reported instead.
 */
function DownloadBillPdf(response?: BillPdf) {
  const pdfData = pdfDataOf(response);
  if (pdfData) void saveBillPdf(pdfData);
  else reportBillNotDownloaded();
}
