using System.Runtime.CompilerServices;
using Orvex;
using QuarnMobile.Ui.MenuSystem;
using SkiaSharp;
using MatchMenu = Client.Core.Menus.Menu;

namespace Journeys;

// what the player sees, and waiting for it
partial class Game
{
    /// <summary>In the game's seconds.</summary>
    private const double Patience = 60;

    /// <summary>All that can be read, also behind a dialog.</summary>
    public IReadOnlyList<string> texts => Do(() => FindAll<Text>().Select(text => text.text).Where(text => text != "").ToList());

    /// <summary>The names of the menus that are shown.</summary>
    public IReadOnlyList<string> menus => Do<List<string>>(() =>
        [.. FindAll<BaseMenu>().Select(menu => menu.GetType().Name), .. FindAll<MatchMenu>().Where(menu => menu.isShown).Select(menu => menu.name)]);

    /// <summary>The names of what is heard now.</summary>
    public IReadOnlyList<string> sounds => Do(() => engine.audio.playing.Where(voice => voice.isPlaying).Select(voice => voice.clip!.name).ToList());

    /// <summary>All that are shown now, the topmost last.</summary>
    public List<T> FindAll<T>() where T : class => Do(() => engine.canvases
        .SelectMany(canvas => canvas.GetComponentsInChildren<T>()
            .Where(found => found is Component part && part.GetComponentInParent<Canvas>() == canvas && IsShown(part)))
        .ToList());

    /// <summary>The topmost that is shown now.</summary>
    public T? Find<T>() where T : Component => FindAll<T>().LastOrDefault();

    /// <summary>The texts that can be read on it.</summary>
    public List<string> Read(Component widget) => Do(() => widget.GetComponentsInChildren<Text>().Select(text => text.text).Where(text => text != "").ToList());

    /// <summary>Until one is shown and its menu has come to rest.</summary>
    public T Await<T>(Func<T, bool>? fits = null, double seconds = Patience) where T : Component
    {
        T? found = null;
        Until(() => (found = FindAll<T>().LastOrDefault(shown => IsAtRest(shown.sceneObject) && fits?.Invoke(shown) != false)) != null, seconds, typeof(T).Name);
        return found!;
    }

    public void AwaitGone<T>(double seconds = Patience) where T : Component => Until(() => Find<T>() == null, seconds, $"{typeof(T).Name} to go");

    /// <summary>Until some text holds it.</summary>
    public void AwaitText(string part) => Until(() => texts.Any(text => text.Contains(part)), what: $"the text \"{part}\"");

    public void Until(Func<bool> condition, double seconds = Patience, [CallerArgumentExpression(nameof(condition))] string what = "") => Do(() =>
    {
        for (var frames = seconds / Journey.FrameTime; !condition(); frames--)
        {
            if (frames <= 0)
                Fail($"Waited {seconds} s in vain for {what}");
            journey.Step();
        }
    });

    public void Wait(double seconds) => Do(() => journey.Wait(seconds));

    /// <summary>Fails if something on it has changed, but was not drawn anew.</summary>
    public void Picture(string name) => Do(() =>
    {
        using var shown = Paint();
        var file = Save(shown, name);
        FindAll<Visual>().ForEach(visual => visual.SetDirty());
        using var anew = Paint();
        if (PictureAssert.LargestDifference(shown, anew, cell: 16) > 20)
            Assert.Fail($"Something in {file} has changed without being drawn anew. Does its Visual call SetDirty?");
    });

    internal static bool IsAtRest(SceneObject thing) =>
        thing.GetComponentInParent<BaseMenu>() is not { inTransition: true } && thing.GetComponentInParent<MatchMenu>() is not { isInTransition: true };

    private SKBitmap Paint()
    {
        var (width, height) = ((int)engine.screenSize.X, (int)engine.screenSize.Y);
        var picture = new SKBitmap(width, height);
        using var canvas = new SKCanvas(picture);
        engine.Render(canvas, width, height);
        return picture;
    }

    /// <returns>The file.</returns>
    private string Save(SKBitmap picture, string name)
    {
        var file = Path.Combine(Directory.CreateDirectory(journey.picturesFolder).FullName, name + ".png");
        using var pixels = picture.PeekPixels();
        using var stream = File.Create(file);
        pixels.Encode(stream, new SKPngEncoderOptions(SKPngEncoderFilterFlags.Sub, zLibLevel: 1));
        return file;
    }

    private static bool IsShown(Component component)
    {
        for (var at = component.sceneObject; at != null; at = at.parent)
        {
            // a menu counts from the moment that it begins to fade in
            if (at.GetComponent<Canvas>() is { enabled: false } || (component is not BaseMenu && at.GetComponent<CanvasGroup>() is { enabled: true, alpha: <= 0 }))
                return false;
        }
        return component.enabled;
    }

    private string DescribeScreen() => $"{string.Join(", ", menus)}; \"{string.Join("\", \"", texts)}\"";
}
