import { LinkPosition } from "@quarvel/core/analytics";
import type { CaseFeedbackLabels, SupportCase } from "@quarvel/features/support/state";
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
import { CaseFeedbackModal } from "./CaseFeedbackModal";

interface CaseFeedbackProps {
  supportCase: SupportCase;
  labels: CaseFeedbackLabels;
}

export function CaseFeedback({ supportCase, labels }: CaseFeedbackProps) {
  // The sheet keeps its rating while it slides away, and each opening starts from the first step.
  const [opening, setOpening] = useState({ count: 0, rating: 0 });
  const [state, setState] = useState<"asking" | "rating" | "rated">("asking");

  function rate(rating: number) {
    setOpening({ count: opening.count + 1, rating });
    setState("rating");
  }

  function closeModal() {
    sendLinkClickAnalytics(CmCtaName.closeCta, CmPageName.caseDetails, LinkPosition.HEADER);
    sendPageLoadAnalytics(CmPageName.caseDetails, aboutCase(supportCase));
    setState("asking");
  }

  return (
    <>
      {state !== "rated" && (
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
          onRated={() => setState("rated")}
        />
      )}
    </>
  );
}

function FeedbackStars({ filled, onRate }: { filled: number; onRate: (stars: number) => void }) {
  return (
    <View testID={ids.starIcons} style={styles.stars}>
      {[1, 2, 3, 4, 5].map((count) => {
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
