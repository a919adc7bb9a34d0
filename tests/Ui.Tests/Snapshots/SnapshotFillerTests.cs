/*
 * Tests the pieces that make a blurred, pale picture of the screen: the texture size, the texture
 * pool and the filler that combines them. The filler takes its canvas from a stack of root
 * canvases and runs its modifiers with textures from the pool. Results are checked by reading
 * single pixels and counting the textures left.
 */
using System.Numerics;
using Orvex;
using QuarnMobile.Ui.Snapshots;
using SkiaSharp;

namespace Ui.Tests.Snapshots;

public class SnapshotFillerTests
{
    private readonly Engine _engine = new();
    private readonly List<string> _lines = [];

    /// <summary>
    /// Collects log lines so that a test can tell whether the pool complained.
    /// </summary>
    public SnapshotFillerTests() => _engine.log.onLine += line => _lines.Add(line.text);

    [Theory]
    [InlineData(2400, 1080, 1024, 1024, 461)]
    [InlineData(1080, 2400, 1024, 461, 1024)]
    [InlineData(900, 900, 1024, 1024, 1024)]
    [InlineData(2000, 1000, 921, 921, 460)]
    [InlineData(2000, 1000, 923, 923, 462)]
    public void TexturesHaveTheShapeOfTheScreen(int screenWidth, int screenHeight, int max, int width, int height)
    {
        _engine.SetScreenSize(new Vector2(screenWidth, screenHeight));
        // The longer side gets at most max and the other keeps the ratio: 1024 * 1080 / 2400 is
        // 460.8, so 461. Exact halves go to the even number: 460.5 gives 460 and 461.5 gives 462.
        // The var pattern merely names the result.
        Assert.Equal((width, height), RenderTextureRectSizeCalculator.Calculate(max) is var size ? (size.width, size.height) : default);
    }

    [Fact]
    public void ThePoolGrowsByOneAndTakesBackOnlyItsOwn()
    {
        using var pool = new RenderTexturesPool(4, 4, 1);
        var first = pool.Get();
        Assert.Empty(_lines);
        // The pool began with one texture, so this call logs a line and makes another, which the
        // pool later takes back like the first.
        var second = pool.Get();
        Assert.Equal(["RenderTextures pool is empty"], _lines);
        pool.Return(first);
        pool.Return(second);
        Assert.Equal(2, pool.availableTexturesCount);
        // It has the right size, yet is refused because this pool did not hand it out.
        using var stranger = _engine.renderer.CreateTexture(4, 4);
        Assert.Equal("Illegal texture passed for release", Assert.Throws<Exception>(() => pool.Return(stranger)).Message);
    }

    [Theory]
    [InlineData(0)]
    [InlineData(2)]
    [InlineData(3)]
    public void ASnapshotIsTheScreenBlurredAndPaleAndHoldsOneTexture(int iterations)
    {
        using var pool = new RenderTexturesPool(64, 36, 2);
        var filler = new SnapshotFiller(pool, new BlurRenderTextureModifier(iterations), new SaturationRenderTextureModifier(saturation: 0));
        var lobby = new SceneObject("lobby").AddComponent<Canvas>();
        // A green screen whose left half is black, giving a sharp edge at x 32 of the 64 wide
        // texture.
        new Node(lobby.sceneObject).Add(
            Nodes.Box().Fill().With<Image>(image => image.color = Color.Hex(0x00FF00)),
            Nodes.Box().Anchor(0, 0, .5f, 1).With<Image>(image => image.color = Color.Black));
        _engine.Step();
        filler.PushRootCanvas(lobby);
        filler.PushRootCanvas(new SceneObject("match").AddComponent<Canvas>());
        // With the empty canvas popped, lobby is on top again and is the one to be drawn.
        filler.PopRootCanvas();

        var texture = pool.Get();
        filler.Fill(ref texture);
        // Only the texture held by this test is out, so whatever the modifiers borrowed has been
        // returned.
        Assert.Equal(1, pool.availableTexturesCount);
        // Without saturation, green becomes a grey whose red is 182, and black stays 0. The pixel
        // at 30 lies just left of the edge and is lit only if a blur ran.
        Assert.Equal((0, 182, iterations == 0), (Red(texture, 2), Red(texture, 61), Red(texture, 30) == 0));
        // Fill takes the texture by ref and may swap it, so the variable's present value is what
        // goes back.
        pool.Return(texture);
        Assert.Equal(2, pool.availableTexturesCount);
    }

    private static int Red(RenderTexture texture, int x)
    {
        using var picture = new SKBitmap(texture.width, texture.height);
        using var canvas = new SKCanvas(picture);
        texture.sprite.Draw(canvas, SKRect.Create(texture.width, texture.height));
        // Row 18 is the middle of the 36 high texture.
        return picture.GetPixel(x, 18).Red;
    }
}
