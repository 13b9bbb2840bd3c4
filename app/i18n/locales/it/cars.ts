/*
 * Holds the Italian text for naming, connecting, pairing and unlinking a car, as one flat map from
 * dotted key to display string. It has no logic: a reader looks up a key, and the %{...} markers
 * in the result still have to be filled with values. The English map decides which keys exist, but
 * only through its type, so the import is erased at compile time and no English text is loaded or
 * used as a fallback from here. Keys are grouped by the prefix before the first dot, and the same
 * wording can appear under several prefixes, so a change in one group does not reach the others.
 */
import type { cars as english } from '../en/cars';

export const cars: Record<keyof typeof english, string> = {
  'carName.title': 'Dai un nome alla tua auto',
  'carName.subtitle': 'È il nome che useremo nell’app.',
  'carName.inputLabel': 'Il nome della tua auto',
  'carName.inputPlaceholder': 'Nome dell’auto',
  'carName.inputHint': 'I nomi con più di %{maxCarNameLength} caratteri vengono abbreviati.',
  'carName.emptyName': 'Inserisci un nome per la tua auto',
  'carName.inputButtonTitle': 'Salva le modifiche',
  'evSetupScreen.title': 'Collega la tua auto',
  'evSetupScreen.subtitle':
    'Inserisci la targa per trovare la tua auto. Non sei nel Regno Unito? Inserisci i dati a mano.',
  'evSetupScreen.modalTitle': 'Trova la tua auto',
  'evSetupScreen.invalidInputText':
    'Inserisci una targa britannica valida. Quelle più recenti hanno il formato AB12ABC.',
  'evSetupScreen.regPlateLabel': 'Targa dell’auto',
  'evSetupScreen.regPlatePlaceholder': 'AB12 CDE',
  'evSetupScreen.fetchButtonTitle': 'Continua',
  'evSetupScreen.fetchButtonSubtitle2': 'Inserisci i dati a mano',
  'evSetupScreen.modalText':
    'Non abbiamo trovato i dati della tua auto. Inseriscili a mano, oppure chiudi e riprova con la targa.',
  'evSetupScreen.modalButtonTitle': 'Inserisci a mano',
  'evSetupScreen.modalCloseTitle': 'Chiudi',
  'evSetupScreen.regLookupFailureMessage': 'Non siamo riusciti a ottenere i dati dell’auto.',
  'evSetupScreen.regLookupExceptionMessage':
    'Qualcosa è andato storto. Inserisci i dati a mano o riprova con la targa.',
  'evManualDetailsScreen.title': 'Scegli la tua auto',
  'evManualDetailsScreen.footerTitle': 'Non trovi il tuo allestimento?',
  'evManualDetailsScreen.emailSubject': 'Configurazione - allestimento non trovato',
  'evManualDetailsScreen.emailBody':
    '\n\n------- Domande sull’allestimento:\nParlaci della tua auto:\n• Marca\n• Modello\n• Capacità della batteria\n• Nome dell’allestimento\n\nPer i problemi all’hardware contatta l’installatore o la casa automobilistica.',
  'confirmCarDetailsScreen.headline': 'Ottimo! Abbiamo configurato',
  'confirmCarDetailsScreen.statusTitle': 'Account dell’auto',
  'confirmCarDetailsScreen.statusConnected': 'Collegato',
  'confirmCarDetailsScreen.statusNotConnected': 'Non collegato',
  'ConfirmMultiCarDetailsScreen.vin': 'VIN: %{vin}',
  'ConfirmMultiCarDetailsScreen.title': 'Ottimo! Abbiamo configurato queste auto',
  'ConfirmMultiCarDetailsScreen.okayButtonTitle': 'OK',
  'ConfirmMultiCarDetailsScreen.infoCard':
    'Puoi sempre rinominare le tue auto da Impostazioni/Auto',
  'carSettings.title': 'Auto',
  'carSettings.vehicleAccountTitle': 'Account %{carMake}',
  'carSettings.vehicleStatusTitle': 'Stato dell’auto',
  'carSettings.setup': 'Configura',
  'carSettings.reconnect': 'Ricollega',
  'carSettings.connected': 'Collegato',
  'carSettings.offline': 'Offline',
  'carSettings.online': 'Online',
  'carSettings.vehiclePairingTitle': 'Abbinamento dell’auto',
  'carSettings.vehiclePairingValue': 'Da abbinare',
  'carSettings.unlinkCar': 'Scollega',
  'carSettings.unlinkCarModal.title': 'Vuoi davvero scollegarla?',
  'carSettings.unlinkCarModal.text': 'Se scolleghi %{carName}:',
  'carSettings.unlinkCarModal.closeButton': 'Chiudi',
  'carSettings.unlinkCarModal.button': 'Scollega',
  'carSettings.unlinkCarModal.text1':
    'Perderai per sempre i dati delle tue auto e delle loro ricariche',
  'carSettings.unlinkCarModal.text2':
    'Non avrai più la ricarica smart, a meno che non sia collegata una wallbox',
  'carSettings.unlinkCarModal.text3':
    'Scollegherai anche le altre auto associate al tuo account %{carMake}.',
  'carSettings.unlinkCarModal.text4': 'Rischi di perdere incentivi o premi',
  'carSettings.unlinkCarModal.successTitle': 'Fatto!',
  'carSettings.unlinkCarModal.successMessage':
    'Abbiamo ricevuto la richiesta di scollegamento. Ti avviseremo se non sarà possibile completarla.',
  'carSettingsList.titlePlural': 'Auto',
  'carSettingsList.title': 'Auto',
  'carSettingsList.activeCar': 'Selezionata',
  'carSettingsList.pairVehicle': 'Da abbinare',
  'editCarScreen.updateCarError':
    'Si è verificato un errore durante la modifica del nome dell’auto. Riprova.',
  'vehicleLoginInfoScreen.navTitle': 'Aiuto',
  'vehicleLoginInfoScreen.title': 'Come usa %{appName} i dati di accesso della mia auto?',
  'vehicleLoginInfoScreen.info1':
    '<p>Quando accedi con l’account della tua auto, dai all’app le autorizzazioni qui sotto.</p>',
  'vehicleLoginInfoScreen.info2':
    '<p>Queste autorizzazioni <span>ci permettono di gestire la ricarica smart della tua auto.</span> Con la posizione dell’auto, la ricarica smart funziona con qualsiasi wallbox, quando l’energia è più economica.<br/><br/><span>Non salviamo i dati di accesso della tua auto sui nostri server.</span><br/><br/>Quando accedi, la casa automobilistica ci fornisce un token di accesso e uno di aggiornamento, che vengono cifrati e conservati in modo sicuro. Puoi revocare l’accesso di %{appName} cambiando la password dell’account della tua auto.<br/><br/><span>È una procedura standard che si chiama OAuth.</span><br/><br/>Per saperne di più sui tuoi dati, leggi la nostra informativa sulla privacy. Per qualsiasi domanda puoi anche rivolgerti alla nostra assistenza.</p>',
  'vehicleLoginInfoScreen.info2SecureCredentialService':
    '<p>Queste autorizzazioni <span>ci permettono di gestire la ricarica smart della tua auto.</span> Con la posizione dell’auto, la ricarica smart funziona con qualsiasi wallbox, quando l’energia è più economica.<br/><br/>Quando colleghi l’account della casa automobilistica, cifriamo i tuoi dati e li conserviamo in un servizio sicuro di gestione delle chiavi. Li usiamo solo per il collegamento tra il nostro servizio e la tua auto.<br/><br/>Per saperne di più sui tuoi dati, leggi la nostra informativa sulla privacy.</p>',
  'vehicleLoginInfoScreen.button1Title': 'Informativa sulla privacy',
  'vehicleLoginInfoScreen.button2Title': 'Scrivi all’assistenza',
  'vehicleLoginInfoScreen.caption1': 'Sola lettura',
  'vehicleLoginInfoScreen.permissionCar': 'Marca, modello e VIN',
  'vehicleLoginInfoScreen.permissionLocation': 'Posizione dell’auto',
  'vehicleLoginInfoScreen.permissionBattery': 'Livello e stato della batteria',
  'vehicleLoginInfoScreen.caption2': 'Controllo',
  'vehicleLoginInfoScreen.permissionCharging': 'Avviare e fermare la ricarica',
  'vehicleLoginInfoScreen.email.title': 'Domanda sull’accesso a Tesla da %{email} %{appName}',
  'vehicleLoginInfoScreen.email.body':
    '\n\n-------\nAggiungi l’ID dell’errore o uno screenshot.\n\nRiguarda la wallbox? Indicaci:\n• Il numero di serie\n• Il nome dell’installatore\n• L’indirizzo di casa e il CAP\n\n     Modello del dispositivo: %{model}\n     Versione del sistema: %{OS}\n     Versione dell’app: %{appVersion}\n     Build: %{build}\n     Ambiente: %{env}',
  'selectCarMakeScreen.title': 'Scegli la marca',
  'selectCarModelScreen.title': 'Scegli il modello',
  'selectCarTrimScreen.title': 'Scegli l’allestimento',
  'carApiConnectionError.title': 'Collegamento all’auto non riuscito',
  'carApiConnectionError.description':
    'Non siamo riusciti a collegarci alla tua auto. Controlla di aver inserito i dati giusti dell’account dell’auto e riprova.\n\nSe il problema persiste, contatta l’assistenza.',
  'carApiConnectionError.buttonTryAgain': 'Riprova',
  'carApiConnectionError.buttonSupport': 'Contatta l’assistenza',
  'carApiConnectionError.emailSubject': 'Configurazione - errore di connessione all’API dell’auto',
  'carApiConnectionError.emailBody':
    '\n\n-------\nIndicaci la marca e il modello della tua auto e aggiungi uno screenshot dell’errore.',
  'carApiIntegrationError.title': 'Quest’auto non è compatibile',
  'carApiIntegrationError.description':
    'Stiamo lavorando per supportare altre wallbox e altre auto.',
  'carApiIntegrationError.buttonTitle': 'OK',
  'carApiIntegrationError.buttonSupport': 'Scopri di più',
  'teslaPermissionsScreen.title': '%{appName} chiede l’accesso alla tua Tesla',
  'teslaPermissionsScreen.caption1': 'Sola lettura',
  'teslaPermissionsScreen.permissionCar': 'Marca, modello e VIN',
  'teslaPermissionsScreen.permissionLocation': 'Posizione dell’auto',
  'teslaPermissionsScreen.permissionBattery': 'Livello e stato della batteria',
  'teslaPermissionsScreen.caption2': 'Controllo',
  'teslaPermissionsScreen.permissionCharging': 'Avviare e fermare la ricarica',
  'teslaPermissionsScreen.permissionsTitle': 'Autorizzazioni',
  'teslaPermissionsScreen.buttonNote':
    '<p><span>Toccando “Consenti” accetti l’</span><a href="#">informativa sulla privacy di Orvane</a></p>',
  'teslaPermissionsScreen.button1Title': 'Consenti',
  'teslaPermissionsScreen.button2Title': 'Nega l’accesso',
  'teslaPermissionsScreen.teslaInfoButtonTitle': 'Configura la tua Tesla',
  'carApiInfoScreen.scrollTitle': 'Collega la tua %{carMake}',
  'carApiInfoScreen.title': 'Collega la tua %{carMake}',
  'carApiInfoScreen.titleInBeta': 'Collega la tua %{carMake} (Beta)',
  'carApiInfoScreen.subtitle':
    'Accedi con le tue credenziali %{carMake} per usare la ricarica smart con la tua auto',
  'carApiInfoScreen.itemTitle1': 'Ricarica smart con qualsiasi wallbox',
  'carApiInfoScreen.itemTitle2': 'Ricarica smart più efficace',
  'carApiInfoScreen.itemTitle3': 'Segui le ricariche fuori casa',
  'carApiInfoScreen.itemSubtitle1': 'Non serve una wallbox smart',
  'carApiInfoScreen.itemSubtitle2':
    'Leggiamo il livello della batteria, così l’auto è sempre pronta in tempo',
  'carApiInfoScreen.itemSubtitle3': 'Guarda quanta energia usi quando ricarichi fuori casa',
  'carApiInfoScreen.buttonTitle': 'Continua',
  'carApiInfoScreen.modalTitle': 'Vuoi davvero saltare?',
  'carApiInfoScreen.modalText':
    'Collega il tuo account %{carMake} per seguire le ricariche fuori casa e ricaricare con costi ed emissioni più bassi.',
  'carApiInfoScreen.modalTextHideGreen':
    'Collega il tuo account %{carMake} per seguire le ricariche fuori casa e ricaricare con costi più bassi.',
  'carApiInfoScreen.modalButton1Title': 'Indietro',
  'carApiInfoScreen.modalButton2Title': 'Salta %{carMake}',
  'carApiInfoScreen.experimentBannerBold': 'Beta',
  'carApiInfoScreen.experimentBannerInfo1': 'Questo collegamento è nuovo. Dicci come ti trovi.',
  'carApiInfoScreen.betaFeedbackEmailSubject': 'Feedback sul collegamento della mia auto',
  'carApiInfoScreen.betaFeedbackEmailBody':
    '\n\n-------\nIndicaci la marca e il modello della tua auto.',
  'carApiInfoScreen.itemSubtitleLink3': 'Scopri di più',
  'tipBubbleInfoAuthToken.subtitle': 'Così riceviamo un ',
  'tipBubbleInfoAuthToken.subtitleMedium': 'token di autenticazione cifrato e monouso. ',
  'tipBubbleInfoAuthToken.subtitleContinued':
    'Dopo la configurazione non conserviamo i tuoi dati di accesso. Prendiamo molto sul serio la privacy.',
  'tipBubbleInfoAuthToken.textLink': 'Vuoi saperne di più?',
  'tipBubbleInfoCredentialService.subtitle':
    'Le tue credenziali di accesso saranno cifrate e conservate in un’area protetta: servono solo al collegamento tra la tua auto e %{appName} e non possono essere usate per nient’altro.',
  'tipBubbleInfoCredentialService.subtitleMedium': '',
  'tipBubbleInfoCredentialService.subtitleContinued': '',
  'teslaReauthModal.title': 'Ricollega il tuo account Tesla per continuare a usare l’app',
  'teslaReauthModal.body':
    'Abbiamo migliorato il collegamento con le auto Tesla.\n\nPer continuare a seguire e gestire le ricariche dall’app, ricollega il tuo account.',
  'teslaReauthModal.buttonTitle': 'Ricollega ora',
  'teslaKeyPairModal.title': 'Azione richiesta:\nabbina la tua Tesla',
  'teslaKeyPairModal.body':
    'Senza l’abbinamento non possiamo leggere il livello della batteria né usare la ricarica smart.',
  'teslaKeyPairModal.buttonTitle': 'Abbina la mia auto',
  'teslaKeyPairSmartChargingOffModal.title': 'Attenzione: la ricarica smart è stata disattivata',
  'teslaKeyPairSmartChargingOffModal.body':
    'Per la ricarica smart e per leggere il livello della batteria devi abbinare l’auto.',
  'teslaKeyPairSmartChargingOffModal.buttonTitle': 'Abbina la mia auto',
  'teslaKeyPairSmartChargingOnModal.title': 'La ricarica smart è di nuovo attiva',
  'teslaKeyPairSmartChargingOnModal.body':
    'Grazie per aver abbinato la tua auto. La ricarica smart è stata riattivata.',
  'teslaKeyPairSmartChargingOnModal.buttonTitle': 'Fatto',
};
