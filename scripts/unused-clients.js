// What the hosted service's client makes at once and the app never calls: live channels and file storage.
// metro.config.js puts this in their place.
exports.RealtimeClient = class {
  async setAuth() {}
};
exports.StorageClient = class {};
