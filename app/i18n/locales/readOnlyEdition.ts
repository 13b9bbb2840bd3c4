/*
 * Supplies, by locale, the English and Dutch wording that describes charging as something the app
 * follows and prices rather than plans. The English set starts from withoutSteering, which already
 * covers the charger, address and tariff setup, and adds the remaining keys on top. Its exact keys
 * then dictate which ones the Dutch set has to translate, so the English object must come first
 * and keep its narrow type. Both sets are finally published in one object indexed by locale name.
 * Nothing is computed at lookup time: the sets are plain objects built once, when the module
 * loads.
 */
import type { Texts } from './en/table';
import { withoutSteering } from './withoutSteering';

/**
 * Ties the keys to the English table, so a misspelt or removed key fails to compile, while the
 * value may be any string. The English set is checked with "satisfies" and not annotated with this
 * type, because that keeps its exact keys. With an annotation, keyof typeof en would name all the
 * keys of Texts, and the Dutch Record below would demand a translation for each of them. Keys that
 * arrive through a spread escape the check for unknown properties, which is why withoutSteering
 * carries the same check itself.
 */
type OwnTexts = { [Key in keyof Texts]?: string };

// What an edition says that only reads: it promises nothing that steers the charging. The other
// languages have the usual texts, since such an edition has Dutch users alone.
const en = {
  ...withoutSteering,
  'addressCapture.addressCaptureModal.description1':
    'A charge counts as one at home when your vehicle is within 250 metres of your home address.',
  'addressCaptureSuccess.body': 'Whatever you charge at this address counts as charged at home.',
  'additionalInfoScreen.info1':
    'Total energy used to charge your car, shown in kilowatt hours (kWh). \n\nEnergy usage is calculated using: \n• Your car’s battery charge level or the meter in your charger. \n• How long you charged for.',
  'additionalInfoScreen.info3':
    'An estimate of how much money you saved, compared with charging at the usual price.',
  'carApiInfoScreen.itemTitle1': 'Works with any home charger',
  'carApiInfoScreen.modalText':
    'Connect your %{carMake} account to follow your charging away from home, too.',
  'carApiInfoScreen.subtitle': 'Log in with your %{carMake} credentials to follow your charging',
  'carSettings.unlinkCarModal.text2': 'No longer see your charging unless a charger is connected',
  'chargeSessionSummary.rewardPointsModal.body':
    'Earn 1 point for every charge of at least 7 kWh.\n\nWe fund this by partnering with electricity suppliers and hardware manufacturers.',
  'chargeSessionSummary.rewardPointsModal.title': 'Get rewarded for charging',
  'closeAccount.bodyInProgress':
    '<p>Your account and all associated data will be deleted within <span>7 days</span>.<br/><br/>Until then, you can still view your charging data.</p>',
  'confirmLocationScreen.modalText':
    'A charge counts as one at home when your vehicle is within 250 metres of your home address.',
  'energySetupScreen.description': 'We use your energy tariff to calculate what charging costs.',
  'energySetupScreen.title': 'Tell us your energy tariff',
  'landingScreen.subtitle1': 'Ready to see what charging your car costs?',
  'locationSetup.subtitle': 'Your home address tells us when you charge at home.',
  'onboardingWelcome.body': 'To follow your charging, add details about your',
  'privacyConsentScreen.slideSubtitle2':
    'Our energy partners pay for the rewards, because your charging data helps them to plan the grid.',
  'privacyConsentScreen.slideSubtitle3':
    'Your data shows the grid operator when and where cars charge. You decide when yours does.',
  'privacyConsentScreen.slideTitle3': 'You’ll help plan the grid…',
  'rewardsScreen.infoModalText':
    'Earn 1 point for every charge over 7 kWh. Track your charges on your dashboard.',
  'rewardsScreen.infoModalTitle': 'Get rewards for charging',
  'statsScreen.modalText':
    'Track how much energy you use, what it costs and how much carbon it causes. ',
  'tariffDetails.caption':
    'We use your tariff to calculate what charging costs. Costs are estimates.',
  'tariffDetails.intelligentRateDescription':
    'Your supplier decides when your car charges. We track what you use.',
  'tariffNotSupported.note': 'The real cost depends on your supplier.',
  'tariffSuccessScreen.note':
    'Your tariff tells us what charging costs. You can change it at any time.',
  'teslaKeyPairModal.body': 'We can’t check your battery level until you pair.',
  'vehicleLoginInfoScreen.info2':
    '<p>Allowing these permissions <span>enables us to follow your charging.</span> Sharing your vehicle location tells us whether you charge at home.<br/><br/><span>We do not store your vehicle login information on our servers.</span><br/><br/>When you log in, your vehicle manufacturer provides us with an access and refresh token. It is encrypted and stored securely. You can revoke %{appName}’s access by changing your vehicle’s account password.<br/><br/><span>This is a standard process called OAuth.</span><br/><br/>For more information about your data, read our Privacy Policy. Our support team is also available to answer any questions you might have.</p>',
  'vehicleLoginInfoScreen.info2SecureCredentialService':
    '<p>Allowing these permissions <span>enables us to follow your charging.</span> Sharing your vehicle location tells us whether you charge at home.<br/><br/>When you connect your vehicle manufacturer account, we encrypt your details and keep them in a secure key management service. They are only used for the connection between our service and your vehicle.<br/><br/>For more information about your data, read our Privacy Policy.</p>',
} satisfies OwnTexts;

