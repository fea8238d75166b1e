import { hasTags, parseHtmlEntities } from "@quarvel/core/utils/pure";
import { PayloadType } from "./legalTexts";
import { RenderLongLegalMessage } from "./RenderLongLegalMessage";

/** Many texts begin with plain words and have a tag only further on. One without any would lose its line breaks as HTML. */
export const LongLegalText = ({ payload }: { payload: string }) =>
  hasTags(payload) ? (
    <RenderLongLegalMessage type={PayloadType.HTML} payload={payload} />
  ) : (
    <RenderLongLegalMessage type={PayloadType.TEXT} payload={parseHtmlEntities(payload)} />
  );
