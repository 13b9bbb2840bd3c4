/*
 * Supplies the Dutch wording for the dashboard, charging states, tab bar, snackbars and several
 * prompts as one flat object of message keys and strings. The English table is imported purely as
 * a type, so it fixes which keys must exist here but adds no run-time dependency and no fallback
 * text. Nothing is computed in this module: the strings carry %{name} slots, line breaks and small
 * pieces of markup that whoever displays them has to resolve. Keys ending in HideGreen hold a
 * second wording of a message that leaves out the claim about greener or cleaner power.
 */
import type { dashboard as english } from '../en/dashboard';

/**
 * Record over the English keys makes a missing, misspelled or extra key a compile error, but
 * values are plain strings, so a renamed or dropped %{...} slot goes unnoticed by the compiler.
 * Keep slot names exactly as they are; only the words around them may move. In
 * 'chargingStates.readyIn', hours 7 and minutes 30 give "Je auto is klaar over 7u 30min". In
 * '%{maxChargePct}%' the last percent sign is literal text, so 80 reads "80%" and the value must
 * come without its own sign. %{priceLimit} has no currency beside it, so its value must bring one.
 */
export const dashboard: Record<keyof typeof english, string> = {
  'dashboardScreen.welcomeTitle': 'Welkom op je dashboard',
  'dashboardScreen.welcomeText':
    'Hier zie je hoe het laden gaat en bedien je je auto. \n\nWe hebben een demo-auto voor je klaargezet, zodat je alles kunt uitproberen.',
  'dashboardScreen.smartChargingTitle': 'Slim laden spaart geld en het milieu',
  'dashboardScreen.smartChargingTitleHideGreen': 'Slim laden spaart geld',
  'dashboardScreen.smartChargingText':
    'Is je auto thuis aangesloten? Dan laden we hem slim en staat hij klaar als je hem nodig hebt.',
  'dashboardScreen.boostInfoTitle': 'Nu laden met Boost',
  'dashboardScreen.boostInfoText':
    'Met Boost zet je slim laden tijdelijk opzij en begint het laden meteen. De stroom is dan niet altijd de goedkoopste of groenste.',
  'dashboardScreen.boostInfoTextHideGreen':
    'Met Boost zet je slim laden tijdelijk opzij en begint het laden meteen. De stroom is dan niet altijd de goedkoopste.',
  'dashboardScreen.historyInfoTitle': 'Volg je laadgeschiedenis',
  'dashboardScreen.historyInfoText':
    'We hebben de laadgeschiedenis van je demo-auto voor je ingevuld.\n\nKijk rustig rond. Sluit de demo om een account te maken.',
  'dashboardScreen.historyInfoButtonTitle': 'Rondleiding sluiten',
  'dashboardScreen.enableSmartCharging':
    '<p>Goedkoper en groener laden? <span>Zet slim laden aan</span></p>',
  'dashboardScreen.enableSmartChargingHideGreen':
    '<p>Laad goedkoper: <span>zet slim laden aan</span></p>',
  'dashboardScreen.carPluggedIn': 'Aangesloten op je laadpaal',
  'dashboardScreen.carPluggedInAway': 'Onderweg aangesloten',
  'dashboardScreen.carUnplugged': 'Niet aangesloten',
  'dashboardScreen.enableSmartChargeModal.prompt.title': 'Zet slim laden aan',
  'dashboardScreen.enableSmartChargeModal.prompt.text':
    'Alles staat klaar. Zet slim laden aan om te laden als stroom het goedkoopst en groenst is.',
  'dashboardScreen.enableSmartChargeModal.prompt.textHideGreen':
    'Alles staat klaar. Zet slim laden aan om te laden als stroom het goedkoopst is.',
  'dashboardScreen.enableSmartChargeModal.prompt.button': 'Zet aan',
  'dashboardScreen.enableSmartChargeModal.prompt.buttonSkip': 'Dat doe ik later',
  'dashboardScreen.enableSmartChargeModal.success.title':
    'Je eerste slimme laadbeurt is gepland 🎉',
  'dashboardScreen.enableSmartChargeModal.success.text':
    'Op het tabblad Slim stel je een prijslimiet in, verwarm je je accu voor en nog veel meer. Dit is nog maar het begin.',
  'dashboardScreen.enableSmartChargeModal.success.button': 'Begrepen',
  'dashboardScreen.enableSmartChargeModal.skipped.title': 'Je kunt slim laden altijd nog aanzetten',
  'dashboardScreen.enableSmartChargeModal.skipped.text':
    'Op het tabblad Slim plan je een slimme laadbeurt en zie je je energiegegevens.',
  'dashboardScreen.smartChargeEnabledByDefaultModal.titleInfo': 'Slim laden staat aan',
  'dashboardScreen.smartChargeEnabledByDefaultModal.textInfo':
    'Slim laden regelt nu wanneer je auto laadt: als stroom het goedkoopst en groenst is, meestal ’s nachts.\n\nJe auto begint dus niet meer meteen te laden als je de stekker erin steekt.',
  'dashboardScreen.smartChargeEnabledByDefaultModal.textInfoHideGreen':
    'Slim laden regelt nu wanneer je auto laadt: als stroom het goedkoopst is, meestal ’s nachts.\n\nJe auto begint dus niet meer meteen te laden als je de stekker erin steekt.',
  'dashboardScreen.smartChargeEnabledByDefaultModal.buttonGotIt': 'Begrepen',
  'dashboardScreen.smartChargeEnabledByDefaultModal.buttonTurnOff': 'Zet slim laden uit',
  'dashboardScreen.smartChargeEnabledByDefaultModal.titleTurnOffGuide':
    'Regel slim laden op het tabblad Slim',
  'dashboardScreen.smartChargeEnabledByDefaultModal.textTurnOffGuide':
    'Op het tabblad Slim regel je alles van slim laden, zoals laden in daluren, je tarief en je weekschema.',
  'dashboardScreen.partnersTitle': 'Je partners',
  'dashboardScreen.carSelectorModal.title': 'Kies een andere auto',
  'dashboardScreen.carSelectorModal.addCarModalContent.title': 'Nog een elektrische auto?',
  'dashboardScreen.carSelectorModal.addCarModalContent.subtitle':
    'Je kunt nu meer auto’s slim laden en alles op één plek regelen.',
  'dashboardScreen.carSelectorModal.addCarModalContent.button': 'Auto toevoegen',
  'dashboardScreen.maxChargeLimitCardTitle': 'Laadlimiet',
  'dashboardScreen.chargingStatusCard.header.unknownStatus': 'Onbekend',
  'dashboardScreen.chargingStatusCard.header.unknownStatusDetail':
    'Kijk hieronder hoe je het oplost',
  'dashboardScreen.chargingStatusCard.header.unpluggedSmart': 'Laadt niet',
  'dashboardScreen.chargingStatusCard.header.unpluggedSmartDetail':
    'Sluit je auto aan om slim te laden',
  'dashboardScreen.chargingStatusCard.header.unpluggedUnmanaged': 'Laadt niet',
  'dashboardScreen.chargingStatusCard.header.unpluggedUnmanagedDetail':
    'Sluit je auto aan om te laden',
  'dashboardScreen.chargingStatusCard.header.notChargingSmart': 'Laadt niet',
  'dashboardScreen.chargingStatusCard.header.notChargingSmartDetail':
    'Er is geen slimme laadbeurt bezig of gepland',
  'dashboardScreen.chargingStatusCard.header.notChargingUnmanaged': 'Laadt niet',
  'dashboardScreen.chargingStatusCard.header.notChargingUnmanagedDetail':
    'Er is geen laadbeurt bezig',
  'dashboardScreen.chargingStatusCard.header.solarSmart': 'Nu slim zonneladen',
  'dashboardScreen.chargingStatusCard.header.solarSmartDetail':
    'Klaar om %{readyByTime}, nog %{timeRemaining}.',
  'dashboardScreen.chargingStatusCard.header.boostNow': 'Laden met Boost',
  'dashboardScreen.chargingStatusCard.header.boostNowDetail': 'Nog %{timeRemaining}.',
  'dashboardScreen.chargingStatusCard.header.boostPreparing': 'Boost wordt gestart',
  'dashboardScreen.chargingStatusCard.header.boostPreparingDetail':
    'Begint zo… Boost start niet als de accu vol is of de timer in je auto aanstaat',
  'dashboardScreen.chargingStatusCard.header.solarSmartPreparing': 'Slim zonneladen wordt gestart',
  'dashboardScreen.chargingStatusCard.header.solarSmartPreparingDetail': 'Begint zo…',
  'dashboardScreen.chargingStatusCard.header.chargingComplete': 'Klaar met laden',
  'dashboardScreen.chargingStatusCard.header.chargingCompleteDetail': 'Je auto is geladen',
  'dashboardScreen.chargingStatusCard.header.solarSchedule': 'Zonneladen gepland',
  'dashboardScreen.chargingStatusCard.header.smartPrepare': 'Slim laden wordt gestart',
  'dashboardScreen.chargingStatusCard.header.smartPrepareDetail': 'Begint zo…',
  'dashboardScreen.chargingStatusCard.header.chargingOther': 'Aan het laden',
  'dashboardScreen.chargingStatusCard.header.smartNow': 'Slim aan het laden',
  'dashboardScreen.chargingStatusCard.header.smartNowDetail':
    'Klaar om %{readyByTime}, nog %{timeRemaining}.',
  'dashboardScreen.chargingStatusCard.header.smartSchedule': 'Slim laden gepland',
  'dashboardScreen.chargingStatusCard.header.solarOnlyNow': 'Laden met alleen zon',
  'dashboardScreen.chargingStatusCard.header.solarOnlySchedule': 'Alleen zon gepland',
  'dashboardScreen.chargingStatusCard.header.solarOnlyPrepare':
    'Laden met alleen zon wordt gestart',
  'dashboardScreen.chargingStatusCard.header.solarGridNow': 'Laden met zon en net',
  'dashboardScreen.chargingStatusCard.header.solarGridNowDetail':
    'Klaar om %{readyByTime}, nog %{timeRemaining}.',
  'dashboardScreen.chargingStatusCard.header.solarGridSchedule': 'Zon en net gepland',
  'dashboardScreen.chargingStatusCard.header.solarGridPrepare':
    'Laden met zon en net wordt gestart',
  'dashboardScreen.chargingStatusCard.hardwareStateCard.vehicle.title': 'Auto',
  'dashboardScreen.chargingStatusCard.hardwareStateCard.vehicle.states.ONLINE_UNPLUGGED': 'Online',
  'dashboardScreen.chargingStatusCard.hardwareStateCard.vehicle.states.ONLINE_PLUGGED_IN':
    'Online, aangesloten',
  'dashboardScreen.chargingStatusCard.hardwareStateCard.vehicle.states.WAITING': 'Wacht',
  'dashboardScreen.chargingStatusCard.hardwareStateCard.vehicle.states.OFFLINE': 'Offline',
  'dashboardScreen.chargingStatusCard.hardwareStateCard.charger.title': 'Laadpaal thuis',
  'dashboardScreen.chargingStatusCard.hardwareStateCard.charger.states.ONLINE': 'Online',
  'dashboardScreen.chargingStatusCard.hardwareStateCard.charger.states.ONLINE_CHARGING':
    'Online, laadt',
  'dashboardScreen.chargingStatusCard.hardwareStateCard.charger.states.WAITING': 'Wacht',
  'dashboardScreen.chargingStatusCard.hardwareStateCard.charger.states.OFFLINE': 'Offline',
  'dashboardScreen.solar.title': 'Zonne-energie',
  'dashboardScreen.solar.settings': 'Instellingen',
  'chargingStates.chargingComplete': 'Klaar met laden. Goede reis',
  'chargingStates.disconnected': 'Geen verbinding',
  'chargingStates.carIsCharging': 'Je auto laadt nu',
  'chargingStates.carIsChargingBoost': 'Boost gaat voor: je auto laadt nu',
  'chargingStates.disconnectedNotSmart': 'Sluit je auto aan om te laden',
  'chargingStates.connectedNotCharging': 'Je auto is aangesloten',
  'chargingStates.preparingBoost': 'We proberen het laden te starten',
  'chargingStates.preparingBoostTip':
    'Boost start niet als de accu vol is\nof de timer in je auto aanstaat',
  'chargingStates.readyBy': 'Auto klaar:',
  'chargingStates.nextScheduledCharging': 'Volgende laadbeurt vanaf %{time}',
  'chargingStates.nextScheduledChargingSolar': 'Volgende laadbeurt vanaf %{time} ☀️',
  'chargingStates.otherCharging': 'Aan het laden',
  'chargingStates.solarCharging': 'Je laadt met je eigen zonnestroom ☀️🌱',
  'chargingStates.readyIn': 'Je auto is klaar over %{hours}u %{minutes}min',
  'chargingStates.chargingSwitchedOff': 'Laden staat uit',
  'tabBarLabels.dashboard': 'Dashboard',
  'tabBarLabels.smart': 'Slim',
  'tabBarLabels.stats': 'Inzicht',
  'tabBarLabels.rewards': 'Beloningen',
  'tabBarLabels.billCredits': 'Tegoed',
  'tabBarLabels.account': 'Account',
  'tabBarLabels.subscriptionPlan': 'Abonnement',
  'tabBarLabels.incentives': 'Vergoedingen',
  'snackbarMessages.errorHolidayLock':
    '<p><span>Het vakantieslot staat aan.</span> Haal je laadpaal van het slot om te laden.</p>',
  'snackbarMessages.errorSolarGrid':
    '<p><span>‘Alleen zon’ staat tijdelijk uit.</span> We laden bij met stroom van het net.</p>',
  'snackbarMessages.errorGeneric':
    '<p><span>Er ging iets mis.</span> Probeer het later opnieuw.</p>',
  'snackbarMessages.errorSolarOffPeakConflict':
    '<p><span>‘Alleen zon’ staat aan.</span> Kies ‘Slim zonneladen’ om in daluren te laden.</p>',
  'snackbarMessages.successChargeScheduled': '<p><span>Gelukt!</span> Slim laden is gepland.</p>',
  'snackbarMessages.successGeneric': 'Instellingen opgeslagen.',
  'snackbarMessages.errorChargerLockOffline':
    '<p><span>Je laadpaal heeft geen verbinding meer.</span> Het slot kan in die tijd opengaan.</p>',
  'snackbarMessages.successSolarOnlyGridDisabled':
    '<p><span>‘Alleen zon’ staat aan.</span> Zonder zonnestroom laadt je auto niet, tenzij je Boost gebruikt. Je vertrektijd telt nu niet mee.</p>',
  'snackbarMessages.errorRewardsDataSharing':
    'Je kunt pas beloningen krijgen als je akkoord gaat met het delen van gegevens.',
  'snackbarMessages.successPasswordReset':
    '<p>We hebben een e-mail gestuurd naar <span>%{email}</span>. Daarin staat hoe je een nieuw wachtwoord kiest.</p>',
  'snackbarMessages.errorOffline':
    '<p><span>Geen internetverbinding.</span> Controleer je verbinding en probeer het opnieuw.</p>',
  'snackbarMessages.successCarLinked': '<p><span>Gelukt!</span> Je auto is gekoppeld.</p>',
  'snackbarMessages.errorNotEnoughSolar':
    '<p><span>Er is geen zonnestroom.</span> Zet slim zonneladen aan om te laden.</p>',
  'snackbarMessages.infoPriceLimit':
    '<p><span>Je prijslimiet is laag.</span> Misschien is je auto om %{readyByTime} niet vol. Je limiet is %{priceLimit}.</p>',
  'snackbarMessages.infoPriceLimitMaxChargePct':
    '<p><span>Je prijslimiet is laag.</span> Misschien zit je auto om %{readyByTime} nog niet op %{maxChargePct}%. Je limiet is %{priceLimit}.</p>',
  'snackbarMessages.infoNotEnoughTime':
    '<p><span>Er is te weinig tijd.</span> Je auto is om %{readyByTime} nog niet vol.</p>',
  'snackbarMessages.infoNotEnoughTimeMaxChargePct':
    '<p><span>Er is te weinig tijd.</span> Je auto zit om %{readyByTime} nog niet op %{maxChargePct}%.</p>',
  'snackbarMessages.errorChargerOffline':
    '<p><span>Je laadpaal is offline.</span> Tik voor meer info.</p>',
  'snackbarMessages.errorVehicleOffline': '<p><span>Je %{carMakeName} is offline.</span></p>',
  'snackbarMessages.errorVehicleOfflineGeneric':
    '<p><span>Je auto is offline.</span> Tik voor meer info.</p>',
  'snackbarMessages.errorVehicleAccountDisconnected':
    '<p><span>Je %{carMakeName}-account is niet meer gekoppeld.</span> Tik om het opnieuw te koppelen.</p>',
  'snackbarMessages.errorVehicleAccountDisconnectedGeneric':
    '<p><span>Je auto-account is niet meer gekoppeld.</span> Tik om het opnieuw te koppelen.</p>',
  'snackbarMessages.successAccountClosureCancelled': 'Je account blijft bestaan.',
  'snackbarMessages.successRbtOverrideSaved':
    '<p><span>Gelukt!</span> Je eenmalige vertrektijd is opgeslagen.</p>',
  'snackbarMessages.successScheduleSaved': '<p><span>Gelukt!</span> Je schema is opgeslagen.</p>',
  'snackbarMessages.infoScheduleNoChanges':
    '<p><span>Er is niets gewijzigd.</span> Als je een dag uit een selectie haalt, krijgt die weer de vertrektijd %{defaultRbt}.</p>',
  'snackbarMessages.infoCarRemoved': '<p>Deze auto is op een ander apparaat verwijderd.</p>',
  'snackbarMessages.infoScheduleChanged':
    '<p>Je schema is op een ander apparaat gewijzigd. Zo is het nu.</p>',
  'snackbarMessages.infoScheduleSelectDay':
    '<p>Kies een dag en een nieuwe vertrektijd voor je schema.</p>',
  'snackbarMessages.successPasswordUpdated':
    '<p><span>Gelukt!</span> Je wachtwoord is gewijzigd.</p>',
  'snackbarMessages.successVehicleAdded': '<p><span>Gelukt!</span> Je auto is toegevoegd.</p>',
  'snackbarMessages.successAddressUpdated': 'Je thuisadres is bijgewerkt.',
  'snackbarMessages.successLocationUpdated':
    'Je thuisadres en de precieze plek van je laadpaal zijn bijgewerkt.',
  'snackbarMessages.successChargerHomeAdded':
    '<p><span>Gelukt!</span> Je laadpaal is toegevoegd.</p>',
  'snackbarMessages.successPaymentMethodAdded':
    '<p><span>Gelukt!</span> Je uitbetalingsmethode is toegevoegd.</p>',
  'snackbarMessages.successMaxChargeLimit':
    '<p><span>Gelukt!</span> Je instellingen zijn opgeslagen. Het kan even duren voordat je auto ze overneemt.</p>',
  'snackbarMessages.errorMaxChargeLimit':
    '<p><span>Oeps!</span> We konden je laadlimiet niet opslaan. Tik om het opnieuw te proberen.</p>',
  'snackbarMessages.successInputCopied':
    '<p><span>De URL is gekopieerd.</span><br />Je kunt hem nu plakken in de app van je laadpaal.</p>',
  'snackbarMessages.successTariffUpdated': '<p><span>Gelukt!</span> Je tarief is bijgewerkt.</p>',
  'snackbarMessages.inviteFriendCodeCopied':
    '<p><span>Je uitnodigingscode is gekopieerd.</span><br/>Deel hem met je vrienden</p>',
  'snackbarMessages.unableToChangeRate':
    '<p>Je tarief hoort bij het programma Kestrova Rewards. Zolang je meedoet, kun je het niet wijzigen. Wil je stoppen met het programma? Neem dan <u>contact</u> met ons op.</p>',
  'appRatingFlow.enjoyTitle': 'Bevalt %{appName} je?',
  'appRatingFlow.enjoyButtonYes': 'Ja!',
  'appRatingFlow.enjoyButtonNo': 'Niet echt',
  'appRatingFlow.enjoyButtonSkip': 'Vraag het later',
  'appRatingFlow.feedbackTitle': 'Jammer dat %{appName} je niet bevalt',
  'appRatingFlow.feedbackDescription': 'Wil je ons vertellen wat er beter kan?',
  'appRatingFlow.feedbackButtonSend': 'Feedback sturen',
  'appRatingFlow.feedbackButtonSkip': 'Misschien later',
  'smartChargeSummaryModal.headline':
    'Je hebt de afgelopen maand %{sessionCount} keer slim geladen',
  'smartChargeSummaryModal.title': 'Bedankt dat je meedoet',
  'smartChargeSummaryModal.body':
    'Met slim laden krijg je de goedkoopste en schoonste stroom in jouw regio.\n\nJe bespaart geld en helpt het klimaat.',
  'smartChargeSummaryModal.bodyHideGreen':
    'Met slim laden krijg je de goedkoopste stroom in jouw regio.\n\nJe bespaart geld en ontlast het stroomnet.',
  'smartChargeSummaryModal.buttonTitle': 'Doorgaan',
  'newFeatureModal.heading': 'Nieuw: druppelladen',
  'newFeatureModal.title': 'Houd je auto wakker',
  'newFeatureModal.body':
    'Met druppelladen valt je auto niet in slaap en is hij altijd klaar om slim te laden.',
  'newFeatureModal.titleButton': 'Bekijk het',
  'pushNotificationRequestModal.title': 'Mis geen belangrijk nieuws',
  'pushNotificationRequestModal.body':
    'Met pushmeldingen weet je altijd wat je auto doet.\n\nWe laten je weten wanneer je auto geen verbinding meer heeft, wanneer je laadpaal offline is en hoe je laadbeurten gaan.',
  'pushNotificationRequestModal.button1Title': 'Ja, graag',
  'pushNotificationRequestModal.button2Title': 'Misschien later',
  'partnershipInfo.FindOutMore': 'Meer weten',
};
