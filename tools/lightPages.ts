// What a page pays for a developer's tools, which nobody opens during a run.

// Where it finds these, React names every drawing and its properties for a profiler and a debugger.
Object.assign(console, { timeStamp: undefined, createTask: undefined });

// It also notes where each element was made, by as many calls as the test runner allows: a hundred.
Error.stackTraceLimit = 15;

// The app's everyday log would travel to the runner line by line, only to be dropped there.
if (!import.meta.env.APP_LOG) {
  const { info } = console;
  console.info = (...parts) => (/^\d{4}-\d\d-\d\dT/.test(String(parts[0])) ? undefined : info(...parts));
}
