using System.Collections;
using Art.Theme;
using Client.StaticContainers;
using Client.Ui.Roads;
using Client.Ui.Views.Seasons;
using Common.Ui.Buttons;
using Orvex;
using QuarnMobile.Ui.PooledScroll;
using Ui.Templates;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Client.Ui.Seasons;

/// <summary>The free line and the pass line on one road of tokens, with the bonus at its end.</summary>
public sealed class SeasonRewardsTabWidget : KelvoBehavior
{
    private const float HeadsWidth = 264;
    private const float RoadTop = 36;
    private const float FirstScrollDelay = .6f;
    private const float FirstScrollSeconds = 3;
    private const float ScrollDelay = .3f;
    private const float FastScrollSeconds = .4f;
    private const float ProgressSeconds = 1.6f;
    private const float SeparatorSeconds = .4f;

    private ProgressRoad _road;
    private WidgetPool<RewardsSlotWidget> _slotPool;
    private WidgetPool<BonusRewardCardWidget> _bonusPool;
    private RectTransform _unavailableZone;
    private PassPurchaseButtonWidget _passPurchaseButtonWidget;
    private RewardsSlotWidgetProxy[] _slots = [];

    public IReadOnlyList<RewardsSlotWidgetProxy> rewardsSlotWidgetsProxy => _slots;
    public BonusRewardProxy bonusReward { get; private set; }
    public IClickRegistrator activatePassClickRegistrator => _passPurchaseButtonWidget.clickRegistrator;
    public ProgressRoad road => _road;

    /// <summary>Stays where it is scrolled to. All proxies are new, and so are their clicks.</summary>
    public void Fill(Context context)
    {
        var reached = context.rewardsSlotsViews.Count(slot => slot.isAvailable);
        _slots = [.. context.rewardsSlotsViews.Select((view, index) =>
            new RewardsSlotWidgetProxy(_slotPool, index, context.stages[index], view)
                { unlockNextStagePrice = index == reached ? context.unlockNextStageHardPrice : null })];
        bonusReward = new(_bonusPool, context.stages[^1] + context.tokensPerBonusRewardCount, context.tokensPerBonusRewardCount, context.bonusReward);
        _road.Fill([.. _slots, bonusReward], GetLandmarks(context.navigationToolTips));
        _road.SetProgress(context.tokens);
        SetBorder(FindBorder(context.tokens));
        SetPassActive(context.passIsActive);
    }

    public void SetPassActive(bool isActive) => _passPurchaseButtonWidget.SetOwned(isActive);

    public void SetPassPurchaseButtonActive(bool isActive) => _passPurchaseButtonWidget.SetButtonActive(isActive);

    public void SetScrollToPoints(int tokens) => _road.CenterOnPoints(tokens);

    public void SetScrollToEnd() => _road.CenterOnStop(_slots.Length);

    /// <summary>Shows all that a new season holds, from the bonus back to its first stage.</summary>
    public IEnumerator StartFirstScrollAnimation(Pace pace)
    {
        SetScrollToEnd();
        yield return pace.Wait(FirstScrollDelay);
        yield return _road.ScrollToPlace(_road.scale.MiddleOf(0), pace, FirstScrollSeconds);
    }

    /// <param name="stageIndex">Beyond the last stage lies the bonus.</param>
    public IEnumerator ScrollToStage(int stageIndex, Pace pace) => _road.ScrollTo(Math.Min(stageIndex, _slots.Length), pace, ScrollDelay);

    /// <summary>Goes to where the fill ends, moves it on, and then draws back the shade from the stages that it has passed.</summary>
    public IEnumerator StartProgressAnimation(int fromTokens, int toTokens, Pace pace)
    {
        yield return _road.ScrollToPlace(_road.scale.PlaceOf(fromTokens), pace, FastScrollSeconds);
        foreach (var slot in _slots)
            slot.unlockNextStagePrice = null;
        yield return _road.Advance(fromTokens, toTokens, ProgressSeconds, pace);
        var (from, to) = (FindBorder(fromTokens), FindBorder(toTokens));
        if (from != to)
            yield return pace.Play(SeparatorSeconds, value => SetBorder(float.Lerp(from, to, value)));
        SetBorder(to);
    }

    /// <summary>The locks in view open; the others are gone when they come into view.</summary>
    public IEnumerator StartPassUnlockAnimation()
    {
        var sound = SoundsConfigContainer.Play(sounds => sounds.unlockSeasonPassSoundName);
        SetPassActive(true);
        yield return Pace.calm.Play(PassLock.Seconds, time =>
        {
            foreach (var slot in _slots)
                slot.widget?.passCard.passLock.Open(time);
            bonusReward.widget?.passLock.Open(time);
        }, Ease.Linear);
        foreach (var slot in _slots)
            slot.UnlockPass();
        bonusReward.UnlockPass();
        while (_slots.Any(static slot => slot.isUnlocking) || bonusReward.isUnlocking)
            yield return null;
        sound?.Stop();
    }

