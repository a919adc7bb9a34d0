using System.Collections;
using System.Numerics;
using Common.Core.Common.Ui;
using Common.Core.Pve.UI;
using Orvex;
using QuarnMobile.AsyncOperation;
using CancellationToken = Common.CancellationToken.CancellationToken;

namespace Match.Tests.Presentation.Widgets;

public sealed class MatchWidgetTests : IDisposable
{
    private static readonly Sprite _icon = new(Vector2.One, (_, _, _) => { });

    private readonly Engine _engine = new();
    private readonly KeysAsTexts _texts = new();

    public void Dispose() => _texts.Dispose();

    [Theory]
    [InlineData(0, 0, "0/3 FreePrice")]
    [InlineData(3, 250, "3/3 250")]
    public void AChargePanelShowsWhatIsLeftAndWhatMoreCosts(int charges, long price, string expected)
    {
        var panel = Show(new CueChargePanelWidget());
        panel.Prepare(new CueChargePanelWidget.Context
        {
            charge = new CueChargePanelWidget.Context.ConsumableCharge
            {
                consumableChargeWidgetContext = new ConsumableCueChargeWidget.Context
                {
                    currentChargesCount = charges, maxChargesCount = 3, chargeUpSoftCurrencyPrice = price,
                },
            },
        });
        var texts = panel.GetComponentsInChildren<Text>().Select(text => text.text).ToArray();
        foreach (var word in expected.Split(' '))
            Assert.Contains(texts, text => text.EndsWith(word));
        Assert.Equal(charges == 0, texts.Contains("!"));
        Assert.Equal(price == 0, texts.Contains("FreePrice"));

        panel.Prepare(new CueChargePanelWidget.Context { charge = new CueChargePanelWidget.Context.UnlimitedCharge() });
        Assert.False(panel.consumableCueChargeWidget.sceneObject.activeSelf);
        Assert.Equal("Unhandled Charge Type", Assert.Throws<Exception>(() => panel.Prepare(new CueChargePanelWidget.Context())).Message);
    }

    [Fact]
    public void AFallenCueBallIsAnnouncedBesideTheAttempts()
    {
        var attempts = Show(new LeftAttemptsAmountWidget());
        attempts.SetAmount(5);
        attempts.AddAttemptsByFallDiff(-1);
        _engine.Step(0.1f);
        Assert.Contains("−1", attempts.GetComponentsInChildren<Text>().Select(text => text.text));
        while (attempts.isAnimating)
            _engine.Step(0.1f);
        Assert.Contains("4", attempts.GetComponentsInChildren<Text>().Select(text => text.text));
    }

    [Fact]
    public void ImpactsStandWhereTheyAreToldInTheirOrder()
    {
        var impacts = Show(new CoreParametersBuffsImpactCollectionWidget());
        impacts.Prepare(new CoreParametersBuffsImpactCollectionWidget.Context
        {
            positionOnTable = new(300, 200), buffImpactWidgetContexts = [Impact("+5%"), Impact("+9%")],
        });
        Assert.Equal((new Vector3(300, 200, 0), 2), (impacts.transform.position, impacts.buffImpactWidgets.Count));
        impacts.buffImpactWidgets[1].SetImpactValueText("+10%");
        Assert.Equal(["+5%", "+10%"], impacts.GetComponentsInChildren<Text>().Select(text => text.text));
        impacts.Prepare(new CoreParametersBuffsImpactCollectionWidget.Context());
        Assert.Equal((new Vector3(300, 200, 0), 0, 0), (impacts.transform.position, impacts.buffImpactWidgets.Count, impacts.transform.childCount));
    }

    [Fact]
    public void SmallNewsComeAndGo()
    {
        var message = Show(new SmallMessageWidget("News"));
        var panel = message.transform.GetChild(0).GetComponent<CanvasGroup>()!;
        Run(message, message.Show());
        Assert.Equal(1, panel.alpha);
        Run(message, message.Hide());
        Assert.Equal(0, panel.alpha);
    }

    [Theory]
    [InlineData(100, 1.2f)]
    [InlineData(.1f, .72f)]
    [InlineData(.7f, .92f)]
    public void PraiseCanBeSkippedOnceItWasRead(float skipAfter, float expectedSeconds)
    {
        var message = Show(new StreakMessageWidget());
        message.Prepare();
        var skip = new CancellationToken();
        var operation = new AsyncOperation();
        message.StartProcedure(message.Show(3, skip, operation));
        var seconds = 0f;
        for (; !operation.isFinished && seconds < 5; seconds += 1 / 60f)
        {
            if (seconds >= skipAfter)
                skip.CancelRequest();
            _engine.Step();
        }
        Assert.Equal(expectedSeconds, seconds, .08f);
        Assert.Null(message.GetComponentInChildren<Text>());
    }

    private static CoreParametersBuffImpactWidget.Context Impact(string text) => new()
    {
        buffIcon = _icon, backgroundGradient = new Gradient(Color.Black, Color.White), impactValueText = text,
    };

    private static T Show<T>(T widget) where T : KelvoBehavior
    {
        Nodes.New(() => widget, out T _).sceneObject.Wake();
        return widget;
    }

    private void Run(KelvoBehavior widget, IEnumerator procedure)
    {
        var running = widget.StartProcedure(procedure);
        for (var i = 0; i < 100 && running.isRunning; i++)
            _engine.Step();
        Assert.False(running.isRunning);
    }
}
