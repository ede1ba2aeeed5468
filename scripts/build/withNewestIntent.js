const { withMainActivity } = require('expo/config-plugins');

const PLACE = `    super.onCreate(null)
  }
`;

const KEEPS_NEWEST = `    // An app that is restored, or opened from the recent ones, still has what first opened it. That was followed then.
    val isFromHistory = (intent.flags and android.content.Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY) != 0
    if (savedInstanceState != null || isFromHistory) intent = android.content.Intent()
    super.onCreate(null)
  }

  override fun onNewIntent(newIntent: android.content.Intent) {
    super.onNewIntent(newIntent)
    intent = newIntent
  }
`;

/**
 * When a link or message is tapped after Android has ended the app, it comes as a new intent while React Native still
 * loads and drops it. As the activity's own intent it is found as what opened the app.
 */
module.exports = function withNewestIntent(config) {
  return withMainActivity(config, (activity) => {
    const { contents } = activity.modResults;
    if (!contents.includes(PLACE)) throw new Error('MainActivity has no place for withNewestIntent any more');
    activity.modResults.contents = contents.replace(PLACE, KEEPS_NEWEST);
    return activity;
  });
};
