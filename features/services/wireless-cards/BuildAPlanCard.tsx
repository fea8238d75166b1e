/*
 * Shows a shortcut that opens the address it was given, leaving the layout to ShortcutCard and the
 * navigation to urlNavigationHandler.
 */
import { getGeneratedTestID } from "@quarvel/core/utils/pure";
import { BUILD_A_PLAN_CARD } from "@quarvel/features/services/names";
import { urlNavigationHandler } from "@quarvel/frame/navigation/url-handler";
import { ShortcutCard } from "./ShortcutCard";

export interface BuildAPlanData {
  title?: string;
  icon?: string;
  linkDestinationUrl?: string;
}

const testIds = {
  card: getGeneratedTestID(BUILD_A_PLAN_CARD),
  container: getGeneratedTestID("Container", BUILD_A_PLAN_CARD),
  title: getGeneratedTestID("Title", BUILD_A_PLAN_CARD),
  icon: getGeneratedTestID("Icon", BUILD_A_PLAN_CARD),
  chevron: getGeneratedTestID("Chevron", BUILD_A_PLAN_CARD),
};

export function BuildAPlanCard({ title, icon = "", linkDestinationUrl: url }: BuildAPlanData) {
  // Without a title there is nothing to press, so a missing or empty one removes the card. The url
  // isn't checked here and is passed on as it came.
  if (!title) return null;
  return (
    <ShortcutCard
      {...{ title, icon, testIds }}
      styleName="headingSmMedium"
      onPress={() => urlNavigationHandler.navigateToURI({ url })}
    />
  );
}
