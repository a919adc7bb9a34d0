using Art.Icons;
using Art.Theme;
using Client.Ui.Goods.Cards;
using Client.Ui.Roads;
using Client.Ui.ToolTips;
using Client.Ui.Views.Seasons;
using Common.Ui.Buttons;
using Common.Ui.TextLocalization;
using Orvex;
using QuarnMobile.Ui.PooledScroll;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Client.Ui.Seasons;

/// <summary>One reward of the line; cues have a ground of their own, premium ones a golden rim.</summary>
public sealed class RewardCardWidget : KelvoBehavior
{
    public const float Width = 220;
    public const float Height = 316;

    private RewardCard _card;
    private UniversalGoodCardWidget _goodCard;
    private SceneObject _premiumBorder;
    private PassLock _passLock;
    private SeasonRewardView _view;

    public IClickRegistrator clickRegistrator => _card.clickRegistrator;
    public bool isTurning => _card.isTurning;
    public PassLock passLock => _passLock;
    public GoodToolTipSetup toolTip { get; private set; }

    public void Fill(SeasonRewardView view)
    {
        _view = view;
        _goodCard.Fill(view.goodView);
        _premiumBorder.SetActive(view.isPremium);
        _passLock.Open(view.isLockedByPass ? 0 : 1);
        _card.color = view.isCue ? Palette.wine : null;
        _card.Show(view.isCollected ? RewardLook.Collected : view.isCollectionAvailable ? RewardLook.ReadyToCollect : RewardLook.Locked);
    }

    /// <summary>After its view has been unlocked.</summary>
    public void TurnIfReady(Pace pace)
    {
        if (_view.isCollectionAvailable)
            _card.TurnTo(RewardLook.ReadyToCollect, pace);
    }

    protected override Node Build()
    {
        var root = RewardCard.Around(out _card, New(static () => new UniversalGoodCardWidget(.78f, isBare: true), out _goodCard)).Size(Width, Height);
        _card.scaleAboveFoot = .8f;
        _card.AddMarks(Box().On(new Rim(Palette.brass)).Fill().As(out _premiumBorder), New(out _passLock));
        toolTip = new(root.rect, Direction.Up);
        return root;
    }
}

/// <summary>Hangs in the corner of what needs the pass.</summary>
public sealed class PassLock : KelvoBehavior
{
    public const float Seconds = .9f;
    private const float Size = 44;
    private static readonly Curve _lift = new((0, 0), (.2f, -2), (.45f, 10), (1, 10));
    private static readonly Curve _scale = new((0, 1), (.45f, 1.6f), (.75f, 1.6f), (1, 0));

    private RectTransform _bow;

    /// <param name="time">From 0, closed, to 1, gone.</param>
    public void Open(float time)
    {
        sceneObject.SetActive(time < 1);
        _bow.anchoredPosition = new(0, _lift.Evaluate(time));
        rect.localScale = new(_scale.Evaluate(time));
    }

    protected override Node Build() =>
        Box(Box(Icon("lock bow", Size).At(Anchor.Center)).Fill().As(out _bow), Icon("lock body", Size).At(Anchor.Center))
            .At(Anchor.TopRight, -Space.Snug, -Space.Snug).Size(Size, Size);
}

/// <summary>The end of the line: a reward again and again, for every so many further tokens.</summary>
public sealed class BonusRewardCardWidget : KelvoBehavior
{
    public const float Width = 380;

    private RewardCard _card;
    private PassLock _passLock;
    private TextLocalization _descriptionText;

    public RewardCard card => _card;
    public PassLock passLock => _passLock;
    public TitledToolTipGoodsSetup toolTipSetup { get; private set; }

    public void Fill(SeasonBonusRewardView view, int tokensPerReward)
    {
        _descriptionText.Format(tokensPerReward);
        _passLock.Open(view.isLockedByPass ? 0 : 1);
        _card.Show(view.collectable && view.isAvailable ? RewardLook.ReadyToCollect : RewardLook.Locked);
    }

    protected override Node Build()
    {
        var card = RewardCard.Around(out _card, Column(
                Drawing(new Chest(Chest.ruby, open: true), 230, 230),
                Text("SeasonBonusTitle", CardTitle),
                Pattern("SeasonBonusDescription", Body, out _descriptionText).Style(Centered).Width(Width - 2 * Space.Padding)).Spacing(Space.Snug))
            .Fill(0, RewardsSlotWidget.FreeTop);
        _card.AddMarks(Box().On(new Rim(Palette.brass)).Fill(), New(out _passLock));
        toolTipSetup = new(card.rect, Direction.Left, "SeasonBonusToolTipTitle");
        return Box(card, Icon("star", 72).At(Anchor.Top, 0, 36 - ProgressRoad.BarMiddle)).Size(Width, RewardsSlotWidget.Height);
    }
}

public sealed class BonusRewardProxy(WidgetPool<BonusRewardCardWidget> pool, int points, int tokensPerReward, SeasonBonusRewardView view)
    : ClickableWidgetProxy<BonusRewardCardWidget>(pool), IRoadStop
{
    public int points { get; } = points;
    public float width => BonusRewardCardWidget.Width;
    public SeasonBonusRewardView rewardView => view;
    public bool isUnlocking => widget is { card.isTurning: true };
    public IClickRegistrator clickRegistrator => field ??= Follow(static bonus => bonus.card.clickRegistrator);

    public void Unlock(Pace pace)
    {
        view.isAvailable = true;
        if (!view.isLockedByPass)
            widget?.card.TurnTo(RewardLook.ReadyToCollect, pace);
    }

    public void UnlockPass() => view.isLockedByPass = false;

    protected override void FillInternal(BonusRewardCardWidget bonus) => bonus.Fill(view, tokensPerReward);
}
