/**
 * Supplies the English text for the dashboard, charging states, tab bar, snackbars and several
 * modals, which table.ts merges with the other maps into one lookup, so its keys must be unique
 * across them all. A key ending in `HideGreen` repeats its base text without the environmental
 * claim, so edit both together. Likewise, the `MaxChargePct` variants name a target instead of a
 * full battery: with 80 and 07:00, `infoNotEnoughTimeMaxChargePct` reads "won’t reach 80% by
 * 07:00". Not every `chargingStatusCard.header` state has a `Detail` partner; `smartSchedule` and
 * `chargingOther` have none. Some texts carry `<p>` and `<span>` tags while others are plain, so
 * keep each one's form.
 */
export const dashboard = {
  'dashboardScreen.welcomeTitle': 'Welcome to your dashboard',
  'dashboardScreen.welcomeText':
    "This is where you can control and see the current charge status of your car. \n\nWe've set you up with a demo car so you can try it out for yourself.",
  'dashboardScreen.smartChargingTitle': 'Smart charging saves money and the environment',
  'dashboardScreen.smartChargingTitleHideGreen': 'Smart charging saves money',
  'dashboardScreen.smartChargingText':
    "If your car is plugged in at your home location, we'll make sure it's smart charged and ready to go when you need it.",
  'dashboardScreen.boostInfoTitle': 'Boost to charge now',
  'dashboardScreen.boostInfoText':
    'The boost button will temporarily override smart charging and start charging right away. This might not use the cheapest or greenest energy.',
  'dashboardScreen.boostInfoTextHideGreen':
    'The boost button will temporarily override smart charging and start charging right away. This might not use the cheapest energy.',
  'dashboardScreen.historyInfoTitle': 'Track your charging history',
  'dashboardScreen.historyInfoText':
    'We’ve filled in your demo car’s charging history timeline for you.\n\nTake a look around, and exit the demo to create an account.',
  'dashboardScreen.historyInfoButtonTitle': 'Finish tour',
  'dashboardScreen.enableSmartCharging':
    '<p>For a cheaper, greener charge <span>turn on smart charging</span></p>',
  'dashboardScreen.enableSmartChargingHideGreen':
    '<p>For a cheaper charge <span>turn on smart charging</span></p>',
  'dashboardScreen.carPluggedIn': 'Plugged in to charger',
  'dashboardScreen.carPluggedInAway': 'Plugged in away from home',
  'dashboardScreen.carUnplugged': 'Unplugged',
  'dashboardScreen.enableSmartChargeModal.prompt.title': 'Turn on smart charging',
  'dashboardScreen.enableSmartChargeModal.prompt.text':
    'You’re set up and ready to go. To charge when it’s cheapest and greenest, turn on smart charging.',
  'dashboardScreen.enableSmartChargeModal.prompt.textHideGreen':
    'You’re set up and ready to go. To charge when it’s cheapest, turn on smart charging.',
  'dashboardScreen.enableSmartChargeModal.prompt.button': 'Turn on',
  'dashboardScreen.enableSmartChargeModal.prompt.buttonSkip': "I'll do this later",
  'dashboardScreen.enableSmartChargeModal.success.title': 'First smart charge planned 🎉',
  'dashboardScreen.enableSmartChargeModal.success.text':
    'Tap Smart tab to set price limits, precondition your battery and more. Your smart charging journey is just beginning.',
  'dashboardScreen.enableSmartChargeModal.success.button': 'Got it',
  'dashboardScreen.enableSmartChargeModal.skipped.title': 'Turn on smart charging at any time',
  'dashboardScreen.enableSmartChargeModal.skipped.text':
    'To plan a smart charging session and view your energy supply, head to the Smart tab.',
  'dashboardScreen.smartChargeEnabledByDefaultModal.titleInfo': 'Smart charging is turned on',
  'dashboardScreen.smartChargeEnabledByDefaultModal.textInfo':
    'Smart charging now controls your charging. Your car charges when energy is cheapest and greenest, usually overnight.\n\nIt no longer starts to charge the moment you plug it in.',
  'dashboardScreen.smartChargeEnabledByDefaultModal.textInfoHideGreen':
    'Smart charging now controls your charging. Your car charges when energy is cheapest, usually overnight.\n\nIt no longer starts to charge the moment you plug it in.',
  'dashboardScreen.smartChargeEnabledByDefaultModal.buttonGotIt': 'Got it',
  'dashboardScreen.smartChargeEnabledByDefaultModal.buttonTurnOff': 'Turn off smart charging',
  'dashboardScreen.smartChargeEnabledByDefaultModal.titleTurnOffGuide':
    'Control smart charging on Smart tab',
  'dashboardScreen.smartChargeEnabledByDefaultModal.textTurnOffGuide':
    'To control your smart charging, including off-peak charging, tariff settings and weekly schedule, visit Smart tab.',
  'dashboardScreen.partnersTitle': 'Your partners',
  'dashboardScreen.carSelectorModal.title': 'Switch vehicle',
  'dashboardScreen.carSelectorModal.addCarModalContent.title': 'Drive a second EV?',
  'dashboardScreen.carSelectorModal.addCarModalContent.subtitle':
    'You can now smart charge multiple vehicles and manage your charging like a pro.',
  'dashboardScreen.carSelectorModal.addCarModalContent.button': 'Add new vehicle',
  'dashboardScreen.maxChargeLimitCardTitle': 'Charge limit',
  'dashboardScreen.chargingStatusCard.header.unknownStatus': 'Unknown',
  'dashboardScreen.chargingStatusCard.header.unknownStatusDetail': 'Check below to fix',
  'dashboardScreen.chargingStatusCard.header.unpluggedSmart': 'Not charging',
  'dashboardScreen.chargingStatusCard.header.unpluggedSmartDetail':
    'Plug in your vehicle to Smart Charge',
  'dashboardScreen.chargingStatusCard.header.unpluggedUnmanaged': 'Not charging',
  'dashboardScreen.chargingStatusCard.header.unpluggedUnmanagedDetail':
    'Plug in your vehicle to charge',
  'dashboardScreen.chargingStatusCard.header.notChargingSmart': 'Not charging',
  'dashboardScreen.chargingStatusCard.header.notChargingSmartDetail':
    'No Smart Charge planned or being delivered',
  'dashboardScreen.chargingStatusCard.header.notChargingUnmanaged': 'Not charging',
  'dashboardScreen.chargingStatusCard.header.notChargingUnmanagedDetail':
    'No charge being delivered',
  'dashboardScreen.chargingStatusCard.header.solarSmart': 'Solar smart charging',
  'dashboardScreen.chargingStatusCard.header.solarSmartDetail':
    'Ready by %{readyByTime}, %{timeRemaining} remaining.',
  'dashboardScreen.chargingStatusCard.header.boostNow': 'Boost charging',
  'dashboardScreen.chargingStatusCard.header.boostNowDetail': '%{timeRemaining} remaining.',
  'dashboardScreen.chargingStatusCard.header.boostPreparing': 'Preparing to boost',
  'dashboardScreen.chargingStatusCard.header.boostPreparingDetail':
    'Starting soon... Boost won’t start with a full battery or an active in-car timer',
  'dashboardScreen.chargingStatusCard.header.solarSmartPreparing':
    'Preparing to solar smart charge',
  'dashboardScreen.chargingStatusCard.header.solarSmartPreparingDetail': 'Starting soon...',
  'dashboardScreen.chargingStatusCard.header.chargingComplete': 'Charging complete',
  'dashboardScreen.chargingStatusCard.header.chargingCompleteDetail': 'You’re all charged up',
  'dashboardScreen.chargingStatusCard.header.solarSchedule': 'Solar charge scheduled',
  'dashboardScreen.chargingStatusCard.header.smartPrepare': 'Preparing to smart charge',
  'dashboardScreen.chargingStatusCard.header.smartPrepareDetail': 'Starting soon...',
  'dashboardScreen.chargingStatusCard.header.chargingOther': 'Charging',
  'dashboardScreen.chargingStatusCard.header.smartNow': 'Smart charging',
  'dashboardScreen.chargingStatusCard.header.smartNowDetail':
    'Ready by %{readyByTime}, %{timeRemaining} remaining.',
  'dashboardScreen.chargingStatusCard.header.smartSchedule': 'Smart charge scheduled',
  'dashboardScreen.chargingStatusCard.header.solarOnlyNow': 'Solar only charging',
  'dashboardScreen.chargingStatusCard.header.solarOnlySchedule': 'Solar only scheduled',
  'dashboardScreen.chargingStatusCard.header.solarOnlyPrepare': 'Preparing to solar only charge',
  'dashboardScreen.chargingStatusCard.header.solarGridNow': 'Solar and grid charging',
  'dashboardScreen.chargingStatusCard.header.solarGridNowDetail':
    'Ready by %{readyByTime}, %{timeRemaining} remaining.',
  'dashboardScreen.chargingStatusCard.header.solarGridSchedule': 'Solar and grid charge scheduled',
  'dashboardScreen.chargingStatusCard.header.solarGridPrepare':
    'Preparing to solar and grid charge',
  'dashboardScreen.chargingStatusCard.hardwareStateCard.vehicle.title': 'Vehicle',
  'dashboardScreen.chargingStatusCard.hardwareStateCard.vehicle.states.ONLINE_UNPLUGGED': 'Online',
  'dashboardScreen.chargingStatusCard.hardwareStateCard.vehicle.states.ONLINE_PLUGGED_IN':
    'Online, Plugged in',
  'dashboardScreen.chargingStatusCard.hardwareStateCard.vehicle.states.WAITING': 'Waiting',
  'dashboardScreen.chargingStatusCard.hardwareStateCard.vehicle.states.OFFLINE': 'Offline',
  'dashboardScreen.chargingStatusCard.hardwareStateCard.charger.title': 'Home charger',
  'dashboardScreen.chargingStatusCard.hardwareStateCard.charger.states.ONLINE': 'Online',
  'dashboardScreen.chargingStatusCard.hardwareStateCard.charger.states.ONLINE_CHARGING':
    'Online, Charging',
  'dashboardScreen.chargingStatusCard.hardwareStateCard.charger.states.WAITING': 'Waiting',
  'dashboardScreen.chargingStatusCard.hardwareStateCard.charger.states.OFFLINE': 'Offline',
  'dashboardScreen.solar.title': 'Solar',
  'dashboardScreen.solar.settings': 'Settings',
  'chargingStates.chargingComplete': 'Charging complete. Enjoy your drive',
  'chargingStates.disconnected': 'Disconnected',
  'chargingStates.carIsCharging': 'Your car is charging now',
  'chargingStates.carIsChargingBoost': 'Smart plan overridden - charging now',
  'chargingStates.disconnectedNotSmart': 'Plug in your car to charge',
  'chargingStates.connectedNotCharging': 'Your car is connected',
  'chargingStates.preparingBoost': 'Trying to start charging',
  'chargingStates.preparingBoostTip': "Boost won't start if battery is full\nor in-car timer is on",
  'chargingStates.readyBy': 'Vehicle ready by',
  'chargingStates.nextScheduledCharging': 'Next charge enabled from %{time}',
  'chargingStates.nextScheduledChargingSolar': 'Next charge enabled from %{time} ☀️',
  'chargingStates.otherCharging': 'Charging',
  'chargingStates.solarCharging': 'Using your home solar power ☀️🌱',
  'chargingStates.readyIn': 'Your vehicle will be ready in %{hours}h %{minutes}min',
  'chargingStates.chargingSwitchedOff': 'Charging is switched off',
  'tabBarLabels.dashboard': 'Dashboard',
  'tabBarLabels.smart': 'Smart',
  'tabBarLabels.stats': 'Stats',
  'tabBarLabels.rewards': 'Rewards',
  'tabBarLabels.billCredits': 'Credit',
  'tabBarLabels.account': 'Account',
  'tabBarLabels.subscriptionPlan': 'Plan',
  'tabBarLabels.incentives': 'Incentives',
  'snackbarMessages.errorHolidayLock':
    '<p><span>Holiday lock is on.</span> To charge, unlock your charger.</p>',
  'snackbarMessages.errorSolarGrid':
    '<p><span>Solar only mode overridden.</span> Topping up from the grid.</p>',
  'snackbarMessages.errorGeneric':
    '<p><span>Something went wrong.</span> Please try again later.</p>',
  'snackbarMessages.errorSolarOffPeakConflict':
    '<p><span>Solar only enabled.</span> To charge off-peak, switch from solar only mode to solar and grid.</p>',
  'snackbarMessages.successChargeScheduled': '<p><span>Success!</span> Smart charging planned.</p>',
  'snackbarMessages.successGeneric': 'Settings saved.',
  'snackbarMessages.errorChargerLockOffline':
    '<p><span>Your charger has lost connection.</span> It may unlock during this period.</p>',
  'snackbarMessages.successSolarOnlyGridDisabled':
    '<p><span>Solar only enabled.</span> If there’s no solar power available, your vehicle won’t charge unless you Boost. This setting ignores your ready by time.</p>',
  'snackbarMessages.errorRewardsDataSharing':
    'You must agree to data sharing before you can claim rewards.',
  'snackbarMessages.successPasswordReset':
    '<p>We’ve sent a password reset request to <span>%{email}</span>. Follow the directions in the email to reset your password.</p>',
  'snackbarMessages.errorOffline':
    '<p><span>No internet connection.</span> Please check your connection and try again.</p>',
  'snackbarMessages.successCarLinked': '<p><span>Success!</span> Car connected.</p>',
  'snackbarMessages.errorNotEnoughSolar':
    '<p><span>No solar energy available.</span> To charge, enable solar smart charging.</p>',
  'snackbarMessages.infoPriceLimit':
    '<p><span>Your price limit is low.</span> Your car may not be full by %{readyByTime}. Your limit is %{priceLimit}.</p>',
  'snackbarMessages.infoPriceLimitMaxChargePct':
    '<p><span>Your price limit is low.</span> Your car may not reach %{maxChargePct}% by %{readyByTime}. Your limit is %{priceLimit}.</p>',
  'snackbarMessages.infoNotEnoughTime':
    '<p><span>There isn’t enough time.</span> Your car won’t be full by %{readyByTime}.</p>',
  'snackbarMessages.infoNotEnoughTimeMaxChargePct':
    '<p><span>There isn’t enough time.</span> Your car won’t reach %{maxChargePct}% by %{readyByTime}.</p>',
  'snackbarMessages.errorChargerOffline': '<p><span>Charger offline.</span> Tap to learn more.</p>',
  'snackbarMessages.errorVehicleOffline': '<p><span>%{carMakeName} offline.</span></p>',
  'snackbarMessages.errorVehicleOfflineGeneric':
    '<p><span>Vehicle offline.</span> Tap to learn more.</p>',
  'snackbarMessages.errorVehicleAccountDisconnected':
    '<p><span>%{carMakeName} account disconnected.</span> Tap to reconnect.</p>',
  'snackbarMessages.errorVehicleAccountDisconnectedGeneric':
    '<p><span>Car account disconnected.</span> Tap to reconnect.</p>',
  'snackbarMessages.successAccountClosureCancelled': 'Account closure cancelled.',
  'snackbarMessages.successRbtOverrideSaved':
    '<p><span>Success!</span> One-time override saved.</p>',
  'snackbarMessages.successScheduleSaved': '<p><span>Success!</span> Schedule saved.</p>',
  'snackbarMessages.infoScheduleNoChanges':
    '<p><span>No changes made.</span> Removing a day from a selection resets it to %{defaultRbt}.</p>',
  'snackbarMessages.infoCarRemoved': '<p>This vehicle was removed elsewhere.</p>',
  'snackbarMessages.infoScheduleChanged':
    '<p>The schedule was changed elsewhere. This is how it is now.</p>',
  'snackbarMessages.infoScheduleSelectDay':
    '<p>Select a day and a new ready by time to add to your schedule.</p>',
  'snackbarMessages.successPasswordUpdated': '<p><span>Success!</span> Password updated.</p>',
  'snackbarMessages.successVehicleAdded': '<p><span>Success!</span> Vehicle added.</p>',
  'snackbarMessages.successAddressUpdated': 'Your home address has been updated.',
  'snackbarMessages.successLocationUpdated':
    'Your home address and precise charger location have been updated.',
  'snackbarMessages.successChargerHomeAdded': '<p><span>Success!</span> Home charger added.</p>',
  'snackbarMessages.successPaymentMethodAdded':
    '<p><span>Success!</span> Payment method added.</p>',
  'snackbarMessages.successMaxChargeLimit':
    "<p><span>Success!</span> We've saved your settings. It may take a while for your vehicle to update.</p>",
  'snackbarMessages.errorMaxChargeLimit':
    '<p><span>Oops!</span> Unable to save charge limit. Tap to try again.</p>',
  'snackbarMessages.successInputCopied':
    '<p><span>URL copied to clipboard.</span><br />You can now paste it into your charger app.</p>',
  'snackbarMessages.successTariffUpdated':
    '<p><span>Success!</span> Your tariff has been updated.</p>',
  'snackbarMessages.inviteFriendCodeCopied':
    '<p><span>Invite code copied to clipboard.</span><br/>You can now share your code with your friends</p>',
  'snackbarMessages.unableToChangeRate':
    '<p>Your current rate is assigned by your participation in the Kestrova Rewards program. During your participation, you are unable to change your rate. If you’d like to unenroll from the program, please contact <u>Support</u>.</p>',
  'appRatingFlow.enjoyTitle': 'Enjoying %{appName}?',
  'appRatingFlow.enjoyButtonYes': 'Yes!',
  'appRatingFlow.enjoyButtonNo': 'Not really',
  'appRatingFlow.enjoyButtonSkip': 'Ask me later',
  'appRatingFlow.feedbackTitle': "We're sorry you're not enjoying %{appName}",
  'appRatingFlow.feedbackDescription': 'Could you let us know how we can improve your experience?',
  'appRatingFlow.feedbackButtonSend': 'Send feedback',
  'appRatingFlow.feedbackButtonSkip': 'Maybe later',
  'smartChargeSummaryModal.headline': 'You smart charged %{sessionCount} times over the past month',
  'smartChargeSummaryModal.title': 'Thanks for playing your part',
  'smartChargeSummaryModal.body':
    'Smart charging gets you the cheapest and cleanest electricity in your area.\n\nYou’re saving money and taking part in the climate solution.',
  'smartChargeSummaryModal.bodyHideGreen':
    'Smart charging gets you the cheapest electricity in your area.\n\nYou’re saving money and taking load off the grid.',
  'smartChargeSummaryModal.buttonTitle': 'Continue',
  'newFeatureModal.heading': 'Introducing trickle charging',
  'newFeatureModal.title': 'Keep your vehicle from falling asleep',
  'newFeatureModal.body':
    'To ensure your vehicle stays awake and ready to smart charge, check out trickle charging.',
  'newFeatureModal.titleButton': 'Check it out',
  'pushNotificationRequestModal.title': "Don't miss important updates",
  'pushNotificationRequestModal.body':
    'We send push notifications so that you always know what your car is up to.\n\nWe’ll tell you when your car is disconnected, when your charger drops offline and how your charging sessions go.',
  'pushNotificationRequestModal.button1Title': 'Yes please',
  'pushNotificationRequestModal.button2Title': 'Maybe later',
  'partnershipInfo.FindOutMore': 'Find out more',
} as const;
