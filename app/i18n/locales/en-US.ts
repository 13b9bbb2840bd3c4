import { table as english } from './en/table';

// American wording where it differs from the British.
export const table: typeof english = {
  ...english,
  dayAndMonth: 'MMMM D',
  longMoment: 'dddd, MMMM D, YYYY - LT',
  rowDay: 'ddd, MMM D',
  rowDayAndYear: 'ddd, MMM D, YYYY',
  shortDay: 'ddd, MMM D',
  'chargeSessionExport.dateRange': '%{month} %{first} to %{last}',
  PASSWORDS_DONT_MATCH: "Passwords don't match.",
  'loginScreen.error': 'We don’t recognize that email or password. Check details and try again.',
  'additionalInfoScreen.info2':
    'How much charging costs. Cost is calculated using: \n • Your rate. \n • The average price of energy for that period. ',
  'additionalInfoScreen.info4':
    'How much carbon dioxide is produced per kilowatt hour of energy used. It varies depending on how much demand there is on the grid and if the energy is from renewable sources or not. Your country’s grid operator provides this data.\n\nOn a renewable energy rate? Renewable energy doesn’t always mean zero carbon. To meet the demand for energy at peak times, non-renewable energy is often mixed with green energy. Using energy at peak times increases carbon intensity.',
  'onboardingWelcome.supplierInfo': 'Energy provider and rate',
  'energyProvider.partner': 'Partner providers',
  'energyProvider.all': 'All providers',
  'statsScreen.nullTariffDescription':
    'Select an energy provider to track your charging cost and savings.',
  'accountScreen.tariffSettingsTitle': 'Rate',
  'chargingSettingsScreen.enableInfo':
    'We’ll optimize your home EV charging for the cheapest, greenest charge possible.',
  'chargingSettingsScreen.disableBullet2': 'Cheaper charging for your rate',
  'dashboardScreen.smartChargeEnabledByDefaultModal.textTurnOffGuide':
    'To control your smart charging, including off-peak charging, rate settings and weekly schedule, visit Smart tab.',
  'evSetupScreen.subtitle':
    'Enter your vehicle’s license plate number to look up your vehicle. Not in the UK? Enter your details manually.',
  'tariffSettings.tariffUpdateTitle': 'Select your energy rate',
  'tariffSettings.setupInfo':
    'The real cost depends on your energy provider. You can update your details at any time.',
  'tariffSettings.helpTitle': 'Need help finding your rate?',
  'tariffSettings.helpText': 'You’ll find the name of your rate on your energy bill.',
  'errorMessage.wrongCredentials':
    "We don't recognize that email and password. Check your details and try again.",
  'errorMessage.updateTariff': 'We could not update your rate info. Please try again.',
  'errorMessage.utilityApiRateError': 'We couldn’t find your rate. Please choose it yourself.',
  'errorMessage.tariffInfoError': 'We couldn’t send your rate. Please try again.',
  'carApiInfoScreen.modalText':
    'Connect your %{carMake} account to track away-from-home charges and optimize for low cost and low carbon.',
  'energySetupScreen.description':
    'We use this to calculate the cheapest and greenest times for you to charge, based on your energy rate.',
  'energySetupScreen.descriptionHideGreen':
    'We use this to calculate the cheapest times for you to charge, based on your energy rate.',
  'skipTariffModal.description': 'Without your energy rate, we...',
  'skipTariffModal.bullet1': 'Won’t optimize for cheaper energy',
  'skipTariffModal.bullet3': 'Will optimize for green, grid-friendly energy',
  'skipTariffModal.bullet3HideGreen': 'Will optimize for grid-friendly energy',
  'confirmEnergySetupScreen.title': 'Your energy rate is',
  'confirmEnergySetupScreen.tariff': 'Rate',
  'confirmEnergySetupScreen.notFoundTitle': 'We couldn’t find your rate',
  'confirmEnergySetupScreen.emailSubject': 'Please add my energy rate (%{userEmail})',
  'confirmEnergySetupScreen.emailBody':
    'Hello,\n\nYou couldn’t find my energy rate. It’s called:\n\n',
  'utilityAPIAuthDeclinedScreen.body':
    '<p>To take part in the %{appName} program, you need to verify your utility account and authorize the use of your utility data. This lets us:</p><ul><li>Confirm that you’re a customer</li><li>Find your rate</li><li>Work out what charging costs</li></ul><p>We never see or store your utility login.</p>',
  'tariffSuccessScreen.headline': 'Your energy rate is',
  'tariffSuccessScreen.supplier': 'Energy provider',
  'tariffSuccessScreen.tariff': 'Rate',
  'tariffSuccessScreen.note':
    'Your rate lets smart charging pick the cheapest, greenest and most grid-friendly times. You can change it at any time.',
  'tariffSuccessScreen.noteHideGreen':
    'Your rate lets smart charging pick the cheapest and most grid-friendly times. You can change it at any time.',
  'enterTariffScreen.title': 'Add your rate',
  'enterTariffScreen.placeholderTariff': 'Rate name',
  'enterTariffScreen.tariffTypeTitle': 'Type of rate',
  'enterTariffScreen.aboutTariffTitle': 'Tell us about your rate',
  'enterTariffScreen.placeholderOffPeakTime': 'E.g. 12am - 5am',
  'enterTariffScreen.requestModalText':
    'It can take up to 3 business days to add your rate. Your current rate stays until then.',
  'enterTariffScreen.tariffLabel': 'Rate',
  'tariffNotSupported.carbonInfoTitle': 'Prioritize low carbon charging',
  'tariffNotSupported.costInfoSubTitle': 'We can’t work them out until we support your rate.',
  'tariffNotSupported.costInfoSubTitleHideGreen':
    'We can’t work them out until we support your rate.',
  'tariffNotSupported.note':
    'We use your rate to find the best times to charge. The real cost depends on your energy provider.',
  'energySetupScreen.title': 'To maximize savings, tell us your electricity plan',
  'locationSetup.subtitle':
    'When your vehicle is at home, you can smart charge to optimize charging for the cheapest and greenest times.',
  'locationSetup.subtitleHideGreen':
    'When your vehicle is at home, you can smart charge to optimize charging for the cheapest times.',
  'confirmLocationScreen.modalText':
    'Smart charging only works when your vehicle is within 250 meters of your home address. Outside of this location, your vehicle won’t smart charge. It will charge as soon as you plug it in.',
  'suggestedAddress.helpModal.body':
    'We need your home address to optimize smart charging for cost, efficiency, and convenience, ensuring it only activates at your home and not at public chargers.',
  'addressCaptureForm.subtitle': 'Enter a unit number, if it’s applicable.',
  'addressCaptureForm.address2': 'Apartment, suite, etc.',
  'addressCaptureForm.address2Placeholder': 'Apartment, suite, etc.',
  'findChargePoint.description':
    'Thank you for authorizing %{appName} to connect to your ChargePoint account. Now find and connect your charger to start smart charging.',
  'chargePointPermissions.itemAuthoriseTitle': 'Authorize %{appName}',
  'privacyConsentScreen.postalCodeInvalid': 'The ZIP code supplied is invalid',
  'addressForm.labelPostcode': 'ZIP code',
  'addressForm.placeholderPostcode': 'ZIP code',
  'addressForm.invalidPostcode': 'You must enter a ZIP code',
  'solarSetup.titleItem3': 'We optimize for cost',
  'smartTab.titleTariff': 'Rate',
  'smartTab.titleYourTariff': 'Your rate',
  'smartTab.smartChargingCardTitle': 'On a flat rate?',
  'smartTab.switchTariffCardDescription':
    "<p>A flat rate may cost you <span>£100's</span> more a year than a rate designed for EV drivers.</p>",
  'smartTab.addTariffCardDescription':
    '<p>Add your rate to unlock <span>customized smart charging</span>, save money and track your costs.</p>',
  'smartTab.addTariffCardButtonTitle': 'Add a rate',
  'smartTab.descriptionOnlyChargeOffPeak':
    'Your car only charges during your rate’s off-peak hours.',
  'smartTab.titleHolidayLock': 'Vacation lock',
  'smartTab.reminderHolidayLock':
    "Remember: You won't be able to charge at all if vacation lock is on 🔐",
  'newTariffSettings.title': 'Rate',
  'chargerLockSettings.description':
    'To prevent unauthorized use, the charger lock disables your charger.',
  'chargerLockSettings.titleHolidayLock': 'Vacation lock',
  'snackbarMessages.errorHolidayLock':
    '<p><span>Vacation lock is on.</span> To charge, unlock your charger.</p>',
  'snackbarMessages.successTariffUpdated':
    '<p><span>Success!</span> Your rate has been updated.</p>',
  'attPermissionModal.title': 'Personalize your experience',
  'chargeHistory.addTariffCardDescription':
    '<p>Add your rate <span>to see what your charges cost</span>.</p>',
  'chargeHistory.addTariffCardButtonTitle': 'Add rate',
  'addressCapture.addressCaptureModal.description1':
    'Smart charging only works when your vehicle is within 800 feet of your home address.',
  'addressCaptureForm.postalCode': 'Zip code',
  'addressCaptureForm.error.invalidPostalCode': 'Please enter a valid zip code',
  'wifiErrors.userDenied': 'We need to connect to your Wi-Fi to add your charger',
  'smartenIt.passwordEntry.processing.subtitle':
    'Please wait while we validate your Wi-Fi network. This may take a few seconds.',
  'chargerLogs.logDescription.FirmwareUpdated': 'The charger’s firmware was updated.',
  'chargerLogs.logDescription.FailedToAuthenticateAtCentralSystem':
    'The charger’s login was refused by the central system.',
  'chargerLogs.logDescription.CentralSystemFailedToAuthenticate':
    'The central system couldn’t prove its identity to the charger.',
  'chargerLogs.logDescription.SettingSystemTime': 'The charger’s clock was set.',
  'chargerLogs.logDescription.StartupOfTheDevice': 'The charger was started.',
  'chargerLogs.logDescription.ResetOrReboot': 'The charger was reset or restarted.',
  'chargerLogs.logDescription.SecurityLogWasCleared': 'The charger’s security log was cleared.',
  'chargerLogs.logDescription.ReconfigurationOfSecurityParameters':
    'Security settings of the charger, such as keys or the security profile, were changed.',
  'chargerLogs.logDescription.MemoryExhaustion': 'The charger’s memory is getting full.',
  'chargerLogs.logDescription.InvalidMessages': 'The charger received messages that it can’t read.',
  'chargerLogs.logDescription.AttemptedReplayAttacks':
    'The charger received a message that was sent before.',
  'chargerLogs.logDescription.InvalidChargePointCertificate':
    'The charger’s certificate isn’t valid.',
  'tariffDetails.title': 'Your rate',
  'tariffDetails.supplierTitle': 'Energy provider',
  'tariffDetails.tariffTitle': 'Rate',
  'tariffDetails.buttonTitle': 'Update rate',
  'tariffDetails.dynamicRateDescription':
    'Your price is set by the market or by your energy provider, and can change through the day.',
  'tariffDetails.intelligentRateDescription':
    'Your energy provider decides when your car charges. We can’t smart charge it, but we track what you use.',
  'EPGDisclaimer.description':
    'Due to how your rate information is given to us, there is a chance your rate may not reflect the Energy Price Guarantee. Therefore, the charging costs and savings shown in the app may be slighter different to the final rates you pay.',
  'addTariffMethods.title': 'How would you like to add your rate?',
  'tariffEmailYourBill.description':
    'We’ll use your bill to identify your rate. Email your energy bill to:',
  'billCreditsScreen.enrollmentIncentive': 'Enrollment incentive',
  'planTab.history.enrollmentIncentive': 'Enrollment incentive',
  'eVSEInfo.info8':
    'Not there yet? Email us your country, address and rate details, and we’ll look into it.',
  'chargingSettingsScreen.enableInfoHideGreen':
    'We’ll optimize your home EV charging for the cheapest charge possible.',
  'developerScreen.list.storybook': 'Component catalog',
  'developerScreen.storybook.title': 'Component catalog',
  'smartTab.smartChargingCardDescription':
    '<p>Our algorithm optimizes for <span>green energy and low demand</span> on the grid.</p>',
  'smartTab.smartChargingCardRewards': '<p>You earn rewards whatever your rate.</p>',
  'smartTab.smartChargingCardDescriptionHideGreen':
    '<p>Our algorithm optimizes for <span>low demand</span> on the grid.</p>',
  'chargeSessionSummary.carbonIntensityModal.body':
    '<p>Carbon intensity measures <span>the CO₂ produced per kWh</span> of electricity. It depends on the fuel and on how efficiently power is generated and transported.<br/><br/>It may rise at times of <span>peak demand</span>, whatever your rate, and it varies by region.</p>',
  'chargeSessionSummary.disclaimer.description':
    '<p>Your rate may not reflect the Energy Price Guarantee, so costs and savings may differ slightly from what you pay. <a href="#"><span>Learn more on our website.</span></a></p>',
  'tariffDetails.caption':
    'Smart charging uses your rate and the grid’s carbon forecast to find the cheapest and greenest times. Costs are estimates.',
  'tariffDetails.captionHideGreen':
    'Smart charging uses your rate to find the cheapest times. Costs are estimates.',
};
