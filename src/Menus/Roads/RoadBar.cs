using Art.Theme;
using Orvex;
using TextFormatting;
using Ui.Templates;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Client.Ui.Roads;

/// <summary>The groove of a road with its fill, a paler one for the best that was ever reached, and a tag with the points.</summary>
/// <param name="pointsIcon">Without one there is no tag.</param>
public sealed class RoadBar(string pointsIcon) : KelvoBehavior
{
    public const float Height = 24;

    private const float Inset = 3;

    private RectTransform _fill;
    private RectTransform _bestFill;
    private RectTransform _front;
    private Text? _pointsText;
    private ParticleSystem _moveEffect;
    private int? _shownPoints;

    /// <summary>All places count from the left edge of the road.</summary>
    public void SetEnds(float start, float end)
    {
        rect.anchoredPosition = rect.anchoredPosition with { X = start };
        rect.SetSize(RectAxis.Horizontal, end - start);
        ShowMoveEffects(false);
    }

    public void SetFilling(float place, float bestPlace, int points)
    {
        _fill.SetSize(RectAxis.Horizontal, LengthTo(place));
        _bestFill.SetSize(RectAxis.Horizontal, LengthTo(bestPlace));
        _front.anchoredPosition = new(Inset + LengthTo(place), 0);
        if (_pointsText != null && _shownPoints != points)
            _pointsText.text = Shortening.Perform((_shownPoints = points).Value);
    }

    public void ShowMoveEffects(bool isMoving)
    {
        if (isMoving)
            _moveEffect.Play();
        else
            _moveEffect.Stop();
    }

    protected override Node Build() => Box(
        Fill(Palette.honey.Mix(Palette.room, .62f)).As(out _bestFill),
        Fill(Palette.honey).As(out _fill),
        Box(Sparks().As(out _moveEffect),
            pointsIcon.Length == 0 ? null : Amount(pointsIcon, out _pointsText, SmallNumber).On(new Paper(Corner.Price, false), true)
                .Padding(Space.Snug, 0).At(Anchor.Bottom, 0, 38).Height(44)).At(Anchor.Left).As(out _front))
        .On(new Glass(Height / 2, .1f)).Height(Height);

    private static Node Fill(SkiaSharp.SKColor color)
        => Box().With<BarFill>(fill => fill.color = color.ToColor()).At(Anchor.Left, Inset).Size(0, Height - 2 * Inset);

    private static Node Sparks() => Box().With<ParticleGraphic>(graphic => graphic.raycastTarget = false).With<ParticleSystem>(sparks =>
    {
        (sparks.isLooping, sparks.usesUnscaledTime, sparks.rate) = (true, true, 60);
        (sparks.lifetime, sparks.speed, sparks.size, sparks.direction) = ((.25f, .6f), (80, 260), (4, 11), (130, 230));
        sparks.colorOverAge = new Gradient(Palette.cream.ToColor(), Palette.honey.ToColor().WithAlpha(0));
    });

    private float LengthTo(float place) => Math.Max(0, Math.Min(place - rect.anchoredPosition.X, rect.size.X) - 2 * Inset);
}
