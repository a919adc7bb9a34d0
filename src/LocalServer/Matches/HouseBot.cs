/*
 * Plays a seat of a match by itself. Update throws reactions while the other seat aims, and starts
 * PlayTurn once for each state in which its own seat does. PlayTurn waits for the turn to begin,
 * has the HitSelector choose a shot and gives it to a HumanizeProcessor, which gets this object as
 * its hands. The movements are coroutines that go through Make, which sends a start, timed samples
 * and an end to one of the seat's gestures. They all pass on _stateId, so what comes after the
 * state has changed does nothing.
 */
using System.Collections;
using System.Numerics;
using Client.Core.Ai;
using Common.Core.Configuration.Assets;
using Common.DataTypes;
using Common.DataTypes.CommandInputIndex;
using Core.Configs.Cues;
using Orvex;
using QuarnMobile.MathHelpers;
using Quelnum;

namespace LocalServer.Matches;

/// <summary>Plays a seat through the same inputs as a connection does, in whole gestures.</summary>
internal sealed class HouseBot(LiveMatch match, Seat seat) : IBotHands
{
    /// <summary>
    /// Multiplies deltaTime in a hurry: a step of 0.02 s counts as 0.06 s, so a movement timed by
    /// it needs a third of the steps.
    /// </summary>
    private const float HurriedPace = 3;
    private const float ClickedTurnSeconds = 0.25f;
    private const float SpinSeconds = 0.5f;

    private static readonly BilliardAiConfig _config = BotAsset.Create();
    private static readonly Curve _forceByPull = CueFormulas.CreateForceControlScale();

    private readonly Random _random = match.server.random;
    private readonly ReactionsThrower _reactions = new(BotAsset.CreateEmojis(), match.server.random);
    private readonly HitSelector _selector = new(match.table.physics.activeTableConfig, match.table.config.dragAreaFullTablePolygon,
        match.table.config.dragAreaKitchenPolygon, match.table.physics, match.server.random);
    private TimeSpan _lastUpdate = match.now;
    private int _stateId;

    /// <summary>
    /// Seconds that the last sample stands for. Make sets it before it asks for the next value, so
    /// a sequence that reads it must be lazy.
    /// </summary>
    public float deltaTime { get; private set; }
    public float cueAngle => (float)seat.turn.value;
    public float cuePull => (float)seat.pull.value.pull;
    public int cueBallId => LiveTable.CueBallId;
    public bool hasBallInHand => match.table.hasBallInHand;

    private bool isInHurry => match.turnTimeLeft < match.timings.botHurry;

    public void Update()
    {
        var passed = (float)(match.now - _lastUpdate).TotalSeconds;
        // Kept up even when no reaction is possible, or the first check in the opponent's turn
        // would count the bot's own turn as passed time.
        _lastUpdate = match.now;
        var emojis = seat.entrant.profile.reactions.emojiKeys;
        if (match.IsAiming(seat.other, match.stateId) && _reactions.CheckNeedThrowReaction(passed, emojis.Length) is { } index)
            match.ShowReaction(seat, seat.index, emojis[index]);

        if (_stateId == match.stateId || !match.IsAiming(seat, match.stateId))
            return;
        // Set before the process starts, so that the next Update doesn't start a second one for
        // the same state.
        _stateId = match.stateId;
        match.server.network.processor.StartProcess(PlayTurn);
    }

    public Vector2 GetPosition(int ballId) => (Vector2)match.table.physics.GetPosition(ballId);

    /// <summary>
    /// A hurry ends the wait early, as the condition then no longer holds.
    /// </summary>
    public IEnumerator Wait(float seconds) => match.server.timer.WaitWhileWithTimeout(() => !isInHurry, TimeSpan.FromSeconds(seconds));

    public void CallPocket(int pocketId) => match.CallPocket(seat, _stateId, pocketId);

