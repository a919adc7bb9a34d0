using Orvex;
using QuarnMobile.AsyncOperation;

namespace Client.Core.Messages;

/// <summary>Where the match announces things, and where the screen that shows them listens.</summary>
public sealed class BilliardCoreMessages(Log log)
{
    /// <summary>Whoever listens finishes the operation once the message has been shown, whatever happens.</summary>
    public event Action<BilliardCoreMessage, AsyncOperation>? onNewMessageRequested;

    /// <summary>The operation ends when the message is off the screen.</summary>
    public IAsyncOperation FireMessage(BilliardCoreMessage message)
    {
        var operation = new AsyncOperation();
        if (onNewMessageRequested != null)
        {
            onNewMessageRequested(message, operation);
        }
        else
        {
            log.Error("Message ui processor not registered");
            operation.SetFinished();
        }
        return operation;
    }
}
