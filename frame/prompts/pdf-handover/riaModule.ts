import { logger } from "@quarvel/core/logger";
import { getErrorMessage, until } from "@quarvel/core/utils/pure";
import { webService } from "@quarvel/frame/web/service";
import {
  type InjectScript,
  WebFuncName,
  type WebMessage,
  type WebMessageConsumer,
  WebModules,
} from "@quarvel/frame/web/types";
import { host } from "@quarvel/platform/host";

const launchRiaPdfFlow = (request: string) =>
  new Promise<string>((resolve) => host.general.launchRiaPdfFlow(request, resolve));

/** Web pages ask for a document as PDF: the phone's host shows it and answers with a script for the page. */
class RiaModule implements WebMessageConsumer {
  init(): void {
    for (const module of [WebModules.PDF, WebModules.PDF_LEGACY]) {
      webService.webViewMessages.registerWebMessageConsumer(this, module, WebFuncName.PDF_RIA);
    }
  }

  onWebMessage(message: WebMessage, inject: InjectScript): Promise<void> | undefined {
    return message.functionName === WebFuncName.PDF_RIA ? this.riaPdfFlow(message, inject) : undefined;
  }

  async riaPdfFlow(message: WebMessage, inject: InjectScript): Promise<void> {
    logger.info("riaPdfFlow invoked and will call native launchRiaPdfFlow()");
    const [error, script] = await until(launchRiaPdfFlow(JSON.stringify(message)));
    if (!script) {
      const reason = error ? getErrorMessage(error) : "";
      logger.info(`Failed to get the response from launchRiaPdfFlow(), error: ${reason}`);
      return;
    }
    inject(script);
    // The script may hold the customer's bill, so the log only knows that it ran.
    logger.info("The answer of launchRiaPdfFlow() was run in the web view");
  }
}

export const riaModule = new RiaModule();
