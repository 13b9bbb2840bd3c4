// Compiles every library against the same Android as the app: one of them looks for the version in
// the wrong place, and takes an old one.
const { withProjectBuildGradle } = require('expo/config-plugins');

const FIRST_PLUGIN = 'apply plugin: "expo-root-project"';

// The version is read when a library is configured: the plugins below have set it by then.
const SAME_SDK = `subprojects { library ->
  library.plugins.withId('com.android.library') {
    library.androidComponents.finalizeDsl { it.compileSdk = rootProject.ext.compileSdkVersion }
  }
}
`;

module.exports = (config) =>
  withProjectBuildGradle(config, (project) => {
    const { contents } = project.modResults;
    if (!contents.includes(FIRST_PLUGIN)) throw new Error(`No ${FIRST_PLUGIN} in build.gradle`);
    if (!contents.includes(SAME_SDK)) {
      project.modResults.contents = contents.replace(FIRST_PLUGIN, `${SAME_SDK}\n${FIRST_PLUGIN}`);
    }
    return project;
  });
