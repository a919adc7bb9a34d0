namespace Orvex;

/// A part of a text that can be clicked: `<link=id>text</link>`.
public readonly record struct TextLink(string id, int first, int length);
