/*
 * Runs one process that requests the push token from the SDK, waits for the request to finish and
 * keeps the result for readers of IModel.
 */
using System.Collections;
using QuarnMobile.AsyncOperation.Extensions;
using QuarnMobile.Processes;

namespace QuarnMobile.Pushmetry.CloudMessaging;

public interface IModel
{
    bool tokenReceived { get; }
    string? token { get; }
}

/// <summary>Asks once for the token by which push messages find this device.</summary>
internal sealed class CloudMessenger(IPushmetrySdk sdk, IProcessor processor) : Service("CloudMessaging"), IModel
{
    public bool tokenReceived => token != null;
    public string? token { get; private set; }

    protected override void Start() => processor.StartProcess(TokenProcess);

    private IEnumerator TokenProcess()
    {
        var request = sdk.RequestToken();
        yield return request.WaitFinishedProcess();
        // After a failure the token stays null and tokenReceived false; the process ends without
        // another try.
        if (!request.isFailed)
            token = request.result;
    }
}
