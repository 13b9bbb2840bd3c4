/*
 * Supplies the German texts for connecting a home charger: confirming or searching for one,
 * entering serial numbers and IDs, pairing over WiFi, linking a manufacturer account, and the
 * messages shown when a step fails. The code is one flat table of constant strings with no logic,
 * so a text is looked up by its full dotted key. The English table is imported as a type only,
 * which leaves no runtime dependency on it, yet it still decides which keys must exist here. Texts
 * address the user informally with "du", and new entries need the same tone to fit in.
 */
import type { chargers as english } from '../en/chargers';

/**
 * The Record type makes the compiler reject a missing or an extra key, but it checks nothing
 * inside the strings. Names in %{...} must therefore stay exactly as written: with time as 10:30,
 * chargerOfflineModal.lastContacted reads "Letzter Kontakt: 10:30". Some entries are sentence
 * pieces, so smartenIt.chargerNetworkingFailure.manual1 needs its trailing space before manual2.
 * Texts that quote a button must follow its label: smartenIt.pairing.description2 names "Weiter",
 * the value of smartenIt.pairing.cta. Stated lengths must match their samples: XX-12345 has 2 + 1
 * + 5 = 8 characters, as invalidSerialEO says. The wallbox.* texts call the device "Ladestation",
 * because "Wallbox" is a name there.
 */
