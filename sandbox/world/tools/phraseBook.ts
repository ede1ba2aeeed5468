/** Each phrase with its translation into French, German, Italian, Thai, Arabic and Hindi. */
const phrases: Readonly<Record<string, readonly (readonly string[])[]>> = {
  Greetings: [
    ['Good morning', 'Bonjour', 'Guten Morgen', 'Buongiorno', 'สวัสดีตอนเช้า', 'صباح الخير', 'सुप्रभात'],
    ['Good evening', 'Bonsoir', 'Guten Abend', 'Buonasera', 'สวัสดีตอนเย็น', 'مساء الخير', 'शुभ संध्या'],
    [
      'Thank you very much',
      'Merci beaucoup',
      'Vielen Dank',
      'Grazie mille',
      'ขอบคุณมาก',
      'شكرا جزيلا',
      'बहुत धन्यवाद',
    ],
    ['Excuse me', 'Excusez-moi', 'Entschuldigung', 'Mi scusi', 'ขอโทษครับ', 'عفوا', 'माफ़ कीजिए'],
    [
      'Do you speak English?',
      'Parlez-vous anglais ?',
      'Sprechen Sie Englisch?',
      'Parla inglese?',
      'คุณพูดภาษาอังกฤษได้ไหม',
      'هل تتكلم الإنجليزية؟',
      'क्या आप अंग्रेज़ी बोलते हैं?',
    ],
  ],
  'At the table': [
    [
      'A table for two, please',
      'Une table pour deux, s’il vous plaît',
      'Einen Tisch für zwei, bitte',
      'Un tavolo per due, per favore',
      'ขอโต๊ะสำหรับสองคน',
      'طاولة لشخصين من فضلك',
      'दो लोगों के लिए टेबल, कृपया',
    ],
    [
      'I am a vegetarian',
      'Je suis végétarien',
      'Ich bin Vegetarier',
      'Sono vegetariano',
      'ฉันเป็นมังสวิรัติ',
      'أنا نباتي',
      'मैं शाकाहारी हूँ',
    ],
    [
      'Not spicy, please',
      'Pas épicé, s’il vous plaît',
      'Nicht scharf, bitte',
      'Non piccante, per favore',
      'ไม่เผ็ด',
      'غير حار من فضلك',
      'तीखा नहीं, कृपया',
    ],
    [
      'The bill, please',
      'L’addition, s’il vous plaît',
      'Die Rechnung, bitte',
      'Il conto, per favore',
      'เก็บเงินด้วย',
      'الحساب من فضلك',
      'बिल दीजिए, कृपया',
    ],
  ],
  'On the way': [
    [
      'Where is the station?',
      'Où est la gare ?',
      'Wo ist der Bahnhof?',
      'Dov’è la stazione?',
      'สถานีอยู่ที่ไหน',
      'أين المحطة؟',
      'स्टेशन कहाँ है?',
    ],
    [
      'Two tickets, please',
      'Deux billets, s’il vous plaît',
      'Zwei Fahrkarten, bitte',
      'Due biglietti, per favore',
      'ขอตั๋วสองใบ',
      'تذكرتان من فضلك',
      'दो टिकट, कृपया',
    ],
    [
      'Please take me to this address',
      'Conduisez-moi à cette adresse, s’il vous plaît',
      'Bitte bringen Sie mich zu dieser Adresse',
      'Mi porti a questo indirizzo, per favore',
      'ช่วยพาไปที่อยู่นี้',
      'خذني إلى هذا العنوان من فضلك',
      'कृपया मुझे इस पते पर ले चलिए',
    ],
    [
      'How much is it?',
      'Combien ça coûte ?',
      'Wie viel kostet das?',
      'Quanto costa?',
      'ราคาเท่าไร',
      'كم السعر؟',
      'यह कितने का है?',
    ],
  ],
  Help: [
    [
      'I need a doctor',
      'J’ai besoin d’un médecin',
      'Ich brauche einen Arzt',
      'Ho bisogno di un medico',
      'ฉันต้องการหมอ',
      'أحتاج إلى طبيب',
      'मुझे डॉक्टर चाहिए',
    ],
    [
      'Where is the pharmacy?',
      'Où est la pharmacie ?',
      'Wo ist die Apotheke?',
      'Dov’è la farmacia?',
      'ร้านขายยาอยู่ที่ไหน',
      'أين الصيدلية؟',
      'दवा की दुकान कहाँ है?',
    ],
    [
      'I have lost my passport',
      'J’ai perdu mon passeport',
      'Ich habe meinen Pass verloren',
      'Ho perso il passaporto',
      'ฉันทำหนังสือเดินทางหาย',
      'لقد فقدت جواز سفري',
      'मेरा पासपोर्ट खो गया है',
    ],
    [
      'Call the police, please',
      'Appelez la police, s’il vous plaît',
      'Rufen Sie bitte die Polizei',
      'Chiami la polizia, per favore',
      'ช่วยเรียกตำรวจ',
      'اتصل بالشرطة من فضلك',
      'कृपया पुलिस को बुलाइए',
    ],
  ],
};

/**
 * The order must match the order of the words in each row above, because a language's position
 * here is used as the index into the row. English comes first and is also the text that phrases
 * are looked up by. A new language needs its code at the end of this list and one more translation
 * at the end of every row.
 */
const columns = ['en', 'fr', 'de', 'it', 'th', 'ar', 'hi'];

/** The phrases in English, by category. */
export const phraseBook = Object.fromEntries(
  Object.entries(phrases).map(([category, rows]) => [category, rows.map(([phrase = '']) => phrase)]),
);

/** Only phrases of the book are known. */
export function translate(text: string, language: string) {
  // The rows of all categories are joined into one list, and the first match wins. Capitals and
  // spaces around the text don't matter, but everything else does: " the bill, PLEASE " is found,
  // while "Where is the station" without its question mark is not. Only the English column is
  // compared, so a French phrase can't be translated back.
  const row = Object.values(phrases)
    .flat()
    .find(([phrase]) => phrase?.toLowerCase() === text.trim().toLowerCase());
  // For "The bill, please" and "de" the index is 2, which gives "Die Rechnung, bitte"; "en" gives
  // the phrase as the book spells it. A language that isn't in the columns has the index -1, where
  // a row holds nothing, so it ends in the same sentence as an unknown phrase. Callers always get
  // a string and never an exception for these cases, and have to compare the text if they want to
  // tell a translation from the notice.
  return row?.[columns.indexOf(language)] ?? 'Only the phrases in the list can be translated.';
}
