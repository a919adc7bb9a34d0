using System.Numerics;
using SkiaSharp;

namespace Orvex;

public class RenderTextureTests
{
    [Fact]
    public void TheScreenIsCopiedAsThePlayerSeesIt()
    {
        var engine = new Engine();
        engine.SetScreenSize(new Vector2(100, 50));
        engine.renderer.background = Color.Hex(0x00FF00);
        using var screen = SKSurface.Create(new SKImageInfo(100, 50));
        engine.renderer.Update(screen);
        using var texture = engine.renderer.CreateTexture(20, 10);
        engine.renderer.background = Color.Black;

        engine.renderer.CopyScreen(texture);
        Assert.Equal(SKColors.Lime, Shown(texture));

        texture.canvas.Clear(SKColors.Red);
        Assert.Equal(SKColors.Red, Shown(texture));
    }

    [Fact]
    public void WhatLiesAboveACanvasIsLeftOutOfItsCopy()
    {
        var engine = new Engine();
        engine.SetScreenSize(new Vector2(100, 50));
        var (lobby, dialog, panel) = (Add(0), Add(1), Add(2));
        new Node(lobby.sceneObject).Add(Nodes.Box().Fill().With<Image>(image => image.color = Color.Hex(0x00FF00)).As(out CanvasGroup fading));
        new Node(lobby.sceneObject).Add(Nodes.Box().Fill().With<Image>(image => image.color = Color.Hex(0x0000FF)).As(out CanvasGroup leaving));
        fading.alpha = leaving.alpha = .5f;
        new Node(panel.sceneObject).Add(Nodes.Box().Fill().With<Image>(image => image.color = Color.Hex(0xFF0000)));
        using var screen = SKSurface.Create(new SKImageInfo(100, 50));
        engine.renderer.Update(screen);
        using var texture = engine.renderer.CreateTexture(20, 10);

        engine.renderer.CopyScreen(texture);
        Assert.Equal(SKColors.Red, Shown(texture));
        // in the very frame in which one has faded in, and the other has gone
        fading.alpha = 1;
        leaving.sceneObject.Destroy();
        engine.renderer.CopyScreen(texture, dialog);
        Assert.Equal(SKColors.Lime, Shown(texture));

        static Canvas Add(int sortOrder)
        {
            var canvas = new SceneObject("canvas").AddComponent<Canvas>();
            canvas.sortOrder = sortOrder;
            return canvas;
        }
    }

    private static SKColor Shown(RenderTexture texture)
    {
        using var bitmap = new SKBitmap(4, 4);
        using var canvas = new SKCanvas(bitmap);
        texture.sprite.Draw(canvas, new SKRect(0, 0, 4, 4));
        return bitmap.GetPixel(2, 2);
    }
}