export const chargers: Record<keyof typeof english, string> = {
  'chargerConfirmScreen.headline': 'Eingerichtet ist deine',
  'chargerConfirmScreen.headlinePending': 'Gleich eingerichtet: deine',
  'chargerConfirmScreen.serialNumber': 'Seriennummer',
  'chargerConfirmScreen.manufacturer': 'Hersteller',
  'chargerConfirmScreen.model': 'Modell',
  'confirmChargerEmail.title': 'Wir suchen deine Wallbox\u00A0…',
  'confirmChargerEmail.description':
    'Dein Installateur hat deine Wallbox auf eine E-Mail-Adresse angemeldet.\n\nWir finden keine Wallbox für',
  'confirmChargerEmail.differentEmailButton': 'Es war eine andere Adresse',
  'confirmChargerEmail.correctEmailButton': 'Diese Adresse stimmt',
  'howYouChargeScreen.titleOptional': 'Wie lädst du zu Hause? (optional)',
  'howYouChargeScreen.titleRequired': 'Wie lädst du zu Hause?',
  'howYouChargeScreen.description': '',
  'howYouChargeScreen.placeholder': 'z. B. Marke und Modell der Wallbox',
  'howYouChargeScreen.inputNotProvided': 'Sag uns, wie du zu Hause lädst',
  'chargeNotSupportedScreen.title': 'Diese Wallbox unterstützen wir leider noch nicht',
  'chargeNotSupportedScreen.description':
    'Wir arbeiten daran, mehr Wallboxen und Autos zu unterstützen.\n\n Glaubst du, dass hier etwas nicht stimmt? Unser Support-Team hilft dir gern.',
  'chargeNotSupportedScreen.buttonSupport': 'Support kontaktieren',
  'chargeNotSupportedScreen.buttonMoreInfo': 'Mehr erfahren',
  'chargeNotSupportedScreen.emailSubject': 'Einrichtung – Wallbox nicht unterstützt',
  'chargeNotSupportedScreen.emailBody':
    '\n\n-------\nBitte nenn uns:\n• Marke und Modell deiner Wallbox\n• den Namen deines Installateurs\n• deine Adresse mit Postleitzahl\n\nBei Defekten wende dich an deinen Installateur oder den Hersteller.',
  'chargeNotFoundScreen.title': 'Wir finden deine Wallbox nicht',
  'chargeNotFoundScreen.description':
    'Smart geladen wird nur, wenn deine Wallbox verbunden ist. Prüfe ihren Empfang oder ihre Internetverbindung, oder frag unser Support-Team.',
  'chargeNotFoundScreen.descriptionEO':
    'Prüfe E-Mail-Adresse und Seriennummer. Mit dem Pfeil oben links kommst du zurück. Auch unser Support-Team hilft dir gern.',
  'chargeNotFoundScreen.descriptionWiFi':
    'Deine Wallbox ist noch nicht in deinem WLAN. Prüfe das Passwort und ob dein Netz 2,4 GHz nutzt.',
  'chargeNotFoundScreen.descriptionWallbox':
    'Smart geladen wird nur, wenn deine Ladestation verbunden ist. Prüfe die Seriennummer und den Empfang oder die Internetverbindung.',
  'chargeNotFoundScreen.descriptionConnectedCar':
    'Keine Sorge: Dein Fahrzeugkonto ist verbunden, also können wir dein Auto trotzdem smart laden. Bei deiner Wallbox hilft dir unser Support-Team gern.',
  'chargeNotFoundScreen.buttonSupport': 'Support kontaktieren',
  'chargeNotFoundScreen.buttonSetupGuide': 'Anleitung',
  'chargeNotFoundScreen.buttonTryAgain': 'Noch einmal versuchen',
  'chargeNotFoundScreen.emailSubject': 'Einrichtung – Wallbox nicht gefunden',
  'chargeNotFoundScreen.emailBody':
    '\n\n-------\nBitte nenn uns:\n• die Seriennummer deiner Wallbox\n• den Namen deines Installateurs\n• deine Adresse mit Postleitzahl\n\nBei Defekten wende dich an deinen Installateur oder den Hersteller.',
  'chargeNotFoundScreen.tryAgain': 'Noch einmal versuchen',
  'howYouChargeAtHomeScreen.titleOptional': 'Verbinde deine Wallbox (optional)',
  'howYouChargeAtHomeScreen.titleRequired': 'Verbinde deine Wallbox',
  'howYouChargeAtHomeScreen.descriptionOptional': 'Dein Auto lädt auch ohne sie smart.',
  'howYouChargeAtHomeScreen.descriptionRequired':
    'So lädt dein Auto, wenn Strom am günstigsten ist.',
  'howYouChargeAtHomeScreen.homeChargerButton': 'Wallbox verbinden',
  'chargerEmailScreen.title': 'Welche E-Mail-Adresse hat dein Installateur?',
  'chargerEmailScreen.titleEO': 'Welche E-Mail-Adresse nutzt du in der EO-App?',
  'chargerEmailScreen.description': 'Damit suchen wir deine Wallbox in unserem System. ',
  'chargerEmailScreen.note':
    'Wenn wir sie finden, bleibt dein Konto trotzdem bei der E-Mail-Adresse, mit der du dich hier angemeldet hast.',
  'chargerEmailScreen.placeholder': 'E-Mail-Adresse',
  'chargerEmailScreen.invalidEmail': 'Die E-Mail-Adresse „%{input}“ ist ungültig',
  'chargerListScreen.navTitle': 'Marke wählen',
  'chargerListScreen.footerTitle': 'Ich habe etwas anderes',
  'chargerListScreen.beta': 'BETA',
  'evseModelListScreen.navTitle': 'Modell wählen',
  'chargerDetails.title': 'Wallbox',
  'chargerDetails.status': 'Status',
  'chargerDetails.lastContacted': 'Letzter Kontakt',
  'chargerDetails.idNumber': 'ID',
  'chargerDetails.serialNumber': 'Seriennummer',
  'chargerDetails.manufacturer': 'Hersteller',
  'chargerDetails.model': 'Modell',
  'chargerDetails.online': 'Online',
  'chargerDetails.offline': 'Offline',
  'chargerDetails.enrolled': 'Angemeldet',
  'chargerDetails.partnerText': 'Dein Wallbox-Partner',
  'chargerDetails.pending': 'Wird angemeldet',
  'chargerDetails.pendingExplanation': 'Warum dauert das?',
  'chargerDetails.pendingExplanationBody':
    'Es kann bis zu 72 Stunden dauern, bis die Wallbox „online“ ist und Daten in der App erscheinen. Wir sagen dir Bescheid, wenn alles verbunden ist.',
  'findChargePoint.title': 'Finde deine ChargePoint-Wallbox',
  'findChargePoint.description':
    'Danke, dass du %{appName} mit deinem ChargePoint-Konto verbunden hast. Such jetzt deine Wallbox, um smart zu laden.',
  'findChargePoint.button': 'Wallbox suchen',
  'confirmChargerSerialNumber.title': 'Gib die Seriennummer deiner Wallbox ein',
  'confirmChargerSerialNumber.titleEO': 'Gib die Seriennummer deiner EO-Wallbox ein',
  'confirmChargerSerialNumber.titleSyncEV': 'Gib die ID deiner BG SyncEV-Wallbox ein',
  'confirmChargerSerialNumber.description':
    'Zum Verbinden brauchen wir die Seriennummer deiner Wallbox.',
  'confirmChargerSerialNumber.descriptionEO':
    'Damit suchen wir deine Wallbox in unserem System. Das Format ist XX-12345',
  'confirmChargerSerialNumber.descriptionSyncEV':
    'Damit suchen wir deine Wallbox in unserem System.',
  'confirmChargerSerialNumber.placeholder': '012345678901',
  'confirmChargerSerialNumber.placeholderEO': 'XX-12345',
  'confirmChargerSerialNumber.placeholderSyncEV': 'ABCD1234',
  'confirmChargerSerialNumber.invalidSerial': 'Gib 12 Ziffern ein',
  'confirmChargerSerialNumber.invalidSerialEO': 'Gib 8 Zeichen ein',
  'confirmChargerSerialNumber.invalidSerialSyncEV': 'Gib die ganze Seriennummer ein',
  'confirmChargerSerialNumber.note':
    'Die Seriennummer steht unten rechts auf deiner Wallbox oder in der ChargePoint-App unter „Settings > About your Charger“',
  'confirmChargerSerialNumber.noteEO':
    'Die EO-Seriennummer steht auf der Abdeckung deiner Wallbox.',
  'confirmChargerSerialNumber.noteSyncEV':
    'Die ID deiner BG SyncEV-Wallbox steht im Handbuch oder auf der Verpackung.',
  'confirmChargerSerialNumber.button': 'Wallbox suchen',
  'chargePointPermissions.title': 'Verbinde dich mit ChargePoint',
  'chargePointPermissions.description': 'Für smartes Laden brauchst du drei Schritte',
  'chargePointPermissions.itemLoginTitle': 'Bei ChargePoint anmelden',
  'chargePointPermissions.itemLoginInfo': 'Du kommst zur App oder Website von ChargePoint',
  'chargePointPermissions.itemAuthoriseTitle': '%{appName} zulassen',
  'chargePointPermissions.itemAuthoriseInfo': 'Gib uns Zugriff auf deine ChargePoint-Wallbox',
  'chargePointPermissions.itemReturnTitle': 'Zurück zu %{appName}',
  'chargePointPermissions.itemReturnInfo': 'Such dann deine Wallbox und lade smart',
  'chargePointPermissions.supportNote':
    '<p>Wir unterstützen derzeit nur Wallboxen von ChargePoint, Inc in den USA.</p><p><u>Nicht in den USA?</u></p>',
  'chargePointPermissions.button': 'Bei ChargePoint anmelden',
  'chargerOfflineModal.lastContacted': 'Letzter Kontakt: %{time}',
  'chargerOfflineModal.title': 'Deine Wallbox ist nicht verbunden',
  'chargerOfflineModal.text':
    'Schalte deine Wallbox aus, warte 30 Sekunden und schalte sie wieder ein.\n\nWenn das nicht hilft, wende dich an deinen Installateur oder den Hersteller.',
  'chargerOfflineModal.buttonTitle': 'Problem lösen',
  'wifiPermissions.permissionsText':
    'Um deine Wallbox zu verbinden und einzurichten, brauchen wir deinen genauen Standort. Erlaube ihn in den Einstellungen deines Geräts.',
  'wifiErrors.locationServicesOff':
    'Um nach Netzwerken zu suchen, brauchen wir deinen Standort. Erlaube ihn in den Einstellungen.',
  'wifiErrors.couldNotConnect': 'Dieses Netzwerk gibt es nicht. Vielleicht stimmt der Name nicht',
  'wifiErrors.passphraseIncorrect':
    'Das Passwort ist falsch, oder dein Gerät kennt dieses Netzwerk mit einem anderen Passwort',
  'wifiErrors.userDenied':
    'Um deine Wallbox einzurichten, müssen wir uns mit deinem WLAN verbinden',
  'wifiErrors.wifiOff':
    'Das WLAN deines Handys ist aus. Schalte es ein und versuch es noch einmal.',
  'wifiErrors.timedOut':
    'Dein Handy hat sich nicht rechtzeitig verbunden. Prüfe das Passwort und versuch es noch einmal. Wenn dein Handy fragt, erlaube es.',
  'wifiErrors.waitBeforeRefreshingTitle': 'Warte kurz',
  'wifiErrors.waitBeforeRefreshing':
    'Du hast zu oft neu gesucht. Versuch es in etwa 2 Minuten noch einmal',
  'wifiErrors.unexpectedError': 'Ein unerwarteter Fehler ist aufgetreten',
  'wifiErrors.ok': 'OK',
  'smartenIt.pairing.title': 'Mach SmartenIt bereit zum Koppeln',
  'smartenIt.pairing.description1':
    'Schalte VedidOrur ein und drück die SET-Taste 9-mal hintereinander.',
  'smartenIt.pairing.description2': 'Tipp dann auf „Weiter“',
  'smartenIt.pairing.info':
    'Drück die SET-Taste nicht öfter als 9-mal hintereinander. Warte 3 Sekunden, bevor du es noch einmal versuchst.',
  'smartenIt.pairing.cta': 'Weiter',
  'smartenIt.pairing.connecting.title': 'Gleich geschafft!',
  'smartenIt.pairing.connecting.subtitle':
    'Wir verbinden uns mit deiner VedidOrur-Wallbox. Das dauert etwa 1 Minute.',
  'smartenIt.pairing.configuring.title': 'Gleich geschafft!',
  'smartenIt.pairing.configuring.subtitle':
    'Wir richten deine VedidOrur-Wallbox ein. Das dauert etwa 1 Minute.',
  'smartenIt.pairing.finding.title': 'Wir suchen deine Wallbox\u00A0…',
  'smartenIt.pairing.finding.subtitle':
    'Wir suchen deine Wallbox in unserem System. Das dauert etwa 1 Minute.',
  'smartenIt.chargerNetworkingFailure.title': 'Wir verbinden deine Wallbox …',
  'smartenIt.chargerNetworkingFailure.description':
    'VedidOrur ließ sich nicht mit dem WLAN verbinden.\nBitte versuch es noch einmal.',
  'smartenIt.chargerNetworkingFailure.cta': 'Noch einmal versuchen',
  'smartenIt.chargerNetworkingFailure.or': 'oder',
  'smartenIt.chargerNetworkingFailure.manual1': 'Richte das WLAN selbst ein, über diesen ',
  'smartenIt.chargerNetworkingFailure.manual2': 'Link',
  'smartenIt.selectWiFi.title': 'Wähle dein WLAN',
  'smartenIt.selectWiFi.description':
    'Mit deinem gesicherten WLAN verbinden wir später die VedidOrur-Wallbox.',
  'smartenIt.selectWiFi.info':
    'Deine Wallbox braucht ein Netzwerk mit Passwort und 2,4 GHz. Mit 5 GHz kann sie sich nicht verbinden.',
  'smartenIt.selectWiFi.cta': 'Neu suchen',
  'smartenIt.selectWiFi.networkNotFound': 'Dein Netzwerk ist nicht dabei?',
  'smartenIt.selectWiFi.empty': 'Keine gesicherten Netzwerke gefunden',
  'smartenIt.selectWiFi.errorTitle': 'Die Suche nach Netzwerken ist fehlgeschlagen',
  'smartenIt.selectWiFi.errorSubtitle': 'Gib dein WLAN selbst ein',
  'smartenIt.helpCard.gotIt': 'Verstanden',
  'smartenIt.helpCard.contactSupport': 'Support kontaktieren',
  'smartenIt.helpCard.email.subject': 'Netzwerk für VedidOrur nicht gefunden',
  'smartenIt.helpCard.email.body': 'Ich finde mein WLAN nicht in der App',
  'smartenIt.cannotFindNetworkCard.title': 'Dein Netzwerk ist nicht dabei?',
  'smartenIt.cannotFindNetworkCard.body':
    '<p>Deine Wallbox braucht ein Netzwerk mit Passwort und 2,4 GHz.</p><ul><li>Erlaube auf Android den Zugriff auf deinen Standort</li><li>Prüfe, ob das WLAN bis zur Wallbox reicht</li><li>Nimm bei Bedarf einen Repeater mit 2,4 GHz</li><li>Schalte den Router aus und wieder ein</li></ul>',
  'smartenIt.wifiDetailsErrorCard.title': 'Problem mit dem Passwort?',
  'smartenIt.wifiDetailsErrorCard.body':
    '<p>Prüfe, ob du das richtige Netzwerk gewählt hast und das Passwort stimmt. Achte auf Groß- und Kleinschreibung.</p>',
  'smartenIt.passwordEntry.title': 'Gib die Daten deines WLANs ein',
  'smartenIt.passwordEntry.networkName': 'Name des Netzwerks',
  'smartenIt.passwordEntry.networkNameInvalid': 'Gib den Namen des Netzwerks ein',
  'smartenIt.passwordEntry.password': 'Passwort',
  'smartenIt.passwordEntry.passwordInvalid':
    'Falsches Passwort. Achte auf Groß- und Kleinschreibung',
  'smartenIt.passwordEntry.info':
    'Deine Wallbox braucht ein Netzwerk mit Passwort und 2,4 GHz. Mit 5 GHz kann sie sich nicht verbinden.',
  'smartenIt.passwordEntry.next': 'Weiter',
  'smartenIt.passwordEntry.processing.title': 'Gleich geschafft!',
  'smartenIt.passwordEntry.processing.subtitle':
    'Wir prüfen dein WLAN. Das dauert ein paar Sekunden.',
  'smartenIt.passwordEntry.validated.title': 'WLAN geprüft!',
  'smartenIt.passwordEntry.validated.subtitle':
    'Tipp auf „Weiter“, um die VedidOrur-Wallbox mit deinem WLAN zu koppeln.',
  'smartenIt.passwordEntry.validated.cta': 'Weiter',
  'smartenIt.passwordEntry.tryAgain': 'Noch einmal versuchen',
  'smartenIt.passwordEntry.help': 'Hilfe',
  'smartenIt.passwordEntry.error':
    'Prüfe die Schreibweise und ob dein Netzwerk ein Passwort und 2,4 GHz hat.',
  'easee.pairing.title': 'Melde dich bei Easee an',
  'easee.pairing.username': 'Easee-Benutzername oder E-Mail',
  'easee.pairing.password': 'Easee-Passwort',
  'easee.pairing.usernameInvalid': 'Prüfe deinen Benutzernamen',
  'easee.pairing.passwordInvalid': 'Prüfe dein Passwort',
  'easee.pairing.disclaimer':
    'Deine Easee-Zugangsdaten werden nicht gespeichert. Sie dienen nur dazu, deine Wallbox dieses eine Mal mit %{appName} zu verbinden.',
  'easee.pairing.next': 'Weiter',
  'easee.pairing.tryAgain': 'Noch einmal versuchen',
  'easee.pairing.apiError':
    'Die Verbindung zu Easee hat nicht geklappt. Bitte versuch es noch einmal',
  'easee.selectCharger.multipleChargers.title': 'Wir haben mehrere Easee-Wallboxen gefunden',
  'easee.selectCharger.multipleChargers.explained':
    'Wähle die Wallbox, die du mit %{appName} verbinden möchtest. Die ID unten findest du auch in deiner Easee-App.',
  'easee.selectCharger.notFound.title': 'Wir haben deine Easee-Wallbox nicht gefunden',
  'easee.selectCharger.notFound.explained':
    'Prüfe, ob du dich mit dem richtigen Easee-Konto angemeldet hast und deine Wallbox dort eingetragen ist.',
  'easee.selectCharger.apiError.title': 'Keine Verbindung zu Easee',
  'easee.selectCharger.apiError.explained':
    'Dein Easee-Konto ist nicht erreichbar. Prüfe, ob deine Wallbox bei Easee eingerichtet ist und deine Zugangsdaten stimmen.',
  'easee.selectCharger.next': 'Weiter',
  'easee.selectCharger.back': 'Zurück',
  'enelX.continueButtonText': 'Weiter',
  'enelX.intro.boldText': 'Zum Verbinden brauchen wir deine JuiceBox-ID.',
  'enelX.intro.description':
    'Mit der ID verbinden wir deine Wallbox, sehen die Ladedaten und starten und beenden das Laden.',
  'enelX.intro.title': 'Verbinde deine Enel X-Wallbox',
  'enelX.idForm.description':
    'Deine JuiceBox-ID hat 28 Ziffern und steht an der Seite deiner Wallbox.',
  'enelX.idForm.inputHelp':
    'Du findest sie auch in der App Enel X JuiceNet unter „Device Settings“.',
  'enelX.idForm.invalidInput': 'Gib 28 Ziffern ein',
  'enelX.idForm.idPlaceholder': 'JuiceBox-ID',
  'enelX.idForm.title': 'Gib die JuiceBox-ID deiner Wallbox ein',
  'wallbox.intro.title': 'Verbinde deine Ladestation von Wallbox',
  'wallbox.intro.description':
    'Gib zuerst unsere OCPP-URL in den Einstellungen der Wallbox-App ein. ',
  'wallbox.intro.descriptionLink': 'Hier ist die Anleitung',
  'wallbox.intro.ocppInfo': 'OCPP-URL kopieren',
  'wallbox.introConfirmation.title': 'Hast du in der Wallbox-App:',
  'wallbox.introConfirmation.check1': 'die Ladestation eingerichtet?',
  'wallbox.introConfirmation.check2': 'unsere URL im Feld „OCPP“ eingegeben?',
  'wallbox.introConfirmation.button': 'Fertig',
  'wallbox.serialEntryPage.title': 'Gib die Seriennummer deiner Ladestation von Wallbox ein',
  'wallbox.serialEntryPage.description': 'Damit suchen wir deine Ladestation.',
  'wallbox.serialEntryPage.inputPlaceholder': 'Seriennummer eingeben',
  'wallbox.serialEntryPage.invalidTextInput': 'Gib eine gültige Seriennummer ein.',
  'wallbox.serialEntryPage.note':
    'Die Seriennummer (SN) hat mindestens sechs Ziffern und steht links an der Ladestation.',
  'wallbox.serialEntryPage.buttonText': 'Seriennummer prüfen',
  'zaptec.setup.title': 'Richte deine Zaptec-Wallbox ein',
  'zaptec.setup.description':
    '<p>Deine Wallbox muss installiert und online sein. Brauchst du Hilfe? Hier ist <a href="%{zaptecSupportURL}">die Anleitung</a>.</p>',
  'zaptec.grant.title': 'Zugriff geben',
  'zaptec.grant.description':
    '<p>Gib uns im <a href="https://portal.zaptec.example/access?partner=orvane">Zaptec-Portal</a> Zugriff auf deine Wallbox.</p>',
  'zaptec.connect.title': 'Verbinde deine Wallbox',
  'zaptec.connect.step1': 'Schritt 1',
  'zaptec.connect.step1Instructions': 'Öffne die Zaptec-App und wähle deine Wallbox.',
  'zaptec.connect.step2': 'Schritt 2',
  'zaptec.connect.step2Instructions':
    '<p>Melde dich im <a href="https://portal.zaptec.example">Zaptec-Portal</a> an und folge <a href="%{zaptecConnectionGuide}">der Anleitung zum Verbinden</a>.</p>',
  'zaptec.modal.title': 'Bevor es losgeht',
  'zaptec.modal.check1': 'Deine Wallbox ist installiert',
  'zaptec.modal.check2': 'Deine Wallbox ist online',
  'zaptec.modal.check3': 'Du hast ein Zaptec-Konto',
  'zaptec.serialNumber.title': 'Gib die Seriennummer deiner Zaptec-Wallbox ein',
  'zaptec.serialNumber.description': 'Damit suchen wir deine Wallbox.',
  'zaptec.serialNumber.inputPlaceholder': 'Seriennummer eingeben',
  'zaptec.serialNumber.invalidTextInput': 'Gib eine gültige Seriennummer ein.',
  'zaptec.serialNumber.note':
    'Die Seriennummer steht unten an der Wallbox. Sie hat 9 Zeichen und beginnt mit Z.',
  'zaptec.serialNumber.button': 'Seriennummer prüfen',
  'zaptec.buttonTitle': 'Weiter',
};
