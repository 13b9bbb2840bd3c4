// The environment of tests that talk to the local backend: each test file gets a server of its
// own. Name it at the top of the file: /** @jest-environment <rootDir>/jest/withBackend.js */
const Environment = require('./environment.js');

module.exports = class WithBackend extends Environment {
  async setup() {
    await super.setup();
    const { startBackend } = require('../backend/server.ts');
    this.backend = await startBackend({
      port: 0,
      quiet: true,
      // With a delay, whatever holds only on a quick network shows.
      delay: Number(process.env.BACKEND_DELAY ?? 0),
    });
    this.global.BACKEND_URL = this.backend.url;
    this.global.process.env.EXPO_PUBLIC_API_URL = this.backend.url;
  }

  async teardown() {
    await this.backend?.close();
    await super.teardown();
  }
};
