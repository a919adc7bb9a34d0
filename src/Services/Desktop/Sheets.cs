/*
 * Shows sheets above the game and tells listeners when the game becomes covered or free. Show
 * takes a blurred copy of the screen as the backdrop, adds the sheet and counts it; the sheet's
 * onGone gives the texture back and lowers the count.
 */
using Orvex;
using QuarnMobile.Platform.Client;
using QuarnMobile.Ui.Snapshots;

namespace Desktop;

/// <summary>The canvas above every menu on which the layers show their sheets, the newest on top. It survives a restart.</summary>
public sealed class Sheets : KelvoBehavior, ICover
{
    private RenderTexturesPool? _backdrops;
    private int _openCount;

    public event Action<bool>? onChanged;

    public bool isCovering => _openCount > 0;

    public T Show<T>() where T : Sheet, new()
    {
        // Taken before the sheet is added, so that the sheet isn't part of its own backdrop.
        var backdrop = BlurScreen();
        var sheet = Add<T>();
        sheet.backdrop = backdrop.sprite;
        sheet.onGone += () => _backdrops!.Return(backdrop);
        sheet.onGone += () => Count(-1);
        (engine.keyboard.listener as TextInput)?.Leave();
        Count(+1);
        return sheet;
    }

    /// <summary>Lays something over the game that doesn't pause it.</summary>
    public T Add<T>() where T : KelvoBehavior, new()
    {
        new Node(sceneObject).Add(Nodes.New(out T part));
        return part;
    }

    protected override void OnCreated() => GetOrAdd<Canvas>().sortOrder = int.MaxValue;

    protected override void OnDestroyed() => _backdrops?.Dispose();

    private RenderTexture BlurScreen()
    {
        var screen = (_backdrops ??= new(384, 216, 3)).Get();
        engine.renderer.CopyScreen(screen);
        var blur = new BlurRenderTextureModifier();
        blur.Construct(_backdrops);
        return blur.ModifyTexture(screen);
    }

    /// <summary>
    /// Raises the event only when the count leaves or reaches zero. A sheet whose answer opens
    /// another goes 1, 2, 1, so listeners hear nothing in between.
    /// </summary>
    private void Count(int change)
    {
        var wasCovering = isCovering;
        _openCount += change;
        if (isCovering != wasCovering)
            onChanged?.Invoke(isCovering);
    }
}
