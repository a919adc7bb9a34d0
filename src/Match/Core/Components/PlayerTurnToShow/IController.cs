namespace Common.Core.Components.PlayerTurnToShow;

public interface IController
{
    void Enqueue(bool isLocalPlayer);

    /// <summary>Whether the oldest message is about the local player's turn.</summary>
    bool Dequeue();
}
