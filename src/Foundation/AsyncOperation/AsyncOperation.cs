namespace QuarnMobile.AsyncOperation;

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
        SetFinishedInternal();
        _result = result;
    }
}
