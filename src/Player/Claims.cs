using System.Collections;
using QuarnMobile.AsyncOperation.Extensions;
using QuarnMobile.Processes;

namespace Client.Player;

internal static class Claims
{
    public const string LeagueFailure = "Claim league reward unhandled error";

    /// <summary>No screen can go on without the answer, so a refusal goes to the processor's handler and the operation never ends.</summary>
    public static IAsyncOperation<T> Claim<T>(this IProcessor processor, Func<IAsyncOperation<T>> request, string failure)
    {
        var claimed = new AsyncOperation<T>();
        processor.StartProcess(Process);
        return claimed;

        IEnumerator Process()
        {
            var claiming = request();
            yield return claiming.AwaitWithExceptionRethrow(exception => new Exception(failure, exception));
            claimed.SetResult(claiming.result);
        }
    }
}
