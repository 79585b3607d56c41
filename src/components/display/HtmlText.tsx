import type {ChildNode} from 'domhandler';
import {parseDocument} from 'htmlparser2';
import {type ReactNode, useMemo} from 'react';
import {Linking, StyleSheet, type TextStyle, View} from 'react-native';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {fontStyle, fontType} from '@/core/theme/fonts';
import {Text} from '@/platform/Text';

/**
 * Draws HTML text with the app's own elements. Only the tags named here have an effect: whatever else the
 * text holds (scripts, frames, styles, handlers) is never handed to a browser.
 */
export function HtmlText({html}: {html: string}) {
  const blocks = useMemo(() => blocksOf(parseDocument(html).children), [html]);
  return <View style={styles.page}>{blocks}</View>;
}

const INLINE: Record<string, TextStyle> = {
  b: {fontFamily: fontType.bold},
  strong: {fontFamily: fontType.bold},
  i: {fontStyle: 'italic'},
  em: {fontStyle: 'italic'},
  u: {textDecorationLine: 'underline'},
  span: {},
  font: {},
  small: {},
  a: {color: color.primary, textDecorationLine: 'underline'},
};
const HEADINGS: Record<string, TextStyle> = {
  h1: fontStyle.Bold22,
  h2: fontStyle.Bold20,
  h3: fontStyle.Bold18,
  h4: fontStyle.Bold16,
  h5: fontStyle.Bold16,
  h6: fontStyle.Bold16,
};
const IGNORED = ['script', 'style', 'head', 'title', 'iframe', 'object', 'svg', 'template'];

const nameOf = (node: ChildNode) => ('name' in node ? node.name.toLowerCase() : '');
const isInline = (node: ChildNode) => node.type === 'text' || nameOf(node) === 'br' || nameOf(node) in INLINE;
const childrenOf = (node: ChildNode) => ('children' in node ? (node.children as ChildNode[]) : []);

/** Runs of text become paragraphs of their own between the blocks around them. */
function blocksOf(nodes: ChildNode[], marker?: string, style?: TextStyle): ReactNode[] {
  const blocks: ReactNode[] = [];
  let run: ChildNode[] = [];
  const endRun = () => {
    const texts = run.some((node) => node.type !== 'text' || node.data.trim()) ? run.map(inline) : [];
    run = [];
    if (texts.length) blocks.push(paragraph(texts, blocks.length, blocks.length ? undefined : marker, style));
  };
  for (const node of nodes) {
    if (isInline(node)) run.push(node);
    else if (!IGNORED.includes(nameOf(node))) {
      endRun();
      blocks.push(<View key={blocks.length}>{block(node)}</View>);
    }
  }
  endRun();
  return blocks;
}

function block(node: ChildNode): ReactNode[] {
  const name = nameOf(node);
  if (name !== 'ul' && name !== 'ol') return blocksOf(childrenOf(node), undefined, HEADINGS[name]);
  const items = childrenOf(node).filter((item) => nameOf(item) === 'li');
  return items.map((item, i) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: the items of a text never change places
    <View key={i} style={styles.item}>
      {blocksOf(childrenOf(item), name === 'ol' ? `${i + 1}.` : '•')}
    </View>
  ));
}

const paragraph = (texts: ReactNode[], key: number, marker?: string, style?: TextStyle) => (
  <Text key={key} style={[styles.text, style]}>
    {marker ? `${marker} ` : null}
    {texts}
  </Text>
);

function inline(node: ChildNode, key: number): ReactNode {
  if (node.type === 'text') return node.data.replace(/\s+/g, ' ');
  const name = nameOf(node);
  if (name === 'br') return '\n';
  const address = name === 'a' && 'attribs' in node ? node.attribs.href : '';
  const open = /^https?:/i.test(address) ? () => void Linking.openURL(address) : undefined;
  return (
    <Text key={key} style={INLINE[name]} role={open && 'link'} onPress={open}>
      {childrenOf(node).map(inline)}
    </Text>
  );
}

const styles = StyleSheet.create({
  page: {gap: normalize(8)},
  text: {...fontStyle.Regular16, color: color.gray_input, marginBottom: normalize(6)},
  item: {paddingLeft: normalize(12)},
});
