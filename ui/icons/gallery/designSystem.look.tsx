/*
 * A page that shows the design system's icons in sections, with the size, fill or ground that each
 * group needs to be seen.
 */
import * as ds from "@quarvel/ui/icons/ds";
import { drawAll, Section } from "./Gallery";

/**
 * Takes out what needs a section of its own and, under underscored names, what cannot be drawn
 * without a name or a drawing. The rest is drawn without props, so a new export of the module
 * turns up there by itself and must be a component that manages without any.
 */
const {
  BellIndicatorSvg,
  BellSvg,
  Ccv3DigitSvg,
  Ccv4DigitSvg,
  ExclamationTriangleSvg,
  MyQuarvelIconByName: _iconByName,
  MyQuarvelIcons,
  MyQuarvelPictogramByName: _pictogramByName,
  MyQuarvelPictograms,
  svgIcon: _svgIcon,
  ...members
} = ds;

export default function DesignSystemIcons() {
  return (
    <>
      <Section title="Icons" pictures={drawAll(MyQuarvelIcons, { size: 28 })} />
      <Section title="Pictograms" pictures={drawAll(MyQuarvelPictograms, { size: 64 })} width={74} />
      <Section title="One by one" pictures={drawAll(members)} width={92} />
      <Section title="On ribbons" pictures={drawAll({ BellIndicatorSvg, BellSvg })} isOnRibbon />
      <Section title="Security codes" pictures={drawAll({ Ccv3DigitSvg, Ccv4DigitSvg })} width={150} />
      <Section title="In a given fill" pictures={drawAll({ ExclamationTriangleSvg }, { fill: "#C9781A" })} />
    </>
  );
}
