using Art.Icons;
using Art.Theme;
using Common.Localization;
using Orvex;

namespace Ui.Templates;

using static Nodes;

partial class Parts
{
    /// <summary>The text of a key in the player's language; a text that is no key stays as it is.</summary>
    public static Node Text(string key, TextStyle style) => Ink(Nodes.Text(Texts.Get(key)), IsSentence(style) || style == Small)
        .With<Text>(text =>
        {
            style.ApplyTo(text);
            text.alignment = Anchor.Left;
            text.wraps = IsSentence(style);
            text.shrinks = !text.wraps;
        });

    /// <summary>Lines of a text that breaks stand in the middle.</summary>
    public static void Centered(Node node) => node.With<Text>(text => text.alignment = Anchor.Center);

    /// <summary>A name that takes a further line in the languages that need one.</summary>
    public static void Wrapped(Node node) => node.With<Text>(text => (text.wraps, text.lineHeight) = (true, 1.1f));

    /// <summary>In the weaker ink of its ground, like a sentence.</summary>
    public static void Faint(Node node) => node.With<Inked>(ink => ink.isQuiet = true);

    /// <summary>What comes on top, on paper: a bonus, a gain.</summary>
    public static void Gain(Node node) => node.With<Text>(text => text.color = Palette.fern.ToColor());

    /// <summary>What went wrong, on paper.</summary>
    public static void Warning(Node node) => node.With<Text>(text => text.color = Palette.cherry.Darker(6).ToColor());

    /// <summary>A thing, by the name of its icon.</summary>
    public static Node Icon(string name, float size)
    {
        if (!Icons.Names.Contains(name))
            Engine.current.log.Error($"No icon \"{name}\"");
        return Image(Icons.Sprite(name)).Size(size, size).Name(name).With<Image>(image => image.raycastTarget = false);
    }

    /// <summary>A plain sign in the colour of the texts around it.</summary>
    public static Node Sign(string name, float size) => Ink(Icon(name, size));

    /// <summary>An icon and how many there are of it.</summary>
    public static Node Amount(string icon, string amount, TextStyle style)
        => Row(Icon(icon, style.size * 1.25f), Text(amount, style)).Spacing(style.size * .25f);

    public static Node Amount(string icon, out Text amount, TextStyle style)
    {
        var node = Amount(icon, "", style);
        amount = node.sceneObject.GetComponentInChildren<Text>(true)!;
        return node;
    }

    /// <summary>How long something still takes.</summary>
    public static Node Timer(out Text time, TextStyle? style = null)
    {
        style ??= SmallNumber;
        return Row(Sign("time", style.size), Text("", style).As(out time)).Spacing(Space.Small);
    }

    private static bool IsSentence(TextStyle style) => style == Body || style == Message;

    private static Node Ink(Node node, bool isQuiet = false) => node.With<Inked>(ink => ink.isQuiet = isQuiet);
}
