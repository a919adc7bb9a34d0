using System.Numerics;
using Billiard.Physics;
using Common.Core.Configuration.Assets;
using Common.Core.Helpers;
using Common.DataTypes;
using Common.Matches;
using Common.Matchmaking.Helpers;
using Common.Matchmaking.Protocols.CommandsStream;
using Common.Matchmaking.Protocols.CueCharge;
using Common.Matchmaking.Protocols.GameState;
using LocalServer.Matches;
using Quelnum;
using static LocalServer.Tests.Matches.TestSeat;
using Booster = Common.Matchmaking.Protocols.OpponentProfile.ServerContext.CoreParametersBoosterInfo;

namespace LocalServer.Tests.Matches;

public sealed class LiveMatchTests : IDisposable
{
    private const string Harbour = "HarbourCue";

    private readonly TestServer _test = new();
    private readonly TestPlayer _ann;
    private readonly TestPlayer _bob;
    private readonly List<MatchOutcome?> _outcomes = [];
    private LiveMatch _match = null!;

    public LiveMatchTests() => (_ann, _bob) = (_test.Join(), _test.Join());

    private static MatchRules rules => new(ClubTablesAsset.GetDifficulty(0), CallingPocketType.None, ball8Fall: false) { breakerIndex = 0 };

    public void Dispose() => _test.Dispose();

    [Fact]
    public void AShotGoesToTheWatcherOnlyAndInTheOrderOfItsStamps()
    {
        var (shooter, watcher) = Begin();
        Assert.Equal((0, 1), (shooter.context.gameState.newMatchState.id, shooter.state.id));
        shooter.Aim(181);
        shooter.Shoot();

        Assert.Empty(shooter.commands);
        Assert.Equal(
        [
            typeof(StartRotateCueReliableCommand), typeof(RotateCueReliableCommand), typeof(StartCuePullReliableCommand),
            typeof(SetCuePullValueReliableCommand), typeof(HitCommand)
        ], watcher.commands.Select(command => command.GetType()));
        var stamps = watcher.pushes.Select(push => push.args is [BaseCommand command] ? command.timestamp : push.args.FirstOrDefault()).OfType<DateTime>().ToArray();
        Assert.Equal(stamps.Distinct().Order(), stamps);
        Assert.Equal(TimeSpan.FromSeconds(0.1), stamps[2] - stamps[1]);
        Assert.True(watcher.state.triangleCollided);

        var physics = new BilliardPhysics(watcher.context.physicsConfig.ToPhysics(), watcher.context.tableConfig.billiardTableConfig.ToPhysics());
        physics.LoadState(watcher.state.physicsState);
        Assert.Equal(watcher.state.hash128, physics.GetHash().ToString());
    }

    [Fact]
    public void ATurnBeginsWithTheCueAtTheRackOrAtTheNearestBall()
    {
        var (shooter, watcher) = Begin();
        Assert.Equal(180, Math.Abs((float)quelnum.FromRaw(shooter.state.cueAngleDegrees)));
        shooter.Shoot();

        var physics = new BilliardPhysics(watcher.context.physicsConfig.ToPhysics(), watcher.context.tableConfig.billiardTableConfig.ToPhysics());
        physics.LoadState(watcher.state.physicsState);
        var way = Enumerable.Range(1, 15).Where(ball => ball != 8 && !physics.GetBallInfo(ball).pocketed)
            .Select(ball => (Vector2)physics.GetPosition(ball) - (Vector2)physics.GetPosition(0)).MinBy(way => way.Length());
        Assert.Equal(CueAngles.FromDirection(way), (float)quelnum.FromRaw(watcher.state.cueAngleDegrees), .01f);
    }

