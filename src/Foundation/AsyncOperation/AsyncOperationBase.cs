/*
 * Keeps the one-time ending that operations share: success goes through SetFinishedInternal and
 * failure through SetException, which calls it as well.
 */
namespace QuarnMobile.AsyncOperation;

public abstract class AsyncOperationBase : IAsyncOperation
{
    private bool _isFinished;
    private bool _isFailed;
    private Exception? _exception;

    public virtual bool isFinished => _isFinished;
    public virtual bool isFailed => _isFailed;
    public virtual Exception? exception => _exception;

    public void SetException(Exception exception)
    {
        // Goes first, so that its throw leaves an earlier outcome untouched.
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
