import type { Texts } from './en/table';

/** What is said of the home, its charger and its tariff where the app steers no charging. */
export const withoutSteering = {
  'chargeNotFoundScreen.description':
    'We can only follow your charging when your charger is connected. Double-check your charger’s signal or internet connection or contact our support team.',
  'chargeNotFoundScreen.descriptionConnectedCar':
    'Don’t worry, we can still follow your charging because you connected your vehicle account. Our support team can help you connect your charger.',
  'chargeNotFoundScreen.descriptionWallbox':
    'We can only follow your charging when your charger is connected. Check the serial number you entered and double-check your charger’s signal or internet connection.',
  'chargePointPermissions.description': 'To follow your charging, you need to',
  'chargePointPermissions.itemReturnInfo': 'Next, find your charger and connect it',
  'enelX.intro.description':
    'We’ll use your charger’s ID to connect to your charger and follow your charging.',
  'eVSEInfo.info1':
    'Orvane can follow the charging of any electric vehicle with a compatible internet-connected charger.',
  'eVSEInfo.info2':
    'Tesla driver? Follow your charging with any home charger by connecting your Tesla account.',
  'findChargePoint.description':
    'Thank you for giving %{appName} access to your ChargePoint account. Now find and connect your charger.',
  'howYouChargeAtHomeScreen.descriptionOptional': 'We can follow your charging without it.',
  'howYouChargeAtHomeScreen.descriptionRequired': 'It tells us what you charge at home.',
  'tariffNotSupported.subtitle':
    'We will add your energy details within 2-3 business days. Until then, we will:',
  'tariffNotSupported.subtitleEmailingBill':
    'Once we receive your bill, we will add your energy details within 2-3 business days. Until then, we will:',
  'tariffSettings.setupSubtitle': 'We use this to calculate what charging costs.',
  'addressCapture.mapNote': 'Move the pin to the exact location of your home charger.',
  'chargingAddresses.chargerExplainer': 'Your vehicle charges at home when it is plugged in here.',
  'chargingAddresses.chargerIsUnknown':
    'We don’t know yet where your charger is. Its location tells us when you charge at home.',
  'confirmLocationScreen.mapNote': 'Move the map to your home’s exact location.',
  'locationSearchScreen.subtitle':
    'Enter your exact home address, so that we know when you charge at home.',
  'suggestedAddress.helpModal.body':
    'Your home address tells us whether you charge at home or at a public charger.',
} satisfies { [Key in keyof Texts]?: string };
