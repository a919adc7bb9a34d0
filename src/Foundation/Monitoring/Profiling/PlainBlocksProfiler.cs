namespace QuarnMobile.Monitoring.Profiling;

/// <summary>Times named blocks that follow one another. An id can be measured once.</summary>
public class PlainBlocksProfiler(ICurrentTimeProvider currentTimeProvider)
{
    private readonly Dictionary<string, float> _results = [];
    private Block? _currentBlock;

    /// <summary>The durations of the finished blocks, in the order of their ends.</summary>
    public IReadOnlyDictionary<string, float> results => _results;

    public void SetBlock(string blockId)
    {
        SetUntrackedBlock();
        _currentBlock = new Block(blockId, currentTimeProvider.currentTime);
    }

    public void SetUntrackedBlock()
    {
        if (_currentBlock == null)
            return;
        _results.Add(_currentBlock.id, currentTimeProvider.currentTime - _currentBlock.startTime);
        _currentBlock = null;
    }

    private sealed record Block(string id, float startTime);
}

public interface ICurrentTimeProvider
{
    float currentTime { get; }
}
