using System.Collections;
using Art.Events;
using Art.Icons;
using Art.Theme;
using Client.Ui.Goods;
using Client.Ui.Goods.Cards;
using Client.Ui.Roads;
using Client.Ui.ToolTips;
using Client.Ui.Views;
using Client.Ui.Views.Goods;
using Client.Ui.Views.WinStreak;
using Common.Localization;
using Common.Ui.Buttons;
using Common.Ui.TextLocalization;
using Orvex;
using QuarnMobile.Orvex.Utilities.Transform;
using QuarnMobile.Ui.MenuSystem;
using Ui.Templates;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Client.Ui.WinStreak;

/// <summary>The rewards of a win streak along a road of wins, and the lives that are left for it.</summary>
[Original("Prefabs/Menus/Events/WinStreakMenu")]
public sealed class WinStreakMenu : BaseMenu, IMenu<WinStreakMenu.Context>
{
    private const float FillProgressBarDuration = 1.2f;

    /// <summary>The screen of the match's result is still leaving.</summary>
    private const float PauseBeforeProgress = .5f;

    private Surface _room;
    private Image _logo;
    private Text _title;
    private TextLocalization _descriptionLocalizationText;
    private SceneObject _completedDescriptionLocalizationText;
    private TimerWidget _finishTimer;
    private RectTransform _livesRoot;
    private WinStreakLifeWidget _lifePrefab;
    private ProgressRoad _road;
    private WinStreakRewardCardWidget _rewardPrefab;
    private UiInputClickRegistrator _playClickRegistrator;
    private UiInputClickRegistrator _infoClickRegistrator;

    public IClickRegistrator playClickRegistrator => _playClickRegistrator;
    public IClickRegistrator infoClickRegistrator => _infoClickRegistrator;

    /// <summary>By stage.</summary>
    public IReadOnlyList<RoadStop> rewardWidgets { get; private set; } = [];

    public void Prepare(Context context)
    {
        var look = context.look;
        (_room.picture, _logo.sprite, _title.text) = (look.room, look.logoSprite, Texts.Get("EventTitle" + look.key));
        _descriptionLocalizationText.Format(context.maxStreakCount);
        _finishTimer.Launch(context.finishEventTimeLeftProvider);
        _road.Fill(rewardWidgets =
            [.. context.rewardViews.Select((view, stage) => _road.CreateStop(_rewardPrefab, stage + 1, stage + 1, GetLook(view), card => card.Fill(view)))]);
        _road.SetProgress(context.streakCount);
        _road.CenterOnPoints(context.streakCount);
        RefreshLives(context.maxLives, context.currentLives);
        RefreshMaxStreakCountReachedState(context.streakCount == context.maxStreakCount);
    }

    public void RefreshLives(int maxLives, int currentLives) => _livesRoot.ResizeGrid(_lifePrefab, maxLives, (life, index) => life.Fill(index < currentLives));

    public void RefreshRewards(BaseRewardView[] rewardViews)
    {
        foreach (var (stop, look) in rewardWidgets.Zip(rewardViews.Select(GetLook)).Where(pair => pair.First.look != pair.Second))
            stop.TurnTo(look, Pace.calm);
    }

    public void RefreshMaxStreakCountReachedState(bool isReached)
    {
        _playClickRegistrator.sceneObject.SetActive(!isReached);
        _descriptionLocalizationText.sceneObject.SetActive(!isReached);
        _completedDescriptionLocalizationText.SetActive(isReached);
    }

    /// <summary>Ends when the cards that the bar has reached have turned.</summary>
    public IEnumerator ShowProgressAnimation(int currentCount, int targetCount)
    {
        using var pace = _road.StartShow(new global::Common.CancellationToken.CancellationToken());
        yield return pace.Wait(PauseBeforeProgress);
        yield return _road.Advance(currentCount, targetCount, FillProgressBarDuration, pace);
    }

    public override void ShowExample()
    {
        BaseGoodView[] goods = [new SoftCurrencyGoodView { delta = 200 }, GoodExamples.lootBox, new HardCurrencyGoodView { delta = 5 }];
        var rewards = Enumerable.Range(0, 6).Select(BaseRewardView (stage) => new BasicRewardView
        {
            goodView = goods[stage % goods.Length], state = stage switch { 0 => BaseRewardView.State.Collected, 1 => BaseRewardView.State.ReadyToCollect, _ => default },
        });
        Prepare(new(EventLook.frost, [.. rewards, new MultiRewardView { goodViews = goods }], 2, 7, 2, 3, new ConstantDataProvider<TimeSpan>(TimeSpan.FromHours(30))));
        base.ShowExample();
    }

