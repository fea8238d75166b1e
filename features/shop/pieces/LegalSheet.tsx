/*
 * Holds both ends of the small print: a link that opens a sheet by id and the sheet that shows
 * what the link hands over. The content travels as the sheet's payload, so one mounted sheet can
 * serve many links. A sheet with the same id has to be mounted for a link to have something to
 * open.
 */
import { reportClick } from "@quarvel/frame/pages/plain-page";
import { Button } from "@quarvel/ui/design-system/button";
import { ModalHeader } from "@quarvel/ui/design-system/modal";
import { Text } from "@quarvel/ui/design-system/text";
import { Opacity, Space, useColors } from "@quarvel/ui/design-system/tokens";
import { HtmlRenderContent } from "@quarvel/ui/library/html";
import { QuarvelActionSheet, SheetManager, useSheetPayload } from "@quarvel/ui/library/sheet";
import type { ReactNode } from "react";
import { Pressable, StyleSheet, View } from "react-native";
import { formatHtml } from "./formatHtml";
import { legalModalTestId } from "./testIds";
import { text } from "./texts";

/**
 * Sent only when the sheet is closed from its header; the button at the bottom closes it without
 * this report.
 */
const backLinkClick = {
  linkDestinationUrl: "/myquarvelapp/virtual/shop/wireless",
  linkPosition: "header",
  linkName: "close modal",
};

interface LegalSheetProps {
  id: string;
  testIds?: Partial<typeof legalModalTestId>;
}

/** Shows the small print that a `LegalLink` of the same id hands it. */
export function LegalSheet({ id, testIds }: LegalSheetProps) {
  // The caller's IDs are spread last, so they replace the defaults one by one and the others stay.
  const ids = { ...legalModalTestId, ...testIds };
  const close = () => SheetManager.hide(id);

  // Reports first and then closes through the same path as the bottom button.
  function closeFromHeader() {
    reportClick(backLinkClick);
    close();
  }

  return (
    <QuarvelActionSheet
      id={id}
      gestureEnabled
      testID={ids.container}
      accessibilityLabel={text("shopPieces.offerDetails")}
    >
      <View style={styles.body}>
        <ModalHeader
          title={text("shopPieces.offerDetails")}
          headerTestId={ids.modalHeader}
          modalCloseButtonTestId={ids.modalCloseButton}
          onClose={closeFromHeader}
        />
        <View testID={ids.legalTextWrapper}>
          <SmallPrint />
        </View>
        <Button testID={ids.modalFooterCta} label={text("shopPieces.gotIt")} onPress={close} />
      </View>
    </QuarvelActionSheet>
  );
}

/**
 * A component of its own, so that the payload is read below the sheet and not in LegalSheet, which
 * renders the sheet and so sits above it. Without a payload it gives undefined and the wrapper
 * stays empty.
 */
const SmallPrint = () => useSheetPayload<{ content: ReactNode }>()?.content;

/**
 * The HTML goes through formatHtml before it is rendered. As this is passed as an element, that
 * work waits until the sheet really draws it, not when the link appears.
 */
export const ShopPromoCarouselLegalHTML = ({ html }: { html: string }) => (
  <HtmlRenderContent htmlText={formatHtml(html)} />
);

/**
 * `sheetId` must equal the `id` of the LegalSheet that is to open.
 */
interface LegalLinkProps {
  sheetId: string;
  label?: string;
  isCentred?: boolean;
  testID?: string;
  textTestID?: string;
  /** What the sheet shows. */
  children: ReactNode;
}

/**
 * The children are never drawn in the link itself; they become the payload on a press. An empty
 * label falls back to the translated text, as a missing one does.
 */
export function LegalLink({ sheetId, label, isCentred, testID, textTestID, children }: LegalLinkProps) {
  const color = useColors("textLink");
  return (
    <Pressable
      testID={testID}
      accessibilityRole="button"
      onPress={() => SheetManager.show(sheetId, { content: children })}
      style={({ pressed }) => [styles.link, isCentred && styles.centred, pressed && styles.pressed]}
    >
      <Text
        testID={textTestID}
        styleName="bodySmRegular"
        text={label || text("shopPieces.offerDetails")}
        customStyle={[styles.label, isCentred && styles.centredLabel, { color }]}
      />
    </Pressable>
  );
}

/**
 * The link hugs its text at the start of the line, and `centred` must follow `link` to override
 * that. The minimum height keeps one line of small text easy to tap.
 */
const styles = StyleSheet.create({
  body: { gap: Space.md, paddingHorizontal: Space.lg, paddingBottom: Space.lg },
  link: { minHeight: 44, justifyContent: "center", alignSelf: "flex-start", paddingVertical: Space._2Xs },
  centred: { alignSelf: "center" },
  pressed: { opacity: Opacity._60 },
  label: { textDecorationLine: "underline" },
  centredLabel: { textAlign: "center" },
});
