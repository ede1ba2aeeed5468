/*
 * Feeds the HTML view with markup of growing difficulty, from formatted text and nested lists to
 * fragments and an empty string.
 */
import type { Samples } from '#/catalogue/stories';
import { HtmlView } from '#/ui/common/html/HtmlView';
import { Column } from '#/ui/primitives/Column';

/**
 * Covers line breaks inside a sentence, an ordered list nested in an unordered one, and entities:
 * &#8377; is the rupee sign and &nbsp; keeps the amount and "per" together.
 */
const visa = `<div>You need a <b>visa</b> before
you leave. <a href="https://www.quilmora.example/visa">Read more</a></div>
<p>Take with you:</p>
<ul>
  <li>Your <i>passport</i>, valid for six months after the journey and with two empty pages</li>
  <li>Two photographs<ol><li>3.5 cm wide</li><li>4.5 cm high</li></ol></li>
</ul>
<p>Fees &amp; taxes: &#8377;5,000&nbsp;per person.<br>They are not refunded.</p>`;

/**
 * Besides a picture and a table it holds a script, an onclick and a javascript: link. An alert
 * saying "no" would show that one of them had run.
 */
const article = `<h2>Where to eat</h2><p>Along the beach.</p>
<img src="http://localhost:4100/images/misc/bali-beach.jpg" alt="A beach" width="300" height="120">
<hr><table><tr><th>Dish</th><th>Price</th></tr><tr><td>Nasi goreng</td><td>&#8377;250</td></tr></table>
<script>alert('no')</script><p onclick="alert('no')"><a href="javascript:alert('no')">Not a link to follow</a></p>`;

export const htmlViewSamples: Samples = {
  'Visa information': () => <HtmlView html={visa} containerStyle={{ margin: 16 }} />,
  'Headings, picture, table': () => <HtmlView html={article} containerStyle={{ margin: 16 }} />,
  'Items without a list, no markup, nothing': () => (
    <Column margin={16}>
      <HtmlView html="<li>Breakfast</li><li>Airport transfer</li>" />
      <HtmlView html="Check in from 2 pm" />
      <HtmlView html="" />
    </Column>
  ),
};
