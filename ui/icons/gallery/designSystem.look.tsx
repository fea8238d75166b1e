import * as ds from "@quarvel/ui/icons/ds";
import type { ComponentType, ReactNode } from "react";
import { Section } from "./Gallery";

type Props = { size?: number; fill?: string; style?: object };

const draw = (table: Readonly<Record<string, unknown>>, props: Props = {}): Record<string, ReactNode> =>
  Object.fromEntries(
    Object.entries(table).map(([name, value]) => {
      const Picture = value as ComponentType<Props>;
      return [name, <Picture key={name} {...props} />];
    }),
  );

const members = Object.fromEntries(
  Object.entries(ds).filter(([name]) => /(Svg|FS|IconSvg|SpeedTestPoweredIcon)$/.test(name)),
);

export default function DesignSystemIcons() {
  return (
    <>
      <Section title="Icons" pictures={draw(ds.MyQuarvelIcons, { size: 28 })} />
      <Section title="Pictograms" pictures={draw(ds.MyQuarvelPictograms, { size: 64 })} width={74} />
      <Section title="One by one" pictures={draw(members, { fill: "#C9781A" })} width={92} />
    </>
  );
}
