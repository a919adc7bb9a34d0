/*
 * Holds the state of work that ends later: it is pending at first and then finishes once, with or
 * without an exception. The producer calls SetFinished, SetResult or SetException, which all pass
 * through SetFinishedInternal, while consumers poll the read-only interfaces. AsyncResult is a
 * separate write-once slot for a procedure's value and knows nothing of finishing or failing.
 */
namespace QuarnMobile.AsyncOperation;

public interface IAsyncOperation
{
    bool isFinished { get; }
    bool isFailed { get; }
    Exception? exception { get; }
}

public interface IAsyncOperation<out T> : IAsyncOperation
{
    /// <summary>The default value until the operation has finished successfully.</summary>
    T result { get; }
}

public abstract class AsyncOperationBase : IAsyncOperation
{
    private bool _isFinished;
    private bool _isFailed;
    private Exception? _exception;

    public virtual bool isFinished => _isFinished;
    public virtual bool isFailed => _isFailed;
    public virtual Exception? exception => _exception;

    /// <summary>
    /// A failed operation counts as finished too, so isFinished alone does not mean success.
    /// </summary>
    public void SetException(Exception exception)
    {
        SetFinishedInternal();
        _exception = exception;
        _isFailed = true;
    }

    protected void SetFinishedInternal()
    {
        if (_isFinished)
            throw new Exception("Async operation has already been finished");
        _isFinished = true;
    }
}

public class AsyncOperation : AsyncOperationBase
{
    public void SetFinished() => SetFinishedInternal();
}

public class AsyncOperation<T> : AsyncOperationBase, IAsyncOperation<T>
{
    private T _result = default!;

    public virtual T result => _result;

    public void SetResult(T result)
    {
        // Goes first, so that a second ending throws before the stored result can change.
        SetFinishedInternal();
        _result = result;
    }
}

public interface IAsyncResult<out T>
{
    T Get();
}

/// <summary>The slot in which a procedure leaves its result, once.</summary>
public class AsyncResult<T> : IAsyncResult<T>
{
    private T _value = default!;
    private bool _hasValue;

    /// <summary>
    /// Throws instead of giving the default, so a missing value cannot be taken for a null or 0
    /// that was really set.
    /// </summary>
    public virtual T Get() => _hasValue ? _value : throw new Exception("Attempt to get unset value");

    public void Set(T value)
    {
        if (_hasValue)
            throw new Exception("Attempt to set value twice");
        _value = value;
        _hasValue = true;
    }
}
