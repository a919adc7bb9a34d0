/*
 * Plays the bull's-eye table as separate steps that an outside caller puts in order. PrepareTable
 * sets out target and balls and stores the table context, StartMatch runs PlayShot, and Judge
 * turns the ball's resting place into a result. A win or lose animation can follow, then
 * DropResult before the next attempt, or ClearTable to empty the cloth. Table animations share one
 * slot and can't overlap, while the shot has a procedure of its own. Balls are kept by id, so
 * preparing again without clearing moves them.
 */
using System.Collections;
using System.Numerics;
using Client.Core.BullsEye;
using Client.Core.Menus;
using Common.Core.BilliardBall;
using Common.Core.Components.ControlState;
using Common.Core.Configuration;
using Common.Core.Helpers;
using Common.Core.Visualizers.Table;
using Orvex;
using QuarnMobile.AsyncOperation;
using Quelnum;

namespace Client.Core.Modes;

/// <summary>One shot to stop a ball on a target. Whoever runs the game prepares the table, starts each attempt and takes its result.</summary>
public sealed class BullsEyePve : TableMode<BullsEyePve, BullsEyeParameters>
{
    private const string ScreenName = "CoreBullsEyePveScreen";
    private const float BallDelay = 0.2f;
    private const float RemovedBallDelay = 0.05f;

    private readonly Dictionary<string, BilliardBall> _balls = [];
    private BilliardBullsEyeTargetDrawer _target = null!;
    private BilliardBullsEyeBallFx _ballFx = null!;
    /// <summary>
    /// Set by PrepareTableProcess once the balls are in place. The cueBall and objectBall lookups
    /// take their ids from it, so they fail before that.
    /// </summary>
    private TableContext? _tableContext;
    private Procedure? _matchCycle;
    private Procedure? _tableAnimation;

    public CoreBullsEyePveScreen coreBullsEyePveScreen =>
        CoreMenuMangerStaticContainer.instance!.GetScreenComponent<CoreBullsEyePveScreen>(ScreenName);

    public bool hasTableContext => _tableContext != null;
    public bool hasResult => result != null;
    /// <summary>
    /// Null while no attempt has been judged. PlayShot sets it, and DropResult has to remove it
    /// before StartMatch accepts another attempt.
    /// </summary>
    public BaseResult? result { get; private set; }
    public Common.Core.BullsEye.Context.Cue cue => parameters.context.cue;

    private BilliardBall cueBall => _balls[_tableContext!.cueBallId];
    private BilliardBall objectBall => _balls[_tableContext!.objectBallId];

    /// <summary>Ends when the balls lie on their places and the cue points at the one to play.</summary>
    public IAsyncOperation PrepareTable(TableContext tableContext, string[] soundNames) =>
        StartTableAnimation(PrepareTableProcess(tableContext, soundNames));

    /// <summary>Ends when the table is empty.</summary>
    public IAsyncOperation ClearTable() => StartTableAnimation(ClearTableProcess());

    public IAsyncOperation PlayWinAnimation(int knockedOutIndex) => StartTableAnimation(PlayWinAnimationProcess(knockedOutIndex));

    public IAsyncOperation PlayLoseAnimation() => StartTableAnimation(coreBullsEyePveScreen.PlayLooseAnimation());

    /// <summary>
    /// Needs a stored table context and no result left over; either breach throws before input is
    /// unlocked.
    /// </summary>
    public void StartMatch()
    {
        if (!hasTableContext)
            throw new InvalidOperationException("Trying to start match without table context");
        if (hasResult)
            throw new InvalidOperationException("Trying to start match while result already set");
        _matchCycle = StartProcedure(PlayShot());
    }

    public void DropResult() => result = null;

    /// <summary>The attempt ends without a result.</summary>
    public void Forfeit() => _matchCycle?.Stop();

    protected override void OnCreated()
    {
        // The base call comes first because it fills config and billiard, which the next lines
        // need.
        base.OnCreated();
        _target = config.billiardBullsEyeTargetDrawerTemplate.GetComponent<BilliardBullsEyeTargetDrawer>()!.Instantiate(billiard.tableTransform);
        _ballFx = config.billiardBullsEyeBallFxTemplate.GetComponent<BilliardBullsEyeBallFx>()!.Instantiate(billiard.tableTransform);
    }