    protected override Node Build()
    {
        const float FreeTop = RoadTop + RewardsSlotWidget.FreeTop;
        const float BandTop = RoadTop + RewardsSlotWidget.PassTop - Space.Snug;
        const float BandHeight = RewardCardWidget.Height + 2 * Space.Snug;
        var band = Box().On(new Poster(Palette.brass.Darker(10), 0, .5f)).Anchor(0, 1, 1, 1).Pivot(.5f, 1);
        (band.rect.sizeDelta, band.rect.anchoredPosition) = (new(Space.Margin, BandHeight), new(Space.Margin / 2, -BandTop));
        var root = Box(
            band,
            New(static () => new ProgressRoad("", lead: Space.Small), out _road).Fill(HeadsWidth + Space.Small, RoadTop),
            Column(Icon("gift", 132), Text("SeasonFreeLine", CardTitle), Text("SeasonFreeLineCaption", Small)).On(new Glass(Corner.Card, .08f))
                .At(Anchor.TopLeft, 0, -FreeTop).Size(HeadsWidth, RewardCardWidget.Height),
            New(out _passPurchaseButtonWidget).At(Anchor.TopLeft, 0, -BandTop).Size(HeadsWidth, BandHeight));

        new Node(_road.scrollRect.sceneObject).With<SoftEnds>(ends => ends.onlyAtStart = true);
        Original(out RewardsSlotWidget slot);
        Original(out BonusRewardCardWidget bonus);
        (_slotPool, _bonusPool) = (_road.CreatePool(slot), _road.CreatePool(bonus));
        new Node(_road.scrollRect.content!.sceneObject).Add(CreateUnavailableZone().As(out _unavailableZone));
        return root;
    }

    private static Node CreateUnavailableZone() => Box().Fill(0, RewardsSlotWidget.FreeTop - Space.Small, 0, 0)
        .With<Image>(shade => shade.color = Palette.shade.ToColor().WithAlpha(.2f)).Name("Unavailable");

    private static RoadLandmark[] GetLandmarks(NavigationToolTipsView tips) =>
    [
        .. new[]
        {
            tips.firstUnclaimedToolTip is { } first ? new RoadLandmark(first.targetStageIndex, "gift", first.targetStageIndex > 0 ? first.title : "") : null,
            tips.nextPremiumToolTip is { } premium ? new RoadLandmark(premium.targetStageIndex, "crown") : null,
            new RoadLandmark(tips.lastUnlockedToolTip.targetStageIndex, "star", tips.lastUnlockedToolTip.title)
        }.OfType<RoadLandmark>()
    ];

    /// <summary>The gap before the first stop that the tokens haven't reached.</summary>
    private float FindBorder(int tokens)
    {
        var reached = _slots.Count(slot => slot.points <= tokens);
        return tokens >= bonusReward.points
            ? _road.scale.length + bonusReward.width
            : _road.scale.MiddleOf(reached) - ((reached < _slots.Length ? RewardCardWidget.Width : bonusReward.width) + Space.Row) / 2;
    }

    private void SetBorder(float place)
    {
        var bottom = _road.rect.size.Y - RewardsSlotWidget.Height - Space.Snug;
        _unavailableZone.offsetMin = new(place, bottom);
        _unavailableZone.sceneObject.SetActive(place <= _road.scale.length);
    }

    /// <param name="stages">The tokens that reach each.</param>
    /// <param name="tokens">As far as the bar is filled.</param>
    public sealed record Context(
        int[] stages, int tokens, SeasonRewardsSlotView[] rewardsSlotsViews, SeasonBonusRewardView bonusReward, int tokensPerBonusRewardCount,
        long unlockNextStageHardPrice, bool passIsActive, NavigationToolTipsView navigationToolTips);
}

/// <summary>The head of the pass line: it sells the pass, or says that the player has it.</summary>
public sealed class PassPurchaseButtonWidget : KelvoBehavior
{
    private UiInputClickRegistrator _clickRegistrator;
    private ButtonFace _face;
    private Breathing _breathing;
    private SceneObject _ownedGo;

    public IClickRegistrator clickRegistrator => _clickRegistrator;

    public void SetOwned(bool isOwned)
    {
        _clickRegistrator.sceneObject.SetActive(!isOwned);
        _ownedGo.SetActive(isOwned);
    }

    public void SetButtonActive(bool isActive) => (_face.isOff, _breathing.enabled) = (!isActive, isActive);

    protected override Node Build() => Column(
            Icon("season card", 150),
            Text("SeasonPass", Heading),
            Button(Start, "SeasonPassActivate").Flex().As(out _clickRegistrator).As(out _face).As(out _breathing),
            Row(Check(), Text("SeasonPassOwned", Strong)).Spacing(Space.Small).Height(70).As(out _ownedGo))
        .On(new Poster(Palette.honey, .5f, .3f, rays: true)).With<Surface>(surface => surface.ink = Palette.honeyInk.ToColor()).Padding(Space.Row).Spacing(Space.Small);
}
