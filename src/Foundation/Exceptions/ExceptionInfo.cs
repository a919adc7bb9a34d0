using System.Collections;
using System.Diagnostics.CodeAnalysis;
using System.Runtime.ExceptionServices;
using Quarn;
using QuarnMobile.Processes.Internal;
using QuarnMobile.Serialization.Binary;

namespace QuarnMobile.Exceptions;

using Serialization = Quarn.Serialization;

/// <summary>A snapshot of an exception and its inner exceptions that can be stored and sent.</summary>
public sealed class ExceptionInfo : ICustomJsonSerializable
{
    /// <summary>How much of a stack trace goes into a report of a failure.</summary>
    public const int ReportStackTraceLength = 2048;

    public static readonly Type UnknownExceptionType = typeof(UnknownException);
    public static readonly string UnknownExceptionTypeName = UnknownExceptionType.AssemblyQualifiedName!;

    private string? _typeString;
    private string? _message;
    private string? _stackTrace;
    private ExceptionInfo? _inner;
    private Dictionary<string, object?>? _data;

    public ExceptionInfo()
    {
    }

    public ExceptionInfo(Exception exception, int? maxStackTraceLength = null)
    {
        _typeString = exception.GetType().AssemblyQualifiedName;
        _message = exception.GetMessageOrType();
        _stackTrace = Truncate(exception.StackTrace, maxStackTraceLength);
        if (exception.InnerException != null)
            _inner = new ExceptionInfo(exception.InnerException, maxStackTraceLength);
        foreach (DictionaryEntry entry in exception.Data)
            SetDataPair(entry.Key.ToString()!, entry.Value);
    }

    public ExceptionInfo(string message, Exception exception, int? maxStackTraceLength = null)
    {
        _typeString = UnknownExceptionTypeName;
        _message = message;
        _stackTrace = "";
        _inner = new ExceptionInfo(exception, maxStackTraceLength);
    }

    public ExceptionInfo(string message, string? stackTrace, int? maxStackTraceLength = null)
    {
        _typeString = UnknownExceptionTypeName;
        _message = message;
        _stackTrace = Truncate(stackTrace, maxStackTraceLength);
    }

    public ExceptionInfo(Raw raw)
    {
        _typeString = raw.typeString;
        _message = raw.message;
        _stackTrace = raw.stackTrace;
        _inner = raw.inner;
        _data = raw.data;
    }

    public string? message => _message;
    public string? stackTrace => _stackTrace;
    public ExceptionInfo? inner => _inner;
    public IReadOnlyDictionary<string, object?>? data => _data;

    public void SetDataPair(string key, object? value) => (_data ??= [])[key] = ConvertDataValue(value);

    /// <summary>The exception's type, if the running program has it.</summary>
    public Type? GetExceptionType()
    {
        // not Type.GetType: the name may come from outside, and that would load any assembly it names
        var name = _typeString?.Split(',')[0];
        if (string.IsNullOrEmpty(name) || name.Contains('['))
            return UnknownExceptionType;
        return AppDomain.CurrentDomain.GetAssemblies().Select(assembly => assembly.GetType(name)).FirstOrDefault(type => type != null);
    }

    public Raw GetRaw() => new() { typeString = _typeString, message = _message, stackTrace = _stackTrace, inner = _inner, data = _data };

    public void Read(IReadOnlyDictionary<string, object?> src)
    {
        _typeString = src.GetValueOrDefault("_typeString") as string;
        _message = src.GetValueOrDefault("_message") as string;
        _stackTrace = src.GetValueOrDefault("_stackTrace") as string;
        _data = src.GetValueOrDefault("_data") as Dictionary<string, object?>;
        _inner = src.GetValueOrDefault("_inner") as ExceptionInfo;
    }

    public Dictionary<string, object?> Write() => new()
    {
        ["_typeString"] = _typeString,
        ["_message"] = _message,
        ["_stackTrace"] = _stackTrace,
        ["_data"] = _data,
        ["_inner"] = _inner
    };

    private static string? Truncate(string? stackTrace, int? maxLength) =>
        maxLength == null ? stackTrace : TruncationHelpers.TruncateStackStace(stackTrace, maxLength.Value);

    private static object? ConvertDataValue(object? value)
    {
        if (value is null or string or DateTime or TimeSpan || value.GetType().IsPrimitive)
            return value;
        if (value is Enum)
            return value.ToString();
        try
        {
            if (value is not IDictionary dictionary)
                return Serialization.ToJson(value, false, false);
            var converted = new Dictionary<string, object?>();
            foreach (DictionaryEntry entry in dictionary)
                converted.Add(entry.Key.ToString()!, ConvertDataValue(entry.Value));
            return converted;
        }
        catch (Exception)
        {
            return value.ToString();
        }
    }

    public sealed class Raw
    {
        public string? typeString;
        public string? message;
        public string? stackTrace;
        public ExceptionInfo? inner;
        public Dictionary<string, object?>? data;
    }
}

public sealed class ExceptionInfoBinarySerializer : BaseSerializer<ExceptionInfo>
{
    protected override void Serialize(ExceptionInfo obj, IWriter writer, BinaryWriter binaryWriter) =>
        writer.WriteObject(obj.GetRaw(), binaryWriter);

    protected override ExceptionInfo Deserialize(IReader reader, BinaryReader binaryReader) =>
        new((ExceptionInfo.Raw)reader.ReadObject(binaryReader, typeof(ExceptionInfo.Raw))!);
}

public static class ExceptionExtensions
{
    /// <summary>Throws the exception again, keeping the stack trace it was first thrown with.</summary>
    [DoesNotReturn]
    public static void Rethrow(this Exception exception) => ExceptionDispatchInfo.Throw(exception);
}

/// <summary>Stands for snapshots that were not taken from a real exception.</summary>
public sealed class UnknownException : Exception;
