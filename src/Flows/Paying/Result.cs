/*
 * Carries how an operation ended, together with an exception or a value where the outcome has one.
 * The constructors aren't public; the static factories pair each type with the data that belongs
 * to it. Reading data that the type doesn't carry throws, so check type or isSuccess first.
 */
namespace Client.Scenarios.Exchange;

/// <summary>How a purchase for chips, gems or tokens ended. Unless it succeeded, its caller has nothing to do.</summary>
public class Result
{
    private readonly Exception? _exception;

    protected Result(Type type, Exception? exception) => (this.type, _exception) = (type, exception);

    public enum Type
    {
        Success = 0,
        Fail = 1,
        Cancel = 2,
    }

    public Type type { get; }
    public bool isSuccess => type == Type.Success;
    public Exception exception => _exception ?? throw new Exception("Exception is valid on 'Fail' result type only");

    public static Result Success() => new(Type.Success, null);

    public static Result Fail(Exception exception) => new(Type.Fail, exception);

    public static Result Cancel() => new(Type.Cancel, null);
}

public sealed class Result<T> : Result
{
    private readonly T _result;

    private Result(Type type, Exception? exception, T result) : base(type, exception) => _result = result;

    /// <summary>
    /// Guarded because Fail and Cancel store default, which for a number would pass as a real 0.
    /// </summary>
    public T result => isSuccess ? _result : throw new Exception("Result is valid on 'Success' result type only");

    public static Result<T> Success(T result) => new(Type.Success, null, result);

    /// <summary>
    /// Hides the base factory, which would return a plain Result without a value type.
    /// </summary>
    public static new Result<T> Fail(Exception exception) => new(Type.Fail, exception, default!);

    public static new Result<T> Cancel() => new(Type.Cancel, null, default!);
}
