using System.Collections;
using Art.Theme;
using Client.Ui.Roads;
using Common.CancellationToken;
using Common.Ui.Widgets;
using Orvex;
using Quarn;
using SkiaSharp;
using Ui.Templates;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Client.Ui.Pve;

/// <summary>What the screens of the episodes have in common.</summary>
public static class PveParts
{
    public static readonly SKColor likesColor = new(0xFF74293F);
    public static readonly SKColor treasureColor = new(0xFF12546A);
    public static readonly SKColor pitfallColor = Palette.season;

    /// <summary>Keeps the texts along the top of a picture readable.</summary>
    public static Node TopShade() => Box().Anchor(0, 1, 1, 1).Pivot(.5f, 1).Height(300).With<Image>(image => image.raycastTarget = false)
        .With<VertexGradient>(shade => shade.SetGradient(new(Palette.shade.ToColor().WithAlpha(0), Palette.shade.ToColor().WithAlpha(.6f)), horizontal: false));

    /// <summary>Fills the window with an episode's landscape and that shade, kept as one picture: gradients are slow to draw.</summary>
    public static Node Landscape(Node episode) => Box(episode.Fill(), TopShade()).Fill().Pivot(0, 1).With<CanvasGroup>(group => group.isLayer = true);

    /// <summary>The room below the top panel, for screens whose picture fills the window.</summary>
    public static Node WithinMargins(params Node?[] content) => Box(content).Fill(Space.Margin, TopPanelHeight, Space.Margin, Space.Margin);

    /// <summary>For paper, where a count over the bar couldn't be read.</summary>
    public static Node BarWithCount(SKColor color, out ProgressBarWidget bar, out Text count) =>
        Row(ProgressBar(color, 24, out bar).Width(0).Flex(), Text("", SmallNumber).As(out count)).Spacing(Space.Snug);

    /// <summary>Plays it from its start; when the token is cancelled, it jumps to its end.</summary>
    public static IEnumerator Play(this Clip clip, ICancellationToken token)
    {
        yield return new Pace(new CancellationToken(), token).Play(clip.length, part => clip.Apply(part * clip.length), Ease.Linear);
        clip.Apply(clip.length);
    }
}
