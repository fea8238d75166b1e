import { pickVariation } from "@quarvel/ui/design-system/variations";
import { ListFullWidthMenu } from "./ListFullWidthMenu";
import { ListRounded } from "./ListRounded";
import { ListSegmented } from "./ListSegmented";
import type { ListFormProps } from "./listForm";

const variantsMap = {
  segmented: ListSegmented,
  rounded: ListRounded,
  fullWidthMenu: ListFullWidthMenu,
};

export type ListProps = ListFormProps & {
  /** Content from the server may name a form that we do not have: its rows stand apart. */
  variant?: keyof typeof variantsMap | (string & {});
};

/** Rows to look at, to choose from or to go on from. The owner holds the selection. */
export function List({ variant, ...props }: ListProps) {
  const Form = pickVariation(variantsMap, variant, "segmented");
  return <Form {...props} />;
}
List.displayName = "List";
