/*
 * Lays out sample cards under one another, to be looked at rather than tested. It mixes slim cards
 * given directly with ones built by `cardFactory`, so that both ways can be compared on one
 * background.
 */
import { cardFactory } from "@quarvel/frame/pages/card-factory/factory";
import { SlimCard } from "@quarvel/frame/pages/card-factory/slim-card";
import { useColors } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { View } from "react-native";
import { ForYouErrorCard } from "./ForYouErrorCard";

/**
 * Does nothing when pressed, but its presence counts: a card is given a press, and an error card
 * its button, only where there is a function.
 */
const open = () => {};

export default function Cards() {
  const { uiRibbonBackgroundGray: backgroundColor } = useColors();
  // The internet card has no `onPress`, so the factory makes one from its `destLink`. The two
  // service error cards differ only in `refetch`: the first offers another try, the second asks to
  // come back later.
  return (
    <View style={{ backgroundColor, paddingVertical: 18 }}>
      <SlimCard
        icon={<MyQuarvelIcons.Calendar2 size={24} />}
        title="Technician visit tomorrow"
        subtitle="Between 1 and 3 PM"
        onPress={open}
      />
      <SlimCard title="A card that leads nowhere" subtitle="It has neither a picture nor a chevron" />
      <SlimCard
        isLeftImage={false}
        icon={<MyQuarvelIcons.Headphones size={24} />}
        title="Call assistant"
        subtitle="Screens calls for you"
        onPress={open}
      />
      {cardFactory.generateServiceCard({
        name: "INTERNET_CARD",
        title: "Internet 500",
        subtitle: "Everything works",
        description: "12 devices connected",
        descriptionIcon: <MyQuarvelIcons.Wifi size={16} />,
        destLink: "/internet",
      })}
      {cardFactory.getServicesErrorCard(open)}
      {cardFactory.getServicesErrorCard()}
      <ForYouErrorCard title="Your offers didn’t load" buttonTxt="Try again" refreshEnabled refetch={open} />
    </View>
  );
}
