using Art.Theme;
using Client.Ui.Roads;
using Client.Ui.Views.Seasons;
using Common.Ui.Buttons;
using Orvex;
using QuarnMobile.Ui.PooledScroll;
using SkiaSharp;
using TextFormatting;
using Ui.Templates;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Client.Ui.Seasons;

/// <summary>One stage: its ball on the bar, its free reward and its pass reward.</summary>
public sealed class RewardsSlotWidget : KelvoBehavior
{
    public const float FreeTop = ProgressRoad.BarMiddle + 48;
    public const float PassTop = FreeTop + RewardCardWidget.Height + Space.Cards;
    public const float Height = PassTop + RewardCardWidget.Height;

    private StageNumberWidget _stageNumberWidget;
    private RewardCardWidget _basicGoodCard;
    private RewardCardWidget _passGoodCard;

    public StageNumberWidget stageNumber => _stageNumberWidget;
    public RewardCardWidget basicCard => _basicGoodCard;
    public RewardCardWidget passCard => _passGoodCard;

    protected override Node Build() => Box(
        New(out _basicGoodCard).At(Anchor.Top, 0, -FreeTop),
        New(out _passGoodCard).At(Anchor.Top, 0, -PassTop),
        New(out _stageNumberWidget).At(Anchor.Top, 0, StageNumberWidget.Size / 2 - ProgressRoad.BarMiddle)).Size(RewardCardWidget.Width, Height);
}

/// <summary>Keeps a stage's views and clicks while its widget comes and goes. An unlock changes the views, so it holds out of sight too.</summary>
public sealed class RewardsSlotWidgetProxy(WidgetPool<RewardsSlotWidget> pool, int stageIndex, int points, SeasonRewardsSlotView view)
    : ClickableWidgetProxy<RewardsSlotWidget>(pool), IRoadStop
{
    public int points { get; } = points;
    public float width => RewardCardWidget.Width;
    public SeasonRewardsSlotView view { get; } = view;
    public bool isUnlocking => widget != null && (widget.basicCard.isTurning || widget.passCard.isTurning);
    public IClickRegistrator basicRewardClickRegistrator => field ??= Follow(static slot => slot.basicCard.clickRegistrator);
    public IClickRegistrator passRewardClickRegistrator => field ??= Follow(static slot => slot.passCard.clickRegistrator);
    public IClickRegistrator unlockNextStageClickRegistrator => field ??= Follow(static slot => slot.stageNumber.priceClickRegistrator);

    /// <summary>In gems; only the next stage has one.</summary>
    public long? unlockNextStagePrice
    {
        get;
        set
        {
            field = value;
            widget?.stageNumber.ShowPrice(value);
        }
    }

    public void Unlock(Pace pace)
    {
        view.isAvailable = view.basicReward.isReached = view.passReward.isReached = true;
        widget?.stageNumber.PlayUnlockAnimation();
        widget?.basicCard.TurnIfReady(pace);
        widget?.passCard.TurnIfReady(pace);
    }

    public void UnlockPass()
    {
        view.passReward.isLockedByPass = false;
        widget?.passCard.TurnIfReady(Pace.calm);
    }

    protected override void FillInternal(RewardsSlotWidget slot)
    {
        slot.stageNumber.Fill(stageIndex, view.isAvailable);
        slot.stageNumber.ShowPrice(unlockNextStagePrice);
        slot.basicCard.Fill(view.basicReward);
        slot.passCard.Fill(view.passReward);
    }
}

/// <summary>A stage's ball, and beside it the price of reaching it at once.</summary>
public sealed class StageNumberWidget : KelvoBehavior
{
    public const float Size = 60;
    public static readonly SKColor color = Palette.Of(Rarity.Epic);

    private Surface _ball;
    private Text _text;
    private SceneObject _zeroStageIconGo;
    private Popping _popping;
    private UiInputClickRegistrator _priceClickRegistrator;
    private Text _hardPriceText;

    public IClickRegistrator priceClickRegistrator => _priceClickRegistrator;

    public void Fill(int stageNumber, bool available)
    {
        _text.text = stageNumber > 0 ? $"{stageNumber}" : "";
        _zeroStageIconGo.SetActive(stageNumber == 0);
        _ball.picture = new BallMark(available ? color : Palette.offInk);
        _popping.enabled = false;
    }

    public void ShowPrice(long? price)
    {
        _priceClickRegistrator.sceneObject.SetActive(price != null);
        if (price is { } gems)
            _hardPriceText.text = CurrencyHelpers.FormatPrice(Currency.Hard, Position.Prefix, gems);
    }

    public void PlayUnlockAnimation()
    {
        _ball.picture = new BallMark(color);
        _popping.enabled = true;
    }

    protected override Node Build() => Box(
        Ball(color, Size, out _text).Add(Icon("star", 30).As(out _zeroStageIconGo)).Fill().As(out _ball).As(out _popping),
        SmallButton(Pay, out _hardPriceText).At(Anchor.Left, Size + Space.Small).As(out _priceClickRegistrator)).Size(Size, Size);
}
