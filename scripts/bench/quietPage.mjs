// A page steered by the bare protocol. With a test runner attached, a browser gathers stack traces from the
// first line on, which alone would lengthen a start by a quarter.

/** `root` is a session with the browser; pages share caches and storage when they are on the same device. */
export const openQuietPage = async (root, browserContextId) => {
  const { targetId } = await root.send("Target.createTarget", {
    url: "about:blank",
    browserContextId,
  });
  const { sessionId } = await root.send("Target.attachToTarget", { targetId, flatten: false });

  const answers = new Map();
  const receive = (event) => {
    if (event.sessionId !== sessionId) return;
    const { id, result, error } = JSON.parse(event.message);
    const { resolve, reject } = answers.get(id) ?? {};
    if (error) reject?.(new Error(error.message));
    else resolve?.(result);
  };
  root.on("Target.receivedMessageFromTarget", receive);
  let lastId = 0;
  const send = (method, params = {}) =>
    new Promise((resolve, reject) => {
      lastId += 1;
      answers.set(lastId, { resolve, reject });
      const message = JSON.stringify({ id: lastId, method, params });
      root.send("Target.sendMessageToTarget", { sessionId, message }).catch(reject);
    });

  await send("Page.enable");
  await send("Emulation.setDeviceMetricsOverride", {
    width: 390,
    height: 844,
    deviceScaleFactor: 1,
    mobile: true,
  });

  return {
    send,
    /** Runs a function in the page and waits for what it promises. */
    run: async (task, ...values) => {
      const expression = `(${task})(...${JSON.stringify(values)})`;
      const { result, exceptionDetails } = await send("Runtime.evaluate", {
        expression,
        awaitPromise: true,
        returnByValue: true,
      });
      if (exceptionDetails) throw new Error(exceptionDetails.exception?.description);
      return result.value;
    },
    close: async () => {
      await root.send("Target.closeTarget", { targetId });
      root.off("Target.receivedMessageFromTarget", receive);
    },
  };
};
