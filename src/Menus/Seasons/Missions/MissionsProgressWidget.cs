using Art.Theme;
using Client.Ui.ToolTips;
using Client.Ui.ToolTips.Content;
using Client.Ui.Views;
using Client.Ui.Views.Seasons;
using Common.Ui.Buttons;
using Common.Ui.TextLocalization;
using Orvex;
using QuarnMobile.Ui.MenuSystem;
using Ui.Templates;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Client.Ui.Seasons;

/// <summary>Above the missions: the tokens that wins can still take, and the swaps.</summary>
public sealed class MissionsProgressWidget : KelvoBehavior
{
    private MissionsSwapWidget _swapWidget;
    private Node _matchTokens;
    private Text _tokensCountText;
    private UiInputClickRegistrator _matchTokensClickRegistrator;
    private ToolTipSetup<MatchTokensToolTipContent> _partialMatchTokensToolTip;
    private ToolTipSetup<FullMatchTokensToolTipContent> _fullMatchTokensToolTip;

    public MissionsSwapWidget swapWidget => _swapWidget;
    public IClickRegistrator matchTokensClickRegistrator => _matchTokensClickRegistrator;
    public ToolTipSetup<MatchTokensToolTipContent> partialMatchTokensToolTip => _partialMatchTokensToolTip;
    public ToolTipSetup<FullMatchTokensToolTipContent> fullMatchTokensToolTip => _fullMatchTokensToolTip;

    public void Fill(Context context)
    {
        var tokens = context.seasonMatchTokensContext;
        _tokensCountText.text = $"<color=#{(uint)Palette.honey & 0xFFFFFF:X6}>{tokens.availableCount}</color>/{tokens.maxCount}";
        _swapWidget.Fill(context.missionsSwapWidgetContext);
        SetSwapStateActive(false);
    }

    public void SetSwapStateActive(bool value)
    {
        _matchTokens.alpha = value ? MissionCardWidget.DimmedAlpha : 1;
        _swapWidget.SetSwapStateActive(value);
    }

    protected override Node Build() => Row(
        Clickable(Row(Icon("star", 52), Column(Text("MissionsMatchTokens", Small), Text("", RowNumber).As(out _tokensCountText)).Align(Anchor.Left)))
            .On(new Hollow(Corner.Row)).Padding(Space.Row, 0, Space.Cards, 0).Spacing(Space.Snug).Height(TopPanelWidget.Height)
            .As(out _matchTokens).As(out _matchTokensClickRegistrator)
            .WithToolTip(Direction.Down, out _partialMatchTokensToolTip).WithToolTip(Direction.Down, out _fullMatchTokensToolTip),
        New(out _swapWidget)).Spacing(Space.Cards);

    public sealed record Context(MissionsSwapWidget.Context missionsSwapWidgetContext, SeasonMatchTokensView seasonMatchTokensContext);
}

public sealed class MissionsSwapWidget : KelvoBehavior
{
    private UiInputClickRegistrator _activateSwapClickRegistrator;
    private UiInputClickRegistrator _deactivateSwapClickRegistrator;
    private ButtonFace _activateFace;
    private TextLocalization _availableSwapsText;
    private SceneObject _refreshInGo;
    private TimerWidget _refreshTimer;

    public IClickRegistrator activateSwapClickRegistrator => _activateSwapClickRegistrator;
    public IClickRegistrator deactivateSwapClickRegistrator => _deactivateSwapClickRegistrator;

    public void Fill(Context context)
    {
        _activateFace.isOff = context.swapsLeft == 0;
        _availableSwapsText.sceneObject.SetActive(context.swapsLeft > 0);
        _availableSwapsText.Format(context.swapsLeft, context.maxSwaps);
        _refreshInGo.SetActive(context.refreshInTimeProvider != null);
        if (context.refreshInTimeProvider is { } provider)
            _refreshTimer.Launch(provider);
    }

    public void SetSwapStateActive(bool value)
    {
        _activateSwapClickRegistrator.sceneObject.SetActive(!value);
        _deactivateSwapClickRegistrator.sceneObject.SetActive(value);
    }

    protected override Node Build() => Row(
        Column(
            Pattern("MissionsSwapsLeft", Strong, out _availableSwapsText),
            Row(Text("MissionsSwapsRefresh", Small), New(static () => new TimerWidget(SmallNumber, hasSign: false, withRow: true), out _refreshTimer))
                .Spacing(Space.Small).As(out _refreshInGo))
            .Align(Anchor.Right).Spacing(Space.Tiny),
        Button(Other, "MissionsSwap", Sign("swap", 30)).As(out _activateSwapClickRegistrator).As(out _activateFace),
        Button(OnDark, "MissionsSwapCancel").Style(Closes).As(out _deactivateSwapClickRegistrator)).Spacing(Space.Row);

    /// <param name="refreshInTimeProvider">None while no swap has been used.</param>
    public sealed record Context(int swapsLeft, int maxSwaps, IDynamicDataProvider<TimeSpan>? refreshInTimeProvider);
}

[Original("Prefabs/Menus/ApproveMissionsSwapMenu")]
public sealed class ApproveMissionsSwapMenu : BaseMenu, IMenu<ApproveMissionsSwapMenu.Context>
{
    private UiInputClickRegistrator _closeClickRegistrator;
    private UiInputClickRegistrator _backgroundClickRegistrator;
    private UiInputClickRegistrator _cancelClickRegistrator;
    private UiInputClickRegistrator _approveClickRegistrator;
    private TextLocalization _descriptionText;
    private MissionCardWidget _leftMissionCard;
    private MissionCardWidget _rightMissionCard;

    public IClickRegistrator closeClickRegistrator => _closeClickRegistrator;
    public IClickRegistrator backgroundClickRegistrator => _backgroundClickRegistrator;
    public IClickRegistrator cancelClickRegistrator => _cancelClickRegistrator;
    public IClickRegistrator approveClickRegistrator => _approveClickRegistrator;

    public void Prepare(Context context)
    {
        _leftMissionCard.Fill(context.currentMission);
        _rightMissionCard.Fill(context.unknownMissions);
        _descriptionText.Format(context.swapsRemaining);
    }

    public override void ShowExample()
    {
        base.ShowExample();
        Prepare(new(SeasonExamples.Mission(0), new() { tokens = 30 }, 2));
    }

    protected override Node Build() => Dialog(1300, out _closeClickRegistrator, out _backgroundClickRegistrator,
        Text("MissionsSwapTitle", DialogTitle),
        Pattern("MissionsSwapText", Message, out _descriptionText),
        Row(New(static () => new MissionCardWidget(isOnPaper: true), out _leftMissionCard),
            Sign("next", 52), New(static () => new MissionCardWidget(isOnPaper: true), out _rightMissionCard))
            .Spacing(Space.Cards).Style(ClickThrough),
        Buttons(Button(Quiet, "MissionsSwapKeep").As(out _cancelClickRegistrator), Button(Start, "MissionsSwap").As(out _approveClickRegistrator)));

    public sealed record Context(MissionView currentMission, MissionDummyView unknownMissions, int swapsRemaining);
}