    protected override void OnStarted()
    {
        CoreMenuMangerStaticContainer.instance!.ShowScreen(ScreenName);
        coreBullsEyePveScreen.SetLocked(true);
        // EnableControls turns the aim wheel on and hands over the list of sensitivity keys, so
        // the player's own settings have to be applied after it, or the wheel would stay on
        // against the preference.
        EnableControls(cue);
        ApplyAimWheelAvailable();
        ApplyLeftHanded();
        ApplyTableControlSensitivity();
        var preferences = parameters.matchControlPreferences;
        preferences.onAimWheelAvailableChange += ApplyAimWheelAvailable;
        preferences.onLeftHandedChange += ApplyLeftHanded;
        preferences.onTableControlSensitivityKeyChange += ApplyTableControlSensitivity;
    }

    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        var preferences = parameters.matchControlPreferences;
        preferences.onAimWheelAvailableChange -= ApplyAimWheelAvailable;
        preferences.onLeftHandedChange -= ApplyLeftHanded;
        preferences.onTableControlSensitivityKeyChange -= ApplyTableControlSensitivity;
    }

    /// <summary>The smallest circle that counts and holds the ball's centre.</summary>
    internal static BaseResult Judge(TableContext table, bool isPocketed, Vector2 ballPosition)
    {
        if (isPocketed)
            return new FailedResult();
        var distance = Vector2.DistanceSquared(ballPosition, table.targetPosition);
        // Squared lengths are compared, and a ball exactly on the edge counts. With radii 0.3, 0.2
        // and 0.1 and a distance of 0.15, 0.0225 is within 0.09 and 0.04 but not 0.01, so index 1
        // wins as the smaller of the two. Were index 1 already collected, it would be missing from
        // the available ones and index 0 would win.
        var hits = table.availableRewardIndexes.Where(index => distance <= table.targetAreaRadiuses[index] * table.targetAreaRadiuses[index]);
        return hits.OrderBy(index => table.targetAreaRadiuses[index]).Select(index => new SuccessResult(index)).FirstOrDefault()
            ?? (BaseResult)new FailedResult();
    }

    private void ApplyAimWheelAvailable()
    {
        billiard.aimWheelAvailabilityController.Set(parameters.matchControlPreferences.aimWheelAvailable);
        coreBullsEyePveScreen.SetAimWheelAvailableDirty();
    }

    private void ApplyLeftHanded()
    {
        billiard.leftHandedController.Set(parameters.matchControlPreferences.leftHanded);
        coreBullsEyePveScreen.SetLeftHandedDirty();
    }

    private void ApplyTableControlSensitivity() =>
        billiard.tableControlSensitivityController.SetTableControlSensitivityByCore(parameters.matchControlPreferences.tableControlSensitivityKey);

    /// <summary>
    /// One slot serves preparing, clearing, winning and losing, and a second start throws instead
    /// of waiting. This also keeps PlaceBall from adding to _balls while ClearTableProcess walks
    /// through it over several frames, which would break the enumeration.
    /// </summary>
    private AsyncOperation StartTableAnimation(IEnumerator animation)
    {
        if (_tableAnimation is { isRunning: true })
            throw new InvalidOperationException("Table Animation is already active");
        var operation = new AsyncOperation();
        _tableAnimation = StartProcedure(Run());
        return operation;

        IEnumerator Run()
        {
            yield return animation;
            operation.SetFinished();
        }
    }

    private IEnumerator PrepareTableProcess(TableContext tableContext, string[] soundNames)
    {
        if (billiard.table.walls is not ISpriteSettableWalls walls)
            throw new InvalidOperationException("BullsEye: wrong walls view type");
        walls.SetSprite(tableContext.wallsSprite);
        _target.Prepare(tableContext.availableRewardIndexes, tableContext.targetPosition, tableContext.targetAreaRadiuses, soundNames);
        if (_target.isAnimationPlaying)
            yield return null;
        _target.PlayShowAnimation();
        foreach (var ball in tableContext.ballsPositions)
        {
            yield return new WaitSeconds(BallDelay);
            PlaceBall(tableContext, ball);
        }

        // Stored only now, when the balls it names exist: cueBall is looked up through it just
        // below, and hasTableContext lets StartMatch go ahead.
        _tableContext = tableContext;
        billiard.cueDeckController.SetBallRadius(tableContext.ballRadius);
        billiard.cueBallController.Set(cueBall);
        yield return new WaitSeconds(BallDelay);
        yield return WaitForTarget();
        // Measured from the placed balls and not from the config, because PlaceBall has shifted
        // each by a random amount.
        var way = (Vector2)(objectBall.viewTransform.position.ToPhysPos() - cueBall.viewTransform.position.ToPhysPos());
        billiard.inputCueAngleController.SetCueAngle((quelnum)CueAngles.FromDirection(way), true);
    }

    private void PlaceBall(TableContext tableContext, BallPosition ball)
    {
        var position = ball.position + new Vector2(DrawShift(), DrawShift());
        if (_balls.TryGetValue(ball.ballId, out var placed))
            billiard.MoveBall(placed, position);
        else
            _balls.Add(ball.ballId, billiard.AddBall(ball.ballId, position, tableContext.ballRadius, Rotation.Euler(tableContext.baseRotation)));
        _ballFx.PlayOnPosition(position);

        // A first draw of 0 gives the sign -1 and a draw of 1 gives +1; the second draw gives the
        // size. With limits of 0.01 and 0.02 a ball moves by 0.01 to 0.02 to either side, and each
        // axis draws for itself.
        float DrawShift() =>
            (engine.random.Range(0, 2) * 2 - 1) * engine.random.Range(tableContext.minPositionShift, tableContext.maxPositionShift);
    }

    private IEnumerator ClearTableProcess()
    {
        yield return WaitForTarget();
        _target.PlayHideAnimation();
        foreach (var ball in _balls.Values)
        {
            billiard.simulator.RemoveBall(ball);
            ball.viewTransform.sceneObject.Destroy();
            yield return new WaitSeconds(RemovedBallDelay);
        }
        _balls.Clear();
        // The ball that PrepareTableProcess set here has just been destroyed, so the controller
        // must let go of it.
        billiard.cueBallController.Set(null);
        _target.Clear();
        yield return new WaitSeconds(BallDelay);
        yield return WaitForTarget();
    }

    private IEnumerator WaitForTarget()
    {
        while (_target.isAnimationPlaying)
            yield return null;
    }

    private IEnumerator PlayShot()
    {
        coreBullsEyePveScreen.SetLocked(false);
        billiard.inputLockerController.EnableHandlers(true);
        billiard.controlStateController.SetState(State.Controlling);
        try
        {
            // A shot begins with the simulation. Without this wait the next loop would end at once
            // and the untouched ball would be judged.
            while (!billiard.simulator.isSimulating)
                yield return null;
            billiard.controlStateController.SetState(State.Disabled);
            while (billiard.simulator.isSimulating)
                yield return null;
            // Read at rest, so a ball that only rolls across the target doesn't count. A shot
            // stopped earlier doesn't get here and leaves no result.
            result = Judge(_tableContext!, objectBall.pocketed, (Vector2)objectBall.viewTransform.position.ToPhysPos());
        }
        finally
        {
            // Input is closed here also when the wait is broken off by an exception or by
            // disposing the enumerator.
            billiard.controlStateController.SetState(State.Disabled);
            coreBullsEyePveScreen.SetLocked(true);
        }
    }

    private IEnumerator PlayWinAnimationProcess(int knockedOutIndex)
    {
        yield return _target.PlayWinAnimation(knockedOutIndex);
        coreBullsEyePveScreen.MarkWon(knockedOutIndex);
        yield return coreBullsEyePveScreen.PlayWinAnimation();
    }

    /// <summary>
    /// What one prepared table needs, with the rewards already won filtered out, so that Judge and
    /// the target work from the same set.
    /// </summary>
    public sealed class TableContext
    {
        public Sprite wallsSprite = null!;

        /// <summary>Those still to be won on this table.</summary>
        public IReadOnlyList<int> availableRewardIndexes = [];
        public BallPosition[] ballsPositions = [];
        public float minPositionShift;
        public float maxPositionShift;
        public float ballRadius;

        /// <summary>In degrees.</summary>
        public Vector3 baseRotation;

        // ball view ids
        public string cueBallId = null!;
        public string objectBallId = null!;
        public Vector2 targetPosition;

        /// <summary>By reward.</summary>
        public float[] targetAreaRadiuses = [];

        /// <summary>
        /// The indexes left keep their place in the full list: with three radiuses and index 1
        /// collected the result is 0 and 2, which still fit targetAreaRadiuses. The list is built
        /// at once, so a reward collected later doesn't drop out of it.
        /// </summary>
        public static TableContext Of(BullsEyeTableConfig table, bool isFree, Func<int, bool> isCollected) => new()
        {
            wallsSprite = isFree ? table.freeWallsSprite : table.paidWallsSprite,
            availableRewardIndexes = [.. Enumerable.Range(0, table.targetAreaRadiuses.Length).Where(index => !isCollected(index))],
            ballsPositions = table.ballsPositions,
            minPositionShift = table.minPositionShift,
            maxPositionShift = table.maxPositionShift,
            ballRadius = table.ballRadius,
            baseRotation = table.baseRotation,
            cueBallId = table.cueBallId,
            objectBallId = table.objectBallId,
            targetPosition = table.targetPosition,
            targetAreaRadiuses = table.targetAreaRadiuses,
        };
    }

    public abstract record BaseResult;

    public sealed record FailedResult : BaseResult;

    public sealed record SuccessResult(int knockedOutIndex) : BaseResult;
}
