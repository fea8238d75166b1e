import { StyleSheet } from "react-native";
import type { TestInstance } from "test-renderer";

type Attribute = true | { process?(value: unknown): unknown };
const ATTRIBUTES: Record<string, Attribute | undefined> =
  require("react-native/Libraries/Components/View/ReactNativeStyleAttributes").default;

/** Styles whose values native code reads from a list; browsers know more. */
const CHOICES: Record<string, string[] | undefined> = {
  borderStyle: ["solid", "dotted", "dashed"],
  cursor: ["auto", "pointer"],
  display: ["flex", "none", "contents"],
  outlineStyle: ["solid", "dotted", "dashed"],
  overflow: ["visible", "hidden", "scroll"],
  position: ["absolute", "relative", "static"],
};

const LENGTH =
  /^(top|left|right|bottom|flexBasis)$|^(margin|padding)|([wW]idth|[hH]eight|Radius|[gG]ap|fontSize)$/;

function isTaken(name: string, value: unknown): boolean {
  // The navigation library sets it on all platforms, for the browser's sake.
  if (name === "visibility") return true;
  const attribute = ATTRIBUTES[name];
  if (!attribute || (typeof value === "number" && !Number.isFinite(value))) return false;
  if (CHOICES[name]) return CHOICES[name].includes(String(value));
  if (LENGTH.test(name) && typeof value === "string") return /^(auto|-?[\d.e-]+%)$/.test(value);
  if (attribute === true || !attribute.process || (Array.isArray(value) && value.length === 0)) return true;
  try {
    const processed = attribute.process(value);
    return Array.isArray(processed) ? processed.length > 0 : processed != null;
  } catch {
    return false;
  }
}

function refusedProps({ type, props }: TestInstance): string[] {
  // Drawings turn their styles into properties of their own.
  const style = type.startsWith("RNSVG") ? {} : (StyleSheet.flatten(props.style) ?? {});
  const range = [props["aria-valuemin"], props["aria-valuemax"], props["aria-valuenow"]];
  const { min, max, now } = props.accessibilityValue ?? {};
  return [
    ...Object.entries(style)
      .filter(([name, value]) => value != null && !isTaken(name, value))
      .map(
        ([name, value]) => `the style ${name}: ${typeof value === "object" ? JSON.stringify(value) : value}`,
      ),
    ...[...range, min, max, now]
      .filter((value) => value != null && !Number.isInteger(value))
      .map((value) => `the accessibility value ${value}, which is not whole`),
    ...[props.source]
      .flat()
      .filter((source) => /^\/[^/]/.test(source?.uri ?? ""))
      .map(({ uri }) => `the relative address "${uri}"`),
  ];
}

/** Most of what is drawn keeps its properties from one look to the next. */
const soundProps = new WeakSet<object>();

/** What native code would refuse or drop, in all that is drawn below a view. Bare text fails while it is drawn. */
export function refusalsIn(view: TestInstance, place = ""): string[] {
  const here = view.props.testID ?? place;
  const refused = soundProps.has(view.props) ? [] : refusedProps(view);
  if (refused.length === 0) soundProps.add(view.props);
  return [
    ...refused.map((what) => `<${view.type}>${here && ` in "${here}"`} has ${what}`),
    ...view.children.flatMap((child) => (typeof child === "string" ? [] : refusalsIn(child, here))),
  ];
}
