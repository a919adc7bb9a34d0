using Art.Theme;
using Common.Ui.Buttons;
using Orvex;
using QuarnMobile.SoundHolder;

namespace Ui.Templates;

using static Nodes;

partial class Parts
{
    private const string ButtonTap = "button_tap";
    private const float BigHeight = 100;
    private const float MiddleHeight = 70;
    private const float SmallHeight = 54;

    /// <summary>At most one on a screen.</summary>
    public static Node BigButton(ButtonKind kind, string key, params Node?[] more) => Button(kind, BigHeight, key, more);

    public static Node BigButton(ButtonKind kind, out Text label, params Node?[] more) => Button(kind, BigHeight, out label, more);

    /// <summary>`.As(out _click)` binds the latch of its clicks, `.As(out _face)` the body that can be off.</summary>
    public static Node Button(ButtonKind kind, string key, params Node?[] more) => Button(kind, MiddleHeight, key, more);

    /// <summary>With a text that changes.</summary>
    public static Node Button(ButtonKind kind, out Text label, params Node?[] more) => Button(kind, MiddleHeight, out label, more);

    public static Node SmallButton(ButtonKind kind, string key, params Node?[] more) => Button(kind, SmallHeight, key, more);

    public static Node SmallButton(ButtonKind kind, out Text label, params Node?[] more) => Button(kind, SmallHeight, out label, more);

    /// <summary>A disc with a sign.</summary>
    public static Node RoundButton(ButtonKind kind, string sign, float size = 76)
        => Clickable(Row(Sign(sign, size * .42f)).With<ButtonFace>(face =>
        {
            face.isRound = true;
            face.kind = kind;
        })).Size(size, size).Name(sign);

    /// <summary>Buttons side by side, all of one width; the main choice stands right.</summary>
    public static Node Buttons(params Node[] buttons)
    {
        foreach (var button in buttons)
            button.Width(0).Flex();
        return Row(buttons).Spacing(Space.Row).Padding(0, Space.Snug, 0, 0).Flex();
    }

    /// <summary>Anything can be clicked: `.As(out _click)` binds the latch.</summary>
    public static Node Clickable(Node node) => node.With<UiInputClickRegistrator>().With<PressedSize>()
        .With<UiInputUpEventSoundPlayingController>().Sound(ButtonTap);

    /// <summary>A style for the button or backdrop that closes a dialog, panel or tool tip: Escape clicks it.</summary>
    public static void Closes(Node node) => node.With<BackKeyButton>();

    /// <summary>A style for a screen's way back: Escape clicks it when there is nothing to close.</summary>
    public static void LeadsBack(Node node) => node.With<BackKeyButton>(button => button.leavesScreen = true);

    /// <summary>Unseen, it takes the clicks on all of its parent.</summary>
    public static Node ClickArea() => Clickable(Box().With<TouchArea>()).Fill();

    /// <summary>Clicks on it, and on all it holds, reach what lies behind.</summary>
    public static void ClickThrough(Node node) => node.With<CanvasGroup>(group => group.blocksRaycasts = false);

    /// <summary>What is heard at a click, in place of the usual tap.</summary>
    public static Node Sound(this Node node, string name) => node.With<PreparableSoundHolder>(holder => holder.Prepare(name));

    private static Node Button(ButtonKind kind, float height, string key, Node?[] more)
    {
        // a price or a time beside it makes a large text step back
        var style = height == BigHeight && more.Length > 0 ? ButtonNumber : LabelStyle(kind, height);
        return ButtonBody(kind, height, [key.Length == 0 ? null : Text(key, style), .. more]).Name(key);
    }

    private static Node Button(ButtonKind kind, float height, out Text label, Node?[] more)
        => ButtonBody(kind, height, [Text("", LabelStyle(kind, height)).As(out label), .. more]);

    private static Node ButtonBody(ButtonKind kind, float height, Node?[] content)
        => Clickable(Row(content).Padding(Space.Cards, 0).Spacing(Space.Snug).Height(height)
            .With<LayoutElement>(element => element.minWidth = height * 2).With<ButtonFace>(face => face.kind = kind));

    /// <summary>Prices are a little larger.</summary>
    private static TextStyle LabelStyle(ButtonKind kind, float height)
    {
        var style = TextStyle.Button(height);
        return kind == Pay ? style with { size = style.size + 4 } : style;
    }
}
