/**
 * The script of the payment page. It fills the page's form with the fields of a started payment and posts it to
 * their `url`. A record or list becomes one input per key, named "field[key]".
 */
export function buildPaymentFormScript(fields: object): string {
  // Escaped, because a "</script>" in a value would end the script.
  const literal = JSON.stringify(fields).replace(/</g, '\\u003c');
  return `
    setTimeout(function () {
      try {
        localStorage.setItem('mobileAppDetails', true);
      } catch (error) {
        console.log('unable to set localStorage');
      }

      var fields = ${literal};
      var form = document.getElementById('ostrel-paymentForm');
      if (!form || !fields.url) return;

      // An input named "submit" or "action" would hide the form's own member of that name.
      var submit = form.submit.bind(form);
      var append = form.appendChild.bind(form);
      form.action = fields.url;
      delete fields.url;

      function addInput(name, value) {
        if (value === null) return;
        var input = document.createElement('input');
        input.type = 'hidden';
        input.name = name;
        input.value = value;
        append(input);
      }

      Object.keys(fields).forEach(function (name) {
        var value = fields[name];
        if (value === null || typeof value !== 'object') return addInput(name, value);
        Object.keys(value).forEach(function (key) {
          addInput(name + '[' + key + ']', value[key]);
        });
      });
      submit();
    }, 1);
  `;
}
