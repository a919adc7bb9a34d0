namespace Orvex;

/// What tags in texts can name.
public sealed class TextAssets
{
    internal TextAssets() { }

    /// Icons within a line: `<sprite name=Hard>`.
    public Dictionary<string, TextIcon> icons { get; } = [];

    /// `<gradient=Gold>`
    public Dictionary<string, CornerColors> gradients { get; } = [];

    /// Each style stands for a row of opening tags: `<style=Title>`.
    public Dictionary<string, string> styles { get; } = [];
}

/// Its height in parts of the letter size.
public sealed record TextIcon(Sprite sprite, float height = 1.25f);
