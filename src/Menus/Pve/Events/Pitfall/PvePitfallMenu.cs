using System.Collections;
using Art.Episodes;
using Art.Theme;
using Client.Ui.Pve.Events;
using Client.Ui.Views.Badges;
using Client.Ui.Views.Pve.Events.Pitfall;
using Common.CancellationToken;
using Common.Localization;
using Common.Ui.Buttons;
using Common.Ui.Widgets;
using Orvex;
using QuarnMobile.Ui.MenuSystem;
using TextFormatting;
using static Client.Ui.Pve.PveParts;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Client.Ui.Pve.Pitfall;

[Original("Prefabs/Menus/PvePitfallMenu")]
public sealed class PvePitfallMenu : BaseMenu, IMenu<PvePitfallMenu.Context>
{
    private EventHeaderWidget _header;
    private PitfallAnimationsWidget _animationsWidget;
    private Text _messageText;
    private SceneObject _countersGo;
    private Text _progressValue;
    private Text _membersCount;
    private UiInputClickRegistrator _continueClickRegistrator;
    private bool _isJumpShown;

    public EventHeaderWidget header => _header;
    public IClickRegistrator continueClickRegistrator => _continueClickRegistrator;
    public PitfallAnimationsWidget animationsWidget => _animationsWidget;

    public void Prepare(Context context)
    {
        _isJumpShown = !context.skipJumpAnimation;
        _animationsWidget.Prepare(context.pointsAnimationTarget, context.skipJumpAnimation);
        ChangeState(context.pitfallView);
    }

    public void ChangeState(BaseRunningState state)
    {
        var (progress, bots) = (state.progressView, state.competitors.totalBotsQuantity);
        _header.Refresh(state is ProgressState ? state.endTimeLeftProvider : null);
        _animationsWidget.Fill(state.competitors, state.rewardView.good.delta);
        _countersGo.SetActive(state is not FinishedState);
        _progressValue.text = NumberHelpers.FormatFractionalNumber(progress.points, progress.maxPoints);
        _membersCount.text = NumberHelpers.FormatFractionalNumber(bots + 1, state.competitors.initialTotalBotsQuantity + 1);
        _messageText.text = state switch
        {
            IResultState { won: false } => Texts.Get("PvePitfallLost"),
            IResultState => DescribeWinners(bots),
            _ when progress.points == 0 => Texts.Get("PvePitfallRule", progress.maxPoints),
            _ => Texts.Get(_isJumpShown ? "PvePitfallJumped" : "PvePitfallGoOn")
        };
    }

    public override void ShowExample()
    {
        Prepare(new(PveExamples.race, 3, skipJumpAnimation: true));
        base.ShowExample();
    }

    internal static string DescribeWinners(int bots) => bots == 1 ? Texts.Get("PvePitfallWonWithOne") : Texts.Get("PvePitfallWonWithMany", bots);

    protected override Node Build() => Screen(
        Box().Fill().On(EventPictures.gorge),
        TopShade(),
        New(out _animationsWidget).At(Anchor.Center),
        Card(
                Text("", Message).As(out _messageText),
                Row(Counter("stones", "PvePitfallStones", out _progressValue), Counter("friends", "PvePitfallMembers", out _membersCount))
                    .Spacing(Space.Row).As(out _countersGo))
            .Stretch().Spacing(Space.Row).Padding(Space.Padding).At(Anchor.TopLeft, Space.Margin, -TopPanelHeight - Space.Row).Width(640).Fit(false),
        BigButton(Other, "PvePitfallContinue").Width(340).At(Anchor.BottomRight, -Space.Margin, Space.Margin).As(out _continueClickRegistrator),
        New(static () => new EventHeaderWidget("PvePitfallTitle"), out _header));

    private static Node Counter(string icon, string key, out Text value) =>
        Row(Icon(icon, 68), Column(Text(key, Small), Text("", RowNumber).As(out value)).Stretch().Width(0).Flex())
            .Style(Well).Padding(Space.Row, 0).Spacing(Space.Snug).Size(0, 96).Flex();

    public sealed record Context(BaseRunningState pitfallView, int pointsAnimationTarget, bool skipJumpAnimation);
}

[Original("Prefabs/Pve/Pitfall/Info")]
public sealed class PitfallInfoWidget() : EventInfoWidget("PvePitfall", Palette.coral, "friends", "stones", "gems 3")
{
    /// <summary>Its rules take the number of stones and the prize.</summary>
    public static EventInfoWidget prefab => Engine.current.resources.Load<EventInfoWidget>("Prefabs/Pve/Pitfall/Info")!;
}

/// <summary>The race's poster on the home; it takes no room while there is none.</summary>
public sealed class PitfallPreviewWidget() : EventPreviewWidget(pitfallColor, "stones", "PvePitfallTitle")
{
    private ProgressBarWidget _progressBar;
    private Text _progressText;

    public void Fill(IState view, BadgesCount badgesCount)
    {
        sceneObject.SetActive(view is not InactiveState);
        isLost = view is LastChanceState { won: false };
        if (view is ReadyToStartState ready)
            Fill(State.ReadyToStart, ready.slotEndTimeLeftProvider, badgesCount);
        if (view is not BaseRunningState { progressView: var progress } running)
            return;
        Fill(ConvertState(running), running.endTimeLeftProvider, badgesCount);
        _progressBar.SetProgress(progress.points, progress.maxPoints, _progressText);
    }

    public IEnumerator PlayStateChangingAnimation(BaseRunningState view, ICancellationToken token)
    {
        isLost = view is LastChanceState { won: false };
        return PlayStateChangingAnimation(ConvertState(view), token);
    }

    protected override Node Build() => BuildPoster(ProgressBar(Palette.honey, 40, out _progressBar).Add(BarText(out _progressText)));

    private static State ConvertState(BaseRunningState view) => view switch
    {
        LastChanceState => State.LastChance,
        IResultState => State.Finished,
        _ => State.InProgress
    };
}
