/*
 * Read access to the cue ball; check for null before use.
 */
namespace Common.Core.Components.CueBall;

using BilliardBall = BilliardBall.BilliardBall;

public interface IModel
{
    BilliardBall? ball { get; }
}
