using System.Numerics;
using Common.Core.BilliardBall;
using Common.Core.Hud;
using Common.Core.Pool8.Root;
using Common.Core.Pool8.Scenarios;
using Common.Core.Pool8.UI;
using Common.Core.Ui.ControlHandlers;
using ControlState = Common.Core.Components.ControlState.State;

namespace Journeys;

// at the table of a live match
partial class Game
{
    /// <summary>None before the match has begun and after its end.</summary>
    public CoreScenarioContext? live => Do(() => isRunning ? Root.Find()?.match : null);

    public bool isOnLiveTurn => live?.components is { controllingParticipant.isPlayerTurn: true, isAiming: true };

    /// <summary>Until the player may play and no message covers the table.</summary>
    /// <returns>False when the match ends instead.</returns>
    public bool AwaitLiveTurn() => Do(() =>
    {
        Until(() => live == null || isOnLiveTurn && Find<SkippableMessageWidget>() == null && !live.components.playerTurnToShow.hasMessage,
            seconds: 600, "the player's turn");
        return live != null;
    });

    public Vector2 GetPlace(BilliardBall ball) => Do(() => live!.stage.billiardCamera.GetScreenPosition(ball.viewTransform.position));

    /// <param name="point">In metres from the table's middle.</param>
    public Vector2 GetPlaceOnTable(Vector2 point) => Do(() => live!.stage.billiardCamera.GetScreenPosition(new Vector3(point.X, 0, point.Y)));

    public void CallPocket(int pocketId) => Do(() =>
    {
        Click(GetPlaceOnTable((Vector2)live!.matchContext.tableConfig.physicsTableConfig.pockets[pocketId].position * .97f));
        Assert.Equal(pocketId, live.components.calledPocket.pocketId);
    });

    /// <param name="point">In metres from the table's middle.</param>
    public void PlaceCueBall(Vector2 point) => Drag(GetPlace(live!.components.cueBall.ball!), GetPlaceOnTable(point));

    /// <summary>Clicks on the table, and waits for the cue to turn there.</summary>
    public void AimAt(Vector2 place)
    {
        Click(place);
        Wait(.2);
    }

    /// <param name="spin">Within the unit circle, as it is seen.</param>
    public void SetSpin(Vector2 spin)
    {
        Click<MainMenu>(menu => menu.spinButtonHandler);
        var zone = Await<ControlSpinWidget>().dragZoneTransform.worldRect;
        Drag(zone.center, zone.center + spin * zone.width / 2);
        AwaitGone<SpinMenu>();
    }

    /// <param name="pull">From 0 to 1.</param>
    public void Strike(float pull) => Do(() =>
    {
        var (grip, way) = AwaitPullSlider();
        Drag(grip, grip - new Vector2(0, way * pull));
        if (live!.components.controlState.state == ControlState.Controlling)
            Fail("The cue has not struck");
    });

    /// <returns>Where its grip rests, and the way of a full pull.</returns>
    public (Vector2 grip, float way) AwaitPullSlider() => Do(() =>
    {
        Until(() => Find<MainMenu>()!.controlsAnimationController is { isPlaying: false, normalizedTime: >= 1 }, seconds: 5, "the controls");
        var slot = Find<MainMenu>()!.cuePullInputListener.referenceParentTransform.worldRect;
        return (new Vector2(slot.center.X, slot.max.Y), slot.height);
    });
}
