import { TextInput } from 'react-native';
import { HtmlView, textOf, type HtmlElement } from '@talkvane/components';
import { Sample } from '../Sample';

export const group = 'Composites';
export const title = 'Served HTML';

const lesson = `<h2>Present simple</h2><p>We use it for <b>habits</b> and <i>facts</i>:
<a href="https://example.com">more</a></p><ul><li>She <u>works</u> in a bakery.</li>
<li>Water boils at 100&nbsp;&deg;C.</li></ul><table><tr><th>Person</th><th>Example</th></tr>
<tr><td>I, you, we, they</td><td>work every day from nine to five</td></tr>
<tr><td>he, she, it</td><td>work<b>s</b></td></tr></table>`;

const gaps = `<p>Clara <u>opens</u> the bakery at six, and her neighbours come in for <b>fresh
bread</b>. At noon she <u>eats</u>, (<u>reads</u>) and rests.</p>`;

const renderBlank = (element: HtmlElement) =>
  element.name === 'u' ? (
    <TextInput
      accessibilityLabel={textOf(element)}
      style={{ width: 80, height: 24, borderBottomWidth: 2 }}
    />
  ) : undefined;

export const Page = () => (
  <>
    <Sample name="A teaching text" style={{ flexDirection: 'column' }}>
      <HtmlView html={lesson} />
    </Sample>
    <Sample name="Custom elements" style={{ flexDirection: 'column' }}>
      <HtmlView html={gaps} renderElement={renderBlank} />
    </Sample>
  </>
);
