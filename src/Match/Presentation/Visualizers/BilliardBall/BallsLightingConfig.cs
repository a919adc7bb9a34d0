using System.Numerics;
using Art.Table;
using Common.Core.Visualizers.Shadows;

namespace Common.Core.BilliardBall;

/// <summary>The light on a table's balls. What they mirror is the cloth below them and the dark room above.</summary>
public sealed class BallsLightingConfig
{
    public static readonly BallsLightingConfig club = new();

    /// <summary>In the scene.</summary>
    public Vector3 lightPosition { get; init; } = Lamps.club;
    public float ambient { get; init; } = BallLight.club.ambient;

    /// <summary>Whether the balls mirror the lamp.</summary>
    public bool specular { get; init; } = true;
    public float specularSize { get; init; } = BallLight.club.glossSize;
    public float specularIntense { get; init; } = BallLight.club.gloss;
    public float reflectionIntensity { get; init; } = BallLight.club.reflection;
    public Cloth cloth { get; init; } = Cloth.classic;

    internal BallLight light => field ??= new BallLight
    {
        lamp = new Vector3(lightPosition.X, lightPosition.Z, lightPosition.Y),
        ambient = ambient,
        gloss = specular ? specularIntense : 0,
        glossSize = specularSize,
        reflection = reflectionIntensity,
        cloth = cloth,
    };
}
