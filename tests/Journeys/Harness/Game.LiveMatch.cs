using System.Numerics;
using Billiard.Physics;
using Client.Core;
using Client.Core.Ai;
using Common.Core.BilliardBall;
using Common.Core.Configuration.Assets;
using Common.Core.Hud;
using Common.Core.Pool8.Root;
using Common.Core.Pool8.Scenarios;
using Common.Core.Pool8.UI;
using Common.Core.Presentation;
using Common.Core.Ui.ControlHandlers;
using Common.DataTypes;
using ControlState = Common.Core.Components.ControlState.State;

namespace Journeys;

// at the table of a live match
partial class Game
{
    private readonly Random _luck = new(1);

    /// <summary>None before the match has begun and after its end.</summary>
    public CoreScenarioContext? live => Do(() => isRunning ? Root.Find()?.match : null);

    public bool isOnLiveTurn => live?.components is { controllingParticipant.isPlayerTurn: true, isAiming: true };

    /// <summary>In metres from the table's middle.</summary>
    public Vector2 cueBallPosition => (Vector2)played.physics.GetPosition(cueBall.physBallId);

    private BilliardBall cueBall => played.components.cueBall.ball!;

    /// <summary>A level's table is played like a live one.</summary>
    private (TableComponents components, BilliardPhysics physics, MatchStage stage) played =>
        level is { } match ? (match.components, match.physics, match.stage) : (live!.components, live.physics, live.stage);

    /// <summary>Until the player may play and no message covers the table.</summary>
    /// <returns>False when the match ends instead.</returns>
    public bool AwaitLiveTurn() => Do(() =>
    {
        Until(() => live == null || isOnLiveTurn && Find<SkippableMessageWidget>() == null && !live.components.playerTurnToShow.hasMessage,
            seconds: 600, "the player's turn");
        return live != null;
    });

    /// <summary>Plays the shot that the best bot would, with the pointer.</summary>
    public void ShootWell() => Do(() =>
    {
        var (table, areas) = (live!.components, live.matchContext.tableConfig);
        var maxForce = (float)table.cueDeck.maxForce;
        var selector = new HitSelector(areas.physicsTableConfig, areas.dragAreaFullTablePolygon, areas.dragAreaKitchenPolygon, live.physics, _luck);
        var shot = selector.GetResult(maxForce, cueBallId: 0, Enum.GetValues<BallType>(), table.localPlayer.ballsTarget.targets,
            new DifficultyDataModel(BotAsset.Create(), 1), table.triangleCollided.isTriangleCollided, cueBall.drag == BallDrags.FullTable).validHit;
        if (table.controlState.state == ControlState.CallingPocket)
            CallPocket(shot.pocketId ?? 0);
        if (cueBall.drag != BallDrags.NoDragging)
            PlaceCueBall(shot.hitWay.cueBallPosition);
        AimAlong(shot.hitParameters.direction);
        Strike(GetPull(shot.hitParameters.force));
    });

    public Vector2 GetPlace(BilliardBall ball) => Do(() => played.stage.billiardCamera.GetScreenPosition(ball.viewTransform.position));

    /// <param name="point">In metres from the table's middle.</param>
    public Vector2 GetPlaceOnTable(Vector2 point) => Do(() => played.stage.billiardCamera.GetScreenPosition(new Vector3(point.X, 0, point.Y)));

    public void CallPocket(int pocketId) => Do(() =>
    {
        var place = GetPlaceOnTable((Vector2)live!.matchContext.tableConfig.physicsTableConfig.pockets[pocketId].position * .97f);
        Assert.True(IsGrip(place));
        Click(place);
        Assert.Equal(pocketId, live.components.calledPocket.pocketId);
    });

    /// <param name="point">In metres from the table's middle.</param>
    public void PlaceCueBall(Vector2 point) => Drag(GetPlace(cueBall), GetPlaceOnTable(point));

    /// <summary>Clicks on the table, and waits for the cue to turn there.</summary>
    public void AimAt(Vector2 place)
    {
        Click(place);
        Wait(.2);
    }

    /// <summary>Clicks where the cloth is free, because a click beside a ball would aim at that ball.</summary>
    public void AimAlong(Vector2 direction)
    {
        var points = Enumerable.Range(1, 60).Select(step => cueBallPosition + Vector2.Normalize(direction) * step * .04f);
        AimAt(GetPlaceOnTable(points.Where(point => MathF.Abs(point.X) < 1.42f && MathF.Abs(point.Y) < .78f)
            .Where(point => Do(() => engine.pointer.HitTest(GetPlaceOnTable(point))?.GetComponentInParent<ControlTableWidget>() != null))
            .MaxBy(point => played.components.balls.balls.Keys.Min(ballId => Vector2.Distance(point, (Vector2)played.physics.GetPosition(ballId))))));
    }

    /// <param name="spin">Within the unit circle, as it is seen.</param>
    public void SetSpin(Vector2 spin)
    {
        Click<SpinButtonHandler>(button => button);
        var zone = Await<ControlSpinWidget>().dragZoneTransform.worldRect;
        Drag(zone.center, zone.center + spin * zone.width / 2);
        AwaitGone<SpinMenu>();
    }

    /// <param name="pull">From 0 to 1.</param>
    public void Strike(float pull) => Do(() =>
    {
        var (grip, way) = AwaitPullSlider();
        Drag(grip, grip - new Vector2(0, way * pull));
        if (played.components.controlState.state == ControlState.Controlling)
            Fail("The cue has not struck");
    });

    /// <returns>Where its grip rests, and the way of a full pull.</returns>
    public (Vector2 grip, float way) AwaitPullSlider() => Do(() =>
    {
        Until(() => Find<ControlHandlersWidget>()?.showHideAnimationController is { isPlaying: false, normalizedTime: >= 1 }, seconds: 5, "the controls");
        var slot = Find<ControlForceWidget>()!.referenceParentTransform.worldRect;
        return (new Vector2(slot.center.X, slot.max.Y), slot.height);
    });

    /// <param name="force">In metres a second.</param>
    private float GetPull(float force) => Enumerable.Range(20, 81).Select(step => step / 100f)
        .FirstOrDefault(pull => played.components.cueDeck.GetNormalizedForce(pull) * (float)played.components.cueDeck.maxForce >= force, 1);
}
