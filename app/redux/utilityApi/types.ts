/** What a utility has told of its customer. */
export type UtilityApiTariff = { price_plan_name: string; supplier: string };