    public IEnumerator ClickBall(int ballId, float turn)
    {
        // Read once, because cueAngle moves with the gesture while the steps are evaluated. From
        // 10 with a turn of 20 they lead to 30.
        var start = cueAngle;
        match.ClickBall(seat, _stateId, ballId);
        return TurnCue(GetProgress(ClickedTurnSeconds).Select(progress => start + turn * progress));
    }

    public IEnumerator TurnCue(IEnumerable<float> angles) => Make(seat.turn, angles.Select(angle => (quelnum)angle));

    public IEnumerator DragCueBall(IEnumerable<Vector2> positions) => Make(seat.drag, positions.Select(position => (QVector2)position));

    public IEnumerator SetSpin(Vector2 position)
    {
        var start = (Vector2)seat.spin.value;
        if (position != start)
            yield return Make(seat.spin, GetProgress(SpinSeconds).Select(progress => (QVector2)Vector2.Lerp(start, position, progress)));
    }

    public IEnumerator PullCue(IEnumerable<float> pulls) =>
        Make(seat.pull, pulls.Select(pull => new Pull((quelnum)pull, (quelnum)_forceByPull.Evaluate(pull))));

    public void Hit() => match.Hit(seat, _stateId);

    private IEnumerator PlayTurn()
    {
        // the opponent is reading whose turn it is
        var isNewVisit = seat.moves[^1].attempts.Count == 0;
        // A visit is new while its move has no attempts, and only then is the pause for passing
        // the turn added. The state may end during the wait, so it is checked again afterwards.
        yield return match.server.timer.Delay(match.turnStart - match.now + (isNewVisit ? match.timings.turnPassing : TimeSpan.Zero));
        if (!match.IsAiming(seat, _stateId))
            yield break;

        var referee = match.table.referee;
        // The seat's entrant must be a BotEntrant, or the cast throws.
        var difficulty = new DifficultyDataModel(_config, ((BotEntrant)seat.entrant).difficulty);
        var decision = _selector.GetResult(match.cueMaxForce, cueBallId, LiveTable.balls, referee.currentTarget, difficulty,
            referee.isTriangleCollided, referee.cueBallDrag == BallDrags.FullTable);
        var quickness = RandomHelper.RandomRange(difficulty.minQuickness, difficulty.maxQuickness, _random);
        // If a call is needed and the chosen shot names no pocket, a random one is called, since
        // Hit does nothing until a pocket has been called.
        int? pocket = match.needsCall ? decision.validHit.pocketId ?? _random.Next(match.table.config.pockets.Length) : null;
        yield return new HumanizeProcessor(this, new RandomNumbers(_random), _config.aiHumanizerConfig, quickness, match.cueMaxForce, _forceByPull)
            .Process(decision, !referee.isTriangleCollided, pocket);
    }

    private IEnumerator Make<T>(Gesture<T> gesture, IEnumerable<T> values) where T : struct
    {
        // The new initial index must be above that of the last start or end, or Start ignores the
        // gesture.
        var (began, index, last) = (match.now, gesture.lastIndex.NextInitialIndex(), gesture.value);
        gesture.Start(_stateId, last, index);
        foreach (var value in values)
        {
            var stepBegan = match.now;
            yield return match.server.timer.Delay(match.timings.botSamplePeriod);
            deltaTime = (float)(match.now - stepBegan).TotalSeconds * (isInHurry ? HurriedPace : 1);
            gesture.Move(_stateId, last = value, match.now - began, index = index.NextIndex());
        }
        // End needs a higher initial index again. With no values at all, the gesture ends where it
        // began, as last is still its old value.
        gesture.End(_stateId, last, match.now - began, index.NextInitialIndex());
    }

    private IEnumerable<float> GetProgress(float duration)
    {
        // For 0.5 s and steps of 0.125 s this gives 0, 0.25, 0.5, 0.75 and then the closing 1,
        // which hits the target exactly. Make has to consume it step by step: while deltaTime is 0
        // the loop doesn't advance.
        for (var time = 0f; time < duration; time += deltaTime)
            yield return time / duration;
        yield return 1;
    }
}
