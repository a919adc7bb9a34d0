namespace QuarnMobile.AsyncOperation;

/// <summary>The slot in which a procedure leaves its result, once.</summary>
public class AsyncResult<T> : IAsyncResult<T>
{
    private T _value = default!;
    private bool _hasValue;

    public virtual T Get() => _hasValue ? _value : throw new Exception("Attempt to get unset value");

    public void Set(T value)
    {
        if (_hasValue)
            throw new Exception("Attempt to set value twice");
        _value = value;
        _hasValue = true;
    }
}
