using Orvex;
using QuarnMobile.Platform.Client;

namespace Desktop;

/// <summary>The canvas above every menu on which the layers show their sheets, the newest on top. It survives a restart.</summary>
public sealed class Sheets : KelvoBehavior, ICover
{
    private int _openCount;

    public event Action<bool>? onChanged;

    public bool isCovering => _openCount > 0;

    public T Show<T>() where T : Sheet, new()
    {
        var sheet = Add<T>();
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

    private void Count(int change)
    {
        var wasCovering = isCovering;
        _openCount += change;
        if (isCovering != wasCovering)
            onChanged?.Invoke(isCovering);
    }
}
