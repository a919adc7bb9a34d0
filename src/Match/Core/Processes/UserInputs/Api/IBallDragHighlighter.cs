namespace Common.Core.Processes.UserInputs.Api;

using BilliardBall = BilliardBall.BilliardBall;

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
