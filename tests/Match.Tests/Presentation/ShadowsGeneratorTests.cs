using System.Numerics;
using Common.Core.Presentation;
using Orvex;

namespace Common.Core.Visualizers.Shadows;

public class ShadowsGeneratorTests
{
    private readonly TestStage _test = new();

    private ShadowsGenerator generator => _test.stage.table.shadows;
    private SceneSprite[] visible => [.. generator.GetComponentsInChildren<SceneSprite>().Where(sprite => sprite.enabled)];

    [Fact]
    public void FallAwayFromTheLamp()
    {
        var ball = _test.AddBall(1, 0.5f, -0.3f);
        generator.AddBall(ball);
        _test.Step();

        var shadow = Assert.Single(visible);
        var away = Vector3.Normalize(new Vector3(0.5f + 3, 0, -0.3f - 3.8f));
        var offset = (shadow.transform.position - ball.viewTransform.position) with { Y = 0 };
        Assert.Equal(1, Vector3.Dot(Vector3.Normalize(offset), away), 1e-4f);
        // the picture's right end is the far one
        Assert.Equal(1, Vector3.Dot(shadow.transform.right, away), 1e-4f);
    }

    [Fact]
    public void OnlyBallsOnTheTableAndLampsThatAreOnCastThem()
    {
        var balls = Enumerable.Range(1, 3).Select(number => _test.AddBall(number, 0.1f * number, 0)).ToArray();
        _test.Step();
        Assert.Equal(3, visible.Length);

        balls[0].pocketed = true;
        generator.RemoveBall(balls[1]);
        _test.Step();
        Assert.Single(visible);

        generator.lightSourcePack.lightSources[0].enabled = false;
        _test.Step();
        Assert.Empty(visible);
    }

    [Fact]
    public void StrengthFollowsTheDistanceFromTheLamp()
    {
        var lamp = generator.lightSourcePack.lightSources[0];
        lamp.center = new Vector3(0, 2, 0);
        lamp.shadows.radius = 1;
        lamp.shadows.shadowsConfigs[0].colorAlphaChanges = Curve.Linear(0, 0.4f, 1, 0.8f);
        lamp.shadows.shadowsConfigs[0].maxColorIntensity = 0.5f;
        _test.AddBall(1, 0, 0);
        _test.AddBall(2, 0.5f, 0);
        _test.AddBall(3, 1.2f, 0);
        _test.Step();

        Assert.Equal([0.2f, 0.3f, 0.4f], visible.Select(shadow => MathF.Round(shadow.color.a, 4)));
        Assert.Equal(Rotation.Euler(0, -90, 0), visible[0].transform.rotation);
    }
}
