/*
 * Supplies the German texts for the dashboard and what surrounds it: the demo tour, charging
 * status, tab labels, short result and error messages, and the rating, summary and notification
 * dialogs. Like the charger texts, it is a constant table without logic, typed against its English
 * counterpart through an import that vanishes at compile time. Choosing between related keys, such
 * as a smart or an unmanaged status, is left to the code that reads the table. Several states
 * share the same wording, for example "Lädt nicht", and differ only in their detail text, so
 * headline and detail have to be edited together.
 */
import type { dashboard as english } from '../en/dashboard';

/**
 * Keys ending in HideGreen repeat a neighbouring text without its environmental claim, so a change
 * to one usually belongs in both. Keys ending in Generic, such as errorVehicleOfflineGeneric, do
 * without the %{carMakeName} their counterpart needs. In the MaxChargePct messages the percent
 * sign after the placeholder is literal text: a value of 80 gives "80 %", so the value must not
 * bring its own sign. With hours 2 and minutes 15, chargingStates.readyIn reads "Dein Auto ist in
 * 2 h 15 min bereit". Tags like <p> and <span> are part of the value and must stay balanced. Texts
 * pointing to „Smart“ depend on tabBarLabels.smart keeping that label.
 */
export const dashboard: Record<keyof typeof english, string> = {
  'dashboardScreen.welcomeTitle': 'Willkommen in deiner Übersicht',
  'dashboardScreen.welcomeText':
    'Hier siehst du, was dein Auto gerade macht, und steuerst das Laden.\n\nZum Ausprobieren steht ein Demo-Auto bereit.',
  'dashboardScreen.smartChargingTitle': 'Smartes Laden schont Geldbeutel und Umwelt',
  'dashboardScreen.smartChargingTitleHideGreen': 'Smartes Laden spart Geld',
  'dashboardScreen.smartChargingText':
    'Wenn dein Auto zu Hause angesteckt ist, laden wir es smart. Es ist bereit, wenn du es brauchst.',
  'dashboardScreen.boostInfoTitle': 'Boost: sofort laden',
  'dashboardScreen.boostInfoText':
    'Mit Boost lädt dein Auto gleich, ohne auf den smarten Plan zu warten. Der Strom ist dann vielleicht nicht der günstigste oder grünste.',
  'dashboardScreen.boostInfoTextHideGreen':
    'Mit Boost lädt dein Auto gleich, ohne auf den smarten Plan zu warten. Der Strom ist dann vielleicht nicht der günstigste.',
  'dashboardScreen.historyInfoTitle': 'Behalte dein Laden im Blick',
  'dashboardScreen.historyInfoText':
    'Für dein Demo-Auto haben wir ein paar Ladevorgänge eingetragen.\n\nSchau dich um. Wenn du die Demo beendest, kannst du ein Konto erstellen.',
  'dashboardScreen.historyInfoButtonTitle': 'Tour beenden',
  'dashboardScreen.enableSmartCharging':
    '<p>Lade günstiger und grüner: <span>Schalte smartes Laden ein</span></p>',
  'dashboardScreen.enableSmartChargingHideGreen':
    '<p>Für günstigeres Laden: <span>Schalte smartes Laden ein</span></p>',
  'dashboardScreen.carPluggedIn': 'Zu Hause angesteckt',
  'dashboardScreen.carPluggedInAway': 'Unterwegs angesteckt',
  'dashboardScreen.carUnplugged': 'Nicht angesteckt',
  'dashboardScreen.enableSmartChargeModal.prompt.title': 'Smartes Laden einschalten',
  'dashboardScreen.enableSmartChargeModal.prompt.text':
    'Alles ist eingerichtet. Schalte smartes Laden ein, damit dein Auto lädt, wenn Strom am günstigsten und grünsten ist.',
  'dashboardScreen.enableSmartChargeModal.prompt.textHideGreen':
    'Alles ist eingerichtet. Schalte smartes Laden ein, damit dein Auto lädt, wenn Strom am günstigsten ist.',
  'dashboardScreen.enableSmartChargeModal.prompt.button': 'Einschalten',
  'dashboardScreen.enableSmartChargeModal.prompt.buttonSkip': 'Später',
  'dashboardScreen.enableSmartChargeModal.success.title':
    'Dein erstes smartes Laden ist geplant 🎉',
  'dashboardScreen.enableSmartChargeModal.success.text':
    'Unter „Smart“ legst du Preislimits fest, wärmst die Batterie vor und mehr. Das ist erst der Anfang.',
  'dashboardScreen.enableSmartChargeModal.success.button': 'Verstanden',
  'dashboardScreen.enableSmartChargeModal.skipped.title':
    'Smartes Laden kannst du jederzeit einschalten',
  'dashboardScreen.enableSmartChargeModal.skipped.text':
    'Unter „Smart“ planst du das Laden und siehst deine Energiequellen.',
  'dashboardScreen.smartChargeEnabledByDefaultModal.titleInfo': 'Smartes Laden ist an',
  'dashboardScreen.smartChargeEnabledByDefaultModal.textInfo':
    'Ab jetzt laden wir smart: wenn Strom am günstigsten und grünsten ist, meist über Nacht.\n\nDein Auto lädt nicht mehr sofort, wenn du es ansteckst.',
  'dashboardScreen.smartChargeEnabledByDefaultModal.textInfoHideGreen':
    'Ab jetzt laden wir smart: wenn Strom am günstigsten ist, meist über Nacht.\n\nDein Auto lädt nicht mehr sofort, wenn du es ansteckst.',
  'dashboardScreen.smartChargeEnabledByDefaultModal.buttonGotIt': 'Verstanden',
  'dashboardScreen.smartChargeEnabledByDefaultModal.buttonTurnOff': 'Smartes Laden ausschalten',
  'dashboardScreen.smartChargeEnabledByDefaultModal.titleTurnOffGuide':
    'Smartes Laden steuerst du unter „Smart“',
  'dashboardScreen.smartChargeEnabledByDefaultModal.textTurnOffGuide':
    'Unter „Smart“ findest du alles: günstige Stunden, Tarif und Wochenplan.',
  'dashboardScreen.partnersTitle': 'Deine Partner',
  'dashboardScreen.carSelectorModal.title': 'Auto wechseln',
  'dashboardScreen.carSelectorModal.addCarModalContent.title': 'Fährst du ein zweites E-Auto?',
  'dashboardScreen.carSelectorModal.addCarModalContent.subtitle':
    'Jetzt kannst du mehrere Autos smart laden und alles an einem Ort steuern.',
  'dashboardScreen.carSelectorModal.addCarModalContent.button': 'Auto hinzufügen',
  'dashboardScreen.maxChargeLimitCardTitle': 'Ladelimit',
  'dashboardScreen.chargingStatusCard.header.unknownStatus': 'Unbekannt',
  'dashboardScreen.chargingStatusCard.header.unknownStatusDetail': 'Schau unten nach der Ursache',
  'dashboardScreen.chargingStatusCard.header.unpluggedSmart': 'Lädt nicht',
  'dashboardScreen.chargingStatusCard.header.unpluggedSmartDetail':
    'Steck dein Auto an, um smart zu laden',
  'dashboardScreen.chargingStatusCard.header.unpluggedUnmanaged': 'Lädt nicht',
  'dashboardScreen.chargingStatusCard.header.unpluggedUnmanagedDetail':
    'Steck dein Auto an, um zu laden',
  'dashboardScreen.chargingStatusCard.header.notChargingSmart': 'Lädt nicht',
  'dashboardScreen.chargingStatusCard.header.notChargingSmartDetail':
    'Gerade ist kein smartes Laden geplant',
  'dashboardScreen.chargingStatusCard.header.notChargingUnmanaged': 'Lädt nicht',
  'dashboardScreen.chargingStatusCard.header.notChargingUnmanagedDetail':
    'Gerade fließt kein Strom',
  'dashboardScreen.chargingStatusCard.header.solarSmart': 'Lädt smart mit Solarstrom',
  'dashboardScreen.chargingStatusCard.header.solarSmartDetail':
    'Bereit um %{readyByTime}, noch %{timeRemaining}.',
  'dashboardScreen.chargingStatusCard.header.boostNow': 'Boost läuft',
  'dashboardScreen.chargingStatusCard.header.boostNowDetail': 'Noch %{timeRemaining}.',
  'dashboardScreen.chargingStatusCard.header.boostPreparing': 'Boost startet',
  'dashboardScreen.chargingStatusCard.header.boostPreparingDetail':
    'Gleich geht es los … Boost startet nicht, wenn die Batterie voll ist oder im Auto ein Timer läuft',
  'dashboardScreen.chargingStatusCard.header.solarSmartPreparing': 'Smartes Solarladen startet',
  'dashboardScreen.chargingStatusCard.header.solarSmartPreparingDetail': 'Gleich geht es los …',
  'dashboardScreen.chargingStatusCard.header.chargingComplete': 'Fertig geladen',
  'dashboardScreen.chargingStatusCard.header.chargingCompleteDetail': 'Dein Auto ist voll',
  'dashboardScreen.chargingStatusCard.header.solarSchedule': 'Solarladen geplant',
  'dashboardScreen.chargingStatusCard.header.smartPrepare': 'Smartes Laden startet',
  'dashboardScreen.chargingStatusCard.header.smartPrepareDetail': 'Gleich geht es los …',
  'dashboardScreen.chargingStatusCard.header.chargingOther': 'Lädt',
  'dashboardScreen.chargingStatusCard.header.smartNow': 'Lädt smart',
  'dashboardScreen.chargingStatusCard.header.smartNowDetail':
    'Bereit um %{readyByTime}, noch %{timeRemaining}.',
  'dashboardScreen.chargingStatusCard.header.smartSchedule': 'Smartes Laden geplant',
  'dashboardScreen.chargingStatusCard.header.solarOnlyNow': 'Lädt nur mit Solarstrom',
  'dashboardScreen.chargingStatusCard.header.solarOnlySchedule': 'Nur Solarstrom geplant',
  'dashboardScreen.chargingStatusCard.header.solarOnlyPrepare': 'Laden mit Solarstrom startet',
  'dashboardScreen.chargingStatusCard.header.solarGridNow': 'Lädt mit Solar- und Netzstrom',
  'dashboardScreen.chargingStatusCard.header.solarGridNowDetail':
    'Bereit um %{readyByTime}, noch %{timeRemaining}.',
  'dashboardScreen.chargingStatusCard.header.solarGridSchedule':
    'Laden mit Solar- und Netzstrom geplant',
  'dashboardScreen.chargingStatusCard.header.solarGridPrepare':
    'Laden mit Solar- und Netzstrom startet',
  'dashboardScreen.chargingStatusCard.hardwareStateCard.vehicle.title': 'Auto',
  'dashboardScreen.chargingStatusCard.hardwareStateCard.vehicle.states.ONLINE_UNPLUGGED': 'Online',
  'dashboardScreen.chargingStatusCard.hardwareStateCard.vehicle.states.ONLINE_PLUGGED_IN':
    'Online, angesteckt',
  'dashboardScreen.chargingStatusCard.hardwareStateCard.vehicle.states.WAITING': 'Wartet',
  'dashboardScreen.chargingStatusCard.hardwareStateCard.vehicle.states.OFFLINE': 'Offline',
  'dashboardScreen.chargingStatusCard.hardwareStateCard.charger.title': 'Wallbox',
  'dashboardScreen.chargingStatusCard.hardwareStateCard.charger.states.ONLINE': 'Online',
  'dashboardScreen.chargingStatusCard.hardwareStateCard.charger.states.ONLINE_CHARGING':
    'Online, lädt',
  'dashboardScreen.chargingStatusCard.hardwareStateCard.charger.states.WAITING': 'Wartet',
  'dashboardScreen.chargingStatusCard.hardwareStateCard.charger.states.OFFLINE': 'Offline',
  'dashboardScreen.solar.title': 'Solar',
  'dashboardScreen.solar.settings': 'Einstellungen',
  'chargingStates.chargingComplete': 'Fertig geladen. Gute Fahrt!',
  'chargingStates.disconnected': 'Nicht verbunden',
  'chargingStates.carIsCharging': 'Dein Auto lädt gerade',
  'chargingStates.carIsChargingBoost': 'Smarter Plan übergangen – lädt jetzt',
  'chargingStates.disconnectedNotSmart': 'Steck dein Auto an, um zu laden',
  'chargingStates.connectedNotCharging': 'Dein Auto ist verbunden',
  'chargingStates.preparingBoost': 'Das Laden wird gestartet',
  'chargingStates.preparingBoostTip':
    'Boost startet nicht, wenn die Batterie voll ist\noder im Auto ein Timer läuft',
  'chargingStates.readyBy': 'Auto bereit:',
  'chargingStates.nextScheduledCharging': 'Nächstes Laden ab %{time}',
  'chargingStates.nextScheduledChargingSolar': 'Nächstes Laden ab %{time} ☀️',
  'chargingStates.otherCharging': 'Lädt',
  'chargingStates.solarCharging': 'Mit Strom von deinem Dach ☀️🌱',
  'chargingStates.readyIn': 'Dein Auto ist in %{hours} h %{minutes} min bereit',
  'chargingStates.chargingSwitchedOff': 'Das Laden ist ausgeschaltet',
  'tabBarLabels.dashboard': 'Übersicht',
  'tabBarLabels.smart': 'Smart',
  'tabBarLabels.stats': 'Statistik',
  'tabBarLabels.rewards': 'Prämien',
  'tabBarLabels.billCredits': 'Guthaben',
  'tabBarLabels.account': 'Konto',
  'tabBarLabels.subscriptionPlan': 'Plan',
  'tabBarLabels.incentives': 'Boni',
  'snackbarMessages.errorHolidayLock':
    '<p><span>Die Urlaubssperre ist an.</span> Entsperre deine Wallbox, um zu laden.</p>',
  'snackbarMessages.errorSolarGrid':
    '<p><span>„Nur Solar“ übergangen.</span> Dein Auto lädt auch mit Netzstrom.</p>',
  'snackbarMessages.errorGeneric':
    '<p><span>Da ist etwas schiefgelaufen.</span> Versuch es später noch einmal.</p>',
  'snackbarMessages.errorSolarOffPeakConflict':
    '<p><span>„Nur Solar“ ist an.</span> Wechsle zu „Smartes Solarladen“, um in günstigen Stunden zu laden.</p>',
  'snackbarMessages.successChargeScheduled':
    '<p><span>Geschafft!</span> Smartes Laden ist geplant.</p>',
  'snackbarMessages.successGeneric': 'Einstellungen gespeichert.',
  'snackbarMessages.errorChargerLockOffline':
    '<p><span>Deine Wallbox ist nicht verbunden.</span> Sie kann sich in dieser Zeit entsperren.</p>',
  'snackbarMessages.successSolarOnlyGridDisabled':
    '<p><span>„Nur Solar“ ist an.</span> Ohne Solarstrom lädt dein Auto nur mit Boost. Deine Abfahrtszeit gilt dabei nicht.</p>',
  'snackbarMessages.errorRewardsDataSharing':
    'Stimme dem Teilen der Daten zu, bevor du Prämien einlöst.',
  'snackbarMessages.successPasswordReset':
    '<p>Wir haben einen Link an <span>%{email}</span> geschickt. Folge der E-Mail, um dein Passwort zurückzusetzen.</p>',
  'snackbarMessages.errorOffline':
    '<p><span>Keine Internetverbindung.</span> Prüfe sie und versuch es noch einmal.</p>',
  'snackbarMessages.successCarLinked': '<p><span>Geschafft!</span> Auto verbunden.</p>',
  'snackbarMessages.errorNotEnoughSolar':
    '<p><span>Kein Solarstrom da.</span> Schalte smartes Solarladen ein, um zu laden.</p>',
  'snackbarMessages.infoPriceLimit':
    '<p><span>Dein Preislimit ist niedrig.</span> Dein Auto ist um %{readyByTime} vielleicht nicht voll. Dein Limit: %{priceLimit}.</p>',
  'snackbarMessages.infoPriceLimitMaxChargePct':
    '<p><span>Dein Preislimit ist niedrig.</span> Um %{readyByTime} hat dein Auto vielleicht noch keine %{maxChargePct} %. Dein Limit: %{priceLimit}.</p>',
  'snackbarMessages.infoNotEnoughTime':
    '<p><span>Die Zeit reicht nicht.</span> Um %{readyByTime} ist dein Auto noch nicht voll.</p>',
  'snackbarMessages.infoNotEnoughTimeMaxChargePct':
    '<p><span>Die Zeit reicht nicht.</span> Um %{readyByTime} hat dein Auto noch keine %{maxChargePct} %.</p>',
  'snackbarMessages.errorChargerOffline':
    '<p><span>Wallbox offline.</span> Tipp für mehr Infos.</p>',
  'snackbarMessages.errorVehicleOffline': '<p><span>%{carMakeName} offline.</span></p>',
  'snackbarMessages.errorVehicleOfflineGeneric':
    '<p><span>Auto offline.</span> Tipp für mehr Infos.</p>',
  'snackbarMessages.errorVehicleAccountDisconnected':
    '<p><span>%{carMakeName}-Konto getrennt.</span> Tipp, um es neu zu verbinden.</p>',
  'snackbarMessages.errorVehicleAccountDisconnectedGeneric':
    '<p><span>Auto-Konto getrennt.</span> Tipp, um es neu zu verbinden.</p>',
  'snackbarMessages.successAccountClosureCancelled': 'Dein Konto bleibt bestehen.',
  'snackbarMessages.successRbtOverrideSaved':
    '<p><span>Geschafft!</span> Die einmalige Zeit ist gespeichert.</p>',
  'snackbarMessages.successScheduleSaved': '<p><span>Geschafft!</span> Plan gespeichert.</p>',
  'snackbarMessages.infoScheduleNoChanges':
    '<p><span>Nichts geändert.</span> Für Tage, die du aus der Auswahl nimmst, gilt wieder %{defaultRbt}.</p>',
  'snackbarMessages.infoCarRemoved': '<p>Dieses Auto wurde auf einem anderen Gerät entfernt.</p>',
  'snackbarMessages.infoScheduleChanged':
    '<p>Der Plan wurde auf einem anderen Gerät geändert. So ist er jetzt.</p>',
  'snackbarMessages.infoScheduleSelectDay':
    '<p>Wähle einen Tag und eine neue Abfahrtszeit für deinen Plan.</p>',
  'snackbarMessages.successPasswordUpdated': '<p><span>Geschafft!</span> Passwort geändert.</p>',
  'snackbarMessages.successVehicleAdded': '<p><span>Geschafft!</span> Auto hinzugefügt.</p>',
  'snackbarMessages.successAddressUpdated': 'Deine Adresse ist aktualisiert.',
  'snackbarMessages.successLocationUpdated':
    'Deine Adresse und der Standort der Wallbox sind aktualisiert.',
  'snackbarMessages.successChargerHomeAdded': '<p><span>Geschafft!</span> Wallbox hinzugefügt.</p>',
  'snackbarMessages.successPaymentMethodAdded':
    '<p><span>Geschafft!</span> Auszahlungsweg hinzugefügt.</p>',
  'snackbarMessages.successMaxChargeLimit':
    '<p><span>Geschafft!</span> Deine Einstellungen sind gespeichert. Bis dein Auto sie übernimmt, kann es etwas dauern.</p>',
  'snackbarMessages.errorMaxChargeLimit':
    '<p><span>Hoppla!</span> Das Ladelimit ließ sich nicht speichern. Tipp, um es noch einmal zu versuchen.</p>',
  'snackbarMessages.successInputCopied':
    '<p><span>URL kopiert.</span><br />Füg sie jetzt in die App deiner Wallbox ein.</p>',
  'snackbarMessages.successTariffUpdated':
    '<p><span>Geschafft!</span> Dein Tarif ist aktualisiert.</p>',
  'snackbarMessages.inviteFriendCodeCopied':
    '<p><span>Einladungscode kopiert.</span><br/>Schick ihn deinen Freunden</p>',
  'snackbarMessages.unableToChangeRate':
    '<p>Dein Tarif gehört zu deiner Teilnahme am Programm Kestrova Rewards. Solange du teilnimmst, kannst du ihn nicht ändern. Wenn du aussteigen möchtest, schreib dem <u>Support</u>.</p>',
  'appRatingFlow.enjoyTitle': 'Gefällt dir %{appName}?',
  'appRatingFlow.enjoyButtonYes': 'Ja!',
  'appRatingFlow.enjoyButtonNo': 'Nicht so',
  'appRatingFlow.enjoyButtonSkip': 'Frag mich später',
  'appRatingFlow.feedbackTitle': 'Schade, dass dir %{appName} nicht gefällt',
  'appRatingFlow.feedbackDescription': 'Magst du uns sagen, was wir besser machen können?',
  'appRatingFlow.feedbackButtonSend': 'Feedback senden',
  'appRatingFlow.feedbackButtonSkip': 'Vielleicht später',
  'smartChargeSummaryModal.headline': 'Im letzten Monat hast du %{sessionCount}-mal smart geladen',
  'smartChargeSummaryModal.title': 'Danke, dass du mitmachst',
  'smartChargeSummaryModal.body':
    'Mit smartem Laden bekommst du den günstigsten und saubersten Strom deiner Gegend.\n\nDu sparst Geld und hilfst dem Klima.',
  'smartChargeSummaryModal.bodyHideGreen':
    'Mit smartem Laden bekommst du den günstigsten Strom deiner Gegend.\n\nDu sparst Geld und entlastest das Stromnetz.',
  'smartChargeSummaryModal.buttonTitle': 'Weiter',
  'newFeatureModal.heading': 'Neu: Erhaltungsladen',
  'newFeatureModal.title': 'Halte dein Auto wach',
  'newFeatureModal.body':
    'Damit dein Auto wach und bereit für smartes Laden bleibt, gibt es jetzt das Erhaltungsladen.',
  'newFeatureModal.titleButton': 'Ansehen',
  'pushNotificationRequestModal.title': 'Verpass nichts Wichtiges',
  'pushNotificationRequestModal.body':
    'Mit Mitteilungen weißt du immer, was dein Auto macht.\n\nWir melden uns, wenn dein Auto getrennt wird, wenn deine Wallbox offline geht und wie das Laden läuft.',
  'pushNotificationRequestModal.button1Title': 'Ja, bitte',
  'pushNotificationRequestModal.button2Title': 'Vielleicht später',
  'partnershipInfo.FindOutMore': 'Mehr erfahren',
};
