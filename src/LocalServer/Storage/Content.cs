using System.Diagnostics.CodeAnalysis;
using System.Reflection;
using System.Runtime.CompilerServices;
using System.Text.Json;
using Common.Levels;
using QuarnMobile.FileSystemDriver.OrvexResources;
using Clubs = Common.GameplayConfigs.Player.Clubs;
using Cues = Common.GameplayConfigs.Player.Cues;

namespace LocalServer;

/// <summary>The class is read from a JSON file, given by its path in assets without the extension.</summary>
[AttributeUsage(AttributeTargets.Class, Inherited = false)]
public sealed class ContentFileAttribute(string path) : Attribute
{
    public string path { get; } = path;
}

public interface IChecked
{
    /// <summary>Throws if something is wrong. All other content has been read by then.</summary>
    void Check(Content content);
}

/// <summary>Prices, rewards and schedules. They are shared by all accounts, so nothing may change them.</summary>
public sealed class Content
{
    private readonly Dictionary<Type, object> _files = [];

    internal Content(IEnumerable<Type> types)
    {
        var assets = new FileSystemDriver();
        Blame("assets/Player/Cues", () => _files[typeof(Cues.ConfigModel)] = new Cues.ConfigModel(new Cues.ConfigLoader(assets).Load()));
        Blame("assets/Player/Clubs", () => _files[typeof(Clubs.ConfigModel)] = new Clubs.ConfigModel(new Clubs.ConfigLoader(assets).Load()));
        Blame("assets/Levels", () => _files[typeof(LevelCatalog)] = new LevelCatalog(assets));
        foreach (var type in types)
            Blame(type, path => _files[type] = JsonSerializer.Deserialize(assets.LoadText(path), type, Json.content) ?? throw new InvalidDataException("It is empty"));
        foreach (var file in _files.Values.OfType<IChecked>())
            Blame(file.GetType(), _ => file.Check(this));
    }

    public IEnumerable<object> all => _files.Values;

    public static void Require([DoesNotReturnIf(false)] bool condition, [CallerArgumentExpression(nameof(condition))] string rule = "")
    {
        if (!condition)
            throw new InvalidDataException($"This must hold: {rule}");
    }

    /// <summary>Each is above the one before.</summary>
    public static bool Rise<T>(IEnumerable<T> values) => values.SequenceEqual(values.Distinct().Order());

    public T Get<T>() => (T)Get(typeof(T));

    internal object Get(Type type) => _files.GetValueOrDefault(type) ?? throw new InvalidOperationException($"{type} is neither content nor a service");

    private static void Blame(Type type, Action<string> action)
    {
        var path = type.GetCustomAttribute<ContentFileAttribute>()!.path;
        Blame($"assets/{path}.json", () => action(path));
    }

    private static void Blame(string file, Action action)
    {
        try
        {
            action();
        }
        catch (Exception exception)
        {
            throw new StartException(file, exception);
        }
    }
}
