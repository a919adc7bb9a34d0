using Orvex;
using static Orvex.Nodes;

namespace Client.Core.Messages;

partial class BilliardCoreMessagesUi
{
    protected override Node Build() => Box(Box().Name("Messages").As(out _messagesRoot));
}
