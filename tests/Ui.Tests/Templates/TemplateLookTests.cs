/*
 * Renders each sample sheet in a fresh engine and compares it with a kept picture. Looks builds
 * the sheet, puts an instance under a canvas, fills in its examples, runs some frames and draws
 * the result. The picture goes by the name of the type, so renaming a sample changes which one is
 * compared.
 */
using System.Numerics;
using Orvex;
using SkiaSharp;
using Ui.Templates;
using Ui.Tests.Templates.Samples;

namespace Ui.Tests.Templates;

/// When the look of the theme changes on purpose, look at the new pictures and keep them.
public class TemplateLookTests
{
    private static readonly Vector2 _window = new(1280, 720);

    [Fact]
    public void Parts() => Looks<SampleParts>();

    [Fact]
    public void Cards() => Looks<SampleCards>();

    [Fact]
    public void ADialogAboutAThing() => Looks<SampleChestDialog>();

    private static void Looks<T>() where T : KelvoBehavior, new()
    {
        var engine = new Engine();
        TextTheme.AddTo(engine.textAssets);
        engine.SetScreenSize(_window);
        Nodes.Original<T>(out var original);
        // A sheet that isn't an IExample is drawn just as it was built.
        var copy = original.Instantiate(new SceneObject("canvas").AddComponent<Canvas>().transform);
        (copy as IExample)?.ShowExample();
        for (var i = 0; i < 30; i++)
            engine.Step();
        using var surface = SKSurface.Create(new SKImageInfo((int)_window.X, (int)_window.Y));
        engine.Render(surface.Canvas, (int)_window.X, (int)_window.Y);
        PictureAssert.Looks(typeof(T).Name, surface);
    }
}
