// A silent player: seeks resolve at once, and playing does nothing.
exports.setAudioModeAsync = async () => {};
exports.useAudioPlayer = () => ({ seekTo: async () => {}, play() {} });
