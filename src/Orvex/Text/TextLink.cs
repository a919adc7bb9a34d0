namespace Orvex;

/// <summary>A part of a text that can be clicked: `&lt;link=id&gt;text&lt;/link&gt;`.</summary>
public readonly record struct TextLink(string id, int first, int length);
