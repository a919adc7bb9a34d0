/*
 * Describes one lamp and the one picture it throws behind each ball, as data that ShadowsGenerator
 * reads. The picture's measures come from BallShadow.bounds in ball radii and are multiplied by
 * BallRadius here.
 */
using System.Numerics;
using Art.Table;
using Common.Core.Helpers;
using Orvex;

namespace Common.Core.Visualizers.Shadows;

/// <summary>The club's table has one lamp, at the upper left.</summary>
internal static class Lamps
{
    public static readonly Vector3 club = new(-3, 4.3f, 3.8f);

    public static LightSourcePackConfig Create()
    {
        // A scene sprite is drawn around its own middle, so the position moves it by MidX along z,
        // the axis that points away from the lamp, and the scale gives it the picture's full width
        // and height.
        var picture = BallShadow.bounds;
        return new LightSourcePackConfig
        {
            lightSources =
            [
                new LightSourcePackConfig.LightSource
                {
                    center = club,
                    shadows = new LightSourcePackConfig.ShadowsSourceConfig
                    {
                        radius = 10,
                        shadowsConfigs =
                        [
                            // the picture's right end points away from the lamp
                            new ShadowConfig
                            {
                                sprite = BallShadow.sprite,
                                position = new Vector3(0, 0, picture.MidX * BilliardHelpers.BallRadius),
                                rotation = Rotation.Euler(0, -90, 0),
                                scale = new Vector3(picture.Width, 1, picture.Height) * BilliardHelpers.BallRadius,
                            },
                        ],
                    },
                },
            ],
        };
    }
}
