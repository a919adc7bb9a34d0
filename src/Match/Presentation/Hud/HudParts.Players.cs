using System.Numerics;
using Art.Table.Hud;
using Art.Theme;
using Orvex;
using Ui.Templates;
using static Orvex.Nodes;

namespace Common.Core.Hud;

partial class HudParts
{
    // places of the strip above the table, from its upper edge and its middle
    public const float PlatesTop = 22;
    public const float PlateMiddle = 563;
    public const float HeaderMiddle = 74;
    public const float BubblesTop = 142;
    public const float BubblesEdge = 773;

    private const float TrayTop = 58;

    /// <summary>The balls that a player still has to pot, below the name on the plate.</summary>
    public static Node Tray(bool isMirrored, out BallIndicator[] indicators)
    {
        var tray = Box(Many(BallTray.Places, out indicators)).On(new BallTray())
            .At(isMirrored ? Anchor.TopLeft : Anchor.TopRight, 0, -TrayTop).Size(BallTray.size.Width, BallTray.size.Height);
        for (var i = 0; i < indicators.Length; i++)
        {
            indicators[i].rect.sizeDelta = new Vector2(2 * BallTray.BallRadius);
            indicators[i].rect.anchoredPosition = GetTrayPlace(i, isMirrored);
        }
        return tray;
    }

    /// <summary>From the middle of the tray.</summary>
    public static Vector2 GetTrayPlace(int index, bool isMirrored) => new(BallTray.PlaceOf(index, isMirrored).X - BallTray.size.Width / 2, 0);

    /// <summary>What the match is about: a prize.</summary>
    public static Node Stake(out Text value) => Row(Parts.Icon("coin", 48), Parts.Text("", Parts.CardNumber).As(out value)).Spacing(Space.Snug).Fit();

    /// <summary>What the match is about: an event.</summary>
    public static Node EventLogo(out Image logo) => Box().Size(240, 72).With<Image>(image => image.keepsAspect = true).As(out logo);
}
