/*
 * Puts file names through `appendFile` and React Native's own form conversion, and compares the
 * headers that result.
 */
import { appendFile } from './upload';

const convertRequestBody = require('react-native/Libraries/Network/convertRequestBody').default;
// The form of Node.js writes names as browsers do.
const PhoneForm = require('react-native/Libraries/Network/FormData').default;

// Only quotes, line breaks and slashes change; a percent sign stays, so `%20` in a name survives.
test.each([
  ['Año 1.pdf', 'Año 1.pdf'],
  ['00:02.aac', '00:02.aac'],
  ['50% y A%20B.pdf', '50% y A%20B.pdf'],
  ['El "río".pdf', 'El %22río%22.pdf'],
  ['a\r\nX-Otro: b.pdf', 'a%0D%0AX-Otro: b.pdf'],
  ['../1/2.pdf', '.._1_2.pdf'],
])('the file %j leaves a phone as %j', async (name, sent) => {
  const form = new PhoneForm();
  await appendFile(form, 'document', { uri: 'file:///1', name, type: 'application/pdf' });
  form.append('body', 'Hola');
  // Without a type `appendFile` fills one in; its second call wraps the prototype's `getParts`
  // afresh, not the first wrapper.
  await appendFile(form, 'other', { uri: 'file:///2', name });

  expect(convertRequestBody(form).formData).toMatchObject([
    {
      uri: 'file:///1',
      headers: {
        'content-disposition': `form-data; name="document"; filename="${sent}"`,
        'content-type': 'application/pdf',
      },
    },
    { string: 'Hola', headers: { 'content-disposition': 'form-data; name="body"' } },
    { headers: { 'content-disposition': `form-data; name="other"; filename="${sent}"` } },
  ]);
});
