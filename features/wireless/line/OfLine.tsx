/*
 * Finds out which line a page is about before drawing the page. A line named by the opener is used
 * directly; otherwise the customer's lines are read from the login data, and a single one is taken
 * without asking. With several, a list of numbers is shown and the press on one is kept in state,
 * after which the children are drawn for it. With none, a notice takes the page's place.
 */
import { formatCtn } from "@quarvel/core/utils/pure";
import { loginModule } from "@quarvel/frame/login/module";
import { UserAccountStatus } from "@quarvel/frame/login/types";
import { NothingThere, Page } from "@quarvel/frame/pages/plain-page";
import { useListTopPaddingStyle } from "@quarvel/frame/pages/skeleton-page/list";
import { Row, Rows, Words } from "@quarvel/ui/page-pieces";
import { type ReactNode, useMemo, useState } from "react";
import { View } from "react-native";
import { lineDigits, type PageLine } from "./pageLine";
import { text } from "./texts";

/**
 * Flattens accounts into lines: two open accounts with one and two subscribers give three entries.
 * Cancelled accounts are left out.
 */
const ownLines = (): PageLine[] =>
  (loginModule.getAccountInfo()?.accounts ?? [])
    .filter(({ status }) => status !== UserAccountStatus.CANCELLED)
    .flatMap(({ ban, subscribers = [] }) =>
      subscribers.map(({ ctn }) => ({ accountNumber: ban, lineNumber: lineDigits(ctn) })),
    );

interface OfLineProps {
  /** What the page's opener has said. */
  line: PageLine;
  children: (line: PageLine) => ReactNode;
}

/** A page about one line. A link may name none: then it is the customer's only one, or they choose. */
export function OfLine({ line, children }: OfLineProps) {
  // Read once per mount, so a later change in the account shows up only when the page is mounted
  // anew.
  const lines = useMemo(ownLines, []);
  const [chosen, setChosen] = useState(lines.length === 1 ? lines[0] : undefined);
  const underHeader = useListTopPaddingStyle();
  // The number decides: an opener that gave just an account counts as having named no line, and
  // the chosen line then supplies both values.
  const shown = line.lineNumber ? line : chosen;
  if (shown) return children(shown);
  return (
    <Page>
      {lines.length === 0 ? (
        <NothingThere
          pictogram="Devices"
          title={text("lineOfPage.none")}
          description={text("lineOfPage.noneText")}
        />
      ) : (
        <>
          <View style={underHeader}>
            <Words isTitle styleName="headingLgBold" text={text("lineOfPage.which")} />
          </View>
          <Rows>
            {lines.map((own) => (
              <Row key={own.lineNumber} title={formatCtn(own.lineNumber)} onPress={() => setChosen(own)} />
            ))}
          </Rows>
        </>
      )}
    </Page>
  );
}
