using Orvex;
using static Ui.Templates.Parts;

namespace Client.Ui.Error;

/// <summary>A message for each cause, of which one is shown. Their keys end in the names of the causes.</summary>
internal sealed class CauseText<TCause>(string key) : KelvoBehavior where TCause : struct, Enum
{
    private readonly Dictionary<TCause, Node> _messages = Enum.GetValues<TCause>().ToDictionary(cause => cause, cause => Text(key + cause, Message));

    public void Show(TCause shown)
    {
        foreach (var (cause, message) in _messages)
            message.Active(cause.Equals(shown));
    }

    protected override Node Build()
    {
        Show(default);
        return Nodes.Column([.. _messages.Values]).Align(Anchor.Left);
    }
}