    [Fact]
    public void WhatWouldCheatOrCrashTheOtherClientIsDropped()
    {
        var (shooter, watcher) = Begin();
        var emoji = shooter.context.reactions.emojiKeys[0];
        watcher.Hit();
        watcher.TimeOut();
        shooter.inputs.Hit(stateId: 0);
        shooter.inputs.StartRotateCue(1, Bits(float.NaN), shooter.NextInitial());
        shooter.inputs.RotateCue(1, Bits(10), TimeSpan.Zero, shooter.NextInitial());
        shooter.inputs.StartRotateCue(1, Bits(10), default);
        shooter.inputs.StartCuePull(1, Bits(1), Bits(1.5f), shooter.NextInitial());
        shooter.inputs.StartMoveSpinPosition(1, Point(0.8f, 0.8f), shooter.NextInitial());
        shooter.inputs.StartMoveSpinPosition(1, null!, shooter.NextInitial());
        shooter.inputs.BallDragStart(1, ballId: 8, Point(0, 0), shooter.NextInitial());
        shooter.inputs.BallAimClick(1, ballId: 16);
        shooter.inputs.CallPocket(1, pocketId: 0);
        shooter.samples.RotateCue(1, Bits(float.PositiveInfinity), TimeSpan.Zero, shooter.Next());
        shooter.samples.SetCuePullValue(1, Bits(-1), Bits(0), TimeSpan.Zero, shooter.Next());
        shooter.samples.DragCueBall(1, 0, Point(1e9f, 0), TimeSpan.Zero, shooter.Next());
        foreach (var (index, key) in new[] { (1, emoji), (0, "NotInTheDeck"), (0, null!) })
            shooter.Ask<Common.Matchmaking.Protocols.Reactions.IServer.ISender>(server => server.ShowReaction(index, key));
        Assert.Throws<Wire.Cheats.CommandExecutionFailedException>(
            () => shooter.Ask<Common.Matchmaking.Protocols.Cheats.IReliableServer.ISender>(server => server.ForcedFinishMatch(new() { isWin = true })));

        Assert.Empty(watcher.commands.Concat(shooter.commands));
        Assert.Equal(1, watcher.state.id);
    }

    [Fact]
    public void NoBallIsMovedWithoutBallInHandAndNoShotCountsBeforeItsCall()
    {
        var (shooter, watcher) = Begin(callingPocket: CallingPocketType.All);
        while (!shooter.state.needCallingPocket || shooter.state.cueBallDrag != BallDrags.NoDragging)
        {
            shooter.Aim(_test.server.random.Next(360));
            shooter.Shoot();
            _test.Wait(0.2);
            (shooter, watcher) = shooter.isShooter ? (shooter, watcher) : (watcher, shooter);
        }
        var (id, seen) = (shooter.state.id, watcher.commands.Count());

        shooter.inputs.BallDragStart(id, 0, Point(0, 0), shooter.NextInitial());
        shooter.inputs.CallPocket(id, pocketId: 6);
        shooter.inputs.Hit(id);
        shooter.inputs.CallPocket(id, pocketId: 2);
        shooter.inputs.CallPocket(id, pocketId: 3);
        _test.Wait(0.2);
        Assert.Equal(2, Assert.IsType<CallPocketCommand>(Assert.Single(watcher.commands.Skip(seen))).pocketId);
    }

    [Fact]
    public void AStreakEndsWithItsVisit()
    {
        var (shooter, watcher) = Begin();
        while (shooter.results.LastOrDefault() is not { streaksCount: > 0 })
        {
            shooter.Aim(_test.server.random.Next(360));
            shooter.Shoot();
            _test.Wait(0.2);
            (shooter, watcher) = shooter.isShooter ? (shooter, watcher) : (watcher, shooter);
        }
        shooter.TimeOut();
        _test.Wait(0.2);
        Assert.Equal(0, shooter.results.Last().streaksCount);
    }

    [Fact]
    public void TheCueBallStaysInTheKitchenForTheBreak()
    {
        var (shooter, watcher) = Begin();
        shooter.inputs.BallDragStart(1, 0, Point(0.5f, 0), shooter.NextInitial());
        _test.Await(shooter.inputs.BallDragEnd(1, 0, Point(0.5f, 0), TimeSpan.Zero, shooter.NextInitial()));
        _test.Wait(0.2);
        Assert.InRange((float)watcher.All<DragBallReliableCommand>().Single().newPosition.ToQVector2().x, -0.64f, -0.635f);
    }

    [Fact]
    public void ThreeTimeOutsInARowLoseEvenIfNobodyReportsThem()
    {
        var (idle, other) = Begin();
        _test.Wait(34.5);
        Assert.Equal((FallReason.TimeOut, true, BallDrags.FullTable), (other.results.Single().fallReason, other.isShooter, other.state.cueBallDrag));
        Assert.Equal(TimeSpan.FromSeconds(33), other.state.timeoutUtc - (DateTime)other.pushes[^1].args[0]!);
        foreach (var seat in new[] { other, idle, other, idle })
            seat.TimeOut();

        other.AwaitClose();
        Assert.Equal((1, MatchFinishReason.Afk), (_outcomes.Single()!.winnerIndex, _outcomes.Single()!.reason));
        Assert.Equal((other.state.id, 1), (other.results.Last().stateId, other.results.Last().winner!.winnerIndex));
        Assert.Throws<NoMatchFoundException>(() => Connect(_ann));
        Assert.Throws<SessionTokenNotFoundException>(() => new TestSeat(_test, _ann, _test.server.Get<MatchServer>().host, "guessed"));
    }

