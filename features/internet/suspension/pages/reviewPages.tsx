/*
 * Shows what is about to be ordered and takes the customer's final word, in two variants. Both get
 * the eligibility answer, the request and `submit` from `useReview`, and let `Fetched` choose
 * between placeholder, error and content. `SuspendSubmit` asks for a ticked agreement before its
 * button works, while `SuspendPayment` submits with the button alone. `Links` serves both with the
 * terms sheet and the way back to the dates. Sending isn't done here: `submit` notes the order and
 * moves on to the confirmation page.
 */
import { reportedSheet } from "@quarvel/core/analytics";
import { formatMoney } from "@quarvel/core/utils/pure";
import { Fetched, PagePlaceholder, reportClick } from "@quarvel/frame/pages/plain-page";
import { Button } from "@quarvel/ui/design-system/button";
import { CardContainer } from "@quarvel/ui/design-system/card";
import { CheckBox } from "@quarvel/ui/design-system/check-box";
import { Space, useIsTextLarge } from "@quarvel/ui/design-system/tokens";
import { InfoIconSvg } from "@quarvel/ui/icons/information";
import { Sheet, Words } from "@quarvel/ui/page-pieces";
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import type { SuspensionEligibility } from "../suspension";
import { text } from "../texts";
import { ProgressBarModal } from "./ProgressBarModal";
import { RequestFacts } from "./RequestFacts";
import { type ReviewPageProps, useReview } from "./useReview";

/**
 * The state sits outside `Fetched`, so it outlasts a renewal of the answer, and the agreement has
 * to be checked against the current wording on each render.
 */
export function SuspendSubmit(props: ReviewPageProps) {
  const { fetching, request, submit } = useReview(props);
  // Stores the very text that was agreed to instead of a yes or no. If a renewed answer changes
  // the fee from 7 to 10 and the wording is built here, the new text differs from the stored one,
  // the box appears unticked and the button is disabled again, without an effect to reset
  // anything. It starts as undefined, which equals no text.
  const [agreedText, setAgreedText] = useState<string>();
  // The carrier's wording comes first, and `||` makes an empty one count as none. Otherwise the
  // fee decides: 7 gives the sentence that names the amount, while 0 or an unknown fee gives the
  // one without.
  const agreementText =
    fetching.data?.agreementText ||
    (request.fee
      ? text("suspension.agreementWithFee", { fee: formatMoney(request.fee) })
      : text("suspension.agreementText"));
  // Whoever agreed to another fee has agreed to nothing.
  const hasAgreed = agreedText === agreementText;
  return (
    <Fetched fetching={fetching} errorTitle={text("suspension.notLoaded")} placeholder={<PagePlaceholder />}>
      {(content) => (
        <ProgressBarModal
          testID="SuspendSubmit"
          headerText={content.title}
          subTitle={content.subTitle}
          footer={
            <Button
              label={text("suspension.submit")}
              disabled={!hasAgreed}
              showSpinner={fetching.isRenewing}
              onPress={submit}
            />
          }
        >
          <RequestFacts request={request} />
          <View style={styles.row}>
            <InfoIconSvg />
            <Words styleName="bodySmRegular" text={content.information} />
          </View>
          <Words styleName="bodySmRegular" color="textBodySubtle" text={content.closingText} />
          <Links content={content} onChangeDates={props.navigation.goBack} />
          <View style={styles.row}>
            <CheckBox
              selected={hasAgreed}
              accessibilityLabel={agreementText}
              onPress={() => setAgreedText(hasAgreed ? undefined : agreementText)}
            />
            <Words styleName="bodySmRegular" text={agreementText} />
          </View>
        </ProgressBarModal>
      )}
    </Fetched>
  );
}

/** The earlier review: what it costs, and one button that also accepts the terms. */
export function SuspendPayment(props: ReviewPageProps) {
  // There is no agreement state here, so the button works as soon as the content is shown. The
  // `request` handed to `RequestFacts` already carries the fee from the answer.
  const { fetching, request, submit } = useReview(props);
  return (
    <Fetched fetching={fetching} errorTitle={text("suspension.notLoaded")} placeholder={<PagePlaceholder />}>
      {(content) => (
        <ProgressBarModal
          testID="SuspendPayment"
          headerText={content.title}
          footer={
            <Button label={text("suspension.submit")} showSpinner={fetching.isRenewing} onPress={submit} />
          }
        >
          <CardContainer>
            <View style={styles.block}>
              <RequestFacts request={request} />
            </View>
          </CardContainer>
          <Words styleName="bodySmRegular" color="textBodySubtle" text={content.closingText} />
          <Links content={content} onChangeDates={props.navigation.goBack} />
        </ProgressBarModal>
      )}
    </Fetched>
  );
}

/**
 * Without `terms` the first button is left out and the sheet can't be opened, but changing the
 * dates stays possible. Going back returns to the dates page, which still holds the earlier choice
 * because it was left on the stack.
 */
function Links({
  content: { terms, analytics },
  onChangeDates,
}: {
  content: SuspensionEligibility;
  onChangeDates: () => void;
}) {
  const [isModalVisible, setModalVisible] = useState(false);
  // Large text puts the buttons below each other; at normal size they share a row and wrap when it
  // is too narrow.
  const isTextLarge = useIsTextLarge();
  // Names both the button and the sheet. An empty title falls back to the general text too, as a
  // button without a label would be of no use.
  const termsTitle = terms?.title || text("suspension.terms");

  function openTerms() {
    // The click is reported here, whereas the page load of the sheet goes through `reportedSheet`,
    // which also receives the function that closes it.
    reportClick(analytics?.termsAndConditionsLinkClickAnalytics);
    setModalVisible(true);
  }

  return (
    <View style={[styles.links, !isTextLarge && styles.sideBySide]}>
      {terms && <Button variant="secondary" size="small" label={termsTitle} onPress={openTerms} />}
      <Button
        variant="secondary"
        size="small"
        label={text("suspension.changeDates")}
        onPress={onChangeDates}
      />
      <Sheet
        isVisible={isModalVisible}
        headerText={termsTitle}
        {...reportedSheet({ pageLoad: analytics?.termsAndConditionsPageLoadAnalytics }, () =>
          setModalVisible(false),
        )}
      >
        <View style={styles.terms}>
          {terms?.paragraphs?.map((paragraph) => (
            <Words key={paragraph} styleName="bodyBaseRegular" text={paragraph} />
          ))}
        </View>
      </Sheet>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: Space.sm },
  block: { padding: Space.md },
  links: { gap: Space.xs },
  sideBySide: { flexDirection: "row", flexWrap: "wrap" },
  terms: { gap: Space.md, paddingBottom: Space.lg },
});
