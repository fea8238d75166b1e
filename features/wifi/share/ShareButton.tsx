/*
 * Draws a frameless button in the link colour that hands a message to the platform's share
 * function. A press first reports a click, if the caller gave data for one, and then shares; a
 * failed share is logged and goes no further.
 */
import { AnalyticsManager, type LinkClick } from "@quarvel/core/analytics";
import { logger } from "@quarvel/core/logger";
import { capitalize } from "@quarvel/core/utils/pure";
import { share } from "@quarvel/platform/share";
import { Button } from "@quarvel/ui/design-system/button";
import { useColors } from "@quarvel/ui/design-system/tokens";

interface ShareButtonProps {
  message: string;
  buttonText: string;
  subject: string;
  linkClickAnalytics?: LinkClick;
}

export function ShareButton({ message, buttonText, subject, linkClickAnalytics }: ShareButtonProps) {
  const color = useColors("textLink");
  const label = capitalize(buttonText);

  function open() {
    // The label comes after the spread, so it replaces a linkName from the caller.
    if (linkClickAnalytics) AnalyticsManager.sendRNLinkClick({ ...linkClickAnalytics, linkName: label });
    share({ message, title: subject }).catch((error) =>
      logger.info(`error occurred while doing Share in ShareButton component ${error}`),
    );
  }

  return <Button variant="frameless" showChevron label={label} textStyle={{ color }} onPress={open} />;
}
