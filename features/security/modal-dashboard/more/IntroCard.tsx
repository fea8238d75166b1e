/*
 * Shows a card about the account lock until it has been shown three times, counted in the phone's
 * storage. Nothing is drawn until the count has been read, nor without a title.
 */
import { useAppSelector } from "@quarvel/core/store";
import { ServiceStatusCard } from "@quarvel/features/security/service-status";
import { selectMsdbLabels } from "@quarvel/features/security/state";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { useEffect, useState } from "react";
import { getIntroCardShownTimes, setIntroCardShownTimes } from "../introCards";

const KEY = "safeguardIntroCardShownTimes";
const MAX_TIMES = 3;

/** Introduces the account lock on the first visits. */
export function IntroCard() {
  const { safeguardIntroTitle, safeguardIntroText } = useAppSelector(selectMsdbLabels);
  const [isShown, setIsShown] = useState(false);
  useEffect(() => {
    void getIntroCardShownTimes(KEY).then((times) => {
      // Stored counts of 0, 1 and 2 show the card and become 1, 2 and 3; from 3 on it stays away.
      // The effect runs once per mount, so rendering again does not use up a showing.
      if (times >= MAX_TIMES) return;
      setIsShown(true);
      setIntroCardShownTimes(KEY, times + 1);
    });
  }, []);

  if (!isShown || !safeguardIntroTitle) return null;
  return (
    <ServiceStatusCard
      icon={<MyQuarvelIcons.InformationCircleFilled size={20} colorKey="iconInfo" />}
      title={safeguardIntroTitle}
      description={safeguardIntroText}
    />
  );
}
