/*
 * Draws a link that names a kind of calls, with its present setting as a second line where that is
 * known. A press first reports the click with the name and URL of the settings page, then calls
 * openModal; the link itself does not know what opens.
 */
import { analyticsHandler, getFriendlyName, getPageUrl, LinkPosition } from "@quarvel/core/analytics";
import { getSettingsPageName } from "@quarvel/features/security/call-blocking";
import type { RingmoatToggle } from "@quarvel/features/security/names";
import { msdbModel } from "@quarvel/features/security/state";
import { chevronRightIcon } from "@quarvel/ui/icons/chevrons";
import { ButtonWithIconEnd } from "@quarvel/ui/library/buttons/icon-end";
import { useColors } from "@quarvel/ui/theme";
import { text as ownText } from "../texts";

interface RingmoatSettingsLinkProps {
  text: string;
  /** What happens to such calls now, where that is known. */
  settingStatus?: RingmoatToggle;
  /** What that means for the phone. */
  statusMessage?: string;
  openModal: () => void;
  testID?: string;
}

/** A kind of calls, and the way to its settings. */
export function RingmoatSettingsLink(props: RingmoatSettingsLinkProps) {
  // The text prop hides any import of the same name in here, so the dashboard's own texts come in
  // as ownText.
  const { text, settingStatus, statusMessage, openModal, testID } = props;
  const { BLUE } = useColors();

  // The button's own analytics are switched off below, which leaves this function to report the
  // press.
  function press() {
    // Without a status the id is undefined, and getSettingsPageName decides which page that stands
    // for.
    const page = getSettingsPageName(settingStatus?.id);
    const url = getPageUrl(page) ?? "";
    analyticsHandler.trackLinkClick(
      { linkPosition: LinkPosition.BODY, linkName: text },
      { linkDestinationUrl: url },
      msdbModel({ pageName: getFriendlyName(page), url }),
    );
    openModal();
  }

  // The second line is looked up by the action, so each action that can occur needs a text under
  // callSettings. Without a status there is no second line.
  return (
    <ButtonWithIconEnd
      text={text}
      subText={settingStatus && ownText(`callSettings.${settingStatus.action}`)}
      statusMessage={statusMessage}
      icon={chevronRightIcon(BLUE, { width: 16, height: 16 })}
      textCustomStyle={{ color: BLUE }}
      isAnalyticEnabled={false}
      onPress={press}
      testID={testID}
    />
  );
}
