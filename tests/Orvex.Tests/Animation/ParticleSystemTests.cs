using System.Numerics;
using SkiaSharp;

namespace Orvex;

public class ParticleSystemTests
{
    private readonly Engine _engine = new();
    private readonly ParticleSystem _system = new SceneObject("sparks").AddComponent<ParticleSystem>();

    [Fact]
    public void ItThrowsOutItsParticlesAndEndsWithTheLast()
    {
        (_system.rate, _system.duration, _system.lifetime, _system.burst) = (10, 1, .5f, 3);
        _system.Play();
        Assert.Equal(3, _system.count);
        var most = 0;
        var frames = 0;
        for (; _system.isPlaying; frames++)
        {
            _engine.Step(.05f);
            most = Math.Max(most, _system.count);
        }
        Assert.InRange(most, 7, 9);
        Assert.InRange(frames, 28, 31);
    }

    [Fact]
    public void StoppingWithClearEmptiesTheTree()
    {
        var child = new SceneObject("child", _system.sceneObject).AddComponent<ParticleSystem>();
        _system.burst = child.burst = 5;
        _system.Play();
        _system.Stop();
        Assert.True(_system.isPlaying);
        _system.Stop(true);
        Assert.False(_system.isPlaying || child.isPlaying);
    }

    [Fact]
    public void TheTargetPullsParticlesAsTheirWeightFalls()
    {
        (_system.burst, _system.speed, _system.lifetime) = (1, 0, 1);
        _system.target = new Vector3(100, 50, 0);
        _system.weightOverAge = Curve.Linear(0, 1, 1, 0);
        _system.Play();
        _engine.Step(.25f);
        var place = _system.PlaceOf(_system.particles[0]);
        Assert.Equal(25, place.X, .01f);
        Assert.Equal(12.5f, place.Y, .01f);
    }

    [Fact]
    public void ItIsDrawnWhereItsParticlesAre()
    {
        var canvas = new SceneObject("canvas");
        canvas.AddComponent<Canvas>();
        _system.transform.SetParent(canvas.transform, false);
        _system.sceneObject.AddComponent<ParticleGraphic>();
        (_system.burst, _system.rate, _system.speed, _system.size, _system.direction) = (1, 0, 600, 20, 90);
        _system.Play();
        _engine.Step(.25f);
        using var bitmap = new SKBitmap(192, 108);
        using var target = new SKCanvas(bitmap);
        _engine.renderer.Draw(target, 192, 108);
        Assert.True(bitmap.GetPixel(96, 54 - 15).Red > 100);
        Assert.Equal(0, bitmap.GetPixel(96, 54).Red);
    }
}
