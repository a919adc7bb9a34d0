using System.Numerics;
using Common.Core.Configuration;
using Common.Core.Configuration.Assets;
using Common.Core.Pool8.UI;
using Common.DataTypes;
using Orvex;
using static Common.Core.Pool8.UI.ITutorialHintsView;

namespace Match.Tests.Presentation.Live;

public sealed class LiveWidgetsTests : IDisposable
{
    private readonly Engine _engine = new();
    private readonly Node _canvas = new(new SceneObject("canvas"));

    public LiveWidgetsTests()
    {
        _engine.SetScreenSize(new Vector2(1920, 1080));
        _canvas.sceneObject.AddComponent<Canvas>();
        MatchAssets.Define(_engine.resources);
        CoreConfigurationStaticContainer.Put(new CoreConfigurationLoader().Load());
    }

    [Theory]
    [InlineData(3, 5, 2, "***|..", 0)]
    [InlineData(4, 5, 2, "***|*.", 1)]
    [InlineData(1, 4, 0, "*...", 0)]
    public void ExtraEnergyStandsBehindTheUsualOne(int energy, int maxEnergy, int additional, string expected, int lights)
    {
        _canvas.Add(Nodes.New(out AssistantEnergyWidget widget));
        widget.Refresh(6, 8, 4);
        widget.Refresh(energy, maxEnergy, additional);
        var rows = widget.GetComponentsInChildren<AssistantEnergyValue>().GroupBy(cell => cell.transform.parent)
            .Select(row => string.Concat(row.Select(cell => cell.transform.GetChild(1).sceneObject.activeSelf ? '*' : '.')));
        Assert.Equal(expected, string.Join('|', rows));
        Assert.Equal(lights, widget.GetComponentsInChildren<EnergyElectricityEffect>().Length);
    }

    [Fact]
    public void OneHintAtATimeStandsAtItsBall()
    {
        _canvas.Add(Nodes.New(out TutorialHints hints));
        hints.Prepare();
        hints.ShowHint(new PrizeHintContext());
        hints.ShowHint(new BallInHandHintContext(new(700, 400)));
        var shown = Assert.Single(hints.transform.children, hint => hint.sceneObject.activeSelf);
        Assert.Equal(new Vector3(700, 400, 0), shown.position);
        Assert.Throws<ArgumentOutOfRangeException>(() => hints.ShowHint(new TargetBallsHintContext(PlayerBallsTargets.Ball8)));
        Assert.DoesNotContain(hints.transform.children, hint => hint.sceneObject.activeSelf);
    }

    [Fact]
    public void TheNoticeThatNothingCanBeDoneStaysInTheWindow()
    {
        _canvas.Add(Nodes.New(out ControlLockerWidget locker));
        locker.Prepare();
        _engine.Step();
        var notice = locker.GetComponentInChildren<CanvasGroup>()!;
        locker.ShowRestrictedHint(new(800, 300));
        Assert.Equal(new(800, 300), notice.rect.worldRect.center);
        locker.ShowRestrictedHint(new(1910, -20));
        Assert.Equal(new(1920 - 42, 42), notice.rect.worldRect.center);
    }

    [Fact]
    public void ReactionsOpenAndClose()
    {
        _canvas.Add(Nodes.New(out ReactionsDeckWidget deck));
        deck.Prepare(new() { phraseReactionWidgetContexts = [new() { localizedText = "Oops!" }] });
        foreach (var isOpened in new[] { true, false })
        {
            var toggling = deck.StartProcedure(deck.TogglePanelVisibility());
            while (toggling.isRunning)
                _engine.Step();
            Assert.Equal(isOpened, deck.IsOpened());
        }
    }

    [Fact]
    public void TheWinnerIsCelebratedOnce()
    {
        _canvas.Add(Nodes.New(out WinnerMessageWidget winner));
        winner.Prepare();
        winner.StartAnimation();
        Assert.Throws<InvalidOperationException>(() => winner.StartAnimation());
        Assert.False(winner.CanStopAnimation());
        for (var i = 0; i < 40; i++)
            _engine.Step();
        Assert.True(winner.CanStopAnimation());
        winner.StopAnimation();
        Assert.False(winner.isAnimating);
        winner.StartAnimation();
        for (var i = 0; i < 200; i++)
            _engine.Step();
        Assert.False(winner.isAnimating);
    }

    [Theory]
    [InlineData("club", "<sprite name=Soft> 150 250", "<sprite name=Rating> 12")]
    [InlineData("first club", "<sprite name=Soft> 50")]
    [InlineData("brawl")]
    [InlineData("streak")]
    public void GivingUpCostsWhatTheMatchIsAbout(string match, params string[] losses)
    {
        _canvas.Add(Nodes.New(out ForfeitConfirmMenu menu));
        menu.Prepare(match switch
        {
            "club" => new ForfeitConfirmMenu.ClubMatchContext { loseSoftAmount = 150250, loseClubPointsAmount = 12 },
            "first club" => new ForfeitConfirmMenu.ClubMatchContext { loseSoftAmount = 50 },
            "brawl" => new ForfeitConfirmMenu.VipBrawlContext(),
            _ => new ForfeitConfirmMenu.WinStreakContext(),
        });
        var texts = menu.GetComponentsInChildren<Text>().Select(text => text.text).ToArray();
        Assert.Equal(losses, texts.Where(text => text.StartsWith("<sprite")));
        Assert.Throws<ArgumentOutOfRangeException>(() => menu.Prepare(null!));
    }

    public void Dispose() => CoreConfigurationStaticContainer.Pop();
}
