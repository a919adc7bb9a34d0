/*
 * Moves enumerators on by hand: Execute takes the first step at once and stores those with more to
 * do, and Update then gives each stored one a step.
 */
using System.Collections;
using QuarnMobile.Processes.Internal;

namespace QuarnMobile.Processes;

public interface IProcessorDriver
{
    int activeEnumeratorsCount { get; }

    void Execute(IEnumerator enumerator);
}

/// <summary>Steps every running procedure once per frame.</summary>
public sealed class ProcessorDriver : IProcessorDriver
{
    private readonly List<IEnumerator> _enumerators = [];
    private bool _updating;

    public int activeEnumeratorsCount => _enumerators.Count;

    public void Execute(IEnumerator enumerator)
    {
        if (enumerator.MoveNext())
            _enumerators.Add(enumerator);
    }

    public void Update()
    {
        if (_updating)
            throw new Exception("Recursive processor driver update");
        _updating = true;
        try
        {
            var index = 0;
            // Enumerators added during a step wait for the next Update, as the count is taken
            // first. On removal the index stays: when A of A and B ends, B moves to 0.
            for (var left = _enumerators.Count; left > 0; left--)
            {
                if (_enumerators[index].MoveNext())
                    index++;
                else
                    _enumerators.RemoveAt(index);
            }
        }
        finally
        {
            // Also after a throwing step, or later updates would be refused.
            _updating = false;
        }
    }

    public List<List<string>> Dump() => _enumerators.ConvertAll(enumerator => enumerator is Process process
        ? process.enumeratorsStack.Select(nested => nested.ToString()!).ToList()
        : [enumerator.ToString()!]);
}
