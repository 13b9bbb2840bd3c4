import type { signIn as english } from '../en/signIn';

export const signIn: Record<keyof typeof english, string> = {
  'createAccount.title': 'Crea un account',
  'createAccount.prefilledData': 'Abbiamo compilato in automatico alcuni dati per te',
  'createAccount.prefilledDataInvite': 'Abbiamo inserito per te il codice d’invito.',
  'createAccount.linkData':
    'Il link che hai aperto ha compilato alcuni dati. Controlla che siano i tuoi.',
  'createAccount.namePlaceholder': 'Nome e cognome',
  'createAccount.emailPlaceholder': 'E-mail',
  'createAccount.emailTip':
    '<p><b>Hai una wallbox compatibile?</b> Usa lo stesso indirizzo e-mail che hai dato all’installatore.</p>',
  'createAccount.emailTipTitle': 'Hai una wallbox compatibile?',
  'createAccount.emailTipSubtitle': 'Usa lo stesso indirizzo e-mail che hai dato all’installatore.',
  'createAccount.inviteCodePlaceholder': 'Codice d’invito',
  'createAccount.passwordLabel': 'Password',
  'createAccount.passwordPlaceholder': 'Password (min. 8 caratteri)',
  'createAccount.termsAndPrivacy.body':
    '<p>Accetto l’<a href="PRIVACY_POLICY_URL">informativa sulla privacy</a> e i <a href="TERMS_CONDITIONS_URL">termini e condizioni</a> di Orvane. <span>(Obbligatorio)</span></p>',
  'createAccount.termsAndPrivacy.invalidInput':
    '<p>Accetto l’<a href="PRIVACY_POLICY_URL">informativa sulla privacy</a> e i <a href="TERMS_CONDITIONS_URL">termini e condizioni</a> di Orvane. <span>(Obbligatorio)</span> <invalid>Accetta per continuare.</invalid></p>',
  'createAccount.subscription.body':
    '<p>Vorrei ricevere per e-mail promozioni, offerte speciali e novità.</p>',
  'createAccount.openModalButton1': 'Hai un codice d’invito?',
  'createAccount.inputAddedText': 'Codice aggiunto! %{referredByCode}',
  'createAccount.openModalButton2': 'Modifica',
  'createAccount.submitButtonTitle': 'Crea un account',
  'createAccount.modalTitle': 'Inserisci un codice d’invito',
  'createAccount.modalPlaceholder': 'Aggiungi qui il codice d’invito',
  'createAccount.modalButton': 'Aggiungi il codice',
  'createAccount.legalCountry': 'Paese di residenza legale',
  'createAccount.searchPlaceholder': 'Cerca un paese',
  'createAccount.sunpower': 'Accedi con SunPower',
  'completeAccount.title': 'Crea un account',
  'completeAccount.prefilledData': 'Ecco i dati che abbiamo ricevuto finora.',
  'completeAccount.submitButtonTitle': 'Continua',
  'completeAccount.updateError': 'Non siamo riusciti ad aggiornare il tuo profilo, riprova',
  'loginScreen.headerTitle': 'Accedi',
  'loginScreen.headerSubtitle':
    'Inserisci e-mail e password per accedere al tuo account %{clientName}.',
  'loginScreen.emailPlaceholder': 'E-mail',
  'loginScreen.passwordPlaceholder': 'Password',
  'loginScreen.forgotPassword': 'Password dimenticata?',
  'loginScreen.submitButtonTitle': 'Accedi',
  'loginScreen.submitButtonSubtitle1': 'Non hai un account?',
  'loginScreen.submitButtonSubtitle2': 'Registrati',
  'loginScreen.error': 'E-mail o password non riconosciute. Controlla i dati e riprova.',
  'forgotPasswordScreen.title': 'Hai dimenticato la password?',
  'forgotPasswordScreen.subtitle':
    'Ti invieremo per e-mail un link per reimpostare la password.\n\nControlla anche la posta indesiderata.',
  'forgotPasswordScreen.placeholder': 'E-mail',
  'forgotPasswordScreen.buttonTitle': 'Invia l’e-mail',
  'changePasswordScreen.title': 'Cambia password',
  'changePasswordScreen.subtitle':
    'Usa almeno 8 caratteri. Scegli qualcosa di difficile da indovinare.',
  'changePasswordScreen.labelCurrentPassword': 'Password attuale',
  'changePasswordScreen.placeholder1': 'Password attuale',
  'changePasswordScreen.labelNewPassword': 'Nuova password',
  'changePasswordScreen.placeholder2': 'Nuova password',
  'changePasswordScreen.labelConfirmNewPassword': 'Conferma la nuova password',
  'changePasswordScreen.placeholder3': 'Conferma la nuova password',
  'changePasswordScreen.buttonTitle': 'Cambia password',
  'landingScreen.title1': 'Ti diamo il benvenuto su %{appName}',
  'landingScreen.subtitle1': 'Vuoi risparmiare denaro ed emissioni?',
  'landingScreen.subtitle1HideGreen': 'Vuoi risparmiare denaro?',
  'landingScreen.buttonTitle1': 'Inizia',
  'landingScreen.buttonTitle2': 'Accedi',
  'landingScreen.title2': 'Impostala e non pensarci più',
  'landingScreen.subtitle2':
    'Dicci per che ora ti serve l’auto carica. Comunicheremo con l’auto o con la wallbox e penseremo noi al resto.',
  'landingScreen.title3': 'Meno spese, meno CO₂',
  'landingScreen.title3HideGreen': 'Meno spese',
  'landingScreen.subtitle3':
    'Risparmiare è facile: la ricarica smart sceglie i momenti migliori per la tua bolletta, per l’ambiente e per la rete.',
  'landingScreen.subtitle3HideGreen':
    'Risparmiare è facile: la ricarica smart sceglie i momenti migliori per la tua bolletta e per la rete.',
  'landingScreen.title4': 'Consumi sempre sott’occhio',
  'landingScreen.subtitle4':
    'Nell’app vedi il costo, l’impatto di CO₂ e il consumo di energia delle tue ricariche, a casa e fuori.',
  'landingScreen.subtitle4HideGreen':
    'Nell’app vedi il costo e il consumo di energia delle tue ricariche, a casa e fuori.',
  'landingScreen.title5': 'Pronta quando ti serve',
  'landingScreen.subtitle5':
    'Devi ricaricare subito? Tocca il pulsante Boost e sospendi il programma smart quando vuoi.',
  'landingScreen.buttonFooterText': 'Puoi provare l’app',
  'landingScreen.buttonTitle3': 'qui',
  'offlineScreen.noInternet': 'Accidenti!\n\nNon c’è connessione a Internet',
  'offlineScreen.goOnline': 'Connettiti e riprova.',
  'offlineScreen.tryAgain': 'Riprova',
  'offlineScreen.support': 'Se il problema persiste, scrivi a',
  'connectionError.title': 'Connessione non riuscita',
  'connectionError.subtitle': 'Controlla la connessione e riprova.',
  'connectionError.buttonTitle1': 'Riprova',
  'connectionError.buttonTitle2': 'Contatta l’assistenza',
  'errorScreen.title': 'Ops, qualcosa è andato storto',
  'errorScreen.description':
    'C’è un problema nel caricamento di questa pagina. Il nostro team ha ricevuto una segnalazione. Chiudi del tutto l’app e riprova. ',
  'errorScreen.reload': 'Riavvia l’app',
  'errorMessage.noAccount':
    'Non troviamo un account con questo indirizzo e-mail. Controlla e riprova.',
  'errorMessage.wrongPassword': 'E-mail o password errate. Riprova.',
  'errorMessage.notSecurePassword': 'Questa password non è abbastanza sicura. Scegline un’altra.',
  'errorMessage.checkDetailsTryAgain': 'Controlla i dati e riprova.',
  'errorMessage.triedLogIn':
    'Qualcosa è andato storto durante l’accesso. Riprova o scrivi a %{supportEmail}',
  'errorMessage.wrongCredentials':
    'E-mail e password non riconosciute. Controlla i dati e riprova.',
  'errorMessage.creatingCar': 'Non siamo riusciti ad aggiungere la tua auto. Riprova.',
  'errorMessage.gettingCarMakes': 'Non siamo riusciti a caricare le marche di auto.',
  'errorMessage.gettingCarModels': 'Non siamo riusciti a caricare i modelli di auto.',
  'errorMessage.gettingChargerMake': 'Errore nel recupero dei dati sulla marca della wallbox',
  'errorMessage.gettingData': 'Errore nel recupero dei dati',
  'errorMessage.loadData': 'Impossibile caricare i dati',
  'errorMessage.updateTariff': 'Non siamo riusciti ad aggiornare i dati della tariffa. Riprova.',
  'errorMessage.getCars': 'Non siamo riusciti a caricare le auto.',
  'errorMessage.getVehicleDetails': 'Non siamo riusciti a caricare i dati della tua auto.',
  'errorMessage.tryAgain': 'Qualcosa è andato storto. Riprova',
  'errorMessage.getChargeSettings': 'Non siamo riusciti a caricare le impostazioni di ricarica.',
  'errorMessage.updateChargeSettings': 'Non siamo riusciti a salvare le impostazioni di ricarica.',
  'errorMessage.tryAgainLater': 'Qualcosa è andato storto. Riprova più tardi',
  'errorMessage.setRequiredTime': 'Non siamo riusciti a salvare l’orario di partenza.',
  'errorMessage.getRequiredTime': 'Non siamo riusciti a caricare l’orario di partenza.',
  'errorMessage.processRequest': 'Impossibile elaborare la richiesta',
  'errorMessage.wentWrong': 'Qualcosa è andato storto. Riprova.',
  'errorMessage.noData': 'Non ci sono ancora dati.',
  'errorMessage.carOffline': 'La tua auto è offline.',
  'errorMessage.noCarData': 'Nessuna auto trovata: aggiungine una dalle Impostazioni',
  'errorMessage.noCarDataUser':
    'Non siamo riusciti a caricare i dati dell’auto. Riprova più tardi o scrivi a %{email} se il problema persiste.',
  'errorMessage.getRequest':
    'Non siamo riusciti a caricare i dettagli della richiesta. Riprova più tardi o scrivi a %{email} se il problema persiste.',
  'errorMessage.outcomeUnknown':
    'Non sappiamo ancora se ha funzionato. Riprova: prima controlleremo.',
  'errorMessage.network':
    'Si è verificato un errore di rete. Controlla la connessione a Internet e riprova, o scrivi a %{email} se il problema persiste.',
  'errorMessage.gettingHistoryData': 'Errore nel recupero della cronologia delle ricariche.',
  'errorMessage.teslaCredentials': 'E-mail o password di Tesla errate.',
  'errorMessage.generalSupport':
    'Qualcosa è andato storto. Tocca qui per contattare l’assistenza o scrivi a %{email}.\nID dell’errore: %{transactionId}',
  'errorMessage.errorShouldEmailSupport':
    'Qualcosa è andato storto. Scrivi a %{email}.\nID dell’errore: %{transactionId}',
  'errorMessage.generic':
    'Purtroppo qualcosa è andato storto. Riprova o scrivi a %{email} se il problema persiste.',
  'errorMessage.duplicateAccount':
    'Esiste già un account con questo indirizzo e-mail. Accedi con quello.',
  'errorMessage.commonPassword': 'La password è troppo comune.',
  'errorMessage.numericPassword': 'La password contiene solo numeri.',
  'errorMessage.similarPassword': 'La password è troppo simile al nome utente.',
  'errorMessage.checkLocation': 'Controlla il luogo e riprova.',
  'errorMessage.searchLocationError': 'Non siamo riusciti a cercare questo luogo. Riprova.',
  'errorMessage.updateChargingSettings':
    'Aggiornamento delle impostazioni di ricarica non riuscito',
  'errorMessage.resetChargeOffPeak':
    'Non siamo riusciti a ripristinare l’impostazione “Ricarica solo fuori punta”. Prova a cambiarla a mano nelle impostazioni di ricarica',
  'errorMessage.errorGettingChargeLocations':
    'Impossibile caricare i luoghi di ricarica. Riprova più tardi',
  'errorMessage.errorUpdatingLocation':
    'Non siamo riusciti ad aggiornare l’indirizzo di casa. Riprova più tardi.',
  'errorMessage.locationNotSelected': 'Scegli un luogo.',
  'errorMessage.smartChargingNotAvailable': 'La ricarica smart non è disponibile per quest’auto.',
  'errorMessage.rewardClaimError': 'Non siamo riusciti a riscattare il premio. Riprova.',
  'errorMessage.balanceFetchError': 'Non siamo riusciti a caricare il tuo saldo.',
  'errorMessage.secondaryEmailError':
    'Si è verificato un errore durante l’aggiornamento dell’e-mail. Riprova più tardi.',
  'errorMessage.evseLookupError':
    'Si è verificato un errore durante la richiesta dei dati della wallbox. Riprova più tardi',
  'errorMessage.smartcarCarCreationError': 'Non siamo riusciti a collegare la tua auto. Riprova.',
  'errorMessage.getVehicleAuthUrlError':
    'Si è verificato un errore durante la configurazione dell’auto. Riprova più tardi',
  'errorMessage.setVehicleAuthRedirectUrlError':
    'Si è verificato un errore durante la configurazione dell’auto. Riprova più tardi',
  'errorMessage.utilityApiError': 'Connessione a Utility API non riuscita',
  'errorMessage.utilityApiRateError':
    'Non abbiamo trovato la tua tariffa. Scegli tu quella giusta.',
  'errorMessage.tariffInfoError': 'Non siamo riusciti a inviare la tua tariffa. Riprova.',
  'errorMessage.tariffInfoMissingEmail': 'Non troviamo il tuo indirizzo e-mail. Accedi di nuovo.',
  'errorMessage.inviteUsedError': 'Questo codice è già stato usato',
  'errorMessage.invalidInviteCode': 'Questo codice non esiste',
  'privacyConsentScreen.helpButton': 'Aiuto',
  'privacyConsentScreen.slideTitle1': 'Ci serve il tuo consenso',
  'privacyConsentScreen.slideSubtitle1':
    'Per riscattare i premi, ci serve il tuo permesso per condividere i dati di ricarica con il gestore di rete della tua zona',
  'privacyConsentScreen.slideTitle2': 'Ottieni premi quando ricarichi',
  'privacyConsentScreen.slideSubtitle2':
    'I premi sono finanziati dai nostri partner energetici, perché chi usa l’app aiuta a bilanciare la domanda sulla rete.',
  'privacyConsentScreen.slideTitle3': 'Aiuterai a bilanciare la rete…',
  'privacyConsentScreen.slideSubtitle3':
    'Se il tuo programma di ricarica lascia un po’ di margine, sceglieremo in automatico i momenti migliori per la rete.',
  'privacyConsentScreen.slideTitle4': '...e a salvare il pianeta!',
  'privacyConsentScreen.slideSubtitle4':
    'Una rete gestita meglio può accogliere più energia rinnovabile e fare a meno dei combustibili fossili.',
  'privacyConsentScreen.allowButton': 'Consenti',
  'privacyConsentScreen.denyButton': 'Nega',
  'privacyConsentScreen.note':
    '<p>Toccando Consenti, confermi che le informazioni qui sopra sono corrette e accetti di condividerle secondo l’<a href="#">informativa sulla privacy</a> di %{appName}, per permettere i servizi di rete.</p>',
  'privacyConsentScreen.dataSectionTitle': 'Condivideremo',
  'privacyConsentScreen.name': 'Nome',
  'privacyConsentScreen.address': 'Indirizzo',
  'privacyConsentScreen.addressPlaceholder': 'Aggiungi l’indirizzo',
  'privacyConsentScreen.postalCodeInvalid': 'Il codice postale inserito non è valido',
  'privacyConsentScreen.meterAlreadyExistsError': 'Esiste già un contatore con questi dati',
  'closeAccount.titleInfo': 'Chiusura dell’account',
  'closeAccount.titleInProgress': 'Chiusura dell’account in corso',
  'closeAccount.headlineInProgress': 'Grazie per aver ricaricato con noi!',
  'closeAccount.bodyInfo':
    'Elimineremo tutti i dati associati al tuo account. Questo significa che non potrai più:',
  'closeAccount.bullet1': 'Usare la ricarica smart',
  'closeAccount.bullet2': 'Vedere la cronologia delle ricariche',
  'closeAccount.bullet3': 'Riscattare premi e offerte',
  'closeAccount.bodyInProgress':
    '<p>Il tuo account e tutti i dati associati saranno eliminati entro <span>7 giorni</span>.<br/><br/>Fino ad allora potrai ancora usare la ricarica smart e vedere i dati delle tue ricariche.</p>',
  'closeAccount.hint':
    '<p>Elimineremo i tuoi dati nel rispetto delle leggi sulla protezione dei dati. Per saperne di più, leggi la nostra <span>informativa sulla privacy</span>.</p>',
  'closeAccount.buttonTitleRequest': 'Richiedi la chiusura',
  'closeAccount.buttonTitleCancel': 'Annulla la chiusura',
  'closeAccount.bullet4': 'Ridurre le emissioni di CO₂',
  'attPermissionModal.title': 'Personalizza la tua esperienza',
  'attPermissionModal.body':
    'Vorremmo migliorare la tua esperienza capendo come hai scoperto %{appName}. Non usiamo questi dati per altri scopi.',
  'attPermissionModal.buttonYes': 'Consenti',
  'attPermissionModal.buttonNo': 'No, grazie',
  'codePushDialog.mandatoryContinueButtonLabel': 'Continua',
  'codePushDialog.mandatoryUpdateMessage': 'È disponibile un aggiornamento obbligatorio.',
  'codePushDialog.optionalIgnoreButtonLabel': 'Ignora',
  'codePushDialog.optionalInstallButtonLabel': 'Installa',
  'codePushDialog.optionalUpdateMessage': 'È disponibile un aggiornamento. Vuoi installarlo?',
  'codePushDialog.title': 'Aggiornamento disponibile',
  'codePushDialog.downloadProgressTitle': 'Download dell’aggiornamento',
  'navBar.lastUpdated': 'Ultimo aggiornamento',
  'navBar.updating': 'Aggiornamento',
  'navBar.fetchingData': 'Caricamento dei dati',
  'navBar.exitDemo': 'Esci dalla demo',
  'emailClientError.title': 'Non siamo riusciti ad aprire la tua app di posta.',
  'emailClientError.message': 'Scrivi a “%{email}”',
  'emailClientError.copy': 'Copia l’indirizzo e-mail negli appunti',
  'emailClientError.dismiss': 'Chiudi',
  'accountNotFoundScreen.buttonSupport': 'Contatta l’assistenza',
  'accountNotFoundScreen.buttonTryAgain': 'Riprova',
  'accountNotFoundScreen.description':
    'Controlla il codice cliente o chiedi aiuto alla nostra assistenza.',
  'accountNotFoundScreen.descriptionWithoutNumber':
    'Al tuo indirizzo e-mail non è ancora collegato nessun account cliente. La nostra assistenza può aiutarti.',
  'accountNotFoundScreen.emailBody': '\n\n-------\nCodice cliente: %{account}',
  'accountNotFoundScreen.emailSubject': 'Il mio account presso il fornitore non è stato trovato',
  'accountNotFoundScreen.title': 'Non abbiamo trovato il tuo account %{account}',
  'accountNumberScreen.description': 'Lo trovi in bolletta.',
  'accountNumberScreen.invalidAccountNumber': 'Un codice cliente ha almeno 10 caratteri',
  'accountNumberScreen.placeholder': 'Codice cliente',
  'accountNumberScreen.title': 'Qual è il tuo codice cliente?',
  'accountSuccessScreen.button': 'Continua',
  'accountSuccessScreen.description': 'Il tuo account presso il fornitore è collegato.',
  'accountSuccessScreen.descriptionAccountMatched':
    'Il tuo indirizzo e-mail corrisponde a quello del tuo account presso il fornitore.',
  'accountSuccessScreen.title': 'È tutto pronto',
};
