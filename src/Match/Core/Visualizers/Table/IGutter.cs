namespace Common.Core.Visualizers.Table;

using BilliardBall = BilliardBall.BilliardBall;

/// <summary>Where pocketed balls lie.</summary>
public interface IGutter
{
    /// <summary>Doesn't look whether the ball is there already.</summary>
    void AddBall(BilliardBall ball);

    /// <summary>False when the ball isn't there.</summary>
    bool TryRemoveBall(BilliardBall ball);
    void RemoveAll();
}
