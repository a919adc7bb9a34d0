using Art.Theme;
using Client.Ui.Goods.Cards;
using Client.Ui.ToolTips;
using Client.Ui.Views.Goods;
using Common.Ui.Buttons;
using Orvex;
using QuarnMobile.Ui.PooledScroll;
using SkiaSharp;
using TextFormatting;
using Ui.Templates;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Client.Ui.Roads;

/// <summary>One entry of a <see cref="ProgressRoad"/>.</summary>
public interface IRoadStop : IWidgetProxy
{
    /// <summary>Where the bar reaches it.</summary>
    int points { get; }

    float width { get; }
    bool isUnlocking { get; }

    /// <summary>The bar has reached it for the first time, whether it is seen or not.</summary>
    void Unlock(Pace pace);
}

/// <summary>The usual widget of a stop: a ball on the bar, and below it the points that it needs and a card.</summary>
/// <param name="pointsIcon">Of what the road counts; without one the balls say it all.</param>
public abstract class RoadSlot(SKColor ballColor, string pointsIcon, float width = RoadSlot.Width) : KelvoBehavior
{
    public const float Width = 244;
    public const float CardHeight = 400;
    public const float Height = CardTop + CardHeight;

    private const float CardTop = ProgressRoad.BarMiddle + 92;
    private const float BallSize = 60;

    private Surface _ball;
    private Text _levelText;
    private Text? _requiredPointsText;
    private RewardCard _card;

    public RewardCard card => _card;

    public GoodToolTipSetup goodToolTip { get; private set; }

    public void Show(int level, int points, RewardLook look)
    {
        _levelText.text = $"{level}";
        _requiredPointsText?.text = Shortening.Perform(points);
        PaintBall(look);
        _card.Show(look);
    }

    public void TurnTo(RewardLook look, Pace pace)
    {
        PaintBall(look);
        _card.TurnTo(look, pace);
    }

    protected sealed override Node Build()
    {
        var card = RewardCard.Around(out _card, BuildContent()).Fill(0, CardTop);
        goodToolTip = new(card.rect, Direction.Up);
        return Box(
            Ball(ballColor, BallSize, out _levelText).At(Anchor.Top, 0, BallSize / 2 - ProgressRoad.BarMiddle).As(out _ball),
            pointsIcon.Length == 0 ? null : Amount(pointsIcon, out _requiredPointsText, SmallNumber).At(Anchor.Top, 0, -ProgressRoad.BarMiddle - 42),
            card).Size(width, Height);
    }

    /// <summary>What stands on the card.</summary>
    protected abstract Node BuildContent();

    private void PaintBall(RewardLook look) => _ball.picture = new BallMark(look == RewardLook.Locked ? Palette.petrol : ballColor);
}

public sealed class GoodSlot(SKColor ballColor, string pointsIcon) : RoadSlot(ballColor, pointsIcon)
{
    private UniversalGoodCardWidget _goodCard;

    public void Fill(BaseGoodView goodView) => _goodCard.Fill(goodView);

    protected override Node BuildContent() => New(static () => new UniversalGoodCardWidget(.9f, isBare: true), out _goodCard);
}

/// <summary>The usual stop, made by <see cref="ProgressRoad.CreateStop"/>: it keeps its look and its click while slots come and go.</summary>
public sealed class RoadStop(WidgetPool<RoadSlot> pool, int level, int points, RewardLook look, Action<RoadSlot> fill)
    : ClickableWidgetProxy<RoadSlot>(pool), IRoadStop
{
    public int points { get; } = points;
    public float width { get; } = pool.widgetRectTransform.size.X;
    public RewardLook look { get; private set; } = look;
    public IClickRegistrator clickRegistrator => field ??= Follow(static slot => slot.card.clickRegistrator);
    public bool isUnlocking => widget is { card.isTurning: true };

    /// <summary>With <see cref="RewardLook.Locked"/> the bar passes it by.</summary>
    public RewardLook unlockedLook { get; set; } = RewardLook.ReadyToCollect;

    public void Unlock(Pace pace)
    {
        if (look == RewardLook.Locked && unlockedLook != look)
            TurnTo(unlockedLook, pace);
    }

    public void TurnTo(RewardLook newLook, Pace pace)
    {
        look = newLook;
        widget?.TurnTo(look, pace);
    }

    protected override void FillInternal(RoadSlot slot)
    {
        fill(slot);
        slot.Show(level, points, look);
    }
}
