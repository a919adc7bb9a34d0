namespace Orvex;

/// A text file of the assets folder; the name has neither folder nor extension.
public sealed record TextResource(string name, string text);
