using Art.Theme;
using Client.Ui.ToolTips;
using Common.Ui.Buttons;
using Orvex;
using QuarnMobile.Ui.PooledScroll;
using SkiaSharp;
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
/// <param name="pointsIcon">Of what the road counts.</param>
public abstract class RoadSlot(SKColor ballColor, string pointsIcon) : KelvoBehavior
{
    public const float Width = 244;
    public const float CardHeight = 400;
    public const float Height = CardTop + CardHeight;

    private const float CardTop = ProgressRoad.BarMiddle + 92;
    private const float BallSize = 60;

    private Surface _ball;
    private Text _levelText;
    private Text _requiredPointsText;
    private RewardCard _card;

    public RewardCard card => _card;

    public GoodToolTipSetup goodToolTip { get; private set; }

    public void Show(int level, int points, RewardLook look)
    {
        (_levelText.text, _requiredPointsText.text) = ($"{level}", $"{points}");
        PaintBall(look);
        _card.Show(look);
    }

    public void Unlock(RewardLook look, Pace pace)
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
            Amount(pointsIcon, out _requiredPointsText, SmallNumber).At(Anchor.Top, 0, -ProgressRoad.BarMiddle - 42),
            card).Size(Width, Height);
    }

    /// <summary>What stands on the card.</summary>
    protected abstract Node BuildContent();

    private void PaintBall(RewardLook look) => _ball.picture = new BallMark(look == RewardLook.Locked ? Palette.petrol : ballColor);
}

/// <summary>The usual stop: it keeps its look and its click while widgets come and go.</summary>
/// <param name="size">Where it differs from that of the widget's template.</param>
public abstract class RoadStop<T>(WidgetPool<T> pool, int level, int points, RewardLook look, RectTransform? size = null)
    : BaseStaticSizeWidgetProxy<T>(pool, size), IRoadStop where T : RoadSlot
{
    private readonly ClickRegistratorProxy _clickRegistratorProxy = new();

    public int points => points;
    public float width { get; } = (size ?? pool.widgetRectTransform).size.X;
    public RewardLook look { get; private set; } = look;
    public IClickRegistrator clickRegistrator => _clickRegistratorProxy;
    public bool isUnlocking => widget is { card.isTurning: true };

    protected virtual RewardLook unlockedLook => RewardLook.ReadyToCollect;

    public virtual void Unlock(Pace pace)
    {
        if (look != RewardLook.Locked)
            return;
        look = unlockedLook;
        widget?.Unlock(look, pace);
    }

    /// <summary>Puts the stop's reward on the card.</summary>
    protected abstract void FillContent(T slot);

    protected sealed override void FillInternal(T slot)
    {
        FillContent(slot);
        slot.Show(level, points, look);
        _clickRegistratorProxy.SetTarget(slot.card.clickRegistrator);
    }

    protected sealed override void ClearInternal(T slot) => _clickRegistratorProxy.ResetTarget();
}
