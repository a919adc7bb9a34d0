using Art.Theme;
using Common.Core.Common.Ui;
using Orvex;
using Quarn;
using QuarnMobile.Ui.AnimationController;
using Ui.Templates;
using static Orvex.Nodes;

namespace Common.Core.Hud;

partial class HudParts
{
    public const float SpinBallSize = 460;

    private const float TipAtRest = 84;

    /// <summary>The cue to pull, with its force above it.</summary>
    /// <param name="cue">Shows how far it is pulled.</param>
    /// <param name="travel">As high as its full pull.</param>
    /// <param name="force">The number.</param>
    public static Node PullSlider(out PullSliderPicture cue, out RectTransform travel, out Text force) => Box(
            Box().Name("Travel").At(Anchor.Top, 0, -TipAtRest).Size(0, Art.Table.Hud.PullSlider.Travel).As(out travel),
            Parts.Text("0", Parts.CardNumber with { size = 36 }).Style(Parts.Centered).At(Anchor.Top, 0, -6).Size(84, 60).As(out force))
        .Size(84, 650).As(out cue).Style(Untouchable).With<AskingGrip>();

    /// <summary>The colour of a booster around the ball on which the player chooses the spin.</summary>
    public static Node SpinFrame(out VertexGradient gradient)
    {
        const float Size = SpinBallSize + 16;
        return Box().At(Anchor.Center).Size(Size, Size).With<ShapeGraphic>(frame => frame.shape = new Disc(Size / 2)).As(out gradient);
    }

    /// <summary>The opponent's cue, pulled as far as the opponent has pulled it.</summary>
    public static Node PullGauge(out PullGaugePicture cue) => Box().Size(44, 420).As(out cue).Style(Untouchable);

    /// <summary>What stands at an edge of the window for a while.</summary>
    /// <param name="content">With a size of its own.</param>
    /// <param name="animation">Lets it come and go.</param>
    /// <param name="way">Where it comes from: the right, or the left if below 0.</param>
    public static Node SlidingIn(Node content, out PingPongAnimationController animation, float way = 110)
    {
        var size = content.rect.size;
        var frame = Box(content).Size(size.X, size.Y).As(out animation);
        animation.Clip(.28f)
            .Track(alpha => content.alpha = alpha, 0, 1, ease: Ease.Out)
            .Track(x => content.rect.anchoredPosition = new(x, 0), way, 0, ease: Ease.Out);
        return frame;
    }

    /// <summary>Leads to the player's cue and shows it.</summary>
    /// <param name="cue">Lies with its tip at the left.</param>
    /// <param name="emptyMark">Warns that the cue has to be charged.</param>
    public static Node CueButton(Node cue, out SceneObject emptyMark) => Parts.Clickable(ShortCue(cue)
            .Add(ConsumableCueChargeWidget.EmptyChargeMark().At(Anchor.TopRight, 10, 10).As(out emptyMark)))
        .On(new MatchBody());

    /// <summary>So short and thick that its parts still show; from the upper right to the lower left.</summary>
    /// <param name="cue">Lies with its tip at the left.</param>
    public static Node ShortCue(Node cue)
    {
        cue.Anchor(0, 1, 0, 1).Pivot(0, .5f).Turn(-134);
        cue.rect.sizeDelta = new(74, 10);
        cue.rect.anchoredPosition = new(68, -15.5f);
        cue.rect.localScale = new(1, -1, 1);
        return Box(cue).Size(84, 84);
    }

    /// <summary>Shows where the cue will hit the ball, and leads to the choice of that point.</summary>
    public static Node SpinButton() => Parts.Clickable(Box()).Size(104, 104).Name("Spin")
        .With<SpinBallPicture>(ball => ball.isButton = true);
}
