using Art.Events;
using Art.Theme;
using Client.Ui.ToolTips;
using Client.Ui.Views;
using Common.Ui.Buttons;
using Orvex;
using QuarnMobile.Ui.MenuSystem;
using Ui.Templates;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Client.Ui.VipBrawl;

/// <summary>The brawl's poster with the way into it, beside its leaderboard.</summary>
[Original("Prefabs/Menus/Events/VipBrawlGeneralMenu")]
public sealed class GeneralMenu : BaseMenu, IMenu<GeneralMenu.BaseContext>
{
    private SceneObject _rayCastLocker;
    private UiInputClickRegistrator _getPassButton;
    private UiInputClickRegistrator _playButton;
    private UiInputClickRegistrator _infoButton;
    private UiInputClickRegistrator _backButton;
    private UiInputClickRegistrator _dressCodeHintButton;
    private UntitledToolTipSetup _dressCodeHintTooltipSetup;
    private TableWidget _leaderboardTable;
    private TimerWidget _eventTimeLeft;
    private SceneObject _activeContainer;
    private SceneObject _summingUpContainer;
    private SceneObject _resultContainer;

    public IClickRegistrator getPassButton => _getPassButton;
    public IClickRegistrator playButton => _playButton;
    public IClickRegistrator infoButton => _infoButton;
    public IClickRegistrator backButton => _backButton;
    public IClickRegistrator dressCodeHintButton => _dressCodeHintButton;
    public UntitledToolTipSetup dressCodeHintTooltipSetup => _dressCodeHintTooltipSetup;
    public TableWidget leaderboardTable => _leaderboardTable;

    public void Prepare(BaseContext context)
    {
        SetRayCastLock(false);
        Refresh(context);
    }

    public void Refresh(BaseContext context)
    {
        _activeContainer.SetActive(context is ActiveContext);
        _resultContainer.SetActive(context is WaitApplyResultContext);
        _summingUpContainer.SetActive(context is SummingUpStateInfo);
        _infoButton.sceneObject.SetActive(context is not SummingUpStateInfo);
        _leaderboardTable.Fill(context.leaderboardTable);
        if (context is not ActiveContext active)
            return;
        _eventTimeLeft.Launch(active.eventTimeLeft);
        _playButton.sceneObject.SetActive(active.isPassPurchased);
        _getPassButton.sceneObject.SetActive(!active.isPassPurchased);
    }

    public void SetRayCastLock(bool isLocked) => _rayCastLocker.SetActive(isLocked);

    public override void ShowExample()
    {
        Prepare(new ActiveContext(
            new TableWidget.DataContext([.. Enumerable.Range(1, 20).Select(RowWidget.GetExample)]),
            new() { timeLeftProvider = new ConstantDataProvider<TimeSpan>(TimeSpan.FromHours(80)) }, isPassPurchased: true));
        base.ShowExample();
    }

    protected override Node Build()
    {
        var poster = Column(
            Spacer(),
            Icon(EventLook.brawl.logo, 330),
            Spacer(),
            Column(
                Text("BrawlRulesHint", Message).Style(Centered),
                Row(Text("EventEndsIn", Strong), New(static () => new TimerWidget(RowNumber, withRow: true), out _eventTimeLeft)).Spacing(Space.Snug),
                Row(SmallButton(OnDark, "BrawlDressCode", Icon("glove leather", 40)).As(out _dressCodeHintButton)
                    .WithToolTip(Direction.Up, "BrawlDressCodeToolTip", out _dressCodeHintTooltipSetup)),
                BigButton(Pay, "BrawlGetPass", Icon("brawl pass", 64)).As(out _getPassButton),
                BigButton(Start, "ClubPlay").As(out _playButton)).Spacing(Space.Padding).Stretch().Flex().As(out _activeContainer),
            Verdict("BrawlSummingUpTitle", "BrawlSummingUpText").As(out _summingUpContainer),
            Verdict("EventOver", "BrawlResultWaits").As(out _resultContainer),
            RoundButton(OnDark, "info", 60).At(Anchor.TopRight, -Space.Cards, -Space.Cards).As(out _infoButton))
            .On(EventLook.brawl.poster).Padding(Space.Margin).Width(520);
        var table = Column(
            Row(Text("BrawlPlace", Small), Spacer(), Text("BrawlWins", Small)).Padding(Space.Cards, 0, Space.Padding, 0).Height(40),
            New(out _leaderboardTable).Width(TableWidget.Width).Flex(0, 1)).Stretch().On(new Hollow(Corner.LargeCard)).Padding(Space.Row);
        return Screen("EventTitleBrawl", out _backButton, Row(poster, table).Stretch().Spacing(Space.Cards).Fill())
            .Add(Box().Fill().Name("Lock").With<TouchArea>().As(out _rayCastLocker)).On(EventLook.brawl.room);
    }

    private static Node Verdict(string titleKey, string textKey) =>
        Column(Text(titleKey, Title).Style(Centered), Text(textKey, Message).Style(Centered)).Spacing(Space.Row).Stretch().Height(360).Flex();

    public abstract record BaseContext(TableWidget.BaseContext leaderboardTable);

    public sealed record ActiveContext(TableWidget.BaseContext leaderboardTable, CountdownTimerContext eventTimeLeft, bool isPassPurchased)
        : BaseContext(leaderboardTable);

    public sealed record WaitApplyResultContext(TableWidget.BaseContext leaderboardTable) : BaseContext(leaderboardTable);

    public sealed record SummingUpStateInfo(TableWidget.BaseContext leaderboardTable) : BaseContext(leaderboardTable);
}
