/*
 * Draws texts, images, shapes, masks and a faded group into one picture and hands it to
 * PictureAssert under the name "sheet". The constructor sets up the engine, its screen size and a
 * canvas, and the test fills that canvas through Add, which places cells by a running count. Shape
 * and Write are short ways to set up what Add makes. The order of the Add calls decides where
 * things stand, so a new one in the middle moves those after it. The engine steps once before it
 * renders.
 */
using System.Numerics;
using SkiaSharp;

namespace Orvex;

/// One picture of everything that the engine itself can draw.
public class SheetTests
{
    private readonly Engine _engine = new();
    private readonly SceneObject _sheet;
    private int _count;

    public SheetTests()
    {
        _engine.SetScreenSize(new Vector2(960, 540));
        _engine.renderer.background = Color.Hex(0x1D4853);
        _sheet = new SceneObject("Sheet").AddComponent<Canvas>().sceneObject;
    }

    [Fact]
    public void EverythingLooksAsItDid()
    {
        var honey = Color.Hex(0xFFC043);
        // The paint handed in decides the look when there is one; without it the oval is white.
        var rack = new Sprite(new Vector2(60), static (canvas, rect, paint) =>
        {
            using var own = new SKPaint { Color = SKColors.White };
            canvas.DrawOval(rect, paint ?? own);
        });
        // Registered before the text that names it in its sprite tag is written.
        _engine.textAssets.icons["Ball"] = new TextIcon(rack);

        Add<Text>(text => Write(text, "Title 64", 64));
        Add<Text>(text =>
        {
            Write(text, "<sprite name=Ball> 12 450 <color=#F25130>red <size=60%>small</size></color>", 40);
            // Has to follow Write, which sets another font.
            text.font = Font.Get("OpenSans_SemiCondensed-ExtraBold");
        });
        Add<Text>(text =>
        {
            Write(text, "Sentences go on until the line ends, and then on the next one. Привет!", 24);
            (text.wraps, text.alignment) = (true, Anchor.TopLeft);
        });
        Add<Text>(text =>
        {
            Write(text, "Shade", 64);
            (text.shadow, text.corners) = (Color.Black, CornerColors.Vertical(honey, Color.White));
        });

        Add<Image>(image => (image.sprite, image.fill, image.fillAmount) = (rack, ImageFill.Radial, .7f));
        Add<Image>(image => (image.sprite, image.fill, image.color) = (rack, ImageFill.Tiled, honey));
        Add<Image>(image => (image.sprite, image.keepsAspect) = (rack, true));
        Add<Image>(_ => { }).sceneObject.AddComponent<Rainbow>();

        Shape(new Disc(60), 0);
        Shape(new Arc(60, 30, 240), 12);
        Shape(new Polygon([new(-80, -50), new(80, -50), new(0, 60)]), 0, new CornerColors(honey, honey, Color.White, Color.Black));
        Shape(new Line(new(-80, -50), new(80, 50)), 8);

        var masked = Add<Mask>(mask => mask.cornerRadius = 50).sceneObject;
        // Stretch takes the insets from left, bottom, right and top, and a negative one reaches
        // past the parent. This image overflows the mask on three sides and stops 20 short of its
        // bottom.
        new SceneObject("Inside", masked).AddComponent<Image>().rect.Stretch(-50, 20, -50, -50);
        var holed = Add<Mask>(mask => mask.isHole = true).sceneObject;
        new SceneObject("Around", holed).AddComponent<Image>().rect.Stretch(-10, -10, -10, -10);
        var faded = Add<CanvasGroup>(group => group.alpha = .5f).sceneObject;
        // In a cell 400 wide the two images cover 0 to 320 and 80 to 400. They overlap from 80 to
        // 320, where fading the group as a whole looks different from fading its images one by
        // one.
        new SceneObject("Below", faded).AddComponent<Image>().rect.Stretch(0, 0, 80, 0);
        new SceneObject("Above", faded).AddComponent<Image>().rect.Stretch(80, 30, 0, 30);
        var turned = Add<Image>(image => image.color = honey);
        turned.rect.localEulerAngles = new Vector3(0, 60, 20);

        _engine.Step();
        using var surface = SKSurface.Create(new SKImageInfo(960, 540));
        _engine.Render(surface.Canvas, 960, 540);
        PictureAssert.Looks("sheet", surface);
    }

    private void Shape(Shape shape, float thickness, CornerColors? corners = null) => Add<ShapeGraphic>(graphic =>
        (graphic.shape, graphic.style) = (shape, new ShapeStyle(thickness, corners: corners)));

    private static void Write(Text text, string content, float size)
        => (text.text, text.fontSize, text.font) = (content, size, Font.Get("OpenSans-ExtraBold"));

    private T Add<T>(Action<T> setUp) where T : Component, new()
    {
        var added = new SceneObject("Cell", _sheet);
        added.rect.anchorMin = added.rect.anchorMax = added.rect.pivot = new Vector2(0, 1);
        added.rect.sizeDelta = new Vector2(400, 200);
        // Four cells to a row, from the top left: with _count at 5 the cell gets x 60 + 470 = 530
        // and y -40 - 260 = -300. A seventeenth would start at y -1080, the lower edge of the
        // canvas.
        added.rect.anchoredPosition = new Vector2(60 + _count % 4 * 470, -40 - _count / 4 * 260);
        _count++;
        var component = added.AddComponent<T>();
        setUp(component);
        return component;
    }

    private sealed class Rainbow : Component, IMeshEffect
    {
        public void ModifyMesh(Mesh mesh)
        {
            SKColor[] colors = [SKColors.Red, SKColors.Yellow, SKColors.Lime, SKColors.Blue];
            // Colors repeat by vertex index, so vertex 5 takes entry 1, yellow.
            for (var i = 0; i < mesh.vertices.Count; i++)
                mesh.vertices[i] = mesh.vertices[i] with { color = colors[i % 4] };
        }
    }
}