    [Fact]
    public void AShotBeginsTheCountOfTimeOutsAnew()
    {
        var (slow, other) = Begin();
        for (var round = 0; round < 5; round++)
        {
            if (round == 2)
                slow.Shoot(force: .01f);
            else
                slow.TimeOut();
            other.Shoot(force: .01f);
        }

        Assert.Equal((true, 11), (slow.isShooter, slow.state.id));
        Assert.Empty(_outcomes);
    }

    [Fact]
    public void AReactionArrivesBeforeItsTime()
    {
        var (speaker, listener) = Begin();
        speaker.Ask<Common.Matchmaking.Protocols.Reactions.IServer.ISender>(server => server.ShowReaction(0, speaker.context.reactions.emojiKeys[0]));
        _test.WaitUntil(() => listener.commands.Any());
        Assert.True(listener.commands.Single().timestamp > _test.server.calendar.exactNow);
    }

    [Fact]
    public void WhoReturnsFindsTheTurnAsItIsNow()
    {
        var (shooter, watcher) = Begin();
        shooter.inputs.StartRotateCue(1, Bits(180), shooter.NextInitial());
        _test.Wait(0.2);
        shooter.samples.RotateCue(1, Bits(200), TimeSpan.FromSeconds(0.2), shooter.Next());
        _test.Wait(0.2);

        watcher = Connect(_bob);
        Assert.Equal(Bits(200), watcher.context.cueRotateInputHolder.initialContext!.currentServerAngle);
        shooter.Leave();
        var end = Assert.IsType<RotateCueReliableCommand>(watcher.commands.Single());
        Assert.Equal((Bits(200), 3, "SetConnected(False)"), (end.angle, end.inputIndex.initialIndex, watcher.pushes[^1].ToString()));

        var back = Connect(_ann);
        _test.Wait(0.2);
        Assert.Equal((true, Bits(200), shooter.state.timeoutUtc), (back.context.gameState.isReconnecting, back.state.cueAngleDegrees, back.state.timeoutUtc));
        Assert.Equal((end.inputIndex, "SetConnected(True)"), (back.context.inputIndexesHolder.rotateCueLastIndex, watcher.pushes[^1].ToString()));
        _test.Wait(60);
        Assert.Empty(_outcomes);
    }

    [Fact]
    public void WhoReturnsWhileTheBallsRollGetsTheNextStateAndNoResult()
    {
        var (shooter, _) = Begin();
        shooter.Hit();
        var back = Connect(_bob);
        _test.Wait(15);
        Assert.Equal((2, 2), (back.context.gameState.newMatchState.id, shooter.state.id));
        Assert.Empty(back.results);
    }

    [Fact]
    public void AnEmptyCueIsWeakerUntilItIsRefilledByExchange()
    {
        TakeEmptyCue(chips: 1, isAutomatic: true);
        var (shooter, watcher) = Begin();
        var gems = shooter.context.hardCurrency.amount;
        shooter.Ask<IServer.ISender>(server => server.Refill());
        Assert.Throws<CueChargeAlreadyFullSoftProtocolException>(() => shooter.Ask<IServer.ISender>(server => server.Refill()));
        Assert.Throws<AutoRechargeAlreadyInTargetStateSoftProtocolException>(() => shooter.Ask<IServer.ISender>(server => server.SetAutoChargeEnabled(true)));
        Assert.True(Assert.IsType<SetCueParameters>(watcher.commands.Single()).accuracy > shooter.state.cueParameters.predict.accuracy);
        shooter.Shoot();

        Assert.Equal(
            [typeof(ApplyHardDeltaCommand), typeof(ApplySoftDeltaCommand), typeof(RechargeCueCommand), typeof(SetCueParameters), typeof(ConsumeCueChargeCommand)],
            shooter.commands.Select(command => command.GetType()));
        var after = _ann.LogIn();
        Assert.Equal((0, 49), (after.softCurrency.amount, after.cueCharges.charges[Harbour].value));
        Assert.Equal((-1, after.hardCurrency.amount - gems), (shooter.All<ApplySoftDeltaCommand>().Single().delta, shooter.All<ApplyHardDeltaCommand>().Single().delta));
    }

    [Fact]
    public void ARefillThatCannotBePaidIsRefusedAndTheMatchGoesOn()
    {
        TakeEmptyCue(chips: 0, isAutomatic: false);
        _ann.OnServer(account => account.Get<Gems>().Set(0));
        var (shooter, _) = Begin();
        Assert.Throws<Wire.RequestRefusedException>(() => shooter.Ask<IServer.ISender>(server => server.Refill()));
        shooter.Shoot();
        Assert.Empty(shooter.commands);
    }

