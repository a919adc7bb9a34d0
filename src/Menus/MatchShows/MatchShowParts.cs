using Art.Theme;
using Client.Ui.Views.Clubs;
using Common.Core.Common.Ui.Utilities;
using Common.Core.Pool8.UI;
using Orvex;
using SkiaSharp;
using TextFormatting;
using Ui.Templates;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Client.Ui.MatchShows;

/// <summary>What the screens before and after a match are made of.</summary>
public static class MatchShowParts
{
    public const float CardWidth = 440;

    /// <summary>From the middle of the screen to that of a card.</summary>
    public const float CardOffset = 440;

    private const float AppearingSeconds = .3f;

    /// <summary>The room in the colour of the club's cloth.</summary>
    public static Room CreateRoom(Club club) => new((Oklch.From(GetColor(club)) with { lightness = 31, chroma = .055f }).ToColor());

    public static SKColor GetColor(Club club) => club.backgroundGradient.Middle();

    /// <summary>The player's own card is paper; the opponent's keeps the colours of the room.</summary>
    public static Node PlayerCard(bool isOwn, params Node?[] content) => Column(content).Padding(Space.Padding).Spacing(Space.Snug).Stretch()
        .On(isOwn ? new Paper(Corner.LargeCard) : new Glass(Corner.LargeCard, .12f), isOwn).Width(CardWidth);

    public static Node Portrait(float size, out ProfileAvatarWidget avatar, out AccountProgressLevelWidget level) => Row(Box(
        New(out avatar).Fill(),
        New(() => new AccountProgressLevelWidget(size * .32f), out level).At(Anchor.BottomRight).Size(size * .32f, size * .32f)).Size(size, size));

    /// <summary>A number that clips count through.</summary>
    public static Node Count(TextStyle style, out SimpleCounterAnimationWidget counter, Func<long, string>? format = null)
    {
        var node = Text("", style).As(out counter);
        counter.format = format ?? Shortening.Perform;
        return node;
    }

    public static string FormatChange(long change) => (change > 0 ? "+" : change < 0 ? "−" : "") + Shortening.Perform(Math.Abs(change));

    /// <summary>The chips that the winner takes.</summary>
    public static Node Pot(out SimpleCounterAnimationWidget counter)
        => Column(Icon("coins 5", 190), Count(Display, out counter), Text("ClubReward", Strong).Style(Faint));

    /// <summary>Pops into view; before that it keeps its room.</summary>
    public static Clip Appear(this Clip clip, Node node, float begin = 0) => clip
        .Track(value => node.alpha = value, 0, 1, begin, begin + AppearingSeconds / 2, Ease.Linear)
        .Track(value => node.Scale(value), .7f, 1, begin, begin + AppearingSeconds, Ease.OutBack);

    public static Clip Vanish(this Clip clip, Node node, float begin = 0)
        => clip.Track(value => node.alpha = value, 1, 0, begin, begin + AppearingSeconds / 2, Ease.Linear);

    /// <summary>Unseen for as long as the clip is posed.</summary>
    public static Clip Hide(this Clip clip, params Node[] nodes)
    {
        foreach (var node in nodes)
            clip.Track(value => node.alpha = value, 0, 0);
        return clip;
    }

    public static Clip Beat(this Clip clip, Node node, float begin, float end)
        => clip.Track(value => node.Scale(value), (begin, 1), ((begin + end) / 2, 1.12f), (end, 1));

    public static Clip Count(this Clip clip, BaseCounterAnimationWidget counter, float begin, float end)
        => clip.Track(counter.SetProgress, 0, 1, begin, end, Ease.Out);

    /// <summary>From the left for a side of -1, from the right for 1.</summary>
    public static Clip SlideIn(this Clip clip, Node card, int side, float begin = 0) => clip
        .Track(value => card.alpha = value, 0, 1, begin, begin + AppearingSeconds, Ease.Linear)
        .Track(x => card.rect.anchoredPosition = card.rect.anchoredPosition with { X = side * x }, CardOffset + 260, CardOffset, begin, begin + .45f, Ease.OutBack);
}
