const HIDDEN = '[hidden]';

const SECRET_WORDS =
  /\b(token|jwt|authorization|password|otp|phone|mobile numbers?|mob num|whatsapp|contact numbers?|email|passport|pan|pancard|ifsc|acc (number|name)|account (number|name)|bank)\b/;

/** "mobileNumber", "mob_num" and "PAN-card" become "mobile number", "mob num" and "pan card". */
function wordsOf(name: string): string {
  return name
    .replace(/([a-z0-9])([A-Z])/g, '$1 $2')
    .replace(/[^A-Za-z0-9]+/g, ' ')
    .toLowerCase();
}

/**
 * A copy for logs and measurements: what identifies a traveller or opens an account reads "[hidden]" at any
 * depth, and addresses lose their queries.
 */
export function hideSecrets(value: unknown): unknown {
  if (typeof value === 'string') return hideSecretsInText(value);
  if (Array.isArray(value)) return value.map(hideSecrets);
  if (value === null || typeof value !== 'object') return value;
  if (value instanceof Error) return hideSecretsInText(`${value.name}: ${value.message}`);
  return Object.fromEntries(
    Object.entries(value).map(([name, member]) => [name, hideSecretOf(name, member)]),
  );
}

function hideSecretOf(name: string, value: unknown): unknown {
  return SECRET_WORDS.test(wordsOf(name)) ? HIDDEN : hideSecrets(value);
}

export function hideSecretsInText(text: string): string {
  return text
    .replace(/\?[^\s"<>=]*=[^\s"<>]*/g, '')
    .replace(/\b(tel|sms|mailto|whatsapp):[^\n"<>]+/g, `$1:${HIDDEN}`)
    .replace(/\bforecast\/[^/\s"']+/g, `forecast/${HIDDEN}`);
}
