/*
 * Passes a card's content on to the shared service card, and builds the subtitle itself so that
 * marked words can stand out.
 */
import { cardFactory } from "@quarvel/frame/pages/card-factory/factory";
import { CardNames, type CmsCard } from "@quarvel/frame/pages/card-factory/names";
import { MyQuarvelPictograms } from "@quarvel/ui/icons/ds";
import { TextWithStyle } from "@quarvel/ui/library/text";
import { Spacing, useColors } from "@quarvel/ui/theme";
import { Text } from "react-native";

/** The account lock among the services. */
export default function WalSecurityCard(card: CmsCard) {
  const { title, subtitle, description, destLink, analytics, positionIndex } = card;
  return cardFactory.generateServiceCard({
    name: CardNames.WAL_SECURITY_CARD,
    title,
    SubtitleElement: <Subtitle text={subtitle} />,
    description,
    destLink,
    analytics,
    positionIndex,
    icon: <MyQuarvelPictograms.GeneralSecurity size={48} />,
  });
}

/**
 * The capturing group makes split keep the marked parts: "Now {{locked}} and {{open" gives "Now ",
 * "{{locked}}" and " and {{open", where the open pair matches nothing. Leave out the g flag, with
 * which test would remember its position from one segment to the next.
 */
const MARKED = /(\{\{.*?\}\})/;

/** What stands in double braces is emphasised. */
function Subtitle({ text = "" }: { text?: string }) {
  const color = useColors("MEDIUM_EMPHASIS");
  // The segments are nested in one Text so that they run on and wrap as a single paragraph.
  return (
    <Text style={{ marginTop: Spacing["3XS"] }}>
      {text.split(MARKED).map((segment, index) => (
        <TextWithStyle
          key={index}
          text={segment.replace(MARKED, (marked) => marked.replace(/\{\{|\}\}/g, ""))}
          styleName={MARKED.test(segment) ? "bodySmMedium" : "bodySmRegular"}
          customStyle={{ color }}
        />
      ))}
    </Text>
  );
}
