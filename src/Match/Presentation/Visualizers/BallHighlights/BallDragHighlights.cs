using Common.Core.Processes.UserInputs.Api;
using Common.DataTypes;
using Orvex;

namespace Common.Core.Visualizers.BallHighlights;

using BilliardBall = BilliardBall.BilliardBall;
using State = DraggableBallMarker.State;

public sealed class BallDragHighlights : KelvoBehavior, IBallDragHighlighter
{
    private readonly List<DraggableBallMarker> _active = new(1);
    private Pool<DraggableBallMarker> _pool = null!;

    internal IReadOnlyList<DraggableBallMarker> markers => _active;

    public void EnableMarkers(IReadOnlyList<BilliardBall> balls, bool isPlayerTurn)
    {
        foreach (var ball in balls)
        {
            if (ball.pocketed || ball.drag == BallDrags.NoDragging)
                continue;
            var marker = _active.Find(active => active.ball == ball) ?? Add(ball);
            if (marker.state == State.Disabled)
                marker.SetState(State.Intro);
            marker.SetLocked(!isPlayerTurn);
        }
    }

    public void RefreshMarkers()
    {
        for (var i = _active.Count - 1; i >= 0; i--)
        {
            if (_active[i].state != State.Disabled || !_active[i].IsHidden())
                continue;
            _pool.ReturnObject(_active[i]);
            _active.RemoveAt(i);
        }
    }

    public void HideMarkers() => SetStates(State.Disabled, State.Hidden);

    public void TryActivateMarkers(BilliardBall draggingBall, bool isPlayerTurn)
    {
        foreach (var marker in _active)
            marker.SetState(marker.ball != draggingBall ? State.Hidden : isPlayerTurn ? State.Active : State.ActiveOpponent);
    }

    /// <summary>Hands that were hidden come back.</summary>
    public void ResetMarkers(bool isPlayerTurn)
    {
        foreach (var marker in _active)
            if (marker.state == State.Hidden)
                marker.SetState(State.Intro);
            else if (marker.state > State.Hidden)
                marker.SetState(isPlayerTurn ? State.Passive : State.PassiveOpponent);
    }

    public void SetMarkersIntroState() => SetStates(State.Disabled, State.Intro);

    public void DisableMarkers()
    {
        foreach (var marker in _active)
            marker.SetState(State.Disabled);
    }

    protected override void OnCreated()
    {
        Nodes.Original(out DraggableBallMarker template);
        _pool = new Pool<DraggableBallMarker>(template, transform, 1);
    }

    /// <summary>Of the markers that are beyond a state.</summary>
    private void SetStates(State beyond, State state)
    {
        foreach (var marker in _active)
            if (marker.state > beyond)
                marker.SetState(state);
    }

    private DraggableBallMarker Add(BilliardBall ball)
    {
        var marker = _pool.GetObject();
        marker.sceneObject.SetActive(true);
        marker.SetBall(ball);
        _active.Add(marker);
        return marker;
    }
}
