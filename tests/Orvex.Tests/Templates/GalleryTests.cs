/*
 * Checks the pictures that a gallery writes for the templates registered with an engine. The test
 * defines a screen and a widget, draws both into a temporary folder and decodes the files for
 * their pixel sizes. xUnit disposes the class after the test, which deletes the folder.
 */
using SkiaSharp;
using static Orvex.Nodes;

namespace Orvex;

public sealed class GalleryTests : IDisposable
{
    private readonly string _folder = Directory.CreateTempSubdirectory("gallery").FullName;

    [Fact]
    public void AScreenIsDrawnAtAllShapesAndAWidgetOnce()
    {
        var engine = new Engine();
        engine.resources.Define<KelvoBehavior>("Menus/Whole", () => Originals.Build(static () => new Whole()));
        engine.resources.Define<KelvoBehavior>("Widgets/Small", () => Originals.Build(static () => new Small()));

        // Three shapes of the screen and one picture of the widget make four.
        Assert.Equal(4, new Gallery(engine, _folder).Draw());

        // At a height of 720, 4:3 gives 960 across and 20:9 gives 1600.
        Assert.Equal((960, 720), Size("Menus/Whole 4x3.png"));
        Assert.Equal((1600, 720), Size("Menus/Whole 20x9.png"));
        // 300 by 150 units at two thirds, with the margin around it
        Assert.Equal((320, 220), Size("Widgets/Small.png"));
    }

    public void Dispose() => Directory.Delete(_folder, true);

    private (int, int) Size(string file)
    {
        using var picture = SKBitmap.Decode(Path.Combine(_folder, file));
        return (picture.Width, picture.Height);
    }

    private sealed class Whole : KelvoBehavior
    {
        protected override Node Build() => Box().Fill();
    }

    private sealed class Small : KelvoBehavior
    {
        protected override Node Build() => Box().Size(300, 150);
    }
}
