using System.Globalization;
using System.Reflection;
using Common.DataTypes;
using QuarnMobile.AsyncOperation;

namespace Client.Cheats;

/// <summary>A line of text, read as the arguments of a cheat.</summary>
public sealed class Command
{
    internal const string TimePattern = @"HH:mm:ss dd\.MM\.yyyy";

    private readonly Delegate _run;

    /// <param name="run">Takes the executor and then the arguments, whose types say how the words are read.</param>
    internal Command(Delegate run, string text)
    {
        _run = run;
        Type[] types = [.. run.Method.GetParameters().Skip(1).Select(parameter => parameter.ParameterType)];
        var words = new Queue<string>(types.Length == 0 ? [] : text.Split(' ', StringSplitOptions.RemoveEmptyEntries));
        var expected = types.Sum(type => type == typeof(DateTime) ? 2 : 1);
        if (words.Count != expected)
            throw new Exception("Invalid argument count") { Data = { ["Expected"] = expected, ["Received"] = words.Count } };
        args = [.. types.Select(type => Read(type, words))];
    }

    public IReadOnlyList<object> args { get; }

    /// <returns>None for a command that has no outcome to report.</returns>
    internal IAsyncOperation? Run(CheatsExecutor executor) =>
        (IAsyncOperation?)_run.Method.Invoke(_run.Target, BindingFlags.DoNotWrapExceptions, null, [executor, .. args], null);

    private static object Read(Type type, Queue<string> words)
    {
        var (word, culture) = (words.Dequeue(), CultureInfo.InvariantCulture);
        return type.Name switch
        {
            nameof(DateTime) => DateTime.ParseExact($"{word} {words.Dequeue()}", TimePattern, culture, DateTimeStyles.AssumeUniversal | DateTimeStyles.AdjustToUniversal),
            nameof(TimeSpan) => TimeSpan.Parse(word, culture),
            nameof(Days) => new Days(TimeSpan.FromDays(int.Parse(word, culture))),
            nameof(MatchFinishReason) => Enum.Parse<MatchFinishReason>(word),
            _ => Convert.ChangeType(word, type, culture),
        };
    }

    public sealed record Days(TimeSpan timeOffset);
}
