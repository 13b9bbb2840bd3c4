// Android starts an app that it has ended in the background as if by its first link, and tells of the
// link that brings the user back before the app can hear. So the activity holds the newest link, which
// the app asks for at its start, until the user leaves.
const { withMainActivity } = require('expo/config-plugins');

const CLASS = 'class MainActivity : ReactActivity() {';
const START = 'super.onCreate(null)';

const HOLD_LINK = `${CLASS}
  override fun onNewIntent(intent: android.content.Intent) {
    setIntent(intent)
    super.onNewIntent(intent)
  }

  override fun onPause() {
    intent.data = null
    super.onPause()
  }
`;

const DROP_OLD_LINK = `val history = android.content.Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY
    if (savedInstanceState != null || intent.flags and history != 0) intent.data = null
    ${START}`;

function replaceOnce(text, place, replacement) {
  if (text.split(place).length !== 2) throw new Error(`MainActivity has no single "${place}".`);
  return text.replace(place, () => replacement);
}

module.exports = (config) =>
  withMainActivity(config, (project) => {
    const withLink = replaceOnce(project.modResults.contents, CLASS, HOLD_LINK);
    project.modResults.contents = replaceOnce(withLink, START, DROP_OLD_LINK);
    return project;
  });
