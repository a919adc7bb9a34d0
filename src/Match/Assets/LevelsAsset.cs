/*
 * Builds the list of levels, each from a name, a limit of shots, the cue ball's place and the
 * places of the other balls. All levels share one scene and one ball radius.
 */
using System.Numerics;
using Client.Core;
using Common.Core.Helpers;

namespace Common.Core.Configuration.Assets;

/// <summary>Levels in which all balls have to be potted, the easiest first.</summary>
internal static class LevelsAsset
{
    public static PveConfig Create() => new()
    {
        pveMatchesConfigs =
        [
            Level("Corners", 4, new(0, 0), new(1.05f, 0.42f), new(1.05f, -0.42f)),
            Level("Lineup", 6, new(-0.8f, 0), new(-0.1f, 0.2f), new(0.3f, 0.2f), new(0.7f, 0.2f), new(1.1f, 0.2f)),
            Level("Roundabout", 9, new(-0.6f, 0.1f), new(0, 0.45f), new(0.9f, 0.3f), new(0.9f, -0.3f), new(0, -0.45f), new(-0.95f, -0.4f),
                new(0.4f, 0)),
        ],
    };

    /// <summary>
    /// The cue ball is put in front, so its viewId is "0" and the others count up in the order of
    /// the arguments: in "Corners" they are "1" and "2".
    /// </summary>
    private static PveLevelConfig Level(string name, int shots, Vector2 cueBall, params Vector2[] balls) => new()
    {
        name = name,
        sceneName = BilliardScene.Name,
        maxShotsCount = shots,
        ballsRadius = BilliardHelpers.BallRadius,
        balls = [.. balls.Prepend(cueBall).Select((place, number) => new PveLevelConfig.BallConfig { viewId = $"{number}", position = place })],
    };
}
