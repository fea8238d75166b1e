/*
 * Asks for a star rating of a case and opens the sheet that sends it. A tapped star stores the
 * rating and raises the opening count, which mounts a CaseFeedbackModal under that count. The
 * modal answers with onRated, which adds the case to the session's list and so removes the card,
 * or with onClose, which just goes back to asking. The list is shared between cases, while the
 * opening and the state belong to one mounted card.
 */
import { LinkPosition } from "@quarvel/core/analytics";
import { sessionValue } from "@quarvel/core/session";
import type { CaseFeedbackLabels } from "@quarvel/features/support/state";
import { CardContainer } from "@quarvel/ui/design-system/card";
import { IconSize, Space } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { Words } from "@quarvel/ui/page-pieces";
import { useState } from "react";
import { Pressable, StyleSheet, View } from "react-native";
import {
  aboutCase,
  CmCtaName,
  CmPageName,
  sendLinkClickAnalytics,
  sendPageLoadAnalytics,
} from "../analytics";
import { caseFeedbackTestIds as ids } from "../testIds";
import { text } from "../texts";
import type { CaseWithBan } from "../WithCases";
import { CaseFeedbackModal } from "./CaseFeedbackModal";

/** The numbers of the cases that were rated since the sign-in. */
const ratedCases = sessionValue<string[]>(() => []);

interface CaseFeedbackProps {
  supportCase: CaseWithBan;
  labels: CaseFeedbackLabels;
}

export function CaseFeedback({ supportCase, labels }: CaseFeedbackProps) {
  // The sheet keeps its rating while it slides away, and each opening starts from the first step.
  const [opening, setOpening] = useState({ count: 0, rating: 0 });
  // Kept apart from the opening, so that going back to "asking" hides the sheet without clearing
  // its rating.
  const [state, setState] = useState<"asking" | "rating">("asking");
  // A case rated here loses its card at once, even while the case at hand still has its old
  // showFeedback.
  const isRated = ratedCases.useValue().includes(supportCase.caseNumber);

  // A first tap on 2 stars gives count 1 and rating 2. After closing, a tap on 5 gives count 2 and
  // rating 5, and the new key drops the reason and comment of the first try.
  function rate(rating: number) {
    setOpening({ count: opening.count + 1, rating });
    setState("rating");
  }

  // Sets a new array, since a push would leave the same reference and so no visible change.
  function thank() {
    ratedCases.value = [...ratedCases.value, supportCase.caseNumber];
    setState("asking");
  }

  // The sheet is no screen of its own, so the return to the details page is reported by hand.
  function closeModal() {
    sendLinkClickAnalytics(CmCtaName.closeCta, CmPageName.caseDetails, LinkPosition.HEADER);
    sendPageLoadAnalytics(CmPageName.caseDetails, aboutCase(supportCase));
    setState("asking");
  }

  // The modal stands outside the isRated check: it must stay mounted after a successful rating to
  // slide away.
  return (
    <>
      {!isRated && (
        <CardContainer>
          <View style={styles.card}>
            <Words
              isTitle
              isCentered
              testID={ids.starLabel}
              styleName="headingXsMedium"
              text={labels.feedbackStarLabel}
            />
            <FeedbackStars filled={state === "rating" ? opening.rating : 0} onRate={rate} />
          </View>
        </CardContainer>
      )}
      {opening.count > 0 && (
        <CaseFeedbackModal
          key={opening.count}
          {...{ supportCase, labels }}
          rating={opening.rating}
          isVisible={state === "rating"}
          onClose={closeModal}
          onRated={thank}
        />
      )}
    </>
  );
}

function FeedbackStars({ filled, onRate }: { filled: number; onRate: (stars: number) => void }) {
  return (
    <View testID={ids.starIcons} style={styles.stars}>
      {[1, 2, 3, 4, 5].map((count) => {
        // With 3 filled, the stars 1 to 3 are solid and 4 and 5 are outlines.
        const Star = count <= filled ? MyQuarvelIcons.StarFilled : MyQuarvelIcons.Star;
        return (
          <Pressable
            key={count}
            accessibilityRole="button"
            accessibilityLabel={text("cases.stars", { count })}
            onPress={() => onRate(count)}
            style={styles.star}
          >
            <Star size={IconSize._LG} colorKey="iconLink" />
          </Pressable>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { alignItems: "center", gap: Space.xs, padding: Space.md },
  stars: { flexDirection: "row" },
  star: { padding: Space.xs },
});
