namespace Client.Core;

public interface IBilliard8PoolCheatController
{
    /// <summary>False when the match was over already.</summary>
    bool FinishMatchByCheat(bool isPlayerWin);
}
