import { runCardAction } from "@quarvel/features/home-network/cards";
import { Band } from "@quarvel/features/internet/page";
import { IconSize } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIconByName } from "@quarvel/ui/icons/ds";
import { Row, Rows } from "@quarvel/ui/page-pieces";
import type { PlanData } from "../cardData";
import { useShownBan } from "../useShownBan";

export function InternetPlanSection({ data = {} }: { data?: PlanData }) {
  const { title, planName, description, rows = [] } = data;
  const ban = useShownBan(data.ban);
  return (
    <Band color="uiRibbonBackgroundGray" title={title}>
      <Rows>
        <Row
          icon={<MyQuarvelIconByName name="Internet" size={IconSize._MD} />}
          title={planName}
          description={description}
        />
        {rows.map((row) => (
          <Row
            key={row.label}
            icon={<MyQuarvelIconByName name={row.iconName} size={IconSize._MD} />}
            title={row.label}
            description={row.description}
            onPress={() => runCardAction(row.action, ban, { content: row.content })}
          />
        ))}
      </Rows>
    </Band>
  );
}
