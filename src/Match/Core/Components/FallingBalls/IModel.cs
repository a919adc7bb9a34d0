/*
 * Gives read access to the falling balls and their planned paths.
 */
namespace Common.Core.Components.FallingBalls;

public interface IModel
{
    bool hasFallingBalls { get; }
    IReadOnlyList<FallingBallInfo> ballFallingInfos { get; }
}
