import { type DebugScreenName, DebugScreenNames, navigateToDebug } from "@quarvel/features/debug/navigation";
import { AccountOverrides } from "@quarvel/features/debug/overrides";
import { ToolPage } from "@quarvel/features/debug/rows";
import { Row, Rows } from "@quarvel/ui/page-pieces";
import { debugTitles } from "./debugTitles";

const TOOLS = (Object.keys(debugTitles) as DebugScreenName[]).filter(
  (name) => name !== DebugScreenNames.RUNTIME,
);

/** The way to every tool, from any page's title. */
export const RuntimeScreen = () => (
  <ToolPage>
    <Rows>
      {TOOLS.map((name) => (
        <Row key={name} title={debugTitles[name]} onPress={() => navigateToDebug(name)} />
      ))}
    </Rows>
    <AccountOverrides />
  </ToolPage>
);
