using System.Collections;
using Common.CancellationToken;
using Common.Core.Hud;
using Orvex;
using static Orvex.Nodes;

namespace Client.Core.Messages;

/// <summary>One kind of announcement.</summary>
/// <param name="look">Tells by its colour what kind of news it is.</param>
/// <param name="describe">What a message of this kind says.</param>
/// <param name="buildMore">What comes with the words.</param>
public class BilliardCoreMessageUi(
    MessageLook look, Func<BilliardCoreMessage, MessageContent> describe, Func<Node>? buildMore = null) : KelvoBehavior
{
    private MessageView _view;
    private MessageContent _shown = null!;

    public virtual void Setup(BilliardCoreMessage message) => _shown = describe(message);

    public IEnumerator StartShow(ICancellationToken cancellationToken) => _view.Show(_shown, cancellationToken);

    protected virtual Node? BuildBelowTitle() => null;

    protected override Node Build() => Box(New(() => new MessageView(look, BuildBelowTitle()), out _view), buildMore?.Invoke());
}
