import { useReportPageOnFocus } from "@quarvel/core/analytics";
import { sessionTimeout } from "@quarvel/core/session";
import { openPhone } from "@quarvel/core/utils/urls";
import { useHomeBan } from "@quarvel/features/internet/page";
import type { ScreenProps } from "@quarvel/frame/navigation/screens";
import { urlNavigationHandler } from "@quarvel/frame/navigation/url-handler";
import { NothingThere, Page, PagePlaceholder, useFetchAll } from "@quarvel/frame/pages/plain-page";
import { PageError } from "@quarvel/frame/pages/skeleton-page/page";
import { onPressAddToCalendar } from "@quarvel/frame/prompts/calendar";
import { Words } from "@quarvel/ui/page-pieces";
import { sendLinkClickAnalytics, sendPageLoadAnalytics } from "./analytics";
import { BdrContent } from "./BdrContent";
import { getBdrDetails } from "./bdrService";
import { text } from "./texts";
import { BDRActionType, type BdrAction } from "./visit";

/** Until the screen has gone, so that the page opens over what lay beneath. */
const CLOSING_MS = 500;

/** The code where none is planned, or the one that a message told of is long over. */
const NO_VISIT = "404";

export default function BDRDetailsScreen({ route, navigation }: ScreenProps<"supportBuriedWireDetails">) {
  const ban = useHomeBan({ accountNumber: route.params?.ban });
  const { data, retry } = useFetchAll([() => getBdrDetails(ban)], [ban]);
  useReportPageOnFocus(sendPageLoadAnalytics);

  const [error, details] = data?.[0] ?? [];
  const call = () => details?.contactNumber && openPhone(details.contactNumber);

  function handleOnPress({ action, label = "", link, calendarEvent }: BdrAction) {
    const url = link?.url;
    if (action === BDRActionType.phone) call();
    else if (action === BDRActionType.calendar && calendarEvent) {
      void onPressAddToCalendar({ eventProps: calendarEvent });
      sendLinkClickAnalytics(label, "");
    } else if (action === BDRActionType.info && url && navigation.isFocused()) {
      navigation.pop();
      sessionTimeout(() => urlNavigationHandler.navigateToURL(url), CLOSING_MS);
      sendLinkClickAnalytics(label, url);
    }
  }

  if (error?.message === NO_VISIT) {
    return (
      <Page>
        <NothingThere
          pictogram="Calendar"
          title={text("buriedWire.none")}
          description={text("buriedWire.noneDescription")}
        />
      </Page>
    );
  }
  if (error) {
    return (
      <Page>
        <PageError title={text("buriedWire.notLoaded")} onRetry={retry} />
        <Words
          isCentered
          styleName="bodyXsRegular"
          color="textBodySubtle"
          text={text("buriedWire.errorCode", { code: error.message })}
        />
      </Page>
    );
  }
  return (
    <Page>
      {details ? (
        <BdrContent details={details} onCall={call} onAction={handleOnPress} />
      ) : (
        <PagePlaceholder />
      )}
    </Page>
  );
}
