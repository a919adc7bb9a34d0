using Art.Table;
using BenchmarkDotNet.Attributes;
using SkiaSharp;

/// <summary>Painting a match on the processor, at 1280 × 720.</summary>
[MemoryDiagnoser]
public class TableArtBenchmarks
{
    private readonly TableLayout _layout = new(1280, 720);
    private readonly SKSurface _screen = SKSurface.Create(new SKImageInfo(1280, 720));
    private MatchScene _scene = null!;

    [GlobalSetup]
    public void Setup()
    {
        _scene = new(MatchMoment.all["break"], _layout);
        _screen.Canvas.SetMatrix(_layout.fromMetres);
    }

    [Benchmark(Description = "floor and table, once for a window")]
    public void Surface() => TableSurface.Paint(MatchScene.table, _layout).Dispose();

    [Benchmark(Description = "lines, shadows, 16 balls at rest, cue")]
    public void Aiming() => _scene.DrawTable(_screen.Canvas);

    [Benchmark(Description = "the same with all balls rolling")]
    public void Rolling()
    {
        _scene.Roll();
        _scene.DrawTable(_screen.Canvas);
    }
}
