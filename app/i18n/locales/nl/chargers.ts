/*
 * Supplies the Dutch texts for finding, linking and setting up a home charger, from the general
 * screens to the steps for single brands, along with the wifi errors and the charger's details. It
 * is one flat map from dotted key to text, and the English map, imported as a type only, fixes
 * which keys it has. Brand variants are separate keys with an ending such as EO or SyncEV, or a
 * group of their own such as easee or zaptec. A change to a general text therefore does not reach
 * the variants, which have to be edited one by one.
 */
import type { chargers as english } from '../en/chargers';

export const chargers: Record<keyof typeof english, string> = {
  'chargerConfirmScreen.headline': 'Dit is je laadpaal',
  'chargerConfirmScreen.headlinePending': 'We stellen je laadpaal in',
  'chargerConfirmScreen.serialNumber': 'Serienummer',
  'chargerConfirmScreen.manufacturer': 'Fabrikant',
  'chargerConfirmScreen.model': 'Model',
  'confirmChargerEmail.title': 'We zoeken je laadpaal…',
  'confirmChargerEmail.description':
    'Bij de installatie heeft je installateur je laadpaal aan een e-mailadres gekoppeld. \n\nWe vinden geen laadpaal bij',
  'confirmChargerEmail.differentEmailButton': 'Ik gebruikte een ander adres',
  'confirmChargerEmail.correctEmailButton': 'Dit adres klopt',
  'howYouChargeScreen.titleOptional': 'Hoe laad je thuis? (optioneel)',
  'howYouChargeScreen.titleRequired': 'Hoe laad je thuis?',
  'howYouChargeScreen.description': '',
  'howYouChargeScreen.placeholder': 'bijv. merk en model van je laadpaal',
  'howYouChargeScreen.inputNotProvided': 'Vertel ons hoe je thuis laadt',
  'chargeNotSupportedScreen.title': 'Sorry, met deze laadpaal werken we nog niet',
  'chargeNotSupportedScreen.description':
    'We werken er hard aan om meer laadpalen en auto’s te ondersteunen.\n\n Denk je dat dit niet klopt? Ons supportteam helpt je graag.',
  'chargeNotSupportedScreen.buttonSupport': 'Neem contact op',
  'chargeNotSupportedScreen.buttonMoreInfo': 'Meer weten',
  'chargeNotSupportedScreen.emailSubject': 'Aanmelden - laadpaal niet ondersteund',
  'chargeNotSupportedScreen.emailBody':
    '\n\n-------\nVertel ons:\n• Het merk en model van je laadpaal\n• De naam van je installateur\n• Je thuisadres met postcode\n\nIs er iets stuk? Neem dan contact op met je installateur of de fabrikant.',
  'chargeNotFoundScreen.title': 'We vinden je laadpaal niet',
  'chargeNotFoundScreen.description':
    'Slim laden werkt alleen als je laadpaal verbonden is. Controleer het signaal of de internetverbinding van je laadpaal, of neem contact op met ons supportteam.',
  'chargeNotFoundScreen.descriptionEO':
    'Controleer het e-mailadres en serienummer dat je hebt ingevuld. Met de pijl linksboven ga je terug naar de vorige schermen. Ons supportteam helpt je ook graag.',
  'chargeNotFoundScreen.descriptionWiFi':
    'Je laadpaal zit nog niet op je wifi. Controleer het wachtwoord en of je netwerk 2,4 GHz gebruikt.',
  'chargeNotFoundScreen.descriptionWallbox':
    'Slim laden werkt alleen als je laadpaal verbonden is. Controleer het serienummer dat je hebt ingevuld en het signaal of de internetverbinding van je laadpaal.',
  'chargeNotFoundScreen.descriptionConnectedCar':
    'Geen zorgen: je auto-account is gekoppeld, dus we kunnen je auto toch slim laden. Ons supportteam helpt je graag met het koppelen van je laadpaal.',
  'chargeNotFoundScreen.buttonSupport': 'Neem contact op',
  'chargeNotFoundScreen.buttonSetupGuide': 'Installatiegids',
  'chargeNotFoundScreen.buttonTryAgain': 'Opnieuw proberen',
  'chargeNotFoundScreen.emailSubject': 'Aanmelden - laadpaal niet gevonden',
  'chargeNotFoundScreen.emailBody':
    '\n\n-------\nVertel ons:\n• Het serienummer van je laadpaal\n• De naam van je installateur\n• Je thuisadres met postcode\n\nIs er iets stuk? Neem dan contact op met je installateur of de fabrikant.',
  'chargeNotFoundScreen.tryAgain': 'Opnieuw proberen',
  'howYouChargeAtHomeScreen.titleOptional': 'Koppel je laadpaal (optioneel)',
  'howYouChargeAtHomeScreen.titleRequired': 'Koppel je laadpaal',
  'howYouChargeAtHomeScreen.descriptionOptional':
    'Je auto kan ook slim laden als je geen laadpaal koppelt.',
  'howYouChargeAtHomeScreen.descriptionRequired': 'Zo laadt je auto als stroom het goedkoopst is.',
  'howYouChargeAtHomeScreen.homeChargerButton': 'Laadpaal koppelen',
  'chargerEmailScreen.title': 'Vul het e-mailadres in dat je installateur van je heeft',
  'chargerEmailScreen.titleEO': 'Vul het e-mailadres in dat je in de EO-app gebruikt',
  'chargerEmailScreen.description': 'Daarmee zoeken we je laadpaal op in ons systeem. ',
  'chargerEmailScreen.note':
    'Ook als we je laadpaal vinden, blijft je account gekoppeld aan het e-mailadres waarmee je in deze app inlogt.',
  'chargerEmailScreen.placeholder': 'E-mailadres',
  'chargerEmailScreen.invalidEmail': '‘%{input}’ is geen geldig e-mailadres',
  'chargerListScreen.navTitle': 'Kies een merk',
  'chargerListScreen.footerTitle': 'Ik heb iets anders',
  'chargerListScreen.beta': 'BÈTA',
  'evseModelListScreen.navTitle': 'Kies een model',
  'chargerDetails.title': 'Laadpaal thuis',
  'chargerDetails.status': 'Status',
  'chargerDetails.lastContacted': 'Laatste contact',
  'chargerDetails.idNumber': 'ID',
  'chargerDetails.serialNumber': 'Serienummer',
  'chargerDetails.manufacturer': 'Fabrikant',
  'chargerDetails.model': 'Model',
  'chargerDetails.online': 'Online',
  'chargerDetails.offline': 'Offline',
  'chargerDetails.enrolled': 'Aangemeld',
  'chargerDetails.partnerText': 'Je laadpaalpartner',
  'chargerDetails.pending': 'In behandeling',
  'chargerDetails.pendingExplanation': 'Waarom is de status ‘In behandeling’?',
  'chargerDetails.pendingExplanationBody':
    'Het kan tot 72 uur duren voordat de status op ‘Online’ staat en je gegevens in de app ziet. We laten het je weten zodra alles verbonden is.',
  'findChargePoint.title': 'Zoek je ChargePoint-laadpaal',
  'findChargePoint.description':
    'Bedankt dat je %{appName} toegang geeft tot je ChargePoint-account. Zoek en koppel nu je laadpaal om slim te laden.',
  'findChargePoint.button': 'Laadpaal zoeken',
  'confirmChargerSerialNumber.title': 'Vul het serienummer van je laadpaal in',
  'confirmChargerSerialNumber.titleEO': 'Vul het serienummer van je EO-laadpaal in',
  'confirmChargerSerialNumber.titleSyncEV': 'Vul de ID van je BG SyncEV-laadpaal in',
  'confirmChargerSerialNumber.description': 'Vul het serienummer in om je laadpaal te koppelen.',
  'confirmChargerSerialNumber.descriptionEO':
    'Daarmee zoeken we je laadpaal op in ons systeem. Vul het zo in: XX-12345',
  'confirmChargerSerialNumber.descriptionSyncEV':
    'Daarmee zoeken we je laadpaal op in ons systeem.',
  'confirmChargerSerialNumber.placeholder': '012345678901',
  'confirmChargerSerialNumber.placeholderEO': 'XX-12345',
  'confirmChargerSerialNumber.placeholderSyncEV': 'ABCD1234',
  'confirmChargerSerialNumber.invalidSerial': 'Vul 12 cijfers in',
  'confirmChargerSerialNumber.invalidSerialEO': 'Vul 8 tekens in',
  'confirmChargerSerialNumber.invalidSerialSyncEV': 'Vul het hele serienummer in',
  'confirmChargerSerialNumber.note':
    'Het serienummer staat rechtsonder op je laadpaal, of in de ChargePoint-app onder Settings > About your Charger',
  'confirmChargerSerialNumber.noteEO': 'Het serienummer staat op de kap van je EO-laadpaal.',
  'confirmChargerSerialNumber.noteSyncEV':
    'De ID van je BG SyncEV-laadpaal staat in de handleiding of op de doos.',
  'confirmChargerSerialNumber.button': 'Laadpaal zoeken',
  'chargePointPermissions.title': 'Koppel je ChargePoint',
  'chargePointPermissions.description': 'Zo kun je slim laden:',
  'chargePointPermissions.itemLoginTitle': 'Log in bij ChargePoint',
  'chargePointPermissions.itemLoginInfo': 'Je gaat naar de app of website van ChargePoint',
  'chargePointPermissions.itemAuthoriseTitle': 'Geef %{appName} toestemming',
  'chargePointPermissions.itemAuthoriseInfo': 'Geef toegang tot je ChargePoint-laadpaal',
  'chargePointPermissions.itemReturnTitle': 'Ga terug naar %{appName}',
  'chargePointPermissions.itemReturnInfo': 'Zoek daar je laadpaal en begin met slim laden',
  'chargePointPermissions.supportNote':
    '<p>We werken nu alleen met laadpalen van ChargePoint, Inc. in de VS.</p><p><u>Woon je niet in de VS?</u></p>',
  'chargePointPermissions.button': 'Naar ChargePoint',
  'chargerOfflineModal.lastContacted': 'Laatste contact: %{time}',
  'chargerOfflineModal.title': 'Je laadpaal heeft geen verbinding meer',
  'chargerOfflineModal.text':
    'Zet je laadpaal uit, wacht 30 seconden en zet hem weer aan.\n\nHelpt dat niet? Neem dan contact op met je installateur of de fabrikant.',
  'chargerOfflineModal.buttonTitle': 'Problemen oplossen',
  'wifiPermissions.permissionsText':
    'We hebben je precieze locatie nodig om je laadpaal te verbinden en in te stellen. Zet die aan bij de instellingen van je telefoon.',
  'wifiErrors.locationServicesOff':
    'We hebben je locatie nodig om netwerken te zoeken. Zet die aan bij Instellingen.',
  'wifiErrors.couldNotConnect': 'We vinden dit netwerk niet. Misschien klopt de naam niet.',
  'wifiErrors.passphraseIncorrect':
    'Het wachtwoord klopt niet, of je telefoon heeft dit netwerk met een ander wachtwoord bewaard.',
  'wifiErrors.userDenied': 'We hebben je wifi nodig om je laadpaal in te stellen',
  'wifiErrors.wifiOff': 'De wifi van je telefoon staat uit. Zet die aan en probeer het opnieuw.',
  'wifiErrors.timedOut':
    'Je telefoon maakte niet op tijd verbinding. Controleer het wachtwoord, probeer het opnieuw en geef toestemming als je telefoon erom vraagt.',
  'wifiErrors.waitBeforeRefreshingTitle': 'Wacht even met vernieuwen',
  'wifiErrors.waitBeforeRefreshing':
    'Je hebt te vaak vernieuwd. Wacht ongeveer 2 minuten en probeer het opnieuw.',
  'wifiErrors.unexpectedError': 'Er ging onverwacht iets mis',
  'wifiErrors.ok': 'Oké',
  'smartenIt.pairing.title': 'Zet SmartenIt in de koppelmodus',
  'smartenIt.pairing.description1':
    'Zet je VedidOrur aan en druk 9 keer achter elkaar op de knop SET.',
  'smartenIt.pairing.description2': 'Tik daarna op ‘Doorgaan’',
  'smartenIt.pairing.info':
    'Druk niet vaker dan 9 keer achter elkaar op SET. Wacht 3 seconden als je het opnieuw moet proberen.',
  'smartenIt.pairing.cta': 'Doorgaan',
  'smartenIt.pairing.connecting.title': 'Bijna klaar!',
  'smartenIt.pairing.connecting.subtitle':
    'We maken verbinding met je VedidOrur-laadpaal. Dat duurt ongeveer 1 minuut.',
  'smartenIt.pairing.configuring.title': 'Bijna klaar!',
  'smartenIt.pairing.configuring.subtitle':
    'We stellen je VedidOrur-laadpaal in. Dat duurt ongeveer 1 minuut.',
  'smartenIt.pairing.finding.title': 'Laadpaal zoeken in ons systeem…',
  'smartenIt.pairing.finding.subtitle': 'We zoeken je laadpaal op. Dat duurt ongeveer 1 minuut.',
  'smartenIt.chargerNetworkingFailure.title': 'We proberen je laadpaal te verbinden…',
  'smartenIt.chargerNetworkingFailure.description':
    'Door een technisch probleem kreeg je VedidOrur geen verbinding met de wifi.\nProbeer het opnieuw.',
  'smartenIt.chargerNetworkingFailure.cta': 'Opnieuw proberen',
  'smartenIt.chargerNetworkingFailure.or': 'of',
  'smartenIt.chargerNetworkingFailure.manual1': 'Stel de wifi zelf in via deze ',
  'smartenIt.chargerNetworkingFailure.manual2': 'link',
  'smartenIt.selectWiFi.title': 'Kies je wifinetwerk',
  'smartenIt.selectWiFi.description':
    'Straks verbinden we je VedidOrur-laadpaal via je beveiligde wifinetwerk.',
  'smartenIt.selectWiFi.info':
    'Je laadpaal werkt alleen met beveiligde netwerken van 2,4\u00A0GHz met een wachtwoord, niet met 5\u00A0GHz.',
  'smartenIt.selectWiFi.cta': 'Vernieuwen',
  'smartenIt.selectWiFi.networkNotFound': 'Staat je netwerk er niet bij?',
  'smartenIt.selectWiFi.empty': 'Geen beveiligde netwerken gevonden',
  'smartenIt.selectWiFi.errorTitle': 'We konden geen netwerken zoeken',
  'smartenIt.selectWiFi.errorSubtitle': 'Vul je wifigegevens zelf in',
  'smartenIt.helpCard.gotIt': 'Begrepen',
  'smartenIt.helpCard.contactSupport': 'Neem contact op',
  'smartenIt.helpCard.email.subject': 'Netwerk voor VedidOrur-laadpaal niet gevonden',
  'smartenIt.helpCard.email.body': 'Ik zie mijn wifinetwerk niet in de app',
  'smartenIt.cannotFindNetworkCard.title': 'Staat je netwerk er niet bij?',
  'smartenIt.cannotFindNetworkCard.body':
    '<p>Je laadpaal werkt alleen met beveiligde netwerken van 2,4\u00A0GHz met een wachtwoord.</p><ul><li>Geef op Android toegang tot je locatie</li><li>Controleer het wifibereik bij je laadpaal</li><li>Plaats zo nodig een wifiversterker voor 2,4\u00A0GHz</li><li>Zet je router uit en weer aan</li></ul>',
  'smartenIt.wifiDetailsErrorCard.title': 'Problemen met je wachtwoord?',
  'smartenIt.wifiDetailsErrorCard.body':
    '<p>Controleer of je het goede netwerk hebt gekozen en of het wachtwoord klopt. Let op hoofdletters en kleine letters.</p>',
  'smartenIt.passwordEntry.title': 'Vul je wifigegevens in',
  'smartenIt.passwordEntry.networkName': 'Netwerknaam',
  'smartenIt.passwordEntry.networkNameInvalid': 'Vul een netwerknaam in',
  'smartenIt.passwordEntry.password': 'Wachtwoord',
  'smartenIt.passwordEntry.passwordInvalid':
    'Het wachtwoord klopt niet. Let op hoofdletters en kleine letters.',
  'smartenIt.passwordEntry.info':
    'Je laadpaal werkt alleen met beveiligde netwerken van 2,4\u00A0GHz met een wachtwoord, niet met 5\u00A0GHz.',
  'smartenIt.passwordEntry.next': 'Volgende',
  'smartenIt.passwordEntry.processing.title': 'Bijna klaar!',
  'smartenIt.passwordEntry.processing.subtitle':
    'We controleren je wifinetwerk. Dat kan een paar seconden duren.',
  'smartenIt.passwordEntry.validated.title': 'Je wifi werkt!',
  'smartenIt.passwordEntry.validated.subtitle':
    'Tik op ‘Doorgaan’ om je VedidOrur-laadpaal met je wifi te verbinden.',
  'smartenIt.passwordEntry.validated.cta': 'Doorgaan',
  'smartenIt.passwordEntry.tryAgain': 'Opnieuw proberen',
  'smartenIt.passwordEntry.help': 'Hulp',
  'smartenIt.passwordEntry.error':
    'Controleer de spelling, en of je een netwerk van 2,4\u00A0GHz met wachtwoord gebruikt.',
  'easee.pairing.title': 'Log in op je Easee-account',
  'easee.pairing.username': 'Gebruikersnaam of e-mailadres',
  'easee.pairing.password': 'Easee-wachtwoord',
  'easee.pairing.usernameInvalid': 'Controleer je gebruikersnaam',
  'easee.pairing.passwordInvalid': 'Controleer je wachtwoord',
  'easee.pairing.disclaimer':
    'We bewaren je Easee-inloggegevens niet. We gebruiken ze alleen deze ene keer om je laadpaal aan %{appName} te koppelen.',
  'easee.pairing.next': 'Volgende',
  'easee.pairing.tryAgain': 'Opnieuw proberen',
  'easee.pairing.apiError': 'We kregen geen verbinding met Easee. Probeer het opnieuw.',
  'easee.selectCharger.multipleChargers.title': 'We hebben meer dan één Easee-laadpaal gevonden',
  'easee.selectCharger.multipleChargers.explained':
    'Kies welke laadpaal je aan %{appName} wilt koppelen. Weet je niet welke het is? Zoek de ID hieronder op in je Easee-app.',
  'easee.selectCharger.notFound.title': 'We konden je Easee-laadpaal niet vinden',
  'easee.selectCharger.notFound.explained':
    'Controleer of je met het juiste Easee-account bent ingelogd en of je laadpaal daaraan gekoppeld is.',
  'easee.selectCharger.apiError.title': 'We kregen geen verbinding met Easee',
  'easee.selectCharger.apiError.explained':
    'We konden je Easee-account niet bereiken. Controleer of je laadpaal bij Easee is ingesteld en of je inloggegevens kloppen.',
  'easee.selectCharger.next': 'Volgende',
  'easee.selectCharger.back': 'Terug',
  'enelX.continueButtonText': 'Doorgaan',
  'enelX.intro.boldText': 'Om te koppelen hebben we je JuiceBox-ID nodig.',
  'enelX.intro.description':
    'Met die ID maken we verbinding met je laadpaal, volgen we je laadbeurten en starten en stoppen we het laden.',
  'enelX.intro.title': 'Koppel je Enel X-laadpaal',
  'enelX.idForm.description':
    'Je JuiceBox-ID heeft 28 cijfers en staat op de zijkant van je laadpaal.',
  'enelX.idForm.inputHelp':
    'Je vindt de ID ook in de Enel X JuiceNet-app, bij de instellingen van je laadpaal.',
  'enelX.idForm.invalidInput': 'Vul 28 cijfers in',
  'enelX.idForm.idPlaceholder': 'JuiceBox-ID',
  'enelX.idForm.title': 'Vul de JuiceBox-ID van je laadpaal in',
  'wallbox.intro.title': 'Koppel je Wallbox-laadpaal',
  'wallbox.intro.description':
    'Vul eerst onze OCPP-URL in bij de instellingen van je Wallbox-app. ',
  'wallbox.intro.descriptionLink': 'Bekijk de installatiegids',
  'wallbox.intro.ocppInfo': 'Kopieer onze OCPP-URL',
  'wallbox.introConfirmation.title': 'Heb je dit al gedaan in de Wallbox-app?',
  'wallbox.introConfirmation.check1': 'De laadpaal ingesteld',
  'wallbox.introConfirmation.check2': 'Onze URL ingevuld in het veld OCPP',
  'wallbox.introConfirmation.button': 'Klaar',
  'wallbox.serialEntryPage.title': 'Vul het serienummer van je Wallbox-laadpaal in',
  'wallbox.serialEntryPage.description': 'Daarmee zoeken we je laadpaal op.',
  'wallbox.serialEntryPage.inputPlaceholder': 'Vul je serienummer in',
  'wallbox.serialEntryPage.invalidTextInput': 'Vul een geldig serienummer in.',
  'wallbox.serialEntryPage.note':
    'Het serienummer (SN) heeft minstens zes cijfers en staat op de linkerkant van je laadpaal.',
  'wallbox.serialEntryPage.buttonText': 'Controleer nummer',
  'zaptec.setup.title': 'Stel je Zaptec-laadpaal in',
  'zaptec.setup.description':
    '<p>Je laadpaal moet geïnstalleerd en online zijn. Hulp nodig? Bekijk <a href="%{zaptecSupportURL}">de installatiegids</a>.</p>',
  'zaptec.grant.title': 'Geef toegang',
  'zaptec.grant.description':
    '<p>Geef ons toegang tot je laadpaal in <a href="https://portal.zaptec.example/access?partner=orvane">het Zaptec-portaal</a>.</p>',
  'zaptec.connect.title': 'Koppel je laadpaal',
  'zaptec.connect.step1': 'Stap 1',
  'zaptec.connect.step1Instructions': 'Open de Zaptec-app en kies je laadpaal.',
  'zaptec.connect.step2': 'Stap 2',
  'zaptec.connect.step2Instructions':
    '<p>Log in op <a href="https://portal.zaptec.example">het Zaptec-portaal</a> en volg <a href="%{zaptecConnectionGuide}">de koppelgids</a>.</p>',
  'zaptec.modal.title': 'Voordat je begint',
  'zaptec.modal.check1': 'Je laadpaal is geïnstalleerd',
  'zaptec.modal.check2': 'Je laadpaal is online',
  'zaptec.modal.check3': 'Je hebt een Zaptec-account',
  'zaptec.serialNumber.title': 'Vul het serienummer van je Zaptec-laadpaal in',
  'zaptec.serialNumber.description': 'Daarmee zoeken we je laadpaal op.',
  'zaptec.serialNumber.inputPlaceholder': 'Vul je serienummer in',
  'zaptec.serialNumber.invalidTextInput': 'Vul een geldig serienummer in.',
  'zaptec.serialNumber.note':
    'Het serienummer staat op de onderkant van je laadpaal. Het heeft 9 tekens en begint met een Z.',
  'zaptec.serialNumber.button': 'Controleer nummer',
  'zaptec.buttonTitle': 'Doorgaan',
};
