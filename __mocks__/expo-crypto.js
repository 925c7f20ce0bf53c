// Random ids come from Node's own crypto module.
exports.randomUUID = () => require("node:crypto").randomUUID();
