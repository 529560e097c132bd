/**
 * In the place of an HTML parser of 80 KB: browsers read the HTML of lessons themselves, and the
 * converter asks this only for the names of what they find.
 */
module.exports = {
  NodeType: { ELEMENT_NODE: 1, TEXT_NODE: 3, COMMENT_NODE: 8 },
  CommentNode: globalThis.Comment,
};
