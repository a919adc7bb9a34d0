using System.Reflection;

namespace QuarnMobile.Serialization.Binary;

/// <summary>The latest steps of a reader, put on the exception of a failed read.</summary>
internal sealed class DeserializationHistory
{
    public const int QueueSize = 30;

    // texts are made only when asked for: nearly all reads succeed
    private readonly Queue<object?> _messagesQueue = new(QueueSize);

    public string[] messages => [.. _messagesQueue.Select(Format)];

    public void LogNull() => Log(null);

    public void LogType(Type type) => Log(type);

    public void LogArrayCount(int count) => Log(count);

    public void LogField(FieldInfo field) => Log(field);

    private void Log(object? step)
    {
        if (_messagesQueue.Count == QueueSize)
            _messagesQueue.Dequeue();
        _messagesQueue.Enqueue(step);
    }

    private static string Format(object? step) => step switch
    {
        null => "null",
        FieldInfo field => $"field '{field.Name}' of type {GetName(field.FieldType)}",
        Type type => $"type read: {GetName(type)}",
        _ => $"array of {step} elements"
    };

    private static string GetName(Type type)
    {
        var name = $"{type.Namespace}.{type.Name}";
        return type.IsGenericType ? $"{name}({string.Join(", ", type.GetGenericArguments().Select(GetName))})" : name;
    }
}
