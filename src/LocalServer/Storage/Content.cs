using System.Diagnostics.CodeAnalysis;
using System.Reflection;
using System.Runtime.CompilerServices;
using System.Text.Json;
using System.Threading.Tasks;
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
        // side by side, for the game's start waits for them
        (string file, Task<object> reading)[] files =
        [
            ("assets/Player/Cues", Read(() => new Cues.ConfigModel(new Cues.ConfigLoader(assets).Load()))),
            ("assets/Player/Clubs", Read(() => new Clubs.ConfigModel(new Clubs.ConfigLoader(assets).Load()))),
            ("assets/Levels", Read(() => new LevelCatalog(assets))),
            .. types.Select(type => (GetFile(type), Read(() => JsonSerializer.Deserialize(assets.LoadText(GetPath(type)), type, Json.content))))
        ];
        foreach (var (file, reading) in files)
            Blame(file, () => _files[reading.GetAwaiter().GetResult().GetType()] = reading.Result);
        foreach (var file in _files.Values.OfType<IChecked>())
            Blame(GetFile(file.GetType()), () => file.Check(this));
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

    private static string GetPath(Type type) => type.GetCustomAttribute<ContentFileAttribute>()!.path;

    private static string GetFile(Type type) => $"assets/{GetPath(type)}.json";

    private static Task<object> Read(Func<object?> read) => Task.Run(() => read() ?? throw new InvalidDataException("It is empty"));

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