/**
 * Must hold exactly the keys of the English set, including those it takes from withoutSteering:
 * 'addressCapture.mapNote' is not written out in the English object above, yet leaving it out here
 * fails to compile. The order of keys is free. The compiler sees plain strings, so it can't tell
 * whether the contents agree. Keep placeholders such as %{carMake} and %{appName} letter for
 * letter, even when joined to a word as in "%{carMake}-account", along with the tags and line
 * breaks. Figures such as 250 metres, 7 days and 7 kWh are repeated by hand and have to change in
 * both languages together.
 */
const nl: Record<keyof typeof en, string> = {
  'addressCapture.addressCaptureModal.description1':
    'Je laadt thuis als je auto binnen 250 meter van je huis staat.',
  'addressCapture.mapNote': 'Zet de speld precies op de plek van je laadpaal thuis.',
  'addressCaptureSuccess.body': 'Wat je op dit adres laadt, telt als thuis geladen.',
  'additionalInfoScreen.info1':
    'Alle stroom waarmee je je auto hebt geladen, in kilowattuur (kWh). \n\nWe berekenen het verbruik met: \n• Het accuniveau van je auto of de meter in je laadpaal. \n• Hoe lang je hebt geladen.',
  'additionalInfoScreen.info3':
    'Een schatting van hoeveel geld je hebt bespaard, vergeleken met laden tegen de gewone prijs.',
  'carApiInfoScreen.itemTitle1': 'Werkt met elke laadpaal thuis',
  'carApiInfoScreen.modalText':
    'Koppel je %{carMake}-account om ook je laadbeurten onderweg te volgen.',
  'carApiInfoScreen.subtitle': 'Log in met je %{carMake}-account om je laadbeurten te volgen',
  'carSettings.unlinkCarModal.text2':
    'Je ziet je laadbeurten niet meer, tenzij er een laadpaal gekoppeld is',
  'chargeNotFoundScreen.description':
    'We kunnen je laadbeurten alleen volgen als je laadpaal verbonden is. Controleer het signaal of de internetverbinding van je laadpaal, of neem contact op met ons supportteam.',
  'chargeNotFoundScreen.descriptionConnectedCar':
    'Geen zorgen: je auto-account is gekoppeld, dus we kunnen je laadbeurten toch volgen. Ons supportteam helpt je graag met het koppelen van je laadpaal.',
  'chargeNotFoundScreen.descriptionWallbox':
    'We kunnen je laadbeurten alleen volgen als je laadpaal verbonden is. Controleer het serienummer dat je hebt ingevuld en het signaal of de internetverbinding van je laadpaal.',
  'chargePointPermissions.description': 'Zo volg je je laadbeurten:',
  'chargePointPermissions.itemReturnInfo': 'Zoek daar je laadpaal en koppel hem',
  'chargeSessionSummary.rewardPointsModal.body':
    'Verdien 1 punt voor elke laadbeurt van minstens 7 kWh.\n\nDat kan dankzij onze samenwerking met energieleveranciers en fabrikanten.',
  'chargeSessionSummary.rewardPointsModal.title': 'Word beloond voor het laden',
  'chargingAddresses.chargerExplainer': 'Je auto laadt thuis als hij hier is aangesloten.',
  'chargingAddresses.chargerIsUnknown':
    'We weten nog niet waar je laadpaal staat. Met die locatie zien we wanneer je thuis laadt.',
  'closeAccount.bodyInProgress':
    '<p>We wissen je account en alle gegevens binnen <span>7 dagen</span>.<br/><br/>Tot die tijd kun je je laadgegevens nog bekijken.</p>',
  'confirmLocationScreen.mapNote': 'Zet de kaart precies op de plek van je huis.',
  'confirmLocationScreen.modalText':
    'Je laadt thuis als je auto binnen 250 meter van je huis staat.',
  'enelX.intro.description':
    'Met die ID maken we verbinding met je laadpaal en volgen we je laadbeurten.',
  'energySetupScreen.description': 'Met je energietarief berekenen we wat laden kost.',
  'energySetupScreen.title': 'Vertel ons je stroomtarief',
  'eVSEInfo.info1':
    'Orvane kan de laadbeurten van elke elektrische auto volgen met een geschikte laadpaal die met internet verbonden is.',
  'eVSEInfo.info2':
    'Rijd je Tesla? Koppel je Tesla-account en volg je laadbeurten met elke laadpaal thuis.',
  'findChargePoint.description':
    'Bedankt dat je %{appName} toegang geeft tot je ChargePoint-account. Zoek en koppel nu je laadpaal.',
  'howYouChargeAtHomeScreen.descriptionOptional':
    'We kunnen je laadbeurten ook volgen als je geen laadpaal koppelt.',
  'howYouChargeAtHomeScreen.descriptionRequired': 'Zo zien we wat je thuis laadt.',
  'landingScreen.subtitle1': 'Klaar om te zien wat het laden van je auto kost?',
  'locationSearchScreen.subtitle': 'Met je precieze adres weten we wanneer je thuis laadt.',
  'locationSetup.subtitle': 'Met je thuisadres weten we wanneer je thuis laadt.',
  'onboardingWelcome.body': 'Om je laadbeurten te volgen hebben we dit van je nodig',
  'privacyConsentScreen.slideSubtitle2':
    'Onze energiepartners betalen de beloningen, omdat ze met je laadgegevens het stroomnet beter kunnen plannen.',
  'privacyConsentScreen.slideSubtitle3':
    'Je gegevens laten de netbeheerder zien wanneer en waar auto’s laden. Wanneer jij laadt, bepaal je zelf.',
  'privacyConsentScreen.slideTitle3': 'Je helpt het net te plannen…',
  'rewardsScreen.infoModalText':
    'Verdien 1 punt voor elke laadbeurt van meer dan 7 kWh. Op je dashboard zie je je laadbeurten.',
  'rewardsScreen.infoModalTitle': 'Krijg beloningen voor het laden',
  'statsScreen.modalText':
    'Zie hoeveel stroom je gebruikt, wat die kost en hoeveel CO₂ erbij vrijkomt. ',
  'suggestedAddress.helpModal.body':
    'Met je thuisadres weten we of je thuis laadt of aan een openbare laadpaal.',
  'tariffDetails.caption':
    'Met je tarief berekenen we wat laden kost. De kosten zijn een schatting.',
  'tariffDetails.intelligentRateDescription':
    'Je leverancier bepaalt wanneer je auto laadt. Wij houden je verbruik bij.',
  'tariffNotSupported.note': 'De echte kosten hangen af van je leverancier.',
  'tariffNotSupported.subtitle':
    'Binnen 2 tot 3 werkdagen voegen we je energiegegevens toe. Tot die tijd zullen we:',
  'tariffNotSupported.subtitleEmailingBill':
    'Als we je rekening hebben, voegen we binnen 2 tot 3 werkdagen je energiegegevens toe. Tot die tijd zullen we:',
  'tariffSettings.setupSubtitle': 'Hiermee berekenen we wat laden kost.',
  'tariffSuccessScreen.note': 'Met je tarief weten we wat laden kost. Je kunt het altijd wijzigen.',
  'teslaKeyPairModal.body': 'Zolang je auto niet verbonden is, zien we het accuniveau niet.',
  'vehicleLoginInfoScreen.info2':
    '<p>Met deze rechten <span>kunnen we je laadbeurten volgen.</span> Als je de locatie van je auto deelt, weten we of je thuis laadt.<br/><br/><span>We bewaren de inloggegevens van je auto niet op onze servers.</span><br/><br/>Als je inlogt, geeft je automerk ons een toegangstoken en een vernieuwingstoken. Die bewaren we versleuteld en veilig. Wil je de toegang van %{appName} intrekken? Wijzig dan het wachtwoord van je auto-account.<br/><br/><span>Deze standaardmethode heet OAuth.</span><br/><br/>Meer over je gegevens lees je in ons privacybeleid. Ook ons supportteam beantwoordt graag je vragen.</p>',
  'vehicleLoginInfoScreen.info2SecureCredentialService':
    '<p>Met deze rechten <span>kunnen we je laadbeurten volgen.</span> Als je de locatie van je auto deelt, weten we of je thuis laadt.<br/><br/>Als je het account van je automerk koppelt, versleutelen we je gegevens en bewaren we ze in een beveiligde dienst voor sleutelbeheer. We gebruiken ze alleen voor de verbinding tussen onze dienst en je auto.<br/><br/>Meer over je gegevens lees je in ons privacybeleid.</p>',
};

/**
 * The keys are exact locale names, with no fallback from a region to its language: 'en-US' needs
 * its own entry and shares one object with 'en', so a change to either would show in both. Looking
 * up 'de' or 'en-GB' gives undefined, although the Record type doesn't say so. An entry may also
 * lack keys of the full table, so it has to be laid over one rather than used in its place. A new
 * language needs an entry here, and typing its set like the Dutch one makes the compiler ask for
 * the same keys.
 */
export const ownTexts: Record<string, OwnTexts> = { en, 'en-US': en, nl };
