/** A form's body, or a query. What is undefined is left out, and null is sent as an empty value. */
export function formOf(fields: Record<string, string | number | null | undefined>) {
  const form = new URLSearchParams();
  for (const [name, value] of Object.entries(fields)) {
    if (value !== undefined) form.append(name, String(value ?? ''));
  }
  return form.toString().replaceAll('+', '%20');
}
