using Art.Theme;
using Orvex;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Client.Ui.MainMenu;

/// <summary>What the widgets of the main menu have in common.</summary>
public static class LobbyParts
{
    public const float PosterWidth = 300;
    public const float PosterHeight = 280;
    public const float DockButtonWidth = 160;
    public const float DockButtonHeight = 156;

    /// <summary>An icon with its name, in the row along the bottom.</summary>
    /// <param name="marks">Stand on the icon: a badge, a lock.</param>
    public static Node DockButton(string icon, string key, params Node?[] marks)
        => Clickable(Column(Stack(Icon(icon, 108), Group(marks)), Text(key, Strong).Style(Centered)))
            .With<TouchArea>().Spacing(Space.Small).Size(DockButtonWidth, DockButtonHeight).Name(key);

    /// <summary>The mark of a dock button that doesn't lead anywhere yet.</summary>
    public static Node Padlock() => Icon("lock", 44).At(Anchor.BottomRight, Space.Small, -Space.Tiny);
}
