using Common.GameplayProtocols.Player.Goods;
using Common.GameplayProtocols.Player.PatchNotes;

namespace Client.Player.PatchNotes;

/// <summary>The letter about a new version. It is there for a whole login, or not at all.</summary>
public interface IModel
{
    /// <summary>Without a note nothing else may be asked.</summary>
    bool hasContext { get; }
    bool isWatched { get; }
    bool isConsumed { get; }
    IClientGood[] goods { get; }

    DateTime GetMessageCreationUtc();
}

public interface IController
{
    IAsyncOperation<IAppliedGood[]> Consume();
    IAsyncOperation SetWatched();
}

public interface IEvents
{
    event Action? onPatchNoteWatched;
    event Action? onPatchNoteGoodsConsumed;
}

public sealed class PlayerComponent(PlayerContext context, ServerContext? state)
    : ServerRpcHandler<IClient>(context), IClient.IReceiver, IModel, IController, IEvents
{
    private readonly IServer.ISender _server = context.GetSender<IServer.ISender>();

    public event Action? onPatchNoteWatched;
    public event Action? onPatchNoteGoodsConsumed;

    public bool hasContext => state != null;
    public bool isWatched => note.watched;
    public bool isConsumed => note.consumed;
    public IClientGood[] goods => note.goods;

    private ServerContext note => state ?? throw new InvalidOperationException("There is no patch note");

    public DateTime GetMessageCreationUtc() => note.creationUtc;

    public IAsyncOperation<IAppliedGood[]> Consume() => _server.Consume();

    public IAsyncOperation SetWatched() => _server.SetWatched();

    void IClient.IReceiver.SetWatched()
    {
        note.watched = true;
        onPatchNoteWatched?.Invoke();
    }

    void IClient.IReceiver.SetConsumed()
    {
        note.consumed = true;
        onPatchNoteGoodsConsumed?.Invoke();
    }
}
