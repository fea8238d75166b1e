import { DefaultQuantitySelector, type DefaultQuantitySelectorProps } from "./DefaultQuantitySelector";

const variationsMap = { default: DefaultQuantitySelector };

type QuantitySelectorProps = DefaultQuantitySelectorProps & { variation?: keyof typeof variationsMap };

/** Counts lines up and down. */
export function QuantitySelector({ variation = "default", ...props }: QuantitySelectorProps) {
  const Selector = variationsMap[variation];
  return <Selector {...props} />;
}
