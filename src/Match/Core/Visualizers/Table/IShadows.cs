namespace Common.Core.Visualizers.Table;

using BilliardBall = BilliardBall.BilliardBall;

public interface IShadows
{
    void AddBall(BilliardBall ball);
    void RemoveBall(BilliardBall ball);
}
