/*
 * Fires messages at a running match and checks which texts are on the screen and when the
 * operation returned by FireMessage finishes. The constructor brings the match to Control and half
 * a second further, so tests begin within a turn. GetTexts collects the message texts from the
 * loaded scenes, and CountSeconds runs frames until an operation is finished.
 */
using Client.Core.Messages;
using Common.Core.Common.Ui;
using Common.DataTypes;
using Match.Tests.EightBall;
using Orvex;
using QuarnMobile.AsyncOperation;

namespace Match.Tests.Presentation.Local;

public sealed class MessagesTests : IDisposable
{
    private const float FrameTime = 1 / 30f;

    private readonly TestMatch _test = new();

    public MessagesTests()
    {
        _test.StepUntil(() => _test.match.state == Client.Core.Pool8States.Control);
        _test.Step(0.5f);
    }

    [Fact]
    public void EveryMessageCanBeShown()
    {
        // None is left out of the fall reasons because its message has no content and makes Step
        // throw, as MatchGoesOnAfterAMessageWithoutContent shows. The fall reasons follow their
        // enum; any other new message has to be added here by hand.
        BilliardCoreMessage[] messages =
        [
            new BilliardTurnChangedCoreMessage(true, null), new BilliardCorePerfectRowWarning(), new BilliardCoreDenialMessage(),
            new StreakCoreWarning(3), new BilliardCoreWinnerMessage(),
            .. Enum.GetValues<FallReason>().Where(reason => reason != FallReason.None).Select(reason => new BilliardCoreFallReasonMessage(reason)),
            new Pool8BallsTypeDefinedCoreMessage(PlayerBallsTargets.Solids), new Pool8BallsTypeDefinedCoreMessage(PlayerBallsTargets.Ball8),
            new PoolCallingPocketMessage(PoolCallingPocketMessage.CallingType.Ball8),
            new PoolCallingPocketMessage(PoolCallingPocketMessage.CallingType.All),
        ];
        foreach (var message in messages)
        {
            var shown = _test.table.coreMessages.FireMessage(message);
            // Timing starts once a text can be seen, so the 0.7 seconds below leave out the wait
            // before it comes.
            _test.StepUntil(() => GetTexts().Any(text => text.Length > 0), 1);
            Assert.True(CountSeconds(shown) > 0.7f, $"{message}");
        }
    }

    [Fact]
    public void TurnMessageShowsTheBooster()
    {
        // The second argument is filled here, where other tests pass null; it is what brings the
        // booster widget.
        _test.table.coreMessages.FireMessage(new BilliardTurnChangedCoreMessage(false, new()));
        _test.StepUntil(() => Find<CoreParametersBoosterInfoWidget>().Any(), 1);
    }

    [Fact]
    public void MessagesComeOneAfterAnother()
    {
        var foul = _test.table.coreMessages.FireMessage(new BilliardCoreFallReasonMessage(FallReason.TimeOut));
        var turn = _test.table.coreMessages.FireMessage(new BilliardTurnChangedCoreMessage(true, null));
        _test.Step();
        // Both messages are waiting already, but the turn's text may come only after CountSeconds
        // has run the foul to its end.
        Assert.DoesNotContain("OpponentsTurn", GetTexts());
        CountSeconds(foul);
        Assert.False(turn.isFinished);
        _test.StepUntil(() => GetTexts().Contains("OpponentsTurn"), 1);
    }

    [Fact]
    public void MatchGoesOnAfterAMessageWithoutContent()
    {
        var empty = _test.table.coreMessages.FireMessage(new BilliardCoreFallReasonMessage(FallReason.None));
        var turn = _test.table.coreMessages.FireMessage(new BilliardTurnChangedCoreMessage(true, null));
        // Assert.Throws accepts exactly Exception, not a derived type. The frame that throws must
        // still finish the empty message, or the turn message behind it would be stuck.
        Assert.Throws<Exception>(() => _test.Step());
        Assert.True(empty.isFinished);
        // Steps the engine directly, for at most 100 frames of 1/30 s, which is about 3.3 seconds.
        for (var i = 0; i < 100 && !turn.isFinished; i++)
            _test.engine.Step(FrameTime);
        Assert.True(turn.isFinished);
    }

    /// <summary>A tap at once: the message can still be read; one that teaches stays to its end.</summary>
    [Theory]
    [InlineData(true, 0.5f, 1)]
    [InlineData(false, 1.7f, 2)]
    public void TapSendsMessagesOffEarly(bool isSkippable, float least, float most)
    {
        var shown = _test.table.coreMessages.FireMessage(isSkippable
            ? new BilliardCoreFallReasonMessage(FallReason.TimeOut)
            : new PoolCallingPocketMessage(PoolCallingPocketMessage.CallingType.All));
        // These two frames take 1/15 s and Tap runs two more of 1/60 s, so counting starts about
        // 0.1 s after the message was fired.
        _test.Step(FrameTime);
        _test.Step(FrameTime);
        new Mouse(_test).Tap(new(1700, 1060));
        Assert.InRange(CountSeconds(shown), least, most);
    }

    [Fact]
    public void NoticeStaysUntilItIsHidden()
    {
        const string Text = "SmallMessageCallPocket";
        _test.table.smallMessages.ShowMessage("CallingPocket");
        // Longer than the 5 seconds at which CountSeconds gives up on a message, so a notice that
        // ended by itself in that time would be noticed.
        _test.Step(5);
        _test.Step();
        Assert.Contains(Text, GetTexts());
        _test.table.smallMessages.HideMessage("CallingPocket");
        for (var i = 0; i < 10; i++)
            _test.Step();
        Assert.DoesNotContain(Text, GetTexts());
    }

    public void Dispose() => _test.Dispose();

    /// <summary>
    /// Adds up frame time, not real time. An operation that does not finish gives about 5 instead
    /// of hanging the test, which is beyond the upper limits of the tap test.
    /// </summary>
    private float CountSeconds(IAsyncOperation shown)
    {
        var seconds = 0f;
        for (; !shown.isFinished && seconds < 5; seconds += FrameTime)
            _test.Step(FrameTime);
        return seconds;
    }

    private string[] GetTexts() => [.. Find<Text>().Where(IsOfAMessage).Select(text => text.text)];

    private IEnumerable<T> Find<T>() where T : Component =>
        _test.engine.scenes.loaded.SelectMany(scene => scene.roots).SelectMany(root => root.GetComponentsInChildren<T>());

    /// <summary>
    /// Texts elsewhere in the scenes must not count, or waiting for any text that isn't empty could
    /// end before a message is shown.
    /// </summary>
    private static bool IsOfAMessage(Text text) =>
        text.GetComponentInParent<BilliardCoreMessagesUi>() != null || text.GetComponentInParent<BilliardSmallMessagesUi>() != null;
}
