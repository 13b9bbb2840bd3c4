import type { signIn as english } from '../en/signIn';

export const signIn: Record<keyof typeof english, string> = {
  'createAccount.title': 'Konto erstellen',
  'createAccount.prefilledData': 'Ein paar Angaben haben wir schon für dich ausgefüllt',
  'createAccount.prefilledDataInvite': 'Deinen Einladungscode haben wir schon eingetragen.',
  'createAccount.linkData':
    'Der geöffnete Link hat schon etwas ausgefüllt. Prüfe, ob die Angaben stimmen.',
  'createAccount.namePlaceholder': 'Vor- und Nachname',
  'createAccount.emailPlaceholder': 'E-Mail',
  'createAccount.emailTip':
    '<p><b>Hast du eine passende Wallbox?</b> Nimm die E-Mail-Adresse, die du deinem Installateur gegeben hast.</p>',
  'createAccount.emailTipTitle': 'Hast du eine passende Wallbox?',
  'createAccount.emailTipSubtitle':
    'Nimm die E-Mail-Adresse, die du deinem Installateur gegeben hast.',
  'createAccount.inviteCodePlaceholder': 'Einladungscode',
  'createAccount.passwordLabel': 'Passwort',
  'createAccount.passwordPlaceholder': 'Passwort (mind. 8 Zeichen)',
  'createAccount.termsAndPrivacy.body':
    '<p>Ich akzeptiere die <a href="PRIVACY_POLICY_URL">Datenschutzerklärung</a> und die <a href="TERMS_CONDITIONS_URL">Nutzungsbedingungen</a> von Orvane. <span>(Erforderlich)</span></p>',
  'createAccount.termsAndPrivacy.invalidInput':
    '<p>Ich akzeptiere die <a href="PRIVACY_POLICY_URL">Datenschutzerklärung</a> und die <a href="TERMS_CONDITIONS_URL">Nutzungsbedingungen</a> von Orvane. <span>(Erforderlich)</span> <invalid>Stimme zu, um fortzufahren.</invalid></p>',
  'createAccount.subscription.body':
    '<p>Ich möchte Aktionen, Angebote und Neuigkeiten per E-Mail erhalten.</p>',
  'createAccount.openModalButton1': 'Hast du einen Einladungscode?',
  'createAccount.inputAddedText': 'Code hinzugefügt! %{referredByCode}',
  'createAccount.openModalButton2': 'Ändern',
  'createAccount.submitButtonTitle': 'Konto erstellen',
  'createAccount.modalTitle': 'Einladungscode eingeben',
  'createAccount.modalPlaceholder': 'Einladungscode hier eingeben',
  'createAccount.modalButton': 'Code hinzufügen',
  'createAccount.legalCountry': 'Land deines Wohnsitzes',
  'createAccount.searchPlaceholder': 'Land suchen',
  'createAccount.sunpower': 'Mit SunPower anmelden',
  'completeAccount.title': 'Konto erstellen',
  'completeAccount.prefilledData': 'Diese Angaben haben wir bisher von dir erhalten.',
  'completeAccount.submitButtonTitle': 'Weiter',
  'completeAccount.updateError':
    'Wir konnten dein Profil nicht speichern. Bitte versuch es noch einmal',
  'loginScreen.headerTitle': 'Anmelden',
  'loginScreen.headerSubtitle':
    'Melde dich mit E-Mail und Passwort bei deinem %{clientName}-Konto an.',
  'loginScreen.emailPlaceholder': 'E-Mail',
  'loginScreen.passwordPlaceholder': 'Passwort',
  'loginScreen.forgotPassword': 'Passwort vergessen?',
  'loginScreen.submitButtonTitle': 'Anmelden',
  'loginScreen.submitButtonSubtitle1': 'Noch kein Konto?',
  'loginScreen.submitButtonSubtitle2': 'Registrieren',
  'loginScreen.error':
    'E-Mail oder Passwort stimmt nicht. Prüfe deine Angaben und versuch es noch einmal.',
  'forgotPasswordScreen.title': 'Passwort vergessen?',
  'forgotPasswordScreen.subtitle':
    'Wir schicken dir per E-Mail einen Link, mit dem du dein Passwort zurücksetzen kannst.\n\nSchau auch im Spam-Ordner nach.',
  'forgotPasswordScreen.placeholder': 'E-Mail',
  'forgotPasswordScreen.buttonTitle': 'Link anfordern',
  'changePasswordScreen.title': 'Passwort ändern',
  'changePasswordScreen.subtitle':
    'Nimm mindestens 8 Zeichen und etwas, das schwer zu erraten ist.',
  'changePasswordScreen.labelCurrentPassword': 'Aktuelles Passwort',
  'changePasswordScreen.placeholder1': 'Aktuelles Passwort',
  'changePasswordScreen.labelNewPassword': 'Neues Passwort',
  'changePasswordScreen.placeholder2': 'Neues Passwort',
  'changePasswordScreen.labelConfirmNewPassword': 'Neues Passwort wiederholen',
  'changePasswordScreen.placeholder3': 'Neues Passwort wiederholen',
  'changePasswordScreen.buttonTitle': 'Passwort ändern',
  'landingScreen.title1': 'Willkommen bei %{appName}',
  'landingScreen.subtitle1': 'Bereit, Geld und CO₂ zu sparen?',
  'landingScreen.subtitle1HideGreen': 'Bereit, Geld zu sparen?',
  'landingScreen.buttonTitle1': 'Jetzt einrichten',
  'landingScreen.buttonTitle2': 'Anmelden',
  'landingScreen.title2': 'Einstellen und vergessen',
  'landingScreen.subtitle2':
    'Sag uns, wann dein E-Auto geladen sein soll. Wir sprechen mit deinem Auto oder deiner Wallbox und kümmern uns um den Rest.',
  'landingScreen.title3': 'Spar Geld und CO₂',
  'landingScreen.title3HideGreen': 'Spar Geld',
  'landingScreen.subtitle3':
    'Sparen ist einfach: Wir laden dein Auto dann, wenn es für deine Stromrechnung, die Umwelt und das Netz am besten ist.',
  'landingScreen.subtitle3HideGreen':
    'Sparen ist einfach: Wir laden dein Auto dann, wenn es für deine Stromrechnung und das Netz am besten ist.',
  'landingScreen.title4': 'Alles im Blick',
  'landingScreen.subtitle4':
    'Sieh in der App, was das Laden kostet, wie viel CO₂ entsteht und wie viel Strom dein Auto braucht – zu Hause und unterwegs.',
  'landingScreen.subtitle4HideGreen':
    'Sieh in der App, was das Laden kostet und wie viel Strom dein Auto braucht – zu Hause und unterwegs.',
  'landingScreen.title5': 'Startklar, wenn du es bist',
  'landingScreen.subtitle5':
    'Dein Auto soll sofort laden? Tipp auf Boost und übergeh den smarten Ladeplan, wann immer du willst.',
  'landingScreen.buttonFooterText': 'Die App ausprobieren kannst du',
  'landingScreen.buttonTitle3': 'hier',
  'offlineScreen.noInternet': 'Oje!\n\nKeine Internetverbindung',
  'offlineScreen.goOnline': 'Geh online und versuch es noch einmal.',
  'offlineScreen.tryAgain': 'Noch einmal versuchen',
  'offlineScreen.support': 'Wenn das Problem bleibt, schreib uns an',
  'connectionError.title': 'Keine Verbindung',
  'connectionError.subtitle': 'Prüfe deine Verbindung und versuch es noch einmal.',
  'connectionError.buttonTitle1': 'Noch einmal versuchen',
  'connectionError.buttonTitle2': 'Support kontaktieren',
  'errorScreen.title': 'Hoppla, da ist etwas schiefgelaufen',
  'errorScreen.description':
    'Diese Seite lässt sich nicht laden. Unser Team hat einen Fehlerbericht bekommen. Bitte beende die App ganz und öffne sie noch einmal. ',
  'errorScreen.reload': 'App neu laden',
  'errorMessage.noAccount':
    'Zu dieser E-Mail-Adresse gibt es kein Konto. Prüfe sie und versuch es noch einmal.',
  'errorMessage.wrongPassword': 'E-Mail oder Passwort ist falsch. Bitte versuch es noch einmal.',
  'errorMessage.notSecurePassword':
    'Dieses Passwort ist nicht sicher genug. Bitte wähle ein anderes.',
  'errorMessage.checkDetailsTryAgain': 'Prüfe deine Angaben und versuch es noch einmal.',
  'errorMessage.triedLogIn':
    'Beim Anmelden ist etwas schiefgelaufen. Versuch es noch einmal oder schreib an %{supportEmail}',
  'errorMessage.wrongCredentials':
    'E-Mail und Passwort passen nicht zusammen. Prüfe deine Angaben und versuch es noch einmal.',
  'errorMessage.creatingCar':
    'Wir konnten dein Auto nicht hinzufügen. Bitte versuch es noch einmal.',
  'errorMessage.gettingCarMakes': 'Wir konnten die Automarken nicht laden.',
  'errorMessage.gettingCarModels': 'Wir konnten die Automodelle nicht laden.',
  'errorMessage.gettingChargerMake': 'Wir konnten die Daten deiner Wallbox nicht abrufen',
  'errorMessage.gettingData': 'Fehler beim Abrufen der Daten',
  'errorMessage.loadData': 'Die Daten lassen sich nicht laden',
  'errorMessage.updateTariff':
    'Wir konnten deine Tarifangaben nicht speichern. Bitte versuch es noch einmal.',
  'errorMessage.getCars': 'Die Autos lassen sich nicht laden.',
  'errorMessage.getVehicleDetails': 'Wir konnten die Angaben zu deinem Auto nicht laden.',
  'errorMessage.tryAgain': 'Da ist etwas schiefgelaufen. Bitte versuch es noch einmal',
  'errorMessage.getChargeSettings': 'Wir konnten deine Ladeeinstellungen nicht laden.',
  'errorMessage.updateChargeSettings': 'Wir konnten deine Ladeeinstellungen nicht speichern.',
  'errorMessage.tryAgainLater': 'Da ist etwas schiefgelaufen. Bitte versuch es später noch einmal',
  'errorMessage.setRequiredTime': 'Wir konnten deine Abfahrtszeit nicht speichern.',
  'errorMessage.getRequiredTime': 'Wir konnten deine Abfahrtszeit nicht laden.',
  'errorMessage.processRequest': 'Deine Anfrage ließ sich nicht bearbeiten',
  'errorMessage.wentWrong': 'Da ist etwas schiefgelaufen. Bitte versuch es noch einmal.',
  'errorMessage.noData': 'Es gibt noch keine Daten.',
  'errorMessage.carOffline': 'Dein Auto ist offline.',
  'errorMessage.noCarData': 'Kein Auto gefunden. Füg eines in den Einstellungen hinzu',
  'errorMessage.noCarDataUser':
    'Die Angaben zu deinem Auto lassen sich nicht laden. Versuch es später noch einmal oder schreib an %{email}, wenn das Problem bleibt.',
  'errorMessage.getRequest':
    'Die angefragten Daten lassen sich nicht laden. Versuch es später noch einmal oder schreib an %{email}, wenn das Problem bleibt.',
  'errorMessage.outcomeUnknown':
    'Wir wissen noch nicht, ob das geklappt hat. Versuch es noch einmal: Wir sehen zuerst nach.',
  'errorMessage.network':
    'Es gibt ein Netzwerkproblem. Prüfe deine Internetverbindung und versuch es noch einmal, oder schreib an %{email}, wenn das Problem bleibt.',
  'errorMessage.gettingHistoryData': 'Der Ladeverlauf lässt sich nicht laden.',
  'errorMessage.teslaCredentials': 'Deine Tesla-E-Mail oder dein Tesla-Passwort ist falsch.',
  'errorMessage.generalSupport':
    'Da ist etwas schiefgelaufen. Tipp hier, um den Support zu erreichen, oder schreib an %{email}.\nFehler-ID: %{transactionId}',
  'errorMessage.errorShouldEmailSupport':
    'Da ist etwas schiefgelaufen. Schreib an %{email}.\nFehler-ID: %{transactionId}',
  'errorMessage.generic':
    'Leider ist etwas schiefgelaufen. Versuch es noch einmal oder schreib an %{email}, wenn das Problem bleibt.',
  'errorMessage.duplicateAccount':
    'Zu dieser E-Mail-Adresse gibt es schon ein Konto. Melde dich stattdessen an.',
  'errorMessage.commonPassword': 'Dieses Passwort ist zu verbreitet.',
  'errorMessage.numericPassword': 'Dieses Passwort besteht nur aus Ziffern.',
  'errorMessage.similarPassword': 'Das Passwort ist dem Benutzernamen zu ähnlich.',
  'errorMessage.checkLocation': 'Prüfe deinen Standort und versuch es noch einmal.',
  'errorMessage.searchLocationError':
    'Die Suche nach diesem Ort hat nicht geklappt. Bitte versuch es noch einmal.',
  'errorMessage.updateChargingSettings': 'Die Ladeeinstellungen ließen sich nicht speichern',
  'errorMessage.resetChargeOffPeak':
    'Wir konnten „Nur günstig laden“ nicht zurücksetzen. Ändere es selbst in den Ladeeinstellungen',
  'errorMessage.errorGettingChargeLocations':
    'Die Ladeorte lassen sich nicht laden. Bitte versuch es später noch einmal',
  'errorMessage.errorUpdatingLocation':
    'Dein Zuhause ließ sich nicht speichern. Bitte versuch es später noch einmal.',
  'errorMessage.locationNotSelected': 'Wähle einen Ort.',
  'errorMessage.smartChargingNotAvailable': 'Für dieses Auto gibt es kein smartes Laden.',
  'errorMessage.rewardClaimError':
    'Wir konnten deine Prämie nicht einlösen. Bitte versuch es noch einmal.',
  'errorMessage.balanceFetchError': 'Wir konnten dein Guthaben nicht laden.',
  'errorMessage.secondaryEmailError':
    'Deine E-Mail-Adresse ließ sich nicht ändern. Bitte versuch es später noch einmal.',
  'errorMessage.evseLookupError':
    'Die Angaben zur Wallbox lassen sich nicht abrufen. Bitte versuch es später noch einmal',
  'errorMessage.smartcarCarCreationError':
    'Wir konnten dein Auto nicht verbinden. Bitte versuch es noch einmal.',
  'errorMessage.getVehicleAuthUrlError':
    'Beim Einrichten deines Autos ist etwas schiefgelaufen. Versuch es später noch einmal',
  'errorMessage.setVehicleAuthRedirectUrlError':
    'Beim Einrichten deines Autos ist etwas schiefgelaufen. Versuch es später noch einmal',
  'errorMessage.utilityApiError': 'Keine Verbindung zur Utility API',
  'errorMessage.utilityApiRateError':
    'Wir haben deinen Tarif nicht gefunden. Bitte wähle ihn selbst.',
  'errorMessage.tariffInfoError':
    'Wir konnten deinen Tarif nicht übermitteln. Bitte versuch es noch einmal.',
  'errorMessage.tariffInfoMissingEmail':
    'Wir haben deine E-Mail-Adresse nicht gefunden. Bitte melde dich neu an.',
  'errorMessage.inviteUsedError': 'Dieser Code wurde schon verwendet',
  'errorMessage.invalidInviteCode': 'Diesen Code gibt es nicht',
  'privacyConsentScreen.helpButton': 'Hilfe',
  'privacyConsentScreen.slideTitle1': 'Wir brauchen deine Einwilligung',
  'privacyConsentScreen.slideSubtitle1':
    'Für Prämien brauchen wir deine Erlaubnis, Daten über das Laden mit dem Netzbetreiber in deiner Gegend zu teilen',
  'privacyConsentScreen.slideTitle2': 'Verdiene Prämien beim Laden',
  'privacyConsentScreen.slideSubtitle2':
    'Unsere Energiepartner bezahlen die Prämien, weil unsere Nutzer helfen, die Nachfrage im Netz auszugleichen.',
  'privacyConsentScreen.slideTitle3': 'Du hilfst, das Netz im Gleichgewicht zu halten …',
  'privacyConsentScreen.slideSubtitle3':
    'Wenn dein Ladeplan Spielraum hat, wählen wir automatisch die besten Zeiten für das Netz.',
  'privacyConsentScreen.slideTitle4': '… und schützt das Klima!',
  'privacyConsentScreen.slideSubtitle4':
    'Ein besser gesteuertes Netz kann mehr erneuerbare Energie aufnehmen und braucht weniger fossile Brennstoffe.',
  'privacyConsentScreen.allowButton': 'Erlauben',
  'privacyConsentScreen.denyButton': 'Ablehnen',
  'privacyConsentScreen.note':
    '<p>Wenn du auf „Erlauben“ tippst, bestätigst du, dass die Angaben oben stimmen, und teilst sie nach der <a href="#">Datenschutzerklärung</a> von %{appName}, damit wir dem Netz helfen können.</p>',
  'privacyConsentScreen.dataSectionTitle': 'Das teilen wir',
  'privacyConsentScreen.name': 'Name',
  'privacyConsentScreen.address': 'Adresse',
  'privacyConsentScreen.addressPlaceholder': 'Adresse hinzufügen',
  'privacyConsentScreen.postalCodeInvalid': 'Diese Postleitzahl ist ungültig',
  'privacyConsentScreen.meterAlreadyExistsError': 'Einen Zähler mit diesen Angaben gibt es schon',
  'closeAccount.titleInfo': 'Konto schließen',
  'closeAccount.titleInProgress': 'Dein Konto wird geschlossen',
  'closeAccount.headlineInProgress': 'Danke, dass du mit uns geladen hast!',
  'closeAccount.bodyInfo': 'Wir löschen alle Daten deines Kontos. Das kannst du dann nicht mehr:',
  'closeAccount.bullet1': 'Smart laden',
  'closeAccount.bullet2': 'Deinen Ladeverlauf ansehen',
  'closeAccount.bullet3': 'Prämien und Angebote nutzen',
  'closeAccount.bodyInProgress':
    '<p>Dein Konto und alle Daten dazu werden innerhalb von <span>7 Tagen</span> gelöscht.<br/><br/>Bis dahin kannst du weiter smart laden und deine Ladedaten ansehen.</p>',
  'closeAccount.hint':
    '<p>Wir löschen deine Angaben nach den Regeln des Datenschutzes. Mehr dazu steht in unserer <span>Datenschutzerklärung</span>.</p>',
  'closeAccount.buttonTitleRequest': 'Konto schließen',
  'closeAccount.buttonTitleCancel': 'Schließung abbrechen',
  'closeAccount.bullet4': 'Mit smartem Laden CO₂ sparen',
  'attPermissionModal.title': 'Mach die App persönlicher',
  'attPermissionModal.body':
    'Wir möchten besser werden und dafür verstehen, wie du auf %{appName} gestoßen bist. Wir nutzen diese Daten für nichts anderes.',
  'attPermissionModal.buttonYes': 'Erlauben',
  'attPermissionModal.buttonNo': 'Nein, danke',
  'codePushDialog.mandatoryContinueButtonLabel': 'Weiter',
  'codePushDialog.mandatoryUpdateMessage': 'Es gibt ein Update, das installiert werden muss.',
  'codePushDialog.optionalIgnoreButtonLabel': 'Ignorieren',
  'codePushDialog.optionalInstallButtonLabel': 'Installieren',
  'codePushDialog.optionalUpdateMessage': 'Es gibt ein Update. Möchtest du es installieren?',
  'codePushDialog.title': 'Update verfügbar',
  'codePushDialog.downloadProgressTitle': 'Update wird geladen',
  'navBar.lastUpdated': 'Aktualisiert',
  'navBar.updating': 'Wird aktualisiert …',
  'navBar.fetchingData': 'Neue Daten kommen',
  'navBar.exitDemo': 'Demo beenden',
  'emailClientError.title': 'Deine E-Mail-App lässt sich nicht öffnen.',
  'emailClientError.message': 'Schreib an „%{email}“',
  'emailClientError.copy': 'E-Mail-Adresse kopieren',
  'emailClientError.dismiss': 'Schließen',
  'accountNotFoundScreen.buttonSupport': 'Support kontaktieren',
  'accountNotFoundScreen.buttonTryAgain': 'Noch einmal versuchen',
  'accountNotFoundScreen.description': 'Prüfe deine Kundennummer oder frag unser Support-Team.',
  'accountNotFoundScreen.descriptionWithoutNumber':
    'Zu deiner E-Mail-Adresse gibt es noch kein Kundenkonto. Unser Support-Team hilft dir.',
  'accountNotFoundScreen.emailBody': '\n\n-------\nKundennummer: %{account}',
  'accountNotFoundScreen.emailSubject': 'Mein Versorgerkonto wurde nicht gefunden',
  'accountNotFoundScreen.title': 'Nicht gefunden: dein Konto %{account}',
  'accountNumberScreen.description': 'Du findest sie auf deiner Stromrechnung.',
  'accountNumberScreen.invalidAccountNumber': 'Eine Kundennummer hat mindestens 10 Zeichen',
  'accountNumberScreen.placeholder': 'Kundennummer',
  'accountNumberScreen.title': 'Wie lautet deine Kundennummer?',
  'accountSuccessScreen.button': 'Weiter',
  'accountSuccessScreen.description': 'Dein Versorgerkonto ist verbunden.',
  'accountSuccessScreen.descriptionAccountMatched':
    'Deine E-Mail-Adresse passt zu deinem Versorgerkonto.',
  'accountSuccessScreen.title': 'Alles bereit',
};
