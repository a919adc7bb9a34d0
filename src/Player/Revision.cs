using System.Collections;
using QuarnMobile.Processes;

namespace Client.Player;

public static class PlayerRevisions
{
    /// <summary>Takes notice of the change too, so that the next answer is about what follows.</summary>
    public static bool HasChangedSince(this IPlayer player, ref int revision)
    {
        var hasChanged = revision != player.revision;
        revision = player.revision;
        return hasChanged;
    }
}

/// <summary>Counts the pushes that have been applied, and whatever else is added.</summary>
internal sealed class ChangeCounter(IProcessor processor) : IProcessor
{
    public int count { get; set; }

    public IProcessHandler StartProcess(Func<IEnumerator> push, Action<Exception>? onException) => processor.StartProcess(() => Count(push), onException);

    private IEnumerator Count(Func<IEnumerator> push)
    {
        yield return push();
        count++;
    }
}
