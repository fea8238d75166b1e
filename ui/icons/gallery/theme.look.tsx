/*
 * Renders a gallery page of three sections from the theme's icon and pictogram registries.
 */
import { MyQuarvelIcons, MyQuarvelPictograms } from "@quarvel/ui/icons/theme";
import { useColors } from "@quarvel/ui/theme";
import { drawAll, Section } from "./Gallery";

export default function ThemeIcons() {
  const fill = useColors("BLUE");
  // These two leave the general set here, so they show up once, in the section that passes a fill.
  const { Ai, ArrowRightCircle, ...icons } = MyQuarvelIcons;
  return (
    <>
      <Section title="Icons" pictures={drawAll(icons, { size: 28 })} />
      <Section title="In a given fill" pictures={drawAll({ Ai, ArrowRightCircle }, { fill, size: 28 })} />
      <Section
        title="Pictograms and markers"
        pictures={drawAll(MyQuarvelPictograms, { size: 64 })}
        width={74}
      />
    </>
  );
}
