// Runs no SQL; a transaction is just its callback, without rollback.
exports.openDatabaseSync = () => ({
  execSync() {},
  withTransactionSync: (changes) => changes(),
});
