/*
 * Turns a typed line into a call of a method marked with CommandAttribute. The table of commands
 * is built once by reflection over the catalog's services and features. Execute takes the line
 * apart into a queue of words, which FindAccount and Read then consume from the front, so the
 * order is name, account, parameters. The method runs in a transaction, and its text or the
 * message of an expected failure goes back to the operator.
 */
using System.ComponentModel;
using System.Reflection;
using System.Text.Json;
using Common.GameplayProtocols.Player;

namespace LocalServer;

/// <summary>The operator may call the method: of a service as it is, of a feature with an account's public id first.</summary>
[AttributeUsage(AttributeTargets.Method)]
public sealed class CommandAttribute(string help) : Attribute
{
    public string help { get; } = help;
}

/// <summary>As a command's last parameter: the rest of the line.</summary>
public sealed record Words(string text);

/// <summary>Carries out what the operator types.</summary>
public sealed class Commands(Server server) : Service
{
    /// <summary>
    /// Names become kebab case, so a method called ShowAll would be typed as show-all. ToDictionary
    /// throws on a duplicate, so two commands can't share a name, even across classes.
    /// </summary>
    private readonly Dictionary<string, MethodInfo> _commands = server.catalog.services.Concat(server.catalog.features)
        .SelectMany(type => type.GetMethods())
        .Where(method => method.IsDefined(typeof(CommandAttribute)))
        .ToDictionary(method => JsonNamingPolicy.KebabCaseLower.ConvertName(method.Name));

    /// <returns>What to tell the operator.</returns>
    public string Execute(string line)
    {
        var words = new Queue<string>(line.Split(' ', StringSplitOptions.RemoveEmptyEntries));
        if (!words.TryDequeue(out var name) || !_commands.TryGetValue(name, out var method))
            return "There is no such command; 'help' lists them.";
        try
        {
            // The class that was searched, not a base class that may declare the method; an
            // inherited command thus finds its concrete owner.
            var owner = method.ReflectedType!;
            var target = IsForAccount(method) ? FindAccount(words).Get(owner) : server.Resolve(owner);
            // The spread reads the parameters here and in order, so the count below sees only
            // words that nobody took.
            object?[] arguments = [.. method.GetParameters().Select(parameter => Read(parameter, words))];
            if (words.Count > 0)
                throw new FormatException("That is too much");
            // Without DoNotWrapExceptions a refusal would arrive as TargetInvocationException and
            // slip past the filter below. A method that returns nothing yields null and so "Done."
            return server.Transact(() => method.Invoke(target, BindingFlags.DoNotWrapExceptions, null, arguments, null)) as string ?? "Done.";
        }
        catch (Exception exception) when (exception is FormatException or ArgumentException or OverflowException or RequestRefusedException)
        {
            return $"{exception.Message}\n{Describe(name, method)}";
        }
    }

    [Command("lists the commands")]
    public string Help() => string.Join('\n', _commands.Select(command => Describe(command.Key, command.Value)));

    private static bool IsForAccount(MethodInfo method) => method.ReflectedType!.IsSubclassOf(typeof(Feature));

    private static string Describe(string name, MethodInfo method)
    {
        // Ban is described as "ban <account> <reason> [duration]: " and its help.
        var parameters = method.GetParameters().Select(parameter => parameter.IsOptional ? $" [{parameter.Name}]" : $" <{parameter.Name}>");
        return $"{name}{(IsForAccount(method) ? " <account>" : "")}{string.Concat(parameters)}: {method.GetCustomAttribute<CommandAttribute>()!.help}";
    }

    private static object? Read(ParameterInfo parameter, Queue<string> words)
    {
        // With no words left this falls through, so that an optional Words gets its default and a
        // required one is reported missing.
        if (parameter.ParameterType == typeof(Words) && words.Count > 0)
        {
            var rest = new Words(string.Join(' ', words));
            words.Clear();
            return rest;
        }
        // Converts in the invariant culture, so "0:00:20" reads the same on any machine.
        if (words.TryDequeue(out var word))
            return TypeDescriptor.GetConverter(parameter.ParameterType).ConvertFromInvariantString(word);
        return parameter.IsOptional ? parameter.DefaultValue : throw new FormatException($"'{parameter.Name}' is missing");
    }

    /// <summary>
    /// Takes the first word after the command's name, and must therefore run before the parameters
    /// are read.
    /// </summary>
    private Account FindAccount(Queue<string> words) =>
        (words.TryDequeue(out var publicId) ? server.accounts.Find(publicId) : null) ?? throw new FormatException("There is no such account; 'players' lists them");
}
