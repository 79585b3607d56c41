import type {ChildNode} from 'domhandler';
import {parseDocument} from 'htmlparser2';
import {Fragment, type ReactNode, useMemo} from 'react';
import {Linking, StyleSheet, type TextStyle, View} from 'react-native';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {fontStyle, fontType} from '@/core/theme/fonts';
import {Text} from '@/platform/Text';

/** Renders HTML without a web view. Drops images, scripts, frames, styles and event handlers. */
export function HtmlText({html}: {html: string}) {
  const blocks = useMemo(() => renderBlocks(childrenOf(parseDocument(html))), [html]);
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
const isIgnored = (node: ChildNode) =>
  node.type === 'comment' || node.type === 'directive' || IGNORED.includes(nameOf(node));
const childrenOf = (node: ChildNode) =>
  'children' in node ? (node.children as ChildNode[]).filter((child) => !isIgnored(child)) : [];

/** Whether a node contains a line break or text that isn't blank. */
function hasContent(node: ChildNode): boolean {
  if (node.type === 'text') return node.data.trim() !== '';
  return nameOf(node) === 'br' || childrenOf(node).some(hasContent);
}

/**
 * Groups consecutive text nodes and inline elements into paragraphs. Every other element is a group of its own. Groups
 * of blank text nodes are dropped.
 */
function groupNodes(nodes: readonly ChildNode[]): ChildNode[][] {
  const groups: ChildNode[][] = [];
  for (const node of nodes) {
    const previous = groups.at(-1);
    if (previous && isInline(previous[0]) && isInline(node)) previous.push(node);
    else groups.push([node]);
  }
  const isBlank = (node: ChildNode) => node.type === 'text' && !hasContent(node);
  return groups.filter((group) => !group.every(isBlank));
}

/** Renders the content of an element. In a list item, `marker` is the bullet or number before the first text. */
function renderBlocks(nodes: readonly ChildNode[], marker?: string, style?: TextStyle): ReactNode[] {
  const groups = groupNodes(nodes);
  const markedIndex = groups.findIndex((group) => group.some(hasContent));
  return groups.map((group, index) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: the order of the nodes never changes
    <Fragment key={index}>{renderGroup(group, index === markedIndex ? marker : undefined, style)}</Fragment>
  ));
}

function renderGroup(group: readonly ChildNode[], marker?: string, style?: TextStyle): ReactNode {
  if (!isInline(group[0])) return <View>{renderBlock(group[0], marker)}</View>;
  return (
    <Text style={[styles.text, style]}>
      {marker ? `${marker} ` : null}
      {group.map(renderInline)}
    </Text>
  );
}

function renderBlock(node: ChildNode, marker?: string): ReactNode[] {
  const name = nameOf(node);
  if (name !== 'ul' && name !== 'ol') return renderBlocks(childrenOf(node), marker, HEADINGS[name]);
  const items = childrenOf(node).filter((item) => nameOf(item) === 'li');
  const firstNumber = ('attribs' in node && Number(node.attribs.start)) || 1;
  return items.map((item, index) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: the order of the list items never changes
    <View key={index} style={styles.item}>
      {renderBlocks(childrenOf(item), name === 'ol' ? `${firstNumber + index}.` : '•')}
    </View>
  ));
}

function renderInline(node: ChildNode, key: number): ReactNode {
  if (node.type === 'text') return node.data.replace(/\s+/g, ' ');
  const name = nameOf(node);
  if (name === 'br') return '\n';
  const url = name === 'a' && 'attribs' in node ? node.attribs.href : '';
  const open = /^https?:/i.test(url) ? () => void Linking.openURL(url) : undefined;
  return (
    <Text key={key} style={INLINE[name]} role={open && 'link'} onPress={open}>
      {childrenOf(node).map(renderInline)}
    </Text>
  );
}

const styles = StyleSheet.create({
  page: {gap: normalize(8)},
  text: {...fontStyle.Regular16, color: color.gray_input, marginBottom: normalize(6)},
  item: {paddingLeft: normalize(12)},
});
