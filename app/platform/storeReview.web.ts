/** No store knows a page. */
export async function requestStoreReview() {}
