using System.Numerics;
using Common.Core.Configuration.Table;
using Orvex;
using QuarnMobile.Ui.AnimationController;

namespace Common.Core.Processes.UserInputs.Api;

using BilliardBall = BilliardBall.BilliardBall;

public interface IAimBallHighlighter
{
    void HighlightAimBall(Vector3 ballWorldPosition);
}

public interface IApplicationPauseInputListener
{
    event Action<bool>? onApplicationPause;
}

public interface IBallAimHintHighlighter
{
    event Action? onHighlightingChanged;
    bool isHighlighting { get; }

    /// <summary>Fails while balls are highlighted.</summary>
    void HighlightWithTimer(IReadOnlyList<BilliardBall> balls, float seconds);
    void StopHighlightAnimated();
}

/// <summary>Marks the balls that may be dragged.</summary>
public interface IBallDragHighlighter
{
    void DisableMarkers();
    void EnableMarkers(IReadOnlyList<BilliardBall> balls, bool isPlayerTurn);
    void RefreshMarkers();
    void HideMarkers();
    void TryActivateMarkers(BilliardBall draggingBall, bool isPlayerTurn);
    void ResetMarkers(bool isPlayerTurn);
    void SetMarkersIntroState();
}

/// <summary>Drags anywhere on the table, in screen pixels.</summary>
public interface IBallDragInputListener
{
    event Action<Vector2>? onBeginDrag;

    /// <summary>The pointer's position and how far it came.</summary>
    event Action<Vector2, Vector2>? onDrag;
    event Action<Vector2>? onEndDrag;
}

public interface IControlHandlersWidget
{
    void SetLeftHanded(bool leftHanded);
}

/// <summary>Covers the screen while the player may not act.</summary>
public interface IControlLocker
{
    event Action<PointerEvent>? onPointerDown;
    void SetRayCastBlock(bool isActive);
    void ShowRestrictedHint(Vector2 screenPos);
}

public interface ICueForceInputView
{
    /// <param name="viewForce">The number shown.</param>
    /// <param name="normalizedViewForce">The same as a part of the highest number.</param>
    void SetForceValue(int viewForce, float normalizedViewForce);
}

public interface ICuePullInputListener
{
    event Action<PointerEvent>? onPointerDown;
    event Action<PointerEvent>? onPointerUp;
    event Action<PointerEvent>? onPointerExit;

    /// <summary>The pointer's position and how far it came, in screen pixels.</summary>
    event Action<Vector2, Vector2>? onDrag;

    /// <summary>The pull is measured in its space.</summary>
    RectTransform referenceParentTransform { get; }

    /// <summary>The way of a full pull.</summary>
    float maxOffset { get; }
}

public interface ICuePullInputView
{
    /// <summary>Where the cue's picture rests.</summary>
    Vector3 defaultLocalPosition { get; }
    float maxOffset { get; }

    /// <summary>How much of the pull is left over the stroke: from 1 to 0.</summary>
    Curve hitMovementCurve { get; }
    void SetCuePosition(Vector3 localPosition);
}

/// <summary>Drags anywhere on the table, in screen pixels.</summary>
public interface ICueTableAimInputListener
{
    event Action<Vector2>? onBeginDrag;

    /// <summary>The pointer's position and how far it came.</summary>
    event Action<Vector2, Vector2>? onDrag;
    event Action<Vector2>? onEndDrag;
}

public interface ICueWheelAimInputListener
{
    /// <summary>How far the pointer came, in screen pixels.</summary>
    event Action<Vector2>? onDrag;
    event Action? onBeginDrag;
    event Action? onEndDrag;
}

/// <summary>Shows where a dragged ball may be put down.</summary>
public interface IDragZoneHighlighter
{
    void RefreshDragZone();
    void DisableDragZone();
    void HideDragZone();
    void ResetDragArea(DragArea dragArea);
}

/// <summary>The row of balls that a participant still has to pot.</summary>
public interface IParticipantTargetBallsWidget
{
    /// <summary>In the order of the row.</summary>
    IReadOnlyList<SimpleAnimationController> GetIndicatorHideAnimationControllers();
    void UpdateBallsIndicator(IReadOnlyList<Sprite> ballIcons);
}

public interface IPointerClickListener
{
    /// <summary>The screen position, and whether the pointer was dragging.</summary>
    event Action<Vector2, bool>? onPointerClick;
}

public interface ISpinButtonView
{
    void SetVisible(bool visible);
}

/// <summary>Drags on the picture of the cue ball's face, in screen pixels.</summary>
public interface ISpinInputListener
{
    /// <summary>The pointer's position and how far it came.</summary>
    event Action<Vector2, Vector2>? onDrag;
    event Action<Vector2>? onBeginDrag;
    event Action<Vector2>? onEndDrag;

    RectTransform dragZoneTransform { get; }

    // in the drag zone's space
    float aimZoneRadius { get; }
    Vector3 defaultAimLocalPosition { get; }
}

public interface ISpinView
{
    /// <summary>Within the unit circle, with x to the left and y up.</summary>
    void SetSpinPosition(Vector2 spinPosition);
}
