/*
 * Builds the error card for services in two forms. Given a `refetch` it has a button and no
 * subtitle; without one, a subtitle takes the button's place.
 */
import { SlimErrorCard } from "@quarvel/frame/pages/card-factory/errors";
import { FontSize, LetterSpacing, LineHeight } from "@quarvel/ui/theme";
import { SERVICE_TEXT_STYLE } from "./slimCards";
import { translate } from "./texts";

const TITLE_STYLE = { fontSize: FontSize.L, letterSpacing: LetterSpacing.L, lineHeight: LineHeight.L };

/**
 * `cardFactory` also falls back to this for pages that registered no error card.
 */
export function getServicesErrorCard(refetch?: () => void) {
  const title = translate("cardFactory.errorPageTitle");
  return refetch ? (
    <SlimErrorCard
      title={title}
      titleStyle={TITLE_STYLE}
      buttonTxt={translate("cardFactory.refresh")}
      refetch={refetch}
    />
  ) : (
    <SlimErrorCard
      title={title}
      titleStyle={TITLE_STYLE}
      subtitle={translate("cardFactory.tryAgainLater")}
      subtitleStyle={SERVICE_TEXT_STYLE}
    />
  );
}
