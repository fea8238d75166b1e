/*
 * Keeps the open state of the connection status tray in a hook and draws the tray from it. The
 * isVisible and close that the hook returns fit the props of the same names on the component,
 * which shows the connection's status first and the recommendation cards below it. Both buttons of
 * a card record what was done through note, but only following a card also closes the tray and
 * leaves for another page.
 */
import { useAppDispatch, useAppSelector } from "@quarvel/core/store";
import { useSafeTimeout } from "@quarvel/core/utils/hooks";
import { urlNavigationHandler } from "@quarvel/frame/navigation/url-handler";
import { Button } from "@quarvel/ui/design-system/button";
import { Text } from "@quarvel/ui/design-system/text";
import { Motion, Space, useColors } from "@quarvel/ui/design-system/tokens";
import { RecommendationCard } from "@quarvel/ui/library/recommendation";
import { useCallback, useEffect, useState } from "react";
import { View } from "react-native";
import type { Recommendation, TrayAnalytics } from "../records";
import { selectWasStatusTrayShown, statusTrayShown } from "../state";
import { text } from "../texts";
import { NetworkStatusModal } from "../trays/NetworkStatusModal";
import { ConnectionStatusContent } from "./ConnectionStatusContent";
import type { ShownRecommendations } from "./useRecommendations";

/** It opens by itself once after a sign-in, as soon as it is due; after that only when asked. */
export function useStatusTray(isDue: boolean) {
  const dispatch = useAppDispatch();
  const wasShown = useAppSelector(selectWasStatusTrayShown);
  const [isVisible, setIsVisible] = useState(false);

  const open = useCallback(() => {
    // Marked on every opening, also one that was asked for, so the effect below does not open the
    // tray a second time.
    dispatch(statusTrayShown());
    setIsVisible(true);
  }, [dispatch]);
  useEffect(() => {
    // The dispatch in open changes wasShown, which runs this effect again. The check then stops
    // it, so a tray that the customer closed stays closed although isDue is still true.
    if (isDue && !wasShown) open();
  }, [isDue, wasShown, open]);

  return { isVisible, open, close: () => setIsVisible(false) };
}

interface StatusTrayProps {
  isVisible: boolean;
  close(): void;
  onClosed(): void;
  recommendations: ShownRecommendations;
  analytics?: TrayAnalytics;
}

export function StatusTray({ isVisible, close, onClosed, recommendations, analytics }: StatusTrayProps) {
  const color = useColors("textHeading");
  const { setSafeTimeout } = useSafeTimeout();
  const { title, cards, note } = recommendations;

  function follow({ id, cta }: Recommendation) {
    note(id, "followed");
    close();
    // The tray has to be gone before another window can open.
    setSafeTimeout(() => urlNavigationHandler.navigateToURL(cta.url), Motion.dur400);
  }

  return (
    <NetworkStatusModal
      title={text("networkMap.status.title")}
      {...{ isVisible, analytics }}
      closeModal={() => {
        // onClosed runs only on this way out. Following a card calls close alone, because there
        // the customer goes on to another page.
        close();
        onClosed();
      }}
    >
      <ConnectionStatusContent isModalTray />
      {title && <Text role="heading" styleName="headingSmBold" text={title} customStyle={{ color }} />}
      {cards.map((card) => (
        <View key={card.id} style={{ gap: Space._2Xs }}>
          <View>
            <RecommendationCard item={card} onPressRecommendationCTA={() => follow(card)} />
          </View>
          <Button
            variant="frameless"
            size="small"
            label={text("networkMap.status.dismiss")}
            accessibilityLabel={text("networkMap.status.dismissOne", { name: card.categoryText })}
            onPress={() => note(card.id, "dismissed")}
          />
        </View>
      ))}
    </NetworkStatusModal>
  );
}
