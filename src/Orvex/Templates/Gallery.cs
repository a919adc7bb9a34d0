using System.Numerics;
using SkiaSharp;

namespace Orvex;

/// <summary>Implemented by menus and widgets that show little without data: fills them with an example for the gallery.</summary>
public interface IExample
{
    void ShowExample();
}

/// <summary>Shows originals that need more than a canvas, such as the menus of a match.</summary>
public interface IStage
{
    /// <summary>Answers false for an original that needs no stage. The others stay, at any size of the window, until it is cleared.</summary>
    bool Show(string path, KelvoBehavior original);

    void Clear();
}

/// <summary>Draws every original to a picture: a screen at several window shapes, anything smaller once.</summary>
public sealed class Gallery(Engine engine, string folder, IStage? stage = null)
{
    private const float Margin = 60;
    private const int ShownFrames = 90;

    private static readonly (string name, Vector2 size)[] _shapes =
        [("16x9", new Vector2(1280, 720)), ("20x9", new Vector2(1600, 720)), ("4x3", new Vector2(960, 720))];

    /// <summary>Draws the originals whose path holds the word, and answers how many pictures it made.</summary>
    public int Draw(string word = "")
    {
        var count = 0;
        foreach (var (path, original) in engine.resources.Find<KelvoBehavior>())
        {
            if (!path.Contains(word, StringComparison.OrdinalIgnoreCase))
                continue;
            if (stage?.Show(path, original) == true)
            {
                foreach (var (name, size) in _shapes)
                {
                    engine.SetScreenSize(size);
                    Save($"{path} {name}");
                    count++;
                }
                stage.Clear();
                continue;
            }
            var isScreen = original.rect.anchorMin == Vector2.Zero && original.rect.anchorMax == Vector2.One;
            foreach (var (name, size) in isScreen ? _shapes : [("", _shapes[0].size)])
            {
                engine.SetScreenSize(size);
                Draw(original, $"{path} {name}".TrimEnd(), isScreen);
                count++;
            }
        }
        return count;
    }

    private void Draw(KelvoBehavior original, string name, bool isScreen)
    {
        var canvas = new SceneObject("Gallery").AddComponent<Canvas>();
        var copy = original.Instantiate(canvas.transform);
        if (copy is IExample example)
            engine.Guard(static example => example.ShowExample(), example);
        Save(name, isScreen ? null : copy.rect);
        canvas.sceneObject.Destroy();
        engine.Step();
    }

    private void Save(string name, RectTransform? part = null)
    {
        // long enough for whatever flies in to have arrived
        for (var i = 0; i < ShownFrames; i++)
            engine.Step();

        var size = engine.screenSize;
        using var surface = SKSurface.Create(new SKImageInfo((int)size.X, (int)size.Y));
        engine.Render(surface.Canvas, (int)size.X, (int)size.Y);
        using var image = part == null ? surface.Snapshot() : surface.Snapshot(Frame(part.worldRect, size));
        var file = Path.Combine(folder, name + ".png");
        Directory.CreateDirectory(Path.GetDirectoryName(file)!);
        using var data = image.Encode();
        using var stream = File.Create(file);
        data.SaveTo(stream);
    }

    private static SKRectI Frame(Rect rect, Vector2 size)
    {
        var around = new SKRect(rect.x - Margin, size.Y - rect.yMax - Margin, rect.xMax + Margin, size.Y - rect.y + Margin);
        var screen = new SKRectI(0, 0, (int)size.X, (int)size.Y);
        var frame = SKRectI.Intersect(SKRectI.Round(around), screen);
        return frame.IsEmpty ? screen : frame;
    }
}
