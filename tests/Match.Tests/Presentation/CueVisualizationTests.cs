/*
 * Checks where the cue lies relative to the ball and how it leaves after a stroke. The constructor
 * prepares the first configured cue, and only then can cueVisualization be read. Each test places
 * the cue through RefreshPosition and reads the transforms of its stick and shadow. The gaps are
 * measured from the ball's surface to the tip, at no pull and at full pull.
 */
using System.Numerics;
using Common.Core.Presentation;
using Orvex;

namespace Common.Core.Visualizers.Cue;

public class CueVisualizationTests
{
    private const float Radius = 0.0285f;
    private const float SmallestGap = 0.02f;
    private const float LargestGap = 0.2f;

    private readonly TestStage _test = new();
    private readonly CueVisualization _cue;

    public CueVisualizationTests()
    {
        _test.stage.cue.Prepare(_test.configuration.cuesConfig.cues[0].viewConfig.cueCorePrefab);
        _cue = _test.stage.cue.cueVisualization!;
        _test.Step();
    }

    private Transform stick => _cue.transform.Find("Cue")!;
    private Transform shadow => _cue.transform.Find("Shadow")!;

    [Theory]
    [InlineData(0, SmallestGap)]
    [InlineData(0.5f, (SmallestGap + LargestGap) / 2)]
    [InlineData(1, LargestGap)]
    public void PointsAtTheBallFromBehind(float pull, float gap)
    {
        // a shot up the table and to the left
        var shot = Vector3.Normalize(new Vector3(-0.5f, 0, 1));
        // The angle is in degrees and measured from -X: this shot gives about 63.4, and a shot
        // along +X gives the 180 used in the other tests.
        var angle = MathF.Atan2(shot.Z, -shot.X) * 180 / MathF.PI;
        var ball = new Vector3(0.2f, Radius, -0.1f);

        Refresh(ball, shot, Vector2.Zero, pull, angle);

        // At half pull the gap is 0.11, so the tip lies 0.1385 behind the ball's centre.
        var tip = ball - shot * (Radius + gap);
        Assert.Equal(tip.X, stick.position.X, 1e-5f);
        Assert.Equal(tip.Z, stick.position.Z, 1e-5f);
        // The stick's right axis points from the tip to the butt, against the shot.
        Assert.Equal(1, Vector3.Dot(stick.right, -shot), 1e-5f);
        var fromLamp = Vector3.Normalize(ball - new Vector3(-3, Radius, 3.8f));
        Assert.True(Vector3.Dot(shadow.position - stick.position, fromLamp) > 0.025f);
    }

    [Fact]
    public void SideSpinShiftsItSideways()
    {
        Refresh(Vector3.Zero, Vector3.UnitX, new Vector2(0.8f, 0), 0, 180);

        // Spin moves the tip by half a radius at most for a value of 1; here 0.8 × 0.0285 × 0.5 =
        // 0.0114.
        Assert.Equal(0.8f * Radius * 0.5f, stick.position.Z, 1e-5f);
    }

    [Fact]
    public void RecoilsAfterAStrokeOnly()
    {
        _cue.SetActive(true);
        Refresh(Vector3.Zero, Vector3.UnitX, Vector2.Zero, 1, 180);
        _cue.SetActive(false);
        Assert.False(stick.sceneObject.activeSelf);

        _cue.SetActive(true);
        _cue.RefreshPosition(Radius, Vector3.Zero, Vector3.UnitX, Vector2.Zero, 1, 180, true, 1);
        // The tip touches the ball's surface, although the pull is still 1.
        Assert.Equal(-Radius, stick.position.X, 1e-5f);
        // After a stroke, switching off only starts the recoil: the stick stays visible while it
        // slides back and fades.
        _cue.SetActive(false);
        _test.stage.cue.Tick(0.2f);
        Assert.True(stick.sceneObject.activeSelf);
        Assert.True(stick.position.X < -Radius);
        Assert.InRange(stick.sceneObject.GetComponent<Visual>()!.color.a, 0.01f, 0.9f);

        _test.stage.cue.Tick(0.1f);
        Assert.False(stick.sceneObject.activeSelf);
        // The opacity is restored once hidden, or the next cue shown would be transparent.
        Assert.Equal(1, stick.sceneObject.GetComponent<Visual>()!.color.a);
    }

    private void Refresh(Vector3 ball, Vector3 shot, Vector2 spin, float pull, float angle)
        => _cue.RefreshPosition(Radius, ball, shot, spin, pull, angle, false, 0);
}
