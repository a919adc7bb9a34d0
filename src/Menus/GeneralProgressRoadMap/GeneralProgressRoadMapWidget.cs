/*
 * Shows milestones along a road of points, some with goods to collect and others with features to
 * play. Build makes two slot prefabs and the road, and has to run before any view is shown.
 * Prepare and Refresh turn each milestone view into a stop made from the fitting prefab, then hand
 * stops and progress to the road. PlayProgressAnimation moves the fill afterwards, from the
 * progress last shown to the new one.
 */
using Art.Rewards;
using Art.Theme;
using Client.Ui.Roads;
using Client.Ui.ToolTips;
using Client.Ui.Views.GeneralProgressRoadMap;
using Common.Helpers;
using Common.Localization;
using Orvex;
using QuarnMobile.AsyncOperation;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Client.Ui.GeneralProgressRodMap;

/// <summary>The trophy road: goods and features by club points, with one fill for the points and one for the most there ever were.</summary>
public sealed class GeneralProgressRoadMapWidget : KelvoBehavior
{
    public const float ScrollDelay = 1;

    private const float ProgressBarAnimationDuration = 2;

    private ProgressRoad _road;
    private GoodSlot _goodPrefab;
    private GeneralProgressFeatureMilestoneWidget _featurePrefab;

    public ProgressRoad road => _road;

    public IReadOnlyList<RoadStop> milestoneSlotWidgetProxies { get; private set; } = [];

    /// <summary>Opens where the replay will begin.</summary>
    public void Prepare(GeneralProgressRoadMapView view)
    {
        Refresh(view);
        // Centers on the highest points only if these have grown and the current ones have not.
        // With 300 current and 500 highest points that gives 500; in the other cases it is 300.
        _road.CenterOnPoints(!view.hasCurrentPointsPositiveProgress && view.hasMaxPointsProgress ? view.maxProgressPoints : view.currentPoints);
    }

    /// <summary>Stays where it is scrolled to.</summary>
    public void Refresh(GeneralProgressRoadMapView view)
    {
        // The property and the road get the same list, in the order of view.milestones. Each
        // refresh makes new stops, so references to earlier ones are out of date after it.
        _road.Fill(milestoneSlotWidgetProxies = [.. view.milestones.Select(milestone => CreateStop(milestone, view.maxProgressPoints))]);
        _road.SetProgress(new(view.currentPoints, view.maxProgressPoints));
    }

    public IAsyncOperation PlayProgressAnimation(RoadProgress lastShown, RoadProgress target, Pace pace)
        => this.StartOperation(_road.Advance(lastShown, target, ProgressBarAnimationDuration, pace));

    protected override Node Build()
    {
        // GoodSlot takes arguments and so needs a factory; the feature widget has none to pass.
        // CreateStop uses both as the prefabs for its stops.
        Original(static () => new GoodSlot(Palette.azure, "trophy"), out _goodPrefab);
        Original(out _featurePrefab);
        return Box(
            Text("TrophyRoadHint", Body).At(Anchor.TopRight).Height(76),
            Box(New(static () => new ProgressRoad("trophy"), out _road).Fill(-Space.Margin, 0, -Space.Margin, -Space.Wide))
                .Anchor(0, .5f, 1, .5f).Pivot(.5f, .55f).Height(RoadSlot.Height));
    }

    /// <summary>What was reached since the last visit is still locked: the fill unlocks it.</summary>
    private RoadStop CreateStop(MilestoneView milestone, int shownMaxPoints)
    {
        // The highest points count here, not the current ones, so a later loss of points locks
        // nothing again. A milestone at 500 is locked at 499 and open at 500, provided it is
        // available.
        var isLocked = !milestone.isAvailable || shownMaxPoints < milestone.requiredPoints;
        // Worked out for locked milestones too, since it is what they change to once unlocked.
        // Features have nothing to collect and are merely reached.
        var look = milestone switch
        {
            GoodMilestoneView good => good.isCollected ? RewardLook.Collected : RewardLook.ReadyToCollect,
            _ => RewardLook.Reached,
        };
        var stop = milestone is GoodMilestoneView { goodView: var goodView }
            ? Stop(_goodPrefab, slot => slot.Fill(goodView))
            : Stop(_featurePrefab, slot => slot.Fill(milestone));
        // Set apart from the look at creation, which may be Locked, so that the stop knows what to
        // show after unlocking.
        stop.unlockedLook = look;
        return stop;

        // Generic so that fill gets the concrete slot type, whose Fill methods take different
        // views.
        RoadStop Stop<T>(T prefab, Action<T> fill) where T : RoadSlot
            => _road.CreateStop(prefab, milestone.level, milestone.requiredPoints, isLocked ? RewardLook.Locked : look, fill);
    }
}

/// <summary>Something to play that opens on the road: a mini game, the season, the win streak or the VIP brawl.</summary>
public sealed class GeneralProgressFeatureMilestoneWidget() : RoadSlot(Palette.violet, "trophy", 280)
{
    private Image _logo;
    private Text _titleText;

    public TitledToolTipSetup lockedToolTip { get; private set; }

    public void Fill(MilestoneView milestone)
    {
        // The key serves as title and, with "Info" added, as the tooltip's text, so a new case
        // needs both texts. An unknown type or event index throws before anything on the slot has
        // changed.
        var (key, logo) = milestone switch
        {
            EventMilestoneView { eventIndex: 0 } => ("MilestoneBullsEye", new Emblem(Palette.dailyRack, "token bullseye free")),
            EventMilestoneView { eventIndex: 1 } => ("MilestoneSpinWheel", new Emblem(Palette.challenge, "wheel")),
            SeasonMilestoneView => ("MilestoneSeason", new Emblem(Palette.season, "season card")),
            WinStreakMilestoneView => ("MilestoneWinStreak", new Emblem(Palette.offer, "logo ember")),
            VipBrawlMilestoneView => ("MilestoneVipBrawl", new Emblem(Palette.season, "logo brawl")),
            _ => throw new ArgumentOutOfRangeException(nameof(milestone), "Unhandled MilestoneView Type"),
        };
        _logo.sprite = logo.ToSprite();
        _titleText.text = Texts.Get(key);
        // Made anew in each Fill, because its texts depend on the milestone; before the first Fill
        // there is none.
        lockedToolTip = new(goodToolTip.origin, Direction.Up, key, key + "Info");
        // the mini games can be entered from here
        card.answersAfterwards = milestone is EventMilestoneView;
    }

    protected override Node BuildContent() => Column(
        Box().Size(200, 200).As(out _logo),
        Box(Column(Text("", Heading).Style(Centered).Width(250).As(out _titleText), Text("MilestoneFeature", Small))
            .Spacing(Space.Tiny).At(Anchor.Top).With<SinkingWords>()).Size(250, 72)).Padding(0, Space.Row, 0, 0).Spacing(Space.Tiny);
}
