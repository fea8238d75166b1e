/*
 * Gives the usage cards a shared title, an evenly spaced column for their content and, if a page
 * is named, a link to it. On a press it reports the click and pushes the page with the home,
 * device and range that the usage context holds at that time, so the page can open on what the
 * card was showing. It takes these from `useUsage` and so belongs beneath a `UsageProvider`.
 */
import { CommonCardContainer, CommonCardCta } from "@quarvel/features/home-network/cards";
import { useUsage } from "@quarvel/features/home-network/usage-data";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { Text } from "@quarvel/ui/design-system/text";
import { Space } from "@quarvel/ui/design-system/tokens";
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { reportUsageOpened } from "../analytics";
import type { NetworkUsageScreenName } from "../names";
import { text } from "../texts";

interface UsageCardFrameProps {
  /** The page that the card leads to, at the card's range. */
  page?: (typeof NetworkUsageScreenName)[keyof typeof NetworkUsageScreenName];
  /**
   * Lets each kind of card have its own id on the shared title.
   */
  headerTestID?: string;
  children: ReactNode;
}

export function UsageCardFrame({ page, headerTestID, children }: UsageCardFrameProps) {
  const { ban, lastMacId, isDeviceSpecific, usageType, selectedRange } = useUsage();

  function open() {
    // The link is drawn only with a page, so this mainly narrows the type for the push below.
    if (!page) return;
    reportUsageOpened(isDeviceSpecific);
    // Read before the push, while the screen that holds the card is still the current one.
    const sourceName = rootNavigation.getCurrentRouteName();
    // The same page may already lie further down, for the whole home or for another device.
    rootNavigation.push(page, { ban, macId: lastMacId || undefined, usageType, selectedRange, sourceName });
  }

  return (
    <CommonCardContainer>
      <View style={styles.content}>
        <Text
          testID={headerTestID}
          role="heading"
          styleName="headingSmMedium"
          text={text("networkUsage.title")}
        />
        {children}
      </View>
      {page && <CommonCardCta label={text("networkUsage.details")} iconName="Usage" onPress={open} />}
    </CommonCardContainer>
  );
}

const styles = StyleSheet.create({ content: { gap: Space.sm } });
