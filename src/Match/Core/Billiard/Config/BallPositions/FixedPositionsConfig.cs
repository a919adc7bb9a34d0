/*
 * Holds a rack whose positions are given outright and can be replaced later, and turns it into its
 * raw form for logging.
 */
using System.Numerics;
using Common.Core.Configuration;
using Common.Matchmaking.Configs.BallPositions;
using Common.Matchmaking.Configs.Math;

namespace Common.Core.Billiard.Config.BallPositions;

public sealed class FixedPositionsConfig(float radius, Vector2[] positions) : BasePositionsConfig
{
    private readonly float _radius = radius;
    private Vector2[] _positions = positions;

    /// <summary>
    /// Hands out the held array itself, so a caller who writes to it changes this rack.
    /// </summary>
    public override Vector2[] GetPositions() => _positions;

    public override float GetRadius() => _radius;

    /// <summary>
    /// Keeps the given array without copying it; the radius stays as constructed.
    /// </summary>
    public void SetPositions(Vector2[] positions) => _positions = positions;

    /// <summary>
    /// Copies the coordinates one by one, so later changes to the rack do not reach the raw config.
    /// </summary>
    public static FixedPositionsRawConfig GetRawFixedPositionsRawConfig(FixedPositionsConfig config) => new()
    {
        ballPositions = [.. config._positions.Select(position => new Vector2Config { x = position.X, y = position.Y })],
        ballRadius = config._radius,
    };

    /// <summary>Logs the rack as a file of the folder "Matchmaking/BallPositions/" holds it.</summary>
    public void ConsoleWriteRawPositionsConfig() =>
        RawConfigText.Log<BaseRawConfig>(name, GetRawFixedPositionsRawConfig(this));
}
