/*
 * Read-only view of a participant's cue. The properties forward to the shared context instead of
 * copying it, so a change made there is seen on the next read. There is no change event.
 */
using Common.Core.Components.DataTypes;
using Orvex;

namespace Common.Core.Components.Cue;

public interface IModel
{
    string key { get; }
    int levelIndex { get; }
    bool hasPremiumTitle { get; }
    Gradient bodyBackgroundGradient { get; }
    Gradient levelBackgroundGradient { get; }
}

public sealed class Component(CueContext context) : IModel
{
    public IModel model => this;

    public string key => context.key;
    public int levelIndex => context.levelIndex;
    public bool hasPremiumTitle => context.hasPremiumTitle;
    public Gradient bodyBackgroundGradient => context.bodyBackgroundGradient;
    public Gradient levelBackgroundGradient => context.levelBackgroundGradient;
}
