namespace Orvex;

/// <summary>What tags in texts can name.</summary>
public sealed class TextAssets
{
    internal TextAssets() { }

    /// <summary>Icons within a line: `&lt;sprite name=Hard&gt;`.</summary>
    public Dictionary<string, TextIcon> icons { get; } = [];

    /// <summary>`&lt;gradient=Gold&gt;`</summary>
    public Dictionary<string, CornerColors> gradients { get; } = [];

    /// <summary>Each style stands for a row of opening tags: `&lt;style=Title&gt;`.</summary>
    public Dictionary<string, string> styles { get; } = [];
}

/// <summary>Its height in parts of the letter size.</summary>
public sealed record TextIcon(Sprite sprite, float height = 1.25f);
