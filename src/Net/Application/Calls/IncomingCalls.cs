/*
 * Takes each call from its arrival to its answer. Take runs it at once or holds it until EndBatch;
 * a call that isn't finished then waits in the running list, which AnswerFinished goes through on
 * each tick. Results that were sent stay listed until their arrival is settled. Failures from
 * these steps meet in Fail, which answers the caller where there is an id and reports through
 * onFailed.
 */
using QuarnMobile.AsyncOperation;

namespace QuarnMobile.Network.Application.Calls;

/// <summary>Serves the other side's calls and answers each as soon as it is done.</summary>
internal sealed class IncomingCalls(RpcHandlers handlers, IRawRpcSender sender, int maxBatchLength, Action<Exception, ProcedureCall> onFailed)
{
    /// <summary>Those that wait for the end of their batch; null outside of one.</summary>
    private List<ProcedureCall>? _batch;

    private List<(ProcedureCall call, IAsyncOperation operation)> _running = [];

    /// <summary>Results on their way to callers who have yet to say that they arrived.</summary>
    private readonly List<(ProcedureCall call, IAsyncOperation arrival)> _results = [];

    public void Take(ProcedureCall call)
    {
        if (_batch == null)
            Execute(call);
        else if (_batch.Count < maxBatchLength)
            _batch.Add(call);
        else
            throw new InvalidDataException("Batch is too long");
    }

    /// <summary>
    /// A second begin inside an open batch keeps the calls gathered so far.
    /// </summary>
    public void BeginBatch() => _batch ??= [];

    public void EndBatch()
    {
        var calls = _batch;
        // Closed before the calls run, so that one taken meanwhile isn't added to the list being
        // run. An end without a begin does nothing.
        _batch = null;
        calls?.ForEach(Execute);
    }

    public void AnswerFinished()
    {
        if (_results.Count > 0)
            _results.RemoveAll(IsSettled);
        if (_running.Count == 0)
            return;
        // The list is swapped out because AnswerOrWait puts unfinished calls into _running again.
        // Of three calls with one finished, that one is answered and two are in the new list
        // afterwards.
        var calls = _running;
        _running = [];
        calls.ForEach(running => AnswerOrWait(running.call, running.operation));
    }

    private void Execute(ProcedureCall call)
    {
        try
        {
            var (hash, args) = (call.methodNameHash, call.args);
            var handler = handlers.Get(hash);
            // Without an id there is nobody to answer, so the call runs synchronously and only a
            // failure is reported.
            if (call.id == null)
                handler.ExecuteSyncVoidMethod(hash, args);
            else
                AnswerOrWait(call, call.withResult ? handler.ExecuteMethodWithResult(hash, args) : handler.ExecuteVoidMethod(hash, args));
        }
        catch (Exception exception)
        {
            Fail(call, exception);
        }
    }

    private void AnswerOrWait(ProcedureCall call, IAsyncOperation operation)
    {
        if (!operation.isFinished)
            _running.Add((call, operation));
        else if (operation.isFailed)
            Fail(call, operation.exception!);
        else
            Answer(call, call.withResult ? ((IAsyncOperation<object?>)operation).result : true);
    }

    private void Answer(ProcedureCall call, object? result)
    {
        try
        {
            var arrival = sender.SuccessResult(call.id!.Value, result);
            // Only the arrival of real results is watched; for a void call the operation is let
            // go.
            if (call.withResult)
                _results.Add((call, arrival));
        }
        catch (Exception exception)
        {
            // A result that can't be sent turns into an error answer, so the caller doesn't have
            // to wait for its timeout.
            Fail(call, exception);
        }
    }

    /// <summary>
    /// Used as the filter of RemoveAll, but it also acts: a result whose arrival failed is passed
    /// to Fail just before it leaves the list.
    /// </summary>
    private bool IsSettled((ProcedureCall call, IAsyncOperation arrival) result)
    {
        if (result.arrival.isFailed)
            Fail(result.call, result.arrival.exception!);
        return result.arrival.isFinished;
    }

    private void Fail(ProcedureCall call, Exception exception)
    {
        // The caller gets the exception in its protocol form, while onFailed gets the one that was
        // thrown.
        if (call.id != null)
            sender.ErrorResult(call.id.Value, exception.ToProtocolException());
        onFailed(exception, call);
    }
}

/// <param name="id">None for an unreliable call, which is never answered.</param>
internal sealed record ProcedureCall(int? id, uint methodNameHash, bool withResult, object?[] args);
