namespace QuarnMobile.ErrorsHandling;

public interface IError
{
    DateTime utc { get; }
    Exception exception { get; }
}

public interface IErrorsRepository
{
    IConsumer consumer { get; }
    IEvents events { get; }
}

public interface IConsumer
{
    /// <summary>Takes all errors out, oldest first.</summary>
    IError[] Consume();
}

public interface IEvents
{
    event Action? onExceptionAdded;
}

public interface IExceptionsAcceptor
{
    void AddException(Exception exception);
}

public interface IExceptionsFilter
{
    bool Passes(Exception exception);
}

/// <summary>Collects the failures of an outside service, which are worth a report but no restart.</summary>
/// <param name="exceptionsFilter">Without one all pass.</param>
public sealed class ErrorsRepository(TimeProvider clock, IExceptionsFilter? exceptionsFilter = null)
    : IErrorsRepository, IConsumer, IEvents, IExceptionsAcceptor
{
    private readonly List<IError> _errors = [];

    public event Action? onExceptionAdded;

    public IConsumer consumer => this;
    public IEvents events => this;
    public IExceptionsAcceptor exceptionsAcceptor => this;

    public void AddException(Exception exception)
    {
        if (exceptionsFilter?.Passes(exception) == false)
            return;
        _errors.Add(new Error(clock.GetUtcNow().UtcDateTime, exception));
        onExceptionAdded?.Invoke();
    }

    public IError[] Consume()
    {
        var errors = _errors.ToArray();
        _errors.Clear();
        return errors;
    }

    private sealed record Error(DateTime utc, Exception exception) : IError;
}
