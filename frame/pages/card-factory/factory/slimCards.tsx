/*
 * Turns card records into slim cards for the services and home pages. Both generators spread the
 * record first and then set what they decide themselves, above all `onPress`. A service press goes
 * through `openService`, which picks between another app, a list of steps and an ordinary link; a
 * home press takes the ordinary link.
 */
import { featureFlagsManager } from "@quarvel/core/flags";
import {
  broadbandMfeRedirect,
  cardFactoryTestIds,
  SlimCardHandleClick,
  slimCardHandleDeepLinkClick,
} from "@quarvel/frame/pages/card-factory/links";
import type { CmsCard } from "@quarvel/frame/pages/card-factory/names";
import { SlimCard, type SlimCardProps } from "@quarvel/frame/pages/card-factory/slim-card";
import { FontSize, LetterSpacing, LineHeight } from "@quarvel/ui/theme";

/** The home-security card, which opens an app of its own. */
const TESSALY_CARD = "TESSALY_CARD";
/**
 * Compared with the test ID, not with the name.
 */
const SLIM_OSTREL_HSIA_CARD = "SLIM_OSTREL_HSIA_CARD";

const SERVICE_TITLE_STYLE = { fontSize: FontSize.L, letterSpacing: LetterSpacing.L };
export const SERVICE_TEXT_STYLE = { fontSize: FontSize.S, lineHeight: LineHeight.S };

/** The slim card of a service. */
export function generateServiceCard(card: CmsCard & SlimCardProps) {
  // Without a test ID the name serves as one, so a card can also match `SLIM_OSTREL_HSIA_CARD` by
  // its name alone.
  const { name, testID = name } = card;
  // Styles in the record win over the defaults. For the press, the card's own comes first, then
  // `openService` if there is a destination; with neither it stays undefined, so the card leads
  // nowhere.
  return (
    <SlimCard
      {...card}
      testID={testID}
      titleStyle={card.titleStyle ?? SERVICE_TITLE_STYLE}
      subtitleStyle={card.subtitleStyle ?? SERVICE_TEXT_STYLE}
      descriptionStyle={card.descriptionStyle ?? SERVICE_TEXT_STYLE}
      btnCustomStyle={{ paddingLeft: 0 }}
      cardTitleNumberOfLines={name === TESSALY_CARD ? 2 : 0}
      onPress={card.onPress ?? (card.destLink ? () => openService(card, testID) : undefined)}
    />
  );
}

function openService(card: CmsCard, testID: string) {
  const { name, destLink, analytics, positionIndex, iosAppUrl, androidAppUrl } = card;
  // Both addresses are required, though a phone uses just one of them; with either missing, the
  // card opens like an ordinary one.
  if (name === TESSALY_CARD && iosAppUrl && androidAppUrl) {
    return slimCardHandleDeepLinkClick(destLink, iosAppUrl, androidAppUrl, name, analytics, positionIndex);
  }
  // With the flag off the card is not lost: it goes on to the ordinary link below.
  if (testID === SLIM_OSTREL_HSIA_CARD && featureFlagsManager.getFeatureFlag("SVC_BROADBAND_ENABLE_MFE")) {
    return broadbandMfeRedirect(destLink, analytics, positionIndex);
  }
  SlimCardHandleClick(card.alwaysUseFirstTimeUrl, destLink, name, analytics, positionIndex);
}

/** The slim card of the home page. */
export function generateHomeSlimCard(card: CmsCard) {
  const { name, destLink, analytics, positionIndex } = card;
  // Passes false whatever the record says in `alwaysUseFirstTimeUrl`, unlike a service card.
  const open = () => SlimCardHandleClick(false, destLink, name, analytics, positionIndex);
  // Set after the spread, the fixed test ID replaces one in the record, so all home cards share
  // it.
  return (
    <SlimCard
      {...card}
      testID={cardFactoryTestIds.card("defaultHomeCard")}
      onPress={destLink ? open : undefined}
    />
  );
}
