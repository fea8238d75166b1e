/** One choice that a link offers. */
export interface ButtonListItem {
  title: string;
  /** The address that the button opens. */
  action: string;
  nativeFlowId?: string;
  linkClickId?: string;
}

// The parts of a button stand in this order in the link.
const TITLE = "button-list-button-title=";
const ACTION = "&button-list-button-action=";
const FLOW = "&button-list-native-flow-id=";
const CLICK = "&button-list-button-link-click-id=";

function parse(piece: string): ButtonListItem | undefined {
  const [title, rest = ""] = piece.split(ACTION);
  const [target = "", linkClickId] = rest.split(CLICK);
  const [action, nativeFlowId] = target.split(FLOW);
  if (!title || !action) return undefined;
  try {
    return {
      title: decodeURIComponent(title),
      action: decodeURIComponent(action),
      nativeFlowId: nativeFlowId && decodeURIComponent(nativeFlowId),
      linkClickId: linkClickId && decodeURIComponent(linkClickId),
    };
  } catch {
    // A broken "%" spoils its own button, not the others.
    return undefined;
  }
}

/** The buttons that are written into a link; those without a title or an action are left out. */
export function getButtonListData(link: string): ButtonListItem[] {
  const [, buttons] = link.split(`?${TITLE}`);
  return (buttons?.split(`&${TITLE}`) ?? []).map(parse).filter((button) => button !== undefined);
}
