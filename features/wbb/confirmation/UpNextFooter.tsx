/*
 * Lists what comes after the order, with texts and links from the feed. A pressed row is first
 * reported to analytics and then opened, either as a phone call or through the app's handling of
 * addresses. Where the feed has no such content, the texts are undefined and no rows appear.
 */
import { openPhone } from "@quarvel/core/utils/urls";
import { useWbbAnalytics } from "@quarvel/features/wbb/analytics";
import { type UpNextLabels, useTolerantWbbFeed } from "@quarvel/features/wbb/feed";
import { urlNavigationHandler } from "@quarvel/frame/navigation/url-handler";
import { IconSize, Space } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { Row, Rows, Words } from "@quarvel/ui/page-pieces";
import { StyleSheet, View } from "react-native";
import { createUpNextLinkClickAnalyticIDs } from "./analyticsIds";

const ICONS = { phone: MyQuarvelIcons.Phone, bell: MyQuarvelIcons.Bell };

/**
 * The links are optional in the labels, so undefined is taken off before the type of one link can
 * be read.
 */
type UpNextLink = NonNullable<UpNextLabels["links"]>[number];

/** What happens from now on. */
export function UpNextFooter() {
  const labels = useTolerantWbbFeed()?.labels?.orderConfirmation?.upNextContent ?? {};
  const { linkClick } = useWbbAnalytics();

  function follow({ iconType, title, url }: UpNextLink) {
    linkClick(createUpNextLinkClickAnalyticIDs(iconType, title, url));
    // The scheme decides, not the icon: a link with a phone icon but a web address still goes to
    // the URL handler.
    if (url.startsWith("tel:")) openPhone(url);
    else void urlNavigationHandler.navigateToURL(url);
  }

  return (
    <View style={styles.next}>
      <Words isTitle styleName="headingSmBold" text={labels.serviceSubHeader} />
      <Words styleName="bodyBaseRegular" color="textBodySubtle" text={labels.serviceDescription} />
      <Rows>
        {labels.links?.map((link) => {
          // An icon type without an entry gives undefined, and the row then appears without an
          // icon. The url is the key of the row, so it should differ between links.
          const Icon = ICONS[link.iconType];
          return (
            <Row
              key={link.url}
              icon={Icon && <Icon size={IconSize._MD} colorKey="iconActive" />}
              title={link.title}
              description={link.description}
              onPress={() => follow(link)}
            />
          );
        })}
      </Rows>
    </View>
  );
}

const styles = StyleSheet.create({ next: { gap: Space.sm } });
