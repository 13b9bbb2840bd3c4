/*
 * Supplies the Italian wording for connecting a home charger: finding it by e-mail or serial
 * number, joining it to Wi-Fi, signing in to a maker's account, and explaining what went wrong.
 * The data is one flat object whose dotted keys name a screen and then a text on it; nothing is
 * computed here. The English table is imported as a type, so it lends its key names to the
 * compiler and adds no runtime import. Values are finished text except for %{...} markers, which
 * are left for the consumer to fill, and some carry simple HTML tags or \n breaks that the display
 * has to interpret.
 */
import type { chargers as english } from '../en/chargers';

export const chargers: Record<keyof typeof english, string> = {
  'chargerConfirmScreen.headline': 'Abbiamo configurato',
  'chargerConfirmScreen.headlinePending': 'Stiamo configurando',
  'chargerConfirmScreen.serialNumber': 'Numero di serie',
  'chargerConfirmScreen.manufacturer': 'Produttore',
  'chargerConfirmScreen.model': 'Modello',
  'confirmChargerEmail.title': 'Cerchiamo la tua wallbox…',
  'confirmChargerEmail.description':
    'Al momento dell’installazione, l’installatore ha registrato la wallbox con un indirizzo e-mail. \n\nNon troviamo nessuna wallbox associata a',
  'confirmChargerEmail.differentEmailButton': 'Ho usato un’altra e-mail',
  'confirmChargerEmail.correctEmailButton': 'L’e-mail è corretta',
  'howYouChargeScreen.titleOptional': 'Come ricarichi a casa? (facoltativo)',
  'howYouChargeScreen.titleRequired': 'Come ricarichi a casa?',
  'howYouChargeScreen.description': '',
  'howYouChargeScreen.placeholder': 'es. marca e modello della wallbox',
  'howYouChargeScreen.inputNotProvided': 'Indicaci come ricarichi a casa',
  'chargeNotSupportedScreen.title': 'Purtroppo questa wallbox non è ancora compatibile',
  'chargeNotSupportedScreen.description':
    'Stiamo lavorando per supportare altre wallbox e altre auto.\n\n Pensi che si tratti di un errore? La nostra assistenza può aiutarti.',
  'chargeNotSupportedScreen.buttonSupport': 'Contatta l’assistenza',
  'chargeNotSupportedScreen.buttonMoreInfo': 'Scopri di più',
  'chargeNotSupportedScreen.emailSubject': 'Configurazione - wallbox non compatibile',
  'chargeNotSupportedScreen.emailBody':
    '\n\n-------\nIndicaci:\n• La marca e il modello della wallbox\n• Il nome dell’installatore\n• L’indirizzo di casa e il CAP\n\nPer i guasti all’hardware contatta l’installatore o il produttore.',
  'chargeNotFoundScreen.title': 'Non troviamo la tua wallbox',
  'chargeNotFoundScreen.description':
    'La ricarica smart funziona solo se la wallbox è connessa. Controlla il segnale o la connessione a Internet della wallbox, oppure contatta la nostra assistenza.',
  'chargeNotFoundScreen.descriptionEO':
    'Controlla l’indirizzo e-mail e il numero di serie che hai inserito. Con la freccia in alto a sinistra torni alle schermate precedenti. Puoi anche contattare la nostra assistenza.',
  'chargeNotFoundScreen.descriptionWiFi':
    'La wallbox non si è collegata al tuo Wi-Fi. Controlla la password e che la rete usi i 2,4 GHz.',
  'chargeNotFoundScreen.descriptionWallbox':
    'La ricarica smart funziona solo se la stazione di ricarica è connessa. Controlla il numero di serie che hai inserito e il segnale o la connessione a Internet.',
  'chargeNotFoundScreen.descriptionConnectedCar':
    'Niente paura: la ricarica smart funziona lo stesso, perché hai collegato l’account della tua auto. La nostra assistenza può aiutarti a collegare la wallbox.',
  'chargeNotFoundScreen.buttonSupport': 'Contatta l’assistenza',
  'chargeNotFoundScreen.buttonSetupGuide': 'Guida alla configurazione',
  'chargeNotFoundScreen.buttonTryAgain': 'Riprova',
  'chargeNotFoundScreen.emailSubject': 'Configurazione - wallbox non trovata',
  'chargeNotFoundScreen.emailBody':
    '\n\n-------\nIndicaci:\n• Il numero di serie della wallbox\n• Il nome dell’installatore\n• L’indirizzo di casa e il CAP\n\nPer i guasti all’hardware contatta l’installatore o il produttore.',
  'chargeNotFoundScreen.tryAgain': 'Riprova',
  'howYouChargeAtHomeScreen.titleOptional': 'Collega la wallbox (facoltativo)',
  'howYouChargeAtHomeScreen.titleRequired': 'Collega la wallbox',
  'howYouChargeAtHomeScreen.descriptionOptional': 'La tua auto fa la ricarica smart anche senza.',
  'howYouChargeAtHomeScreen.descriptionRequired':
    'Così l’auto si ricarica quando l’energia costa meno.',
  'howYouChargeAtHomeScreen.homeChargerButton': 'Collega una wallbox',
  'chargerEmailScreen.title': 'Inserisci l’e-mail che hai dato all’installatore',
  'chargerEmailScreen.titleEO': 'Inserisci l’e-mail che usi nell’app EO',
  'chargerEmailScreen.description': 'Ci serve per cercare la tua wallbox nel nostro sistema. ',
  'chargerEmailScreen.note':
    'Se lo troviamo, il tuo account resterà comunque registrato con l’indirizzo e-mail che hai usato per accedere a questa app.',
  'chargerEmailScreen.placeholder': 'Indirizzo e-mail',
  'chargerEmailScreen.invalidEmail': 'L’e-mail “%{input}” non è valida',
  'chargerListScreen.navTitle': 'Scegli la marca',
  'chargerListScreen.footerTitle': 'Ne ho un’altra',
  'chargerListScreen.beta': 'BETA',
  'evseModelListScreen.navTitle': 'Scegli il modello',
  'chargerDetails.title': 'Wallbox',
  'chargerDetails.status': 'Stato',
  'chargerDetails.lastContacted': 'Ultimo contatto',
  'chargerDetails.idNumber': 'ID',
  'chargerDetails.serialNumber': 'Numero di serie',
  'chargerDetails.manufacturer': 'Produttore',
  'chargerDetails.model': 'Modello',
  'chargerDetails.online': 'Online',
  'chargerDetails.offline': 'Offline',
  'chargerDetails.enrolled': 'Registrata',
  'chargerDetails.partnerText': 'Il partner della tua wallbox',
  'chargerDetails.pending': 'In attesa',
  'chargerDetails.pendingExplanation': 'Perché lo stato è in attesa?',
  'chargerDetails.pendingExplanationBody':
    'Possono volerci fino a 72 ore prima che lo stato passi a “online” e i dati compaiano nell’app. Ti avviseremo quando la connessione sarà completa.',
  'findChargePoint.title': 'Trova la tua wallbox ChargePoint',
  'findChargePoint.description':
    'Grazie per aver autorizzato %{appName} a collegarsi al tuo account ChargePoint. Ora trova e collega la wallbox per iniziare con la ricarica smart.',
  'findChargePoint.button': 'Trova la wallbox',
  'confirmChargerSerialNumber.title': 'Inserisci il numero di serie della wallbox',
  'confirmChargerSerialNumber.titleEO': 'Inserisci il numero di serie della wallbox EO',
  'confirmChargerSerialNumber.titleSyncEV': 'Inserisci l’ID della wallbox BG SyncEV',
  'confirmChargerSerialNumber.description':
    'Per il collegamento, inserisci il numero di serie della wallbox.',
  'confirmChargerSerialNumber.descriptionEO':
    'Ci serve per cercare la tua wallbox nel nostro sistema. Usa questo formato: XX-12345',
  'confirmChargerSerialNumber.descriptionSyncEV':
    'Ci serve per cercare la tua wallbox nel nostro sistema.',
  'confirmChargerSerialNumber.placeholder': '012345678901',
  'confirmChargerSerialNumber.placeholderEO': 'XX-12345',
  'confirmChargerSerialNumber.placeholderSyncEV': 'ABCD1234',
  'confirmChargerSerialNumber.invalidSerial': 'Inserisci 12 cifre',
  'confirmChargerSerialNumber.invalidSerialEO': 'Inserisci 8 caratteri',
  'confirmChargerSerialNumber.invalidSerialSyncEV': 'Inserisci il numero di serie completo',
  'confirmChargerSerialNumber.note':
    'Trovi il numero di serie nell’angolo in basso a destra della wallbox, oppure nell’app ChargePoint in Settings > About your Charger',
  'confirmChargerSerialNumber.noteEO': 'Trovi il numero di serie EO sul coperchio della wallbox.',
  'confirmChargerSerialNumber.noteSyncEV':
    'Trovi l’ID della wallbox BG SyncEV nel manuale o stampato sulla scatola di spedizione.',
  'confirmChargerSerialNumber.button': 'Trova la wallbox',
  'chargePointPermissions.title': 'Collega il tuo ChargePoint',
  'chargePointPermissions.description': 'Per la ricarica smart devi',
  'chargePointPermissions.itemLoginTitle': 'Accedere con ChargePoint',
  'chargePointPermissions.itemLoginInfo': 'Ti porteremo all’app o al sito di ChargePoint',
  'chargePointPermissions.itemAuthoriseTitle': 'Autorizzare %{appName}',
  'chargePointPermissions.itemAuthoriseInfo': 'Consenti l’accesso alla tua wallbox ChargePoint',
  'chargePointPermissions.itemReturnTitle': 'Tornare a %{appName}',
  'chargePointPermissions.itemReturnInfo': 'Poi trova la wallbox e inizia con la ricarica smart',
  'chargePointPermissions.supportNote':
    '<p>Per ora supportiamo solo le wallbox ChargePoint, Inc negli Stati Uniti.</p><p><u>Non sei negli Stati Uniti?</u></p>',
  'chargePointPermissions.button': 'Accedi a ChargePoint',
  'chargerOfflineModal.lastContacted': 'Ultimo contatto: %{time}',
  'chargerOfflineModal.title': 'La wallbox ha perso la connessione',
  'chargerOfflineModal.text':
    'Spegni la wallbox, aspetta 30 secondi e riaccendila.\n\nSe non basta, contatta l’installatore o il produttore.',
  'chargerOfflineModal.buttonTitle': 'Risoluzione dei problemi',
  'wifiPermissions.permissionsText':
    'Per collegarci alla wallbox e configurarla ci serve l’accesso alla posizione esatta. Attivalo dalle impostazioni del dispositivo.',
  'wifiErrors.locationServicesOff':
    'Per cercare le reti ci serve l’accesso alla tua posizione: attivalo nelle impostazioni.',
  'wifiErrors.couldNotConnect': 'Rete non trovata: il nome potrebbe non essere valido',
  'wifiErrors.passphraseIncorrect':
    'La password non è corretta, oppure questa rete è salvata sul dispositivo con un’altra password',
  'wifiErrors.userDenied': 'Per configurare la wallbox dobbiamo collegarci al tuo Wi-Fi',
  'wifiErrors.wifiOff': 'Il Wi-Fi del telefono è spento. Accendilo e riprova.',
  'wifiErrors.timedOut':
    'Il telefono non si è collegato in tempo. Controlla la password, riprova e accetta quando il telefono te lo chiede.',
  'wifiErrors.waitBeforeRefreshingTitle': 'Aspetta prima di aggiornare',
  'wifiErrors.waitBeforeRefreshing':
    'Hai aggiornato troppe volte: aspetta circa 2 minuti e riprova',
  'wifiErrors.unexpectedError': 'Si è verificato un errore imprevisto',
  'wifiErrors.ok': 'OK',
  'smartenIt.pairing.title': 'Metti SmartenIt in modalità di abbinamento',
  'smartenIt.pairing.description1':
    'Accendi il tuo VedidOrur e premi il pulsante SET 9 volte di seguito.',
  'smartenIt.pairing.description2': 'Poi tocca “Continua”',
  'smartenIt.pairing.info':
    'Non premere il pulsante SET più di 9 volte di seguito. Se devi riprovare, fai una pausa di 3 secondi.',
  'smartenIt.pairing.cta': 'Continua',
  'smartenIt.pairing.connecting.title': 'Ci siamo quasi!',
  'smartenIt.pairing.connecting.subtitle':
    'Ci stiamo collegando alla tua wallbox VedidOrur. Ci vorrà circa 1 minuto.',
  'smartenIt.pairing.configuring.title': 'Ci siamo quasi!',
  'smartenIt.pairing.configuring.subtitle':
    'Stiamo configurando la tua wallbox VedidOrur. Ci vorrà circa 1 minuto.',
  'smartenIt.pairing.finding.title': 'Cerchiamo la wallbox nel sistema...',
  'smartenIt.pairing.finding.subtitle': 'Stiamo cercando la tua wallbox. Ci vorrà circa 1 minuto.',
  'smartenIt.chargerNetworkingFailure.title': 'Colleghiamo la tua wallbox...',
  'smartenIt.chargerNetworkingFailure.description':
    'Si è verificato un problema tecnico durante il collegamento di VedidOrur al Wi-Fi.\nRiprova.',
  'smartenIt.chargerNetworkingFailure.cta': 'Riprova',
  'smartenIt.chargerNetworkingFailure.or': 'o',
  'smartenIt.chargerNetworkingFailure.manual1': 'Configura il Wi-Fi a mano da questo ',
  'smartenIt.chargerNetworkingFailure.manual2': 'link',
  'smartenIt.selectWiFi.title': 'Scegli la tua rete Wi-Fi',
  'smartenIt.selectWiFi.description':
    'Useremo la tua rete Wi-Fi protetta per collegare più avanti la wallbox VedidOrur.',
  'smartenIt.selectWiFi.info':
    'La wallbox può collegarsi solo a reti a 2,4 GHz sicure, protette da password. Non può collegarsi a reti a 5 GHz.',
  'smartenIt.selectWiFi.cta': 'Aggiorna',
  'smartenIt.selectWiFi.networkNotFound': 'Non trovi la tua rete?',
  'smartenIt.selectWiFi.empty': 'Nessuna rete protetta trovata',
  'smartenIt.selectWiFi.errorTitle': 'La ricerca delle reti non è riuscita',
  'smartenIt.selectWiFi.errorSubtitle': 'Inserisci a mano i dati del Wi-Fi',
  'smartenIt.helpCard.gotIt': 'Ho capito',
  'smartenIt.helpCard.contactSupport': 'Contatta l’assistenza',
  'smartenIt.helpCard.email.subject': 'Rete per la wallbox VedidOrur non trovata',
  'smartenIt.helpCard.email.body': 'Non trovo la mia rete Wi-Fi nell’app',
  'smartenIt.cannotFindNetworkCard.title': 'Non trovi la tua rete?',
  'smartenIt.cannotFindNetworkCard.body':
    '<p>La wallbox si collega solo a reti a 2,4 GHz sicure, protette da password.</p><ul><li>Su Android, consenti l’accesso alla posizione</li><li>Controlla la copertura Wi-Fi vicino alla wallbox</li><li>Se serve, installa un ripetitore a 2,4 GHz</li><li>Spegni e riaccendi il router</li></ul>',
  'smartenIt.wifiDetailsErrorCard.title': 'Problemi con la password?',
  'smartenIt.wifiDetailsErrorCard.body':
    '<p>Controlla di aver scelto la rete giusta e che la password non contenga errori. Fai attenzione a maiuscole e minuscole.</p>',
  'smartenIt.passwordEntry.title': 'Inserisci i dati del Wi-Fi',
  'smartenIt.passwordEntry.networkName': 'Nome della rete',
  'smartenIt.passwordEntry.networkNameInvalid': 'Inserisci il nome di una rete',
  'smartenIt.passwordEntry.password': 'Password',
  'smartenIt.passwordEntry.passwordInvalid':
    'Password errata. Fai attenzione a maiuscole e minuscole',
  'smartenIt.passwordEntry.info':
    'La wallbox può collegarsi solo a reti a 2,4 GHz sicure, protette da password. Non può collegarsi a reti a 5 GHz.',
  'smartenIt.passwordEntry.next': 'Avanti',
  'smartenIt.passwordEntry.processing.title': 'Ci siamo quasi!',
  'smartenIt.passwordEntry.processing.subtitle':
    'Stiamo verificando la tua rete Wi-Fi. Può volerci qualche secondo.',
  'smartenIt.passwordEntry.validated.title': 'Wi-Fi verificato!',
  'smartenIt.passwordEntry.validated.subtitle':
    'Tocca “Continua” per abbinare la wallbox VedidOrur alla tua rete Wi-Fi.',
  'smartenIt.passwordEntry.validated.cta': 'Continua',
  'smartenIt.passwordEntry.tryAgain': 'Riprova',
  'smartenIt.passwordEntry.help': 'Aiuto',
  'smartenIt.passwordEntry.error':
    'Controlla di aver scritto tutto bene e di usare una rete a 2,4\u00a0GHz protetta da password.',
  'easee.pairing.title': 'Accedi al tuo account Easee',
  'easee.pairing.username': 'Nome utente o e-mail Easee',
  'easee.pairing.password': 'Password Easee',
  'easee.pairing.usernameInvalid': 'Controlla il nome utente',
  'easee.pairing.passwordInvalid': 'Controlla la password',
  'easee.pairing.disclaimer':
    'Non salveremo i tuoi dati di accesso a Easee: li usiamo solo questa volta, per collegare la wallbox Easee a %{appName}.',
  'easee.pairing.next': 'Avanti',
  'easee.pairing.tryAgain': 'Riprova',
  'easee.pairing.apiError': 'C’è stato un problema nel collegamento a Easee, riprova',
  'easee.selectCharger.multipleChargers.title': 'Abbiamo trovato più wallbox Easee',
  'easee.selectCharger.multipleChargers.explained':
    'Scegli la wallbox che vuoi collegare a %{appName}. Per saperne di più su una wallbox, cerca nell’app Easee l’ID qui sotto.',
  'easee.selectCharger.notFound.title': 'Non troviamo la tua wallbox Easee',
  'easee.selectCharger.notFound.explained':
    'Controlla di aver usato l’account Easee giusto e che la wallbox sia associata a Easee.',
  'easee.selectCharger.apiError.title': 'Non riusciamo a collegarci a Easee',
  'easee.selectCharger.apiError.explained':
    'C’è stato un problema nel collegamento al tuo account Easee: controlla che la wallbox sia configurata con Easee e che i dati dell’account siano corretti.',
  'easee.selectCharger.next': 'Avanti',
  'easee.selectCharger.back': 'Indietro',
  'enelX.continueButtonText': 'Continua',
  'enelX.intro.boldText': 'Per il collegamento ci serve l’ID della tua JuiceBox.',
  'enelX.intro.description':
    'Con l’ID ci colleghiamo alla wallbox, registriamo i dati delle ricariche e le avviamo o le fermiamo.',
  'enelX.intro.title': 'Collega la tua wallbox Enel X',
  'enelX.idForm.description': 'L’ID della JuiceBox ha 28 cifre e si trova sul lato della wallbox.',
  'enelX.idForm.inputHelp':
    'Lo trovi anche nell’app Enel X JuiceNet, nelle impostazioni del dispositivo.',
  'enelX.idForm.invalidInput': 'Inserisci 28 cifre',
  'enelX.idForm.idPlaceholder': 'ID della JuiceBox',
  'enelX.idForm.title': 'Inserisci l’ID della tua JuiceBox',
  'wallbox.intro.title': 'Collega la tua stazione di ricarica Wallbox',
  'wallbox.intro.description':
    'Per collegare la stazione di ricarica, inserisci prima il nostro URL OCPP nelle impostazioni dell’app Wallbox. ',
  'wallbox.intro.descriptionLink': 'Qui trovi la guida alla configurazione',
  'wallbox.intro.ocppInfo': 'Copia il nostro URL OCPP',
  'wallbox.introConfirmation.title':
    'Prima di continuare, assicurati di avere fatto questo nell’app Wallbox:',
  'wallbox.introConfirmation.check1': 'Stazione di ricarica configurata',
  'wallbox.introConfirmation.check2': 'Nostro URL inserito nel campo OCPP',
  'wallbox.introConfirmation.button': 'Fatto',
  'wallbox.serialEntryPage.title':
    'Inserisci il numero di serie della stazione di ricarica Wallbox',
  'wallbox.serialEntryPage.description': 'Ci serve per cercare la tua stazione di ricarica.',
  'wallbox.serialEntryPage.inputPlaceholder': 'Inserisci il numero di serie',
  'wallbox.serialEntryPage.invalidTextInput': 'Inserisci un numero di serie valido.',
  'wallbox.serialEntryPage.note':
    'Il numero di serie (SN) ha almeno sei cifre e si trova sul lato sinistro della stazione di ricarica.',
  'wallbox.serialEntryPage.buttonText': 'Verifica il numero di serie',
  'zaptec.setup.title': 'Configura la tua wallbox Zaptec',
  'zaptec.setup.description':
    '<p>La wallbox deve essere installata e online. Ti serve aiuto? Consulta <a href="%{zaptecSupportURL}">la guida alla configurazione</a>.</p>',
  'zaptec.grant.title': 'Consenti l’accesso',
  'zaptec.grant.description':
    '<p>Dacci accesso alla tua wallbox nel <a href="https://portal.zaptec.example/access?partner=orvane">portale Zaptec</a>.</p>',
  'zaptec.connect.title': 'Collega la wallbox',
  'zaptec.connect.step1': 'Passaggio 1',
  'zaptec.connect.step1Instructions': 'Apri l’app Zaptec e scegli la tua wallbox.',
  'zaptec.connect.step2': 'Passaggio 2',
  'zaptec.connect.step2Instructions':
    '<p>Accedi al <a href="https://portal.zaptec.example">portale Zaptec</a> e segui <a href="%{zaptecConnectionGuide}">la guida al collegamento</a>.</p>',
  'zaptec.modal.title': 'Prima di iniziare',
  'zaptec.modal.check1': 'La wallbox è installata',
  'zaptec.modal.check2': 'La wallbox è online',
  'zaptec.modal.check3': 'Hai un account Zaptec',
  'zaptec.serialNumber.title': 'Inserisci il numero di serie della wallbox Zaptec',
  'zaptec.serialNumber.description': 'Ci serve per cercare la tua wallbox.',
  'zaptec.serialNumber.inputPlaceholder': 'Inserisci il numero di serie',
  'zaptec.serialNumber.invalidTextInput': 'Inserisci un numero di serie valido.',
  'zaptec.serialNumber.note':
    'Il numero di serie si trova sotto la wallbox. Ha 9 caratteri e inizia con Z.',
  'zaptec.serialNumber.button': 'Verifica il numero di serie',
  'zaptec.buttonTitle': 'Continua',
};