    [Fact]
    public void AnAutomaticCueIsRefilledByItsTurnsStateAndBeforeTheBreak()
    {
        TakeEmptyCue(chips: 1000, isAutomatic: true);
        var (shooter, other) = Begin();
        Assert.Equal((true, 50), (shooter.context.gameState.newMatchState.isCueAutoRefilled, shooter.context.cueCharge.chargeInfo!.currentValue));
        Assert.False(shooter.state.isCueAutoRefilled);

        _ann.OnServer(account => account.Get<CueCharges>().state[Harbour].value = 0);
        shooter.TimeOut();
        other.TimeOut();
        _test.Wait(0.2);
        Assert.True(shooter.state.isCueAutoRefilled);
        Assert.Equal(-shooter.context.cueCharge.chargeInfo!.softCurrencyPriceAmount, Assert.IsType<ApplySoftDeltaCommand>(shooter.commands.Single()).delta);
        Assert.Equal(_ann.OnServer(account => account.Get<Cues>().GetParameters(Harbour)).force, (float)quelnum.FromRaw(shooter.state.cueParameters.physics.rawForce), .01f);
    }

    [Fact]
    public void AFirstStrikeBoosterEndsWithTheBreak()
    {
        var (shooter, watcher) = Begin(entrant => entrant.profile.coreParametersBooster = new()
        {
            key = "Booster",
            buffs = [new() { key = "Buff", effects = [new Booster.Buff.FirstStrikeForceEffect { key = "Force", isActive = true, value = Bits(0.2f) }] }]
        });
        Assert.True(shooter.context.coreParametersBooster.coreParametersBooster!.buffs[0].effects[0].isActive);
        Assert.Equal(Bits(6), shooter.state.cueParameters.physics.rawForce);
        shooter.Shoot();
        _test.Wait(0.2);
        Assert.Equal(Bits(5), shooter.state.cueParameters.physics.rawForce);
        foreach (var seat in new[] { shooter, watcher })
            Assert.Equal(
                [("Force", false, 0)],
                seat.All<SetCoreParametersBoosterEffectActiveCommand>().Select(off => (off.effectKey, off.isActive, off.participantIndex)));
    }

    [Theory]
    [InlineData(0f, CallingPocketType.None)]
    [InlineData(0.5f, CallingPocketType.Ball8)]
    [InlineData(1f, CallingPocketType.All)]
    public void TwoHouseBotsPlayToTheEightBallInTime(float difficulty, CallingPocketType calls)
    {
        _ann.OnServer(account => Start(rules with { callingPocket = calls }, account.Get<Bots>().Enter(0, difficulty), account.Get<Bots>().Enter(0, 1)));
        for (var minutes = 0; minutes < 30 && _outcomes.Count == 0; minutes++)
            _test.Wait(60);
        var attempts = _outcomes.Single()!.moves.SelectMany(moves => moves).SelectMany(move => move.attempts).ToArray();
        Assert.DoesNotContain(attempts, attempt => attempt.fall == FallReason.TimeOut);
        Assert.Contains(attempts, attempt => attempt.pocketedBalls.rightPocketedBallsIndexes.Concat(attempt.pocketedBalls.wrongPocketedBallsIndexes).Contains(8));
    }

    private void TakeEmptyCue(long chips, bool isAutomatic) => _ann.OnServer(account =>
    {
        account.TakeCue(Harbour, charges: 0, isAutomatic);
        account.Get<Chips>().Set(chips);
        account.Get<Gems>().Set(100);
    });

    private void Start(MatchRules rules, params Entrant[] entrants) =>
        _match = _test.server.Get<MatchServer>().Start(rules, entrants, (_, outcome) => _outcomes.Add(outcome));

    private TestSeat Connect(TestPlayer player) =>
        new(_test, player, _test.server.Get<MatchServer>().host, _match.GetToken(_test.server.accounts.Find(player.publicId)!));

    private (TestSeat breaker, TestSeat other) Begin(Action<Entrant>? equipBreaker = null, CallingPocketType callingPocket = CallingPocketType.None)
    {
        var breaker = _ann.OnServer(account => account.Get<MatchProfile>().Enter());
        equipBreaker?.Invoke(breaker);
        Start(rules with { callingPocket = callingPocket, ball8Fall = true }, breaker, _bob.OnServer(account => account.Get<MatchProfile>().Enter()));
        var (first, second) = (Connect(_ann), Connect(_bob));
        _test.WaitUntil(() => first.All<NewMatchState>().Any() && second.All<NewMatchState>().Any());
        return (first, second);
    }
}
