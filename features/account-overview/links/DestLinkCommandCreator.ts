/*
 * Sorts a destination link into a kind by its filled fields and the start of its href, then hands
 * out a new command for that kind.
 */
import {
  AbsoluteUrlCommand,
  ActionCommand,
  type DestLinkCommand,
  DomivoCommand,
  NavigationCommand,
  RelativeUrlCommand,
} from "./commands";
import { type DestLink, DestLinkCommandType as Kind, Scheme } from "./destLink";

const COMMANDS: Partial<Record<Kind, new () => DestLinkCommand>> = {
  [Kind.Action]: ActionCommand,
  [Kind.AbsoluteUrl]: AbsoluteUrlCommand,
  [Kind.DOMIVO]: DomivoCommand,
  [Kind.RelativeUrl]: RelativeUrlCommand,
  [Kind.Navigation]: NavigationCommand,
};

export class DestLinkCommandCreator {
  /**
   * The order decides when several fields are filled: a feed id beats an action type, which beats
   * href. An href with no known scheme, such as "buy/phones", counts as a path of the site.
   */
  getCommandType({ native_feed_refId, action_type, href }: DestLink): Kind | undefined {
    if (native_feed_refId) return Kind.LinkedFeed;
    if (action_type) return Kind.Action;
    if (!href) return undefined;
    if (href.startsWith(Scheme.native)) return Kind.Navigation;
    if (href.startsWith(Scheme.domivo)) return Kind.DOMIVO;
    if (href.startsWith(Scheme.http) || href.startsWith(Scheme.https)) return Kind.AbsoluteUrl;
    return Kind.RelativeUrl;
  }

  create(_cardName: string, link: DestLink): DestLinkCommand {
    const kind = this.getCommandType(link);
    const Command = kind && COMMANDS[kind];
    // Reached by a link without any target and by LinkedFeed, which has no entry in COMMANDS.
    if (!Command) throw new Error("destination link is not supported");
    return new Command();
  }
}