    protected override Node Build()
    {
        Original(out _rewardPrefab);
        Original(out _lifePrefab);
        var header = Row(
            Box().Size(190, 190).As(out _logo),
            Column(
                Row(Text("", Display).As(out _title), RoundButton(OnDark, "info", 56).As(out _infoClickRegistrator)).Spacing(Space.Cards),
                Pattern("WinStreakDescription", Message, out _descriptionLocalizationText),
                Text("WinStreakCompleted", Message).As(out _completedDescriptionLocalizationText)).Align(Anchor.Left).Spacing(Space.Tiny).Width(0).Flex(),
            Column(
                Row().Spacing(Space.Cards).On(new Hollow(Corner.Card)).Padding(Space.Cards, Space.Row).As(out _livesRoot),
                Row(Text("EventEndsIn", Strong), New(static () => new TimerWidget(RowNumber, withRow: true), out _finishTimer)).Spacing(Space.Snug)).Spacing(Space.Snug))
            .Spacing(Space.Padding).Padding(Space.Wide, 0).Height(190);
        return Screen(Column(
            header,
            Box(New(static () => new ProgressRoad("", beginsAtFirstStop: true), out _road).Fill(0, -Space.Margin, 0, -Space.Padding)).Height(RoadSlot.Height - Space.Margin),
            Row(BigButton(Start, "ClubPlay").Width(440).As(out _playClickRegistrator)).Height(190))
            // the rewards fill the narrowest window; in a wider one all stays around its middle
            .Stretch().Fill(0, TopPanelHeight - Space.Cards).Anchor(.5f, 0, .5f, 1).Width(Canvas.ReferenceSize.X)).As(out _room);
    }

    private static RewardLook GetLook(BaseRewardView view) => view.state switch
    {
        BaseRewardView.State.Locked => RewardLook.Locked,
        BaseRewardView.State.ReadyToCollect => RewardLook.ReadyToCollect,
        BaseRewardView.State.Collected => RewardLook.Collected,
        _ => throw new ArgumentOutOfRangeException(nameof(view), view.state, null),
    };

    public sealed record Context(
        EventLook look, BaseRewardView[] rewardViews, int streakCount, int maxStreakCount,
        int currentLives, int maxLives, IDynamicDataProvider<TimeSpan> finishEventTimeLeftProvider);
}

/// <summary>One good, or a parcel of several that its tool tip names.</summary>
public sealed class WinStreakRewardCardWidget() : RoadSlot(Palette.coral, "", 230)
{
    private const float GoodScale = .85f;

    private UniversalGoodCardWidget _goodCard;
    private GrandPrizeCardWidget _grandPrize;

    public TitledToolTipGoodsSetup goodsToolTip => new(goodToolTip.origin, Direction.Up, "WinStreakMultiReward");

    public void Fill(BaseRewardView view)
    {
        _grandPrize.sceneObject.SetActive(view is MultiRewardView);
        _goodCard.sceneObject.SetActive(view is not MultiRewardView);
        if (view is BasicRewardView basic)
            _goodCard.Fill(basic.goodView);
    }

    protected override Node BuildContent() => Group(
        New(static () => new UniversalGoodCardWidget(GoodScale, isBare: true), out _goodCard),
        New(static () => new GrandPrizeCardWidget { scale = GoodScale, isBare = true }, out _grandPrize));
}

public sealed class GrandPrizeCardWidget() : GoodCardWidget(Rarity.Premium, "WinStreakMultiReward")
{
    protected override Node BuildThing() => Stack(Rays(Palette.cream.Fade(.6f), 270 * scale).At(Anchor.Center), Icon("gift gold", 188 * scale));
}

public sealed class WinStreakLifeWidget : KelvoBehavior
{
    private Image _heart;

    public void Fill(bool isWhole) => _heart.sprite = Icons.Sprite(isWhole ? "heart" : "heart broken");

    protected override Node Build() => Icon("heart", 76).As(out _heart);
}
