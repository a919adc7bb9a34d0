/*
 * Queues effects between the flows that ask for them and the scenario that shows them, first in,
 * first out. Two interfaces split the access: one can only add, the other only check and take.
 */
using System.Diagnostics.CodeAnalysis;
using Common.CancellationToken;
using Orvex;

namespace Common.FlyingEffects;

/// <summary>Effects that flows asked for and that nobody has shown yet.</summary>
public sealed class FlyingEffectsSequence : IFlyingEffectsSequenceAddable, IFlyingEffectsSequenceConsumable
{
    private readonly Queue<EffectContext> _flyingEffectsToShow = new();

    public bool hasEffectsToShow => _flyingEffectsToShow.Count > 0;

    public void AddEffect(EffectContext effectContext) => _flyingEffectsToShow.Enqueue(effectContext);

    /// <summary>
    /// Removes the effect it returns; on an empty queue it throws InvalidOperationException, so
    /// check hasEffectsToShow first.
    /// </summary>
    public EffectContext ConsumeEffect() => _flyingEffectsToShow.Dequeue();

    public class EffectContext
    {
        [SuppressMessage("Style", "IDE1006")]
        public FlyingEffectType FlyingEffectType;
        /// <summary>
        /// The null! only quiets the compiler: whoever creates a context has to set both
        /// transforms, as the finish is read on every update of its flight.
        /// </summary>
        public Transform startTransform = null!;
        public Transform finishTransform = null!;
        public int itemsCount;
        public Action? onFinished;

        /// <summary>Takes out of the air what still flies.</summary>
        public ICancellationToken? cancellation;
    }
}

public interface IFlyingEffectsSequenceAddable
{
    void AddEffect(FlyingEffectsSequence.EffectContext effectContext);
}

public interface IFlyingEffectsSequenceConsumable
{
    bool hasEffectsToShow { get; }

    /// <summary>The oldest one.</summary>
    FlyingEffectsSequence.EffectContext ConsumeEffect();
}
