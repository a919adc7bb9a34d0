namespace Common.Core.Visualizers.Table;

/// <param name="id">Of the pocket in the physics.</param>
/// <param name="pocket">Its view.</param>
/// <param name="locker">Where the pocket can be closed.</param>
public sealed record PocketBinding(int id, Pocket pocket, PocketLocker? locker = null) : IPocketBinding
{
    IPocketHighlighter IPocketBinding.pocketHighlighter => pocket.pocketHighlighter;
}
