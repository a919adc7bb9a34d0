namespace Common.Scenarios.Result;

/// <summary>The slot in which a flow leaves its outcome, once.</summary>
public class ScenarioResult<T>
{
    private T _result = default!;
    private bool _isResultSet;

    public bool hasResult => _isResultSet;

    public T GetValue() => _isResultSet ? _result : throw new Exception("Scenario result not set");

    public void SetResult(T result)
    {
        if (_isResultSet)
            throw new Exception("Scenario result already set");
        _result = result;
        _isResultSet = true;
    }
}
