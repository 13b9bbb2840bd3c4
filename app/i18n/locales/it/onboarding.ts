import type { onboarding as english } from '../en/onboarding';

export const onboarding: Record<keyof typeof english, string> = {
  'onboardingWelcome.headline': 'Ciao %{username}',
  'onboardingWelcome.title': 'Ti diamo il benvenuto su %{appName}',
  'onboardingWelcome.body': 'Per la ricarica smart ci servono questi dati',
  'onboardingWelcome.vehicleInfo': 'Marca e modello dell’auto',
  'onboardingWelcome.homeInfo': 'Come ricarichi a casa',
  'onboardingWelcome.homeAddressInfo': 'Indirizzo di casa',
  'onboardingWelcome.supplierInfo': 'Fornitore di energia e tariffa',
  'onboardingWelcome.subscriptionTierSelection': 'Piano',
  'onboardingWelcome.backConfirmTitle': 'Vuoi davvero tornare indietro?',
  'onboardingWelcome.backConfirmInfo':
    'Se torni indietro, uscirai dall’account. I tuoi dati sono salvati: potrai riprendere da dove hai lasciato. ',
  'onboardingWelcome.backConfirmButtonTitle': 'Sì, esci',
  'onboardingWelcome.backCancelButtonTitle': 'No, continua',
  'onboardingWelcome.buttonTitle': 'Iniziamo',
  'noEVSE.emailSubject': 'Nessuna wallbox trovata per %{email} (%{appName})',
  'eVSEInfo.info1':
    'Orvane può gestire la ricarica smart di qualsiasi auto elettrica con una wallbox compatibile connessa a Internet.',
  'eVSEInfo.info2':
    'Guidi una Tesla? Collega il tuo account Tesla e usa la ricarica smart con qualsiasi wallbox.',
  'eVSEInfo.title1': 'Ho una wallbox compatibile: perché non la trovate?',
  'eVSEInfo.info3':
    'Gli installatori associano il tuo indirizzo e-mail al numero di serie della wallbox. Usa lo stesso indirizzo per il tuo account %{appName}.',
  'eVSEInfo.info4Headline':
    'Ricorda: negli indirizzi e-mail possono contare anche maiuscole e minuscole.',
  'eVSEInfo.info5':
    'La wallbox non si trova ancora? Invia alla nostra assistenza:\n• L’indirizzo e-mail che hai dato all’installatore\n• Il numero di serie della wallbox, che trovi sull’etichetta o nel manuale\n• Il nome dell’installatore\n• L’indirizzo di casa e il CAP',
  'eVSEInfo.title2': 'Ho un altro modello di wallbox',
  'eVSEInfo.info6':
    'Aggiungiamo sempre nuove auto, nuove wallbox e nuove regioni. Nelle FAQ trovi quelle compatibili.',
  'eVSEInfo.info7': 'Guarda nelle FAQ se la tua wallbox è già nell’elenco.',
  'eVSEInfo.info8':
    'Non c’è ancora? Scrivici il tuo paese, l’indirizzo e i dati della tariffa: ce ne occuperemo.',
  'eVSEInfo.button1Title': 'Altre informazioni e FAQ',
  'eVSEInfo.button2Title': 'Scrivi all’assistenza',
  'eVSEInfo.tipBubbleSubtitle':
    '<p>C’è un guasto all’auto o alla wallbox? <b>Contatta l’installatore o il produttore.</b></p>',
  'eVSEInfo.tipBubbleMedium': 'Contatta l’installatore o il produttore.',
  'locationSetup.title': 'Imposta il luogo in cui ricarichi a casa',
  'locationSetup.subtitle':
    'Quando l’auto è a casa, la ricarica smart sceglie i momenti più economici e più verdi.',
  'locationSetup.subtitleHideGreen':
    'Quando l’auto è a casa, la ricarica smart sceglie i momenti più economici.',
  'locationSearchScreen.title': 'Qual è il tuo indirizzo di casa?',
  'locationSearchScreen.subtitle': 'Inserisci l’indirizzo esatto per una ricarica smart precisa.',
  'locationSearchScreen.placeholder': 'Cerca una via o una città',
  'locationSearchScreen.searchInputPlaceholder': 'Via o città',
  'locationSearchScreen.pickFromMap': 'Scegli il luogo sulla mappa',
  'locationSearchScreen.setOnMapTitle': 'Imposta sulla mappa',
  'locationSearchScreen.setOnMapSubtitle': 'Attiva la posizione per cercare nelle vicinanze',
  'locationSearchScreen.searchPlaceholderTitle': 'Cerca il tuo indirizzo',
  'locationSearchScreen.searchPlaceholderSubtitle':
    'Prova a inserire una via, una città o il nome di un luogo.',
  'locationSearchScreen.noResultsTitle': 'Nessun risultato per “%{searchString}”',
  'locationSearchScreen.noResultsSubtitle':
    'Prova a inserire una via, una città o il nome di un luogo.',
  'locationSearchScreen.buttonCancel': 'Annulla',
  'confirmLocationScreen.title': 'Posizione della wallbox',
  'confirmLocationScreen.mapNote':
    'Sposta la mappa sulla posizione esatta di casa tua per attivare la ricarica smart.',
  'confirmLocationScreen.confirmButtonTitle': 'Conferma',
  'confirmLocationScreen.modalTitle': 'Perché è importante?',
  'confirmLocationScreen.modalText':
    'La ricarica smart funziona solo se l’auto si trova entro 250\u00a0metri da casa tua. Altrove la ricarica smart non si attiva e l’auto inizia a caricarsi appena la colleghi.',
  'confirmLocationScreen.modalButtonTitle': 'Ho capito',
  'locationSuccessScreen.title': 'Il tuo indirizzo è configurato',
  'locationSuccessScreen.description':
    'A questo indirizzo la ricarica smart userà l’energia disponibile più verde, più economica e migliore per la rete.',
  'locationSuccessScreen.descriptionHideGreen':
    'A questo indirizzo la ricarica smart userà l’energia disponibile più economica e migliore per la rete.',
  'locationSuccessScreen.submitButton': 'Continua',
  'addressCapture.title': 'Posizione della wallbox',
  'addressCapture.focusButton': 'Vai alla mia posizione',
  'addressCapture.mapNote':
    'Sposta il segnaposto sulla posizione esatta della wallbox. La ricarica smart funzionerà solo qui.',
  'addressCapture.noMap':
    'Qui non possiamo mostrare una mappa. Se ricarichi altrove, usa la posizione del telefono quando sei sul posto.',
  'addressCapture.zoomIn': 'Ingrandisci la mappa finché non vedi la tua via.',
  'addressCapture.addressCaptureModal.title': 'Perché è importante?',
  'addressCapture.addressCaptureModal.description1':
    'La ricarica smart funziona solo se l’auto si trova entro 250\u00a0metri da casa tua.',
  'addressCapture.addressCaptureModal.primaryButton': 'Ho capito',
  'addressCaptureForm.title': 'Conferma il tuo indirizzo',
  'addressCaptureForm.subtitle': 'Se c’è, inserisci l’interno.',
  'addressCaptureForm.prefilledData':
    'Abbiamo inserito in automatico l’indirizzo che ci ha dato il tuo fornitore di energia',
  'addressCaptureForm.address1': 'Via e numero civico',
  'addressCaptureForm.address1Placeholder': 'Via e numero civico',
  'addressCaptureForm.address2': 'Interno, scala, ecc.',
  'addressCaptureForm.address2Placeholder': 'Interno, scala, ecc.',
  'addressCaptureForm.street': 'Via',
  'addressCaptureForm.houseNumber': 'Numero civico',
  'addressCaptureForm.city': 'Città',
  'addressCaptureForm.countryCode': 'Paese',
  'addressCaptureForm.eircode': 'Eircode',
  'addressCaptureForm.postCode': 'Codice postale',
  'addressCaptureForm.postNumber': 'Codice postale',
  'addressCaptureForm.postalAddressingCode': 'Codice postale',
  'addressCaptureForm.postalCode': 'Codice postale',
  'addressCaptureForm.postalExpeditionCode': 'Codice postale',
  'addressCaptureForm.postalIndex': 'Codice postale',
  'addressCaptureForm.postalIndexNumber': 'Codice postale',
  'addressCaptureForm.postalRoutingNumber': 'Codice postale',
  'addressCaptureForm.postalZone': 'Zona postale',
  'addressCaptureForm.zipCode': 'CAP',
  'addressCaptureForm.error.required': 'Questo campo non può essere vuoto',
  'addressCaptureForm.error.invalidPostalCode': 'Inserisci un codice postale valido',
  'addressCaptureForm.countrySelection.cancel': 'Annulla',
  'addressCaptureSuccess.title':
    'La posizione della wallbox e l’indirizzo di casa sono configurati',
  'addressCaptureSuccess.body':
    'A questo indirizzo la ricarica smart userà l’energia disponibile più verde, più economica e migliore per la rete.',
  'addressCaptureSuccess.bodyHideGreen':
    'A questo indirizzo la ricarica smart userà l’energia disponibile più economica e migliore per la rete.',
  'suggestedAddress.title': 'Inserisci il tuo indirizzo di casa',
  'suggestedAddress.addressPlaceholder': 'Inserisci il tuo indirizzo',
  'suggestedAddress.manualEntryText': 'Non trovi il tuo indirizzo?',
  'suggestedAddress.manualEntryButton': 'Inseriscilo a mano',
  'suggestedAddress.helpModal.title': 'Perché ci serve il tuo indirizzo di casa?',
  'suggestedAddress.helpModal.body':
    'Con il tuo indirizzo la ricarica smart è più economica, efficiente e comoda, e si attiva solo a casa tua, non alle colonnine pubbliche.',
  'suggestedAddress.found.one': '%{count} indirizzo trovato',
  'suggestedAddress.found.other': '%{count} indirizzi trovati',
  'suggestedAddress.inputPlaceholder': 'Inizia a scrivere il tuo indirizzo',
  'addressForm.title': 'Inserisci l’indirizzo',
  'addressForm.subtitle':
    'Inserisci l’indirizzo della fornitura di energia, per esempio quello di casa.',
  'addressForm.labelLine1': 'Indirizzo',
  'addressForm.labelLine2': 'Indirizzo (riga 2)',
  'addressForm.labelCity': 'Città',
  'addressForm.labelState': 'Stato',
  'addressForm.labelZipcode': 'Codice ZIP',
  'addressForm.labelPostcode': 'Codice postale',
  'addressForm.placeholderLine1': 'Indirizzo',
  'addressForm.placeholderLine2': 'Indirizzo, riga 2 (facoltativo)',
  'addressForm.placeholderCity': 'Città (facoltativo)',
  'addressForm.placeholderState': 'Stato',
  'addressForm.placeholderPostcode': 'Codice postale',
  'addressForm.placeholderZipcode': 'Codice ZIP',
  'addressForm.button': 'Imposta l’indirizzo',
  'addressForm.invalidLine1': 'Inserisci la prima riga',
  'addressForm.invalidState': 'Inserisci uno stato',
  'addressForm.invalidZipcode': 'Inserisci un codice ZIP',
  'addressForm.invalidPostcode': 'Inserisci un codice postale',
  'addressForm.verificationModal.title': 'Verifica il tuo indirizzo',
  'addressForm.verificationModal.description':
    'Abbiamo riscritto il tuo indirizzo in una forma più precisa.',
  'addressForm.verificationModal.useRecommended': 'Usa l’indirizzo consigliato',
  'addressForm.verificationModal.useEntered': 'Usa l’indirizzo che ho inserito',
  'addressForm.invalidAddressModal.title': 'Non abbiamo trovato il tuo indirizzo',
  'addressForm.invalidAddressModal.description': 'Controllalo e inseriscilo di nuovo.',
  'addressForm.invalidAddressModal.editButton': 'Modifica l’indirizzo',
  'addressForm.invalidAddressModal.continueButton': 'Continua comunque',
  'locationAccess.title': 'Consenti l’accesso alla tua posizione',
  'locationAccess.body':
    'Sembra che non abbiamo accesso alla posizione del dispositivo. Attiva l’autorizzazione nelle impostazioni.',
  'locationAccess.buttonCancel': 'Annulla',
  'locationAccess.buttonSettings': 'Vai alle impostazioni',
  'chargingLocation.home': 'Casa',
  'chargingLocation.supercharger': 'Supercharger',
  'chargingLocation.awayFromHome': 'Fuori casa',
  'chargingLocation.unknown': 'Luogo sconosciuto',
  'chargingLocationScreen.title': 'Luogo di ricarica',
  'chargingLocationScreen.locationName': 'Indirizzo di casa',
  'chargingLocationScreen.buttonTitle': 'Aggiorna il luogo',
  'chargingAddresses.title': 'Luogo di ricarica',
  'chargingAddresses.homeHeader': 'Indirizzo di casa',
  'chargingAddresses.chargerHeader': 'Posizione esatta della wallbox',
  'chargingAddresses.chargerExplainer':
    'La ricarica smart funziona solo se colleghi l’auto qui. Altrove inizia a caricarsi appena la colleghi.',
  'chargingAddresses.chargerIsFar':
    'La posizione della wallbox è ancora lontana da questo indirizzo. Hai traslocato? Tocca per cambiarla.',
  'chargingAddresses.addressIsUnknown':
    'Non troviamo questo indirizzo sulla mappa. La posizione della wallbox è quella qui sotto: tocca la mappa se si trova altrove.',
  'chargingAddresses.chargerIsUnknown':
    'Non sappiamo ancora dove si trova la wallbox. La ricarica smart ha bisogno della sua posizione.',
  'chargingAddresses.mapCard.title': 'Posizione della wallbox',
  'chargingAddresses.mapCard.locationDefaultedSubtitle':
    'Se non la cambi, è il tuo indirizzo di casa.',
};
